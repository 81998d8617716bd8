import { type Read, useRead } from '@/core/store/useRead';
import { getAutomaticPaymentConfig } from '../autoPayOperations';
import { getPendingPayments } from '../operations';

/** Only both together tell what will be paid on a card. */
export const useScheduledPaymentReads = (cardId: string): Read[] => [
  useRead(getPendingPayments, { payload: cardId }),
  useRead(getAutomaticPaymentConfig, { payload: cardId }),
];
