import type { AxiosError } from 'axios';
import { NO_MESSAGE } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { withoutSecrets } from '@/core/reports/cleanError';
import { logHttpError } from '@/core/reports/crashLogger';
import { HttpStatusCodes } from './status';

/**
 * Returns the `errors` of a response if they are a list. Errors grouped by form field are only
 * shown to the shopper (see `messageFromData`).
 */
function errorTexts(body: unknown): unknown[] {
  const errors = (body as { errors?: unknown } | null | undefined)?.errors;
  return Array.isArray(errors) ? errors : [];
}

function messageOf({ response, request, message }: Partial<AxiosError>): string | undefined {
  if (!response) return request ? '' : message;
  return [response.statusText, ...errorTexts(response.data)]
    .filter((text) => text !== null && text !== undefined)
    .join(' - ');
}

/** Describes a failed request. Leaves out the data that was sent, and secrets in the URL. */
export function createResponseError(thrown: unknown, url: string): HttpErrorResponseModel {
  const failure = thrown as Partial<AxiosError>;
  const { status, statusText, data } = failure.response ?? {};
  return HttpErrorResponseModel({
    status,
    message: messageOf(failure) || NO_MESSAGE,
    url: withoutSecrets(url),
    raw: failure.response && { status, statusText, data },
    hasTimedOut: failure.code === 'ECONNABORTED' || status === HttpStatusCodes.GATEWAY_TIMEOUT,
  });
}

export function failedCall(failure: unknown, url = ''): ServiceResult {
  logHttpError(failure, 'httpRequestUtil');
  const error = createResponseError(failure, url);
  return { error, status: error.status || undefined };
}

/**
 * The result for a response that doesn't come from the service, such as a hotel network's sign-in
 * page, or that is incomplete. It counts as a lost connection.
 */
export function unexpectedResponse(call: ServiceResult['call']): ServiceResult {
  const failure = new Error('The response has an unexpected format');
  return failedCall(Object.assign(failure, { config: call, request: call }), call?.url);
}
