import type { AxiosError } from 'axios';
import { UNTOLD } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { withoutSecrets } from '@/core/reports/cleanError';
import { logHttpError } from '@/core/reports/crashLogger';

/** The texts of an answer's `errors` list; a dictionary of them only speaks to the shopper. */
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

/** What the app keeps of a failed call: never what was sent, nor the secrets of its address. */
export function createResponseError(thrown: unknown, url: string): HttpErrorResponseModel {
  const failure = thrown as Partial<AxiosError>;
  const { status, statusText, data } = failure.response ?? {};
  return HttpErrorResponseModel({
    status,
    message: messageOf(failure) || UNTOLD,
    url: withoutSecrets(url),
    raw: failure.response && { status, statusText, data },
  });
}

export function failedCall(failure: unknown, url = ''): ServiceResult {
  logHttpError(failure, 'httpRequestUtil');
  const error = createResponseError(failure, url);
  return { error, status: error.status || undefined };
}

/** Hotel networks, proxies and broken lines answer in a service's place: that is no answer at all. */
export function notAnswered(call: ServiceResult['call']): ServiceResult {
  const failure = new Error('The answer is not what was asked for');
  return failedCall(Object.assign(failure, { config: call, request: call }), call?.url);
}
