import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from './requestError';

/** The `message` of a failure without any words. */
export const UNTOLD = 'Error requesting data';

/** Why something has failed, as the shopper is told; empty when nothing has. */
export function reasonOf(failure: HttpErrorResponseModel | null | undefined): string {
  if (!failure) return '';
  const { messageFromData, message, raw, status } = failure;
  if (messageFromData) return messageFromData;
  // The `message` of an answer is its HTTP status, such as "Bad Gateway". That is for the logs.
  if (message !== UNTOLD && !raw) return message;
  return status || raw ? UIMessages.GENERIC_ERROR : UIMessages.NO_CONNECTION;
}
