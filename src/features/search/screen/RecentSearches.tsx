/*
 * Lists the shopper's recent searches as buttons that repeat them, followed by one that clears the
 * list. A repeated search opens a product list or, if it is just about sneaker releases, the
 * release calendar. Empty entries are left out, and the text of a search is its React key, so the
 * list relies on having no duplicates.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  SNEAKER_RELEASE_CALENDAR,
  useOpenCampaign,
} from '@/features/content/links/useOpenCampaign';
import { TextButton } from '@/ui/buttons/TextButton';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { viewSneakerReleaseEvent } from '../menu/events';
import { clearAllRecentSearchEvent, recentSearchEvent } from './events';
import { clearRecentSearchesState, selectRecentSearches } from './recentSearches';
import { fuzzySneakerReleaseSearch, productListFuzzySearch } from './sneakerSearch';
import { useProductListOpener } from './useProductListOpener';

export function RecentSearches() {
  const dispatch = useAppDispatch();
  const openCampaign = useOpenCampaign();
  const { searchAndOpenProductList } = useProductListOpener();
  const searches = useAppSelector(selectRecentSearches);
  // Comes after the hooks, and also hides the heading and the clear button.
  if (searches.length === 0) return null;

  function repeat(search: string) {
    recentSearchEvent(search);
    // The product list wins if both checks match, and it is the fallback if neither does. The
    // calendar opens just for a text that matches the second check and not the first.
    if (productListFuzzySearch(search) || !fuzzySneakerReleaseSearch(search)) {
      searchAndOpenProductList(search);
    } else {
      viewSneakerReleaseEvent('Search', search);
      openCampaign(SNEAKER_RELEASE_CALENDAR);
    }
  }

  // Once the list in the store is empty, the component renders nothing, so no further step is
  // needed to hide it.
  function clearAll() {
    clearAllRecentSearchEvent();
    dispatch(clearRecentSearchesState());
  }

  return (
    <View style={styles.block}>
      <Heading maxFontSizeMultiplier={2} style={styles.heading}>
        Your Recent Searches
      </Heading>
      {searches.filter(Boolean).map((search) => (
        <TextButton
          color={Colors.GRAY_500}
          key={search}
          onPress={() => repeat(search)}
          title={search}
        />
      ))}
      <TextButton onPress={clearAll} title="Clear All" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'flex-start',
    gap: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X6,
  },
  heading: { ...BodyTextStyles.large, color: Colors.TEXT, fontWeight: 'bold' },
});
