import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/format/sleep';
import { nextMoment } from '@/core/store/moment';
import { watchShopper } from '@/core/store/session';
import { mobileApi } from './service';

type Send<Args extends unknown[]> = (...args: Args) => Promise<ServiceResult>;

/** A request that is to be sent for the shopper who asked for it. */
interface Waiting {
  hasLeft: () => boolean;
  answer: Promise<ServiceResult>;
}

const LONGEST_WAIT = 3_000;

type RecordApi = typeof mobileApi & {
  /** Keeps the changes after it waiting: its answer holds those before it, and no others. */
  getInTurn: typeof mobileApi.get;
};

/**
 * `mobileApi` for a record that is both read and changed. Each answer says how new it is: a reading
 * is as old as its question, a change as new as its answer. Changes are sent one after the other, so
 * that the last answer holds them all. A reading waits for them, as they would make it old, and all
 * who ask meanwhile get the same answer. Operations on the record name the same `place`.
 */
export function recordApi(): RecordApi {
  let lastChange: Waiting | undefined;
  const readings = new Map<string, Waiting>();

  /** Nobody waits for the shopper before. */
  const changeUnderWay = () => (lastChange?.hasLeft() ? undefined : lastChange?.answer);

  /** Who has waited for the last change may want to read too: they get a moment to ask. */
  async function untilNothingChanges(): Promise<void> {
    while (changeUnderWay()) await changeUnderWay()?.then(() => sleep(0));
  }

  /** A change that hangs keeps nobody from reading. */
  const calm = async () =>
    changeUnderWay() && Promise.race([untilNothingChanges(), sleep(LONGEST_WAIT)]);

  /** Sends nothing in the next shopper's name. */
  const sendFor = (hasLeft: () => boolean, send: () => Promise<ServiceResult>) =>
    hasLeft() ? { error: HttpErrorResponseModel() } : send();

  const get: typeof mobileApi.get = (path, params, options) => {
    const question = JSON.stringify([path, params]);
    const asked = readings.get(question);
    if (asked && !asked.hasLeft()) return asked.answer;

    const hasLeft = watchShopper();
    const answer = calm().then(async () => {
      if (readings.get(question)?.answer === answer) readings.delete(question);
      const asOf = nextMoment();
      return { ...(await sendFor(hasLeft, () => mobileApi.get(path, params, options))), asOf };
    });
    readings.set(question, { hasLeft, answer });
    return answer;
  };

  const change =
    <Args extends unknown[]>(send: Send<Args>): Send<Args> =>
    async (...args) => {
      const hasLeft = watchShopper();
      const before = changeUnderWay() ?? Promise.resolve();
      const answer = before.then(() => sendFor(hasLeft, () => send(...args)));
      const present = { hasLeft, answer };
      lastChange = present;
      const result = await answer;
      if (lastChange === present) lastChange = undefined;
      return { ...result, asOf: nextMoment() };
    };

  return {
    get,
    getInTurn: change(mobileApi.get),
    post: change(mobileApi.post),
    put: change(mobileApi.put),
    delete: change(mobileApi.delete),
  };
}
