/*
 * Shows the shared `AuthView` as "Sign Up", with its email button opening `SIGN_UP_EMAIL`.
 */
import { OnboardingStackScreens } from '@/core/routes';
import { AuthView } from './AuthView';

export const OnboardingSignUpScreen = () => (
  <AuthView emailScreen={OnboardingStackScreens.SIGN_UP_EMAIL} title="Sign Up" />
);
