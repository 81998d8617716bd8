/*
 * Connects the shared email sign-in form to the onboarding: a success leads to the next step, and
 * the email button to the sign-up screen.
 */
import { OnboardingStackScreens } from '@/core/routes';
import { SignInEmailView } from '../form/SignInEmailView';
import { useSignInError } from '../form/useSignInError';
import { useNavigateAuth } from '../useNavigateAuth';
import { useHasDefaultStoreOnboarding } from './useHasDefaultStoreOnboarding';

export function OnboardingSignInEmailScreen() {
  const { navigateToAuthScreen } = useNavigateAuth();
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  // `useSignInError` is a hook although it's called inside the JSX, so no condition or early
  // return may come before it.
  return (
    <SignInEmailView
      onPressEmail={() => navigateToAuthScreen(OnboardingStackScreens.SIGN_UP_EMAIL)}
      onSignInError={useSignInError()}
      onSignInSuccess={goToNextScreen}
    />
  );
}
