import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from './requestError';

/** The `message` of a failure without any words. */
export const UNTOLD = 'Error requesting data';

/** Why something has failed, as the shopper is told; empty when nothing has. */
export function reasonOf(failure: HttpErrorResponseModel | null | undefined): string {
  if (!failure) return '';
  const { messageFromData, message, status } = failure;
  if (messageFromData) return messageFromData;
  if (message !== UNTOLD) return message;
  return status ? UIMessages.GENERIC_ERROR : UIMessages.NO_CONNECTION;
}
