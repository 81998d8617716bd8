import type { ServiceResult } from '@/core/errors/requestError';
import { type Build, createModels, hasAnyFieldOf } from '@/core/records/record';
import { withoutSecrets } from '@/core/reports/cleanError';
import { PropertyNormalizerUtility } from '@/core/text/normalize';
import { unexpectedResponse } from './responseError';
import { HttpStatusCodes } from './status';

type Step<Data> = (result: ServiceResult) => ServiceResult<Data>;
export type PassOn = <Data>(result: ServiceResult<Data>) => ServiceResult<Data>;

/**
 * Waits for a request and passes its result through the given steps. The first step can convert the
 * data:
 *
 *   requestAction(HttpRequestUtility.get(url), responseToModels(StoreModel), handleErrorResponse)
 */
export async function requestAction<Data = unknown>(
  pending: Promise<ServiceResult>,
  toData?: Step<Data> | PassOn,
  ...steps: PassOn[]
): Promise<ServiceResult<Data>> {
  const result = await pending;
  const shaped = (toData?.(result) ?? result) as ServiceResult<Data>;
  const { data, error, status, isUnchanged } = steps.reduce((last, step) => step(last), shaped);
  return { data, error, status, isUnchanged, asOf: result.asOf };
}

/** The expected shape of a response: one record or a list of records. */
type Form = 'record' | 'list';

/** An object without any of the record's fields counts as an empty body. */
function formOf(model: Build<unknown>, answer: unknown): Form | 'nothing' | 'something else' {
  if (Array.isArray(answer)) {
    const isOurs = answer.length === 0 || answer.some((entry) => hasAnyFieldOf(model, entry));
    return isOurs ? 'list' : 'something else';
  }
  if (hasAnyFieldOf(model, answer)) return 'record';
  return !answer || typeof answer === 'object' ? 'nothing' : 'something else';
}

const WITHOUT_BODY = [HttpStatusCodes.SUCCESS_NO_CONTENT, HttpStatusCodes.NOT_MODIFIED];

/**
 * Whether the body may be empty. For a GET request, only if the status says that there is no body.
 */
const mayBeEmpty = ({ call, status = 0 }: ServiceResult) =>
  call?.method !== 'GET' || WITHOUT_BODY.includes(status);

/**
 * Converts a response to records: an object to one record, a list to a list of records. For a list,
 * pass its type: `responseToModels<StoreModel[]>(StoreModel)`. By default, property names are
 * converted to camelCase first. A response of an unexpected shape becomes an error.
 */
export function responseToModels<Model>(
  model: Build<Model>,
  normalize?: boolean,
  wanted?: Form,
): Step<Model>;
export function responseToModels<Models extends unknown[]>(
  model: Build<Models[number]>,
  normalize?: boolean,
  wanted?: Form,
): Step<Models>;
export function responseToModels(
  model: Build<unknown>,
  normalize = true,
  wanted?: Form,
): Step<unknown> {
  return (result) => {
    const { data, error, status, call } = result;
    if (error) return { error, status };
    const answer = data && normalize ? PropertyNormalizerUtility.normalize(data) : data;
    const form = formOf(model, answer);
    if (form === 'nothing' && mayBeEmpty(result)) {
      const isRead = call?.method === 'GET';
      // An empty list. The status is left out, because slices ignore the data of a 204.
      if (isRead && wanted === 'list' && status === HttpStatusCodes.SUCCESS_NO_CONTENT) {
        return { data: [] };
      }
      return { data: data ? undefined : data, status, isUnchanged: isRead || undefined };
    }
    if (form === 'list' && wanted !== 'record') {
      const entries = (answer as unknown[]).filter((entry) => hasAnyFieldOf(model, entry));
      return { data: createModels(model, entries), status };
    }
    if (form === 'record' && wanted !== 'list')
      return { data: createModels(model, answer), status };
    return unexpectedResponse(call);
  };
}

/** For requests whose response isn't read. */
export const responseEmpty = (): PassOn => (result) => result;

export function handleErrorResponse<Data>(result: ServiceResult<Data>): ServiceResult<Data> {
  if (result.error) console.warn('handle-error', withoutSecrets(result.error.message));
  return result;
}
