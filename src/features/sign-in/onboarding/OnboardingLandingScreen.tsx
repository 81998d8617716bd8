import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectIsSigningIn } from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { OnboardingStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { PrivacyNotice } from '../controls/PrivacyNotice';
import { AuthButtons } from '../providers/AuthButtons';
import { OnboardingPage } from './OnboardingPage';
import { useHasDefaultStoreOnboarding } from './useCompleteOnboarding';

/** The first thing a new shopper sees. */
export function OnboardingLandingScreen() {
  const navigation = useNavigation();
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  const isSigningIn = useAppSelector(selectIsSigningIn);
  const { top } = useSafeAreaInsets();

  return (
    <>
      <OnboardingPage>
        <Text maxFontSizeMultiplier={1.25} role="heading" style={styles.title}>
          Welcome to QUORVEL
        </Text>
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
      <View style={[styles.skip, { top: top + 12 }]}>
        <TextButton color={Colors.BRAND_PRIMARY_DARK} onPress={goToNextScreen} title="Skip" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  divider: { ...BodyTextStyles.medium, textAlign: 'center' },
  skip: { position: 'absolute', right: 20 },
});
