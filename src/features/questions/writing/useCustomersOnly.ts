import { useIsSignedOut } from '@/api/auth/selectors';
import { ExploreStackScreens } from '@/core/routes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { customerQuestionsIsGuestEvent } from '../events';

/** Wraps a function that only customers may call. Guests are asked to sign in instead. */
export function useCustomersOnly() {
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();
  return (write: () => void) => () => {
    if (!isSignedOut) return write();
    customerQuestionsIsGuestEvent();
    signIn(ExploreStackScreens.PRODUCT);
  };
}
