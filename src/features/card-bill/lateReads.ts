import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { CardPaymentsApi } from './api';
import { AutoPaymentTypes, AutoPayStatus } from './models';
import { selectAutoPaySettings, selectPendingPayments } from './selectors';

/** How long the bank may return the data from before a change, in milliseconds. */
const MAX_DELAY = 120_000;

type Tools = Pick<OperationTools, 'getState'>;

interface LateRead<Data> {
  load: (cardId: string) => Promise<ServiceResult<Data>>;
  select: (state: RootState, cardId: string) => Data | undefined;
  /**
   * Returns what the shopper can change. The rest may differ after a change, because the bank adds
   * details.
   */
  choicesIn: (data: Data) => unknown;
}

/**
 * Reads data that the bank updates late. As long as it returns the data from before a recent change,
 * the result is the stored data, which already contains the change.
 */
function lateRead<Data>({ load, select, choicesIn }: LateRead<Data>) {
  const textOf = (data: Data) => JSON.stringify(choicesIn(data));
  /** The data from before each recent change, by card id. */
  const former = new Map<string, { text: string; changedAt: number }[]>();
  const recent = (cardId: string) =>
    (former.get(cardId) ?? []).filter(({ changedAt }) => Date.now() < changedAt + MAX_DELAY);

  return {
    /** Wraps a change, to remember the data from before it. */
    rememberBefore:
      <Result>(cardId: string, { getState }: Tools, send: () => Promise<ServiceResult<Result>>) =>
      async () => {
        const before = select(getState(), cardId);
        const result = await send();
        if (before && !result.error) {
          const last = { text: textOf(before), changedAt: Date.now() };
          former.set(cardId, [...recent(cardId), last]);
        }
        return result;
      },

    async read(cardId: string, { getState }: Tools): Promise<ServiceResult<Data>> {
      const result = await load(cardId);
      if (!result.data) return result;
      const stored = select(getState(), cardId);
      const text = textOf(result.data);
      const isFormer = recent(cardId).some((one) => one.text === text);
      if (stored && isFormer) {
        // The last change may have restored an earlier state.
        return text === textOf(stored) ? result : { ...result, data: stored };
      }
      former.delete(cardId);
      return result;
    },
  };
}

export const scheduledPayments = lateRead({
  load: CardPaymentsApi.getPendingPayments,
  select: selectPendingPayments,
  choicesIn: (payments) =>
    payments.map((one) => [one.amount, one.effectiveDate, one.fundingAccountIdentifier]),
});

export const autoPaySettings = lateRead({
  load: CardPaymentsApi.getAutomaticPaymentConfig,
  select: selectAutoPaySettings,
  choicesIn: ({ status, paymentType, amount, fundingAccountIdentifier }) =>
    status !== AutoPayStatus.NOT_ENROLLED && [
      status === AutoPayStatus.ON_HOLD,
      paymentType,
      paymentType === AutoPaymentTypes.SET_AMOUNT && amount,
      fundingAccountIdentifier,
    ],
});
