import { type Read, useRead } from '@/core/store/useRead';
import { getAutomaticPaymentConfig } from '../autoPayOperations';
import { getPendingPayments } from '../operations';

/** Both requests are needed to know what will be paid. */
export const useScheduledPaymentReads = (cardId: string): [payments: Read, autoPay: Read] => [
  useRead(getPendingPayments, { payload: cardId }),
  useRead(getAutomaticPaymentConfig, { payload: cardId }),
];
