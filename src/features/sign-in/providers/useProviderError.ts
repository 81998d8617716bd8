import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';

/**
 * Returns a function that shows why a provider's sign-in failed. Only messages about the email
 * address are meant for shoppers.
 */
export function useProviderError() {
  const dispatch = useAppDispatch();
  return (reason: string): void => {
    const message = reason.includes('email') ? reason : UIMessages.GENERIC_ERROR;
    dispatch(failureToast(message));
  };
}
