/*
 * Lays out a page with a header, a welcome text and the sign-in buttons, which the sign-in and
 * sign-up screens share. The props set only the header's title and the target of the email button.
 * Skipping and signing in with a provider both continue with `goToNextScreen`, so an account is
 * optional here. The email button instead opens another screen, which has to continue the
 * onboarding itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { signUpStartEvent } from '@/api/auth/events';
import type { OnboardingStackScreens } from '@/core/routes';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';
import { AuthButtons } from '../providers/AuthButtons';
import { useHasDefaultStoreOnboarding } from './useHasDefaultStoreOnboarding';

/**
 * The union limits `emailScreen` to the two email routes of the onboarding stack, so that
 * `navigate` can't be given a route from elsewhere.
 */
interface AuthViewProps {
  title: string;
  /** The screen that the button "Sign up with Email" opens. */
  emailScreen:
    | typeof OnboardingStackScreens.SIGN_IN_EMAIL
    | typeof OnboardingStackScreens.SIGN_UP_EMAIL;
}

/** Explains the benefits of an account, with buttons to sign in or sign up. */
export function AuthView({ title, emailScreen }: AuthViewProps) {
  const navigation = useNavigation();
  // The choice between the store intro and the end of the onboarding is made when this is called,
  // not when the page is drawn.
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  function openEmailScreen() {
    signUpStartEvent('email');
    navigation.navigate(emailScreen);
  }
  return (
    <View style={styles.panel}>
      <PageHeader
        renderRight={() => <TextButton onPress={goToNextScreen} title="Skip" />}
        title={title}
      />
      <Heading style={styles.heading}>Welcome</Heading>
      <Text maxFontSizeMultiplier={1.5} style={styles.subheading}>
        {'Sign in today for faster checkout,\nviewing purchase history, and more!'}
      </Text>
      <AuthButtons onPressEmail={openEmailScreen} onSignInSuccess={goToNextScreen} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  heading: {
    fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD,
    fontSize: FONT_SIZE.HEADER.XL,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  subheading: { ...BodyTextStyles.medium, textAlign: 'center' },
});
