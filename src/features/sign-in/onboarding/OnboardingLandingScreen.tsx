import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OnboardingStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { HeadingTextStyles } from '@/ui/theme/type';
import { OnboardingPage } from './OnboardingPage';
import { useHasDefaultStoreOnboarding } from './useCompleteOnboarding';

/** The first thing a new shopper sees. */
export function OnboardingLandingScreen() {
  const navigation = useNavigation();
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  const { top } = useSafeAreaInsets();

  return (
    <>
      <OnboardingPage>
        <Text maxFontSizeMultiplier={1.25} role="heading" style={styles.title}>
          Welcome to QUORVEL
        </Text>
        <GlobalButton
          onPress={() => navigation.navigate(OnboardingStackScreens.SIGN_IN_EMAIL)}
          title="Sign In"
        />
      </OnboardingPage>
      <View style={[styles.skip, { top: top + 12 }]}>
        <TextButton color={Colors.BRAND_PRIMARY_DARK} onPress={goToNextScreen} title="Skip" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  skip: { position: 'absolute', right: 20 },
});
