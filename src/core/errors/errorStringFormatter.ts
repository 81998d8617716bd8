import { failedAnswerOf, type HttpErrorResponseModel } from './requestError';

/** A failed answer in short, for error events: "404 -- Not found ". */
export function errorStringFormatter(error?: HttpErrorResponseModel | null): string {
  const { status, title } = failedAnswerOf(error);
  return `${status} -- ${title} `;
}
