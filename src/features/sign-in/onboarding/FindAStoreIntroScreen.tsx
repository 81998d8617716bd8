/*
 * Introduces the choice of a store and loads the store list in the background, so that it may be
 * ready before the search opens. The button leads to the search screen. While the list is empty,
 * `SkipWithoutStores` adds a way out, since going back is prevented and a shopper without stores
 * would be stuck.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { OnboardingStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { getStores } from '@/features/stores/operations';
import { selectStoreIds } from '@/features/stores/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { Heading } from '@/ui/text/Heading';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { OnboardingPage } from './OnboardingPage';
import { SkipWithoutStores } from './SkipWithoutStores';

/** Asks shoppers without a store to choose one. They can't go back from here. */
export function FindAStoreIntroScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useBackPrevention();
  useEffect(() => {
    dispatch(getStores());
  }, [dispatch]);

  function search() {
    // Tries again if the list is still empty, for example because the first request failed.
    // `getState` reads the list at the time of the press, without drawing this screen again
    // whenever the list changes. The navigation doesn't wait for the response.
    if (selectStoreIds(getState()).length === 0) dispatch(getStores());
    navigation.navigate(OnboardingStackScreens.FIND_A_STORE);
  }
  return (
    <>
      <OnboardingPage>
        <Heading level={1} maxFontSizeMultiplier={2} style={styles.title}>
          Set your store
        </Heading>
        <Text maxFontSizeMultiplier={2} style={styles.text}>
          Choose your preferred QUORVEL store to see product availability and in-store pickup
          options.
        </Text>
        <GlobalButton onPress={search} title="Search All Stores" />
      </OnboardingPage>
      <SkipWithoutStores />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
