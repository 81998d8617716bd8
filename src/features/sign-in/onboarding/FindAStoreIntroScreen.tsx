import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { OnboardingStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getStores } from '@/features/stores/data/operations';
import { selectStoreIds, selectStoresError } from '@/features/stores/data/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { OnboardingPage } from './OnboardingPage';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/** Asks a shopper without a store to choose one; there is no way back from here. */
export function FindAStoreIntroScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { completeOnboarding } = useCompleteOnboarding();
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  const hasFailed = useAppSelector(selectStoresError) !== null;
  useBackPrevention();
  useEffect(() => {
    dispatch(getStores());
  }, [dispatch]);

  function search() {
    if (!hasStores) dispatch(getStores());
    navigation.navigate(OnboardingStackScreens.FIND_A_STORE);
  }
  return (
    <OnboardingPage>
      <Text maxFontSizeMultiplier={2} role="heading" style={styles.title}>
        Set your store
      </Text>
      <Text maxFontSizeMultiplier={2} style={styles.text}>
        Choose your preferred QUORVEL store to see product availability and in-store pickup options.
      </Text>
      <GlobalButton onPress={search} title="Search All Stores" />
      {!hasStores && hasFailed && (
        // Nobody can choose from a list that doesn't come.
        <View style={styles.centred}>
          <TextButton onPress={completeOnboarding} title="Skip" />
        </View>
      )}
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  centred: { alignItems: 'center' },
});
