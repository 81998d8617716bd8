import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectIsSignUpEmailEnabled } from '@/core/remote-config/selectors';
import { AuthStackScreens, CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { startCheckout } from '@/features/cart/startCheckout';
import { returnTo } from '@/ui/screens/ways';

/** The ways to the sign-in screens, from any screen. */
export function useNavigateAuth() {
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();
  const dispatch = useAppDispatch();
  const isSignUpEmailEnabled = useAppSelector(selectIsSignUpEmailEnabled);

  const open = (screen: string, params?: object) =>
    navigation.navigate(RootStackScreens.AUTHORIZE, { screen, params });

  return {
    /** Sign-in and sign-up lead to each other: each is there once. */
    navigateToAuthScreen: (screen: string) => returnTo(navigation, screen),

    /**
     * Afterwards the shopper is back on this page; only the offers open by themselves. For checkout
     * to be ready then, name it as `onCompleteScreen`.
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

    /** In the app, or on the web site while sign-up in the app is switched off. */
    signUpEmail() {
      if (isSignUpEmailEnabled) open(AuthStackScreens.SIGN_UP_EMAIL);
      else openLink(ExternalLinks.quorvelRegister);
    },

    signInWalletAuth: () => open(AuthStackScreens.WALLET_AUTH),
  };
}
