/*
 * Offers new shoppers a sign-in, a new account or a way to skip both. Provider sign-in and
 * skipping call `goToNextScreen` directly, while the email buttons open their own screens. An
 * effect also moves on by itself when the shopper is a customer and this screen is in focus, which
 * covers those who arrive here signed in.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';
import { selectIsCustomer, selectIsSigningIn } from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { OnboardingStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Heading } from '@/ui/text/Heading';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { PrivacyNotice } from '../notices/PrivacyNotice';
import { AuthButtons } from '../providers/AuthButtons';
import { OnboardingPage } from './OnboardingPage';
import { SkipButton } from './SkipButton';
import { useHasDefaultStoreOnboarding } from './useHasDefaultStoreOnboarding';

/** The first screen for new shoppers. It is skipped when they are signed in. */
export function OnboardingLandingScreen() {
  const navigation = useNavigation();
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  const isSigningIn = useAppSelector(selectIsSigningIn);
  const isCustomer = useAppSelector(selectIsCustomer);
  const isShown = useIsFocused();

  // The effect event calls the latest `goToNextScreen` without being a dependency. As a
  // dependency, a function that is new at each render would run the effect again and could
  // navigate repeatedly.
  const goOn = useEffectEvent(goToNextScreen);
  useEffect(() => {
    // A stack keeps this screen mounted below the email screens. Without the focus check, a
    // sign-in there would make this screen navigate as well. Because `isShown` is a dependency,
    // signed-in shoppers who come back here are sent on again.
    if (isCustomer && isShown) goOn();
  }, [isCustomer, isShown]);

  return (
    <>
      <OnboardingPage>
        <Heading level={1} maxFontSizeMultiplier={1.25} style={styles.title}>
          Welcome to QUORVEL
        </Heading>
        <GlobalButton
          disabled={isSigningIn}
          onPress={() => navigation.navigate(OnboardingStackScreens.SIGN_IN_EMAIL)}
          title="Sign In"
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.divider}>
          Or create an account
        </Text>
        <AuthButtons
          onPressEmail={() => navigation.navigate(OnboardingStackScreens.SIGN_UP_EMAIL)}
          onSignInSuccess={goToNextScreen}
        />
        <PrivacyNotice linkingUrl={ExternalLinks.quorvelPrivacyPolicy} noPadding />
      </OnboardingPage>
      <SkipButton onPress={goToNextScreen} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  divider: { ...BodyTextStyles.medium, textAlign: 'center' },
});
