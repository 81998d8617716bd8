import { PASSWORD_RESET_REQUIRED } from '@/api/auth/signInRefusal';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { SystemAlert } from '@/platform/alerts';

export const handlePasswordResetAlert = (): void =>
  SystemAlert.show(
    'Please choose a new password',
    'We’ve sent a link to your email address. Choose a new password there, then sign in with it.',
    [{ text: 'Close' }],
    { cancelable: true },
  );

/** Returns a function that shows why a sign-in failed. */
export function useSignInError() {
  const dispatch = useAppDispatch();
  return (message: string = UIMessages.GENERIC_ERROR): void => {
    if (message === PASSWORD_RESET_REQUIRED) handlePasswordResetAlert();
    else dispatch(failureToast(message));
  };
}
