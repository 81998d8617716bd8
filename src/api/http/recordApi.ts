import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import { watchShopper } from '@/core/store/session';
import { mobileApi } from './service';

type Send<Args extends unknown[]> = (...args: Args) => Promise<ServiceResult>;

/**
 * `mobileApi` for a record that is both read and changed. Each answer says how new it is: a reading
 * is as old as its question, a change as new as its answer. Changes are sent one after the other, so
 * that the last answer holds them all. Operations on the record name the same `place`.
 */
export function recordApi(): typeof mobileApi {
  let lastChange = { hasLeft: watchShopper(), done: Promise.resolve<unknown>(undefined) };

  const reading =
    <Args extends unknown[]>(send: Send<Args>): Send<Args> =>
    async (...args) => {
      const asOf = nextMoment();
      return { ...(await send(...args)), asOf };
    };

  const change =
    <Args extends unknown[]>(send: Send<Args>): Send<Args> =>
    async (...args) => {
      const hasLeft = watchShopper();
      // Nobody waits for the shopper before, or changes anything in the next one's name.
      const before = lastChange.hasLeft() ? Promise.resolve() : lastChange.done;
      const answer = before.then(() =>
        hasLeft() ? { error: HttpErrorResponseModel() } : send(...args),
      );
      lastChange = { hasLeft, done: answer };
      return { ...(await answer), asOf: nextMoment() };
    };

  return {
    get: reading(mobileApi.get),
    post: change(mobileApi.post),
    put: change(mobileApi.put),
    delete: change(mobileApi.delete),
  };
}
