import { failedAnswerOf, type HttpErrorResponseModel } from './requestError';

/** Summarizes a failed response for error events, for example "404 -- Not found ". */
export function errorStringFormatter(error?: HttpErrorResponseModel | null): string {
  const { status, title } = failedAnswerOf(error);
  return `${status} -- ${title} `;
}
