import { optional, type RecordOf, record } from '@/core/records/record';
import { OrderConfirmationModel } from './confirmation';

/** What a payment has come to; the order itself, once it stands. */
export const PaymentResult = record({
  ...OrderConfirmationModel.fields,
  resultCode: '',
  /** What the payment sheet has to do next. */
  action: optional((action) => action as object),
});
export type PaymentResult = RecordOf<typeof PaymentResult>;

export const AUTHORISED = 'Authorised';

/** The service spells it both ways. */
export const isAuthorised = (resultCode?: string): boolean =>
  resultCode === AUTHORISED || resultCode === 'Authorized';

/** The order stands. */
export const isPaid = ({ number, resultCode }: PaymentResult): boolean =>
  Boolean(number) || isAuthorised(resultCode);

/** The order stands, and the money is still on its way. */
export const isPending = ({ resultCode }: PaymentResult): boolean =>
  resultCode === 'Pending' || resultCode === 'Received';
