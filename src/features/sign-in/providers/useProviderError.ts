import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';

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
