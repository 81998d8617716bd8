import { optional, type RecordOf, record } from '@/core/records/record';
import { OrderConfirmationModel } from './confirmation';

/** The result of a payment. Contains the order once it is placed. */
export const PaymentResult = record({
  ...OrderConfirmationModel.fields,
  resultCode: '',
  /** The next step for the payment sheet. */
  action: optional((action) => action as object),
});
export type PaymentResult = RecordOf<typeof PaymentResult>;

export const AUTHORISED = 'Authorised';

/** The service uses both spellings. */
export const isAuthorised = (resultCode?: string): boolean =>
  resultCode === AUTHORISED || resultCode === 'Authorized';

/** Whether the order was placed. */
export const isPaid = ({ number, resultCode }: PaymentResult): boolean =>
  Boolean(number) || isAuthorised(resultCode);

/** The order was placed, but the payment is still being processed. */
export const isPending = ({ resultCode }: PaymentResult): boolean =>
  resultCode === 'Pending' || resultCode === 'Received';
