/*
 * Shows the shared `AuthView` as "Sign In", with its email button opening `SIGN_IN_EMAIL`.
 */
import { OnboardingStackScreens } from '@/core/routes';
import { AuthView } from './AuthView';

export const OnboardingSignInScreen = () => (
  <AuthView emailScreen={OnboardingStackScreens.SIGN_IN_EMAIL} title="Sign In" />
);
