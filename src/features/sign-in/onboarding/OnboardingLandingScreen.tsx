import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageAssets } from '@/core/constants/images';
import { OnboardingStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { HeadingTextStyles } from '@/ui/theme/type';
import { useHasDefaultStoreOnboarding } from './useCompleteOnboarding';

/** The first thing a new shopper sees. */
export function OnboardingLandingScreen() {
  const navigation = useNavigation();
  const { goToNextScreen } = useHasDefaultStoreOnboarding();
  const { top } = useSafeAreaInsets();
  const paddingBottom = usePaddingBottom();

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <FocusStatusBar />
      <Image resizeMode="contain" source={ImageAssets.curbsideHeader} style={styles.picture} />
      <View style={styles.content}>
        <Text maxFontSizeMultiplier={1.25} role="heading" style={styles.title}>
          Welcome to QUORVEL
        </Text>
        <GlobalButton
          onPress={() => navigation.navigate(OnboardingStackScreens.SIGN_IN_EMAIL)}
          title="Sign In"
        />
      </View>
      <View style={[styles.skip, { top: top + 12 }]}>
        <TextButton color={Colors.BRAND_PRIMARY_DARK} onPress={goToNextScreen} title="Skip" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  picture: {
    flexShrink: 1,
    width: '100%',
    height: 'auto',
    aspectRatio: 1.5,
    backgroundColor: Colors.LIGHT_BLUE,
  },
  content: { gap: 24, padding: 24 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  skip: { position: 'absolute', right: 20 },
});
