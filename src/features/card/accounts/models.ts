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

/** Undefined if the response contains no list. Then it says nothing about the cards. */
const cardIds: Field<string[] | undefined> = {
  read: (sent) => (Array.isArray(sent) ? list(text).read(sent) : undefined),
};

export const CardAccountsForCustomerModel = record({ cardIds });
export type CardAccountsForCustomerModel = RecordOf<typeof CardAccountsForCustomerModel>;

/**
 * The balance, limits and rewards of a card. Amounts are in dollars, and dates in the bank's time
 * zone. Unknown amounts are null, so that they aren't mistaken for 0.
 */
export const CardAccountDetailsModel = record({
  lastFourOfAccountNumbers: '',
  currentBalance: nullable(number),
  availableCredit: nullable(number),
  totalCreditLimit: 0,
  /** The minimum payment. */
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

/** Statements are identified by their date. */
const StatementEntryModel = record({ statementDate: '' });

export const CardAccountStatementsListModel = record({ statementDate: list(StatementEntryModel) });
export type CardAccountStatementsListModel = RecordOf<typeof CardAccountStatementsListModel>;

/** A Base64-encoded PDF file. */
export const CardAccountStatementModel = record({ statement: '' });
export type CardAccountStatementModel = RecordOf<typeof CardAccountStatementModel>;

export const AuthorizedUserModel = record({ firstName: '', lastName: '', dateOfBirth: '' });
export type AuthorizedUserModel = RecordOf<typeof AuthorizedUserModel>;

export const CardAuthorizedUsersModel = record({ users: list(AuthorizedUserModel) });
export type CardAuthorizedUsersModel = RecordOf<typeof CardAuthorizedUsersModel>;
