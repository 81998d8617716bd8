import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from './requestError';

/** The `message` of a failure that came without one. */
export const NO_MESSAGE = 'Error requesting data';

/** Returns the message of a change whose outcome the app couldn't find out. */
export const doubtIn = (failure: HttpErrorResponseModel | null | undefined): string =>
  failure?.hasTimedOut ? failure.messageFromData : '';

/** Returns the text that tells the shopper why a request failed; empty if it didn't fail. */
export function reasonOf(failure: HttpErrorResponseModel | null | undefined): string {
  if (!failure) return '';
  const { messageFromData, message, raw, status } = failure;
  if (messageFromData) return messageFromData;
  // If there was a response, `message` is its HTTP status text, such as "Bad Gateway". That is only
  // for logs.
  if (message !== NO_MESSAGE && !raw) return message;
  return status || raw ? UIMessages.GENERIC_ERROR : UIMessages.NO_CONNECTION;
}
