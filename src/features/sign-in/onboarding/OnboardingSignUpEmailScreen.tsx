/*
 * Shows the email sign-up form and continues to the next onboarding step after a success.
 */
import { SignUpEmailView } from '../sign-up/SignUpEmailView';
import { useHasDefaultStoreOnboarding } from './useHasDefaultStoreOnboarding';

export function OnboardingSignUpEmailScreen() {
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  return <SignUpEmailView onAuthSuccess={goToNextScreen} />;
}
