import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { nextMoment } from '@/core/store/moment';
import { watchShopper } from '@/core/store/shopperChange';
import { mobileApi } from './service';

type Send<Args extends unknown[]> = (...args: Args) => Promise<ServiceResult>;

/** A request that hasn't been answered. `hasLeft` tells whether the shopper has changed since. */
interface PendingRequest {
  hasLeft: () => boolean;
  answer: Promise<ServiceResult>;
}

/** In milliseconds. */
const MAX_WAIT = 3_000;

type QueuedApi = typeof mobileApi & {
  /**
   * A read that is queued with the changes: its response includes all earlier changes and no later
   * ones.
   */
  getQueued: typeof mobileApi.get;
};

/**
 * `mobileApi` for data that is both read and changed, such as the cart.
 *
 * Changes are sent one after the other, so that the last response includes all of them. Reads wait
 * for pending changes, because their response would soon be outdated. Identical reads that are
 * waiting share one request.
 *
 * `asOf` in a result says how recent the data is. For a read, that is when the request was sent;
 * for a change, when the response arrived. Operations on the same data must have the same `resource`,
 * so that the store can ignore outdated responses.
 */
export function queuedApi(): QueuedApi {
  let lastChange: PendingRequest | undefined;
  const waitingReads = new Map<string, PendingRequest>();

  /** Ignores changes of the previous shopper. */
  const pendingChange = () => (lastChange?.hasLeft() ? undefined : lastChange?.answer);

  /**
   * Waits until there are no more changes. `sleep(0)` gives callers that awaited a change time to
   * request the same read, so that they share it.
   */
  async function allChangesDone(): Promise<void> {
    while (pendingChange()) await pendingChange()?.then(() => sleep(0));
  }

  /** Waits for pending changes, but not longer than `MAX_WAIT`, as a change may hang. */
  const waitForChanges = async () =>
    pendingChange() && Promise.race([allChangesDone(), sleep(MAX_WAIT)]);

  /**
   * Doesn't send the request if the shopper has changed: it would use the new shopper's session.
   */
  const sendFor = (hasLeft: () => boolean, send: () => Promise<ServiceResult>) =>
    hasLeft() ? { error: HttpErrorResponseModel() } : send();

  const read: typeof mobileApi.get = (path, params, options) =>
    mobileApi.get(path, params, { ...options, isPersonal: true });

  const get: typeof mobileApi.get = (path, params, options) => {
    const key = JSON.stringify([path, params]);
    const waiting = waitingReads.get(key);
    if (waiting && !waiting.hasLeft()) return waiting.answer;

    const hasLeft = watchShopper();
    const answer = waitForChanges().then(async () => {
      if (waitingReads.get(key)?.answer === answer) waitingReads.delete(key);
      const asOf = nextMoment();
      return { ...(await sendFor(hasLeft, () => read(path, params, options))), asOf };
    });
    waitingReads.set(key, { hasLeft, answer });
    return answer;
  };

  const change =
    <Args extends unknown[]>(send: Send<Args>): Send<Args> =>
    async (...args) => {
      const hasLeft = watchShopper();
      const before = pendingChange() ?? Promise.resolve();
      const answer = before.then(() => sendFor(hasLeft, () => send(...args)));
      const present = { hasLeft, answer };
      lastChange = present;
      const result = await answer;
      if (lastChange === present) lastChange = undefined;
      return { ...result, asOf: nextMoment() };
    };

  return {
    get,
    getQueued: change(read),
    post: change(mobileApi.post),
    put: change(mobileApi.put),
    delete: change(mobileApi.delete),
  };
}
