/*
 * Connects the email sign-up form to navigation: success closes the sign-in screens.
 */
import { useLeaveSignIn } from '../useLeaveSignIn';
import { SignUpEmailView } from './SignUpEmailView';

export const AuthSignUpEmailScreen = () => <SignUpEmailView onAuthSuccess={useLeaveSignIn()} />;
