import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { CardPaymentsApi } from './api';
import { selectAutoPaySettings, selectPendingPayments } from './selectors';

/** How long the bank may return the data from before a change, in milliseconds. */
const MAX_DELAY = 120_000;

type Tools = Pick<OperationTools, 'getState'>;

/**
 * Reads data that the bank updates late. As long as it returns the data from before the last change,
 * the result is the stored data, which already contains the change.
 */
function lateRead<Data>(
  readNow: (cardId: string) => Promise<ServiceResult<Data>>,
  select: (state: RootState, cardId: string) => Data | undefined,
) {
  /** The data from before the last change, by card id. */
  const former = new Map<string, { data?: string; changedAt: number }>();
  return {
    /** Wraps a change, to remember the data from before it. */
    change:
      <Result>(cardId: string, { getState }: Tools, send: () => Promise<ServiceResult<Result>>) =>
      async () => {
        const data = JSON.stringify(select(getState(), cardId));
        const result = await send();
        if (!result.error) former.set(cardId, { data, changedAt: Date.now() });
        return result;
      },

    async read(cardId: string, { getState }: Tools): Promise<ServiceResult<Data>> {
      const result = await readNow(cardId);
      if (result.error) return result;
      const { data, changedAt = 0 } = former.get(cardId) ?? {};
      const stored = select(getState(), cardId);
      const isOld = JSON.stringify(result.data) === data && Date.now() < changedAt + MAX_DELAY;
      if (isOld && stored) return { ...result, data: stored };
      former.delete(cardId);
      return result;
    },
  };
}

export const scheduledPayments = lateRead(
  CardPaymentsApi.getPendingPayments,
  selectPendingPayments,
);

export const autoPaySettings = lateRead(
  CardPaymentsApi.getAutomaticPaymentConfig,
  selectAutoPaySettings,
);
