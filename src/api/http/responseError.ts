import { isAxiosError } from 'axios';
import { HttpErrorResponseModel } from '@/core/errors/requestError';

const withoutQuery = (url: string) => url.split('?')[0] ?? '';

/** The texts of an answer's `errors` list; a dictionary of them only speaks to the shopper. */
function errorTexts(body: unknown): unknown[] {
  const errors = (body as { errors?: unknown } | null | undefined)?.errors;
  return Array.isArray(errors) ? errors : [];
}

/** What the app keeps of a failed call: never what was sent, nor the query of its address. */
export function createResponseError(failure: unknown, url: string): HttpErrorResponseModel {
  const answer = isAxiosError(failure) ? failure.response : undefined;
  if (!answer) {
    const message = failure instanceof Error && !isAxiosError(failure) ? failure.message : '';
    return HttpErrorResponseModel({
      message: message || 'Error requesting data',
      url: withoutQuery(url),
    });
  }
  const { status, statusText, data } = answer;
  const message = [statusText, ...errorTexts(data)]
    .filter((text) => text !== null && text !== undefined)
    .join(' - ');
  return HttpErrorResponseModel({
    status,
    message: message || 'Error requesting data',
    url: withoutQuery(url),
    raw: { status, statusText, data },
  });
}
