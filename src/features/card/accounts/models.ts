import {
  type Field,
  list,
  nullable,
  number,
  oneOf,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

/** Missing when it is no list: then the answer says nothing about the cards. */
const cardIds: Field<string[] | undefined> = {
  read: (sent) => (Array.isArray(sent) ? list(text).read(sent) : undefined),
};

export const CardAccountsForCustomerModel = record({ cardIds });
export type CardAccountsForCustomerModel = RecordOf<typeof CardAccountsForCustomerModel>;

/**
 * What a card owes, earns and may spend, in dollars; dates are days of the bank. An amount that
 * isn't told is null: nothing may be taken for paid, or for spent.
 */
export const CardAccountDetailsModel = record({
  lastFourOfAccountNumbers: '',
  currentBalance: nullable(number),
  availableCredit: nullable(number),
  totalCreditLimit: 0,
  /** The least that is due. */
  paymentDueAmount: nullable(number),
  paymentDueDate: '',
  balanceLastStatement: nullable(number),
  lastStatementDate: '',
  lastPaymentAmount: 0,
  lastPaymentDate: '',
  availableRewardsPoints: 0,
  cashAdvanceLimit: 0,
  availableCash: 0,
});
export type CardAccountDetailsModel = RecordOf<typeof CardAccountDetailsModel>;

export enum CardLockStatusOptions {
  LOCKED = 'LOCKED',
  UNLOCKED = 'UNLOCKED',
}

export const CardLockStatusModel = record({
  status: nullable(oneOf(Object.values(CardLockStatusOptions))),
});
export type CardLockStatusModel = RecordOf<typeof CardLockStatusModel>;

/** A statement is named by its day. */
const StatementEntryModel = record({ statementDate: '' });

export const CardAccountStatementsListModel = record({ statementDate: list(StatementEntryModel) });
export type CardAccountStatementsListModel = RecordOf<typeof CardAccountStatementsListModel>;

/** A PDF file in Base64. */
export const CardAccountStatementModel = record({ statement: '' });
export type CardAccountStatementModel = RecordOf<typeof CardAccountStatementModel>;

export const AuthorizedUserModel = record({ firstName: '', lastName: '', dateOfBirth: '' });
export type AuthorizedUserModel = RecordOf<typeof AuthorizedUserModel>;

export const CardAuthorizedUsersModel = record({ users: list(AuthorizedUserModel) });
export type CardAuthorizedUsersModel = RecordOf<typeof CardAuthorizedUsersModel>;
