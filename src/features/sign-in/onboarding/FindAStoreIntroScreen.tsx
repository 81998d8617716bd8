import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { OnboardingStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getStores } from '@/features/stores/data/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Asks a shopper without a store to choose one; there is no way back from here. */
export function FindAStoreIntroScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const paddingBottom = usePaddingBottom();
  useBackPrevention();
  useEffect(() => {
    dispatch(getStores());
  }, [dispatch]);

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <FocusStatusBar />
      <View style={styles.panel}>
        <Image resizeMode="contain" source={ImageAssets.curbsideHeader} style={styles.picture} />
      </View>
      <View style={styles.content}>
        <Text maxFontSizeMultiplier={2} role="heading" style={styles.title}>
          Set your store
        </Text>
        <Text maxFontSizeMultiplier={2} style={styles.text}>
          Choose your preferred QUORVEL store to see product availability and in-store pickup
          options.
        </Text>
        <GlobalButton
          onPress={() => navigation.navigate(OnboardingStackScreens.FIND_A_STORE)}
          title="Search All Stores"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  panel: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.LIGHT_BLUE },
  picture: { width: '100%', height: 'auto', aspectRatio: 1.5 },
  content: { gap: 16, padding: 24 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
