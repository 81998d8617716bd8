import { type Read, useRead } from '@/core/store/useRead';
import { getAutomaticPaymentConfig } from '../autoPayOperations';
import { getPendingPayments } from '../operations';

type ScheduledPaymentReads = [payments: Read, autoPay: Read];

/** Both requests are needed to know what will be paid. */
export const useScheduledPaymentReads = (cardId: string): ScheduledPaymentReads => [
  useRead(getPendingPayments, { payload: cardId }),
  useRead(getAutomaticPaymentConfig, { payload: cardId }),
];

/** The error message if at least one of them has failed. */
export const failureOf = ([payments]: ScheduledPaymentReads): string =>
  `Your ${payments.isKnown ? 'AutoPay settings' : 'scheduled payments'} didn’t load.`;
