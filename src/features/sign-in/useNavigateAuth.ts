import { useNavigation } from '@react-navigation/native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectIsSignUpEmailEnabled } from '@/core/remote-config/selectors';
import type { ParamsOf, RouteName, SimpleRouteName } from '@/core/routeParams';
import { AuthStackScreens, CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { startCheckout } from '@/features/cart/startCheckout';
import { returnTo } from '@/ui/screens/navigation';

/** Functions that open the sign-in screens. */
export function useNavigateAuth() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isSignUpEmailEnabled = useAppSelector(selectIsSignUpEmailEnabled);

  const open = (page: ParamsOf<typeof RootStackScreens.AUTHORIZE>) =>
    navigation.navigate(RootStackScreens.AUTHORIZE, page);

  return {
    /** Sign-in and sign-up link to each other, so reuse a screen that is already open. */
    navigateToAuthScreen: (screen: SimpleRouteName) => returnTo(navigation, screen),

    /**
     * Opens the sign-in on top of the current page, and returns there afterwards.
     * `onCompleteScreen` only has an effect for two screens: the offers open after the sign-in, and
     * the checkout starts to load at once.
     */
    signIn(
      onCompleteScreen?: RouteName,
      screenHeader?: string,
      isForcedCheckoutSignIn?: boolean,
      hideSignUpOption?: boolean,
    ) {
      if (onCompleteScreen === CheckoutStackScreens.CHECKOUT) dispatch(startCheckout());
      open({
        screen: AuthStackScreens.SIGN_IN,
        params: { onCompleteScreen, screenHeader, isForcedCheckoutSignIn, hideSignUpOption },
      });
    },

    /** Opens the web site if sign-up in the app is disabled. */
    signUpEmail() {
      if (isSignUpEmailEnabled) open({ screen: AuthStackScreens.SIGN_UP_EMAIL });
      else openLink(ExternalLinks.quorvelRegister);
    },

    signInWalletAuth: () => open({ screen: AuthStackScreens.WALLET_AUTH }),
  };
}
