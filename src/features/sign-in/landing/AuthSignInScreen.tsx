import { useNavigation } from '@react-navigation/native';
import { signUpStartEvent } from '@/api/auth/events';
import { AccountStackScreens, type AuthStackScreens, BottomTabs } from '@/core/routes';
import { openOnTab } from '@/ui/screens/navigation';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { checkoutForceSignInSuccessEvent } from '../events';
import { SignInEmailView } from '../form/SignInEmailView';
import { useSignInError } from '../form/useSignInError';
import { useLeaveSignIn } from '../useLeaveSignIn';
import { useNavigateAuth } from '../useNavigateAuth';
import { useSignedInMeanwhile } from './useSignedInMeanwhile';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AuthStackScreens.SIGN_IN]: {
      /** The screen that the shopper wanted to open. */
      onCompleteScreen?: RouteName;
      /** Why the shopper is asked to sign in. */
      screenHeader?: string;
      isForcedCheckoutSignIn?: boolean;
      hideSignUpOption?: boolean;
    };
  }
}

/** Opens over the page that asked for the sign-in, and returns there afterwards. */
export function AuthSignInScreen() {
  const { onCompleteScreen, screenHeader, isForcedCheckoutSignIn, hideSignUpOption } =
    useParams<typeof AuthStackScreens.SIGN_IN>();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const leave = useLeaveSignIn();
  const { signUpEmail } = useNavigateAuth();
  const openOffers = whileOpen(() =>
    openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.OFFERS),
  );
  useSignedInMeanwhile(leave);

  function finish() {
    if (isForcedCheckoutSignIn) checkoutForceSignInSuccessEvent();
    if (onCompleteScreen === AccountStackScreens.OFFERS) openOffers();
    else leave();
  }
  function signUp() {
    signUpStartEvent('email');
    signUpEmail();
  }
  return (
    <SignInEmailView
      hideSignUpOption={hideSignUpOption}
      isForcedCheckoutSignIn={isForcedCheckoutSignIn}
      onPressEmail={signUp}
      onSignInError={useSignInError()}
      onSignInSuccess={finish}
      screenHeader={screenHeader}
    />
  );
}
