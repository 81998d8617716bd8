import {
  dictionary,
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

export type DepositType = 'CHECKING' | 'SAVINGS';

/** A bank account from which the card can be paid. */
export const CardFundingAccountModel = record({
  fundingAccountIdentifier: '',
  accountDescription: '',
  depositType: 'CHECKING',
});
export type CardFundingAccountModel = RecordOf<typeof CardFundingAccountModel>;

/** A scheduled one-time payment. */
export const CardPendingPaymentModel = record({
  amount: nullable(number),
  deletable: false,
  effectiveDate: '',
  fundingAccountIdentifier: '',
  fundingAccountDescription: '',
  updatable: false,
});
export type CardPendingPaymentModel = RecordOf<typeof CardPendingPaymentModel>;

export const CardPaymentMadeModel = record({
  paymentIdentifier: '',
  effectiveDate: '',
  postDate: '',
});
export type CardPaymentMadeModel = RecordOf<typeof CardPaymentMadeModel>;

/** The amount that AutoPay pays. */
export enum AutoPaymentTypes {
  MINIMUM = 'MINIMUM',
  FULL_BALANCE = 'FULL_BALANCE',
  SET_AMOUNT = 'SET_AMOUNT',
}

export enum AutoPayStatus {
  ENROLLED = 'ENROLLED',
  PENDING_ENROLLMENT = 'PENDING_ENROLLMENT',
  ON_HOLD = 'ON_HOLD',
  NOT_ENROLLED = 'NOT_ENROLLED',
}

export const CardAutoPaymentConfigModel = record({
  status: AutoPayStatus.NOT_ENROLLED as string,
  paymentType: AutoPaymentTypes.SET_AMOUNT as string,
  /** In dollars. Only set for `SET_AMOUNT`. */
  amount: nullable(number),
  fundingAccountDescription: '',
  fundingAccountType: 'CHECKING',
  fundingAccountIdentifier: '',
  warningMessage: nullable(text),
});
export type CardAutoPaymentConfigModel = RecordOf<typeof CardAutoPaymentConfigModel>;

/** The bank's description of each payment type. */
const CardAutoPayConfigMessagesModel = record({ minimum: '', fullBalance: '', setAmount: '' });

/** The options for setting up AutoPay. */
export const CardAutoPaymentConfigNewModel = record({
  fundingAccounts: list(CardFundingAccountModel),
  termsUrl: '',
  messages: nested(CardAutoPayConfigMessagesModel),
});
export type CardAutoPaymentConfigNewModel = RecordOf<typeof CardAutoPaymentConfigNewModel>;

/** The texts that the customer must read before AutoPay is changed. */
export const ManageAutoPayResponseMessageModel = record({ messages: dictionary(text) });
export type ManageAutoPayResponseMessageModel = RecordOf<typeof ManageAutoPayResponseMessageModel>;
