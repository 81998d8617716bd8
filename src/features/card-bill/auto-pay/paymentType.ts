import { own } from '@/core/records/own';
import { AutoPaymentTypes } from '../models';

const TEXTS: Record<string, string> = {
  [AutoPaymentTypes.FULL_BALANCE]: 'Full Balance',
  [AutoPaymentTypes.MINIMUM]: 'Minimum Payment',
  [AutoPaymentTypes.SET_AMOUNT]: 'Set Amount',
};

/** Describes what AutoPay pays. */
export const formatPaymentType = (paymentType?: string | null): string =>
  own(TEXTS, paymentType) ?? '';
