import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectIsSignUpEmailEnabled } from '@/core/remote-config/selectors';
import { AuthStackScreens, CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { startCheckout } from '@/features/cart/startCheckout';
import { returnTo } from '@/ui/screens/ways';

/** Functions that open the sign-in screens. */
export function useNavigateAuth() {
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();
  const dispatch = useAppDispatch();
  const isSignUpEmailEnabled = useAppSelector(selectIsSignUpEmailEnabled);

  const open = (screen: string, params?: object) =>
    navigation.navigate(RootStackScreens.AUTHORIZE, { screen, params });

  return {
    /** Sign-in and sign-up link to each other, so reuse a screen that is already open. */
    navigateToAuthScreen: (screen: string) => returnTo(navigation, screen),

    /**
     * After the sign-in, the shopper returns to the current page. Only the offers open by
     * themselves. If the current page is the checkout, pass it as `onCompleteScreen`, so that it is
     * prepared.
     */
    signIn(
      onCompleteScreen?: string,
      screenHeader?: string,
      isForcedCheckoutSignIn?: boolean,
      hideSignUpOption?: boolean,
    ) {
      if (onCompleteScreen === CheckoutStackScreens.CHECKOUT) dispatch(startCheckout());
      open(AuthStackScreens.SIGN_IN, {
        onCompleteScreen,
        screenHeader,
        isForcedCheckoutSignIn,
        hideSignUpOption,
      });
    },

    /** Opens the web site if sign-up in the app is disabled. */
    signUpEmail() {
      if (isSignUpEmailEnabled) open(AuthStackScreens.SIGN_UP_EMAIL);
      else openLink(ExternalLinks.quorvelRegister);
    },

    signInWalletAuth: () => open(AuthStackScreens.WALLET_AUTH),
  };
}
