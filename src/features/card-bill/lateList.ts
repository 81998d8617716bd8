import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { CardPaymentsApi } from './api';
import type { CardPendingPaymentModel } from './models';
import { selectPendingPayments } from './selectors';

/** How long the bank's list can be out of date after a change, in milliseconds. */
const MAX_DELAY = 120_000;

type Tools = Pick<OperationTools, 'getState'>;

/** The list from before the last change of each card's payment, by card id. */
const former = new Map<string, { list?: string; changedAt: number }>();

const storedList = ({ getState }: Tools, cardId: string): string | undefined =>
  JSON.stringify(selectPendingPayments(getState(), cardId));

/** Call this when a payment has changed, before the store has the result. */
export function expectNewList(cardId: string, tools: Tools): void {
  former.set(cardId, { list: storedList(tools, cardId), changedAt: Date.now() });
}

/**
 * Reads the scheduled payments. The bank may list a change late. Until then, the result is "not
 * modified", so that the store keeps the payment as it was changed.
 */
export async function readPayments(
  cardId: string,
  tools: Tools,
): Promise<ServiceResult<CardPendingPaymentModel[]>> {
  const result = await CardPaymentsApi.getPendingPayments(cardId);
  const before = former.get(cardId);
  if (!before || result.error) return result;
  const list = JSON.stringify(result.data);
  const stored = storedList(tools, cardId);
  const isOld = list === before.list && stored !== undefined && stored !== list;
  if (isOld && Date.now() < before.changedAt + MAX_DELAY) {
    return { status: HttpStatusCodes.NOT_MODIFIED };
  }
  former.delete(cardId);
  return result;
}
