/*
 * Chooses what to show below the search bar. A failed barcode scan comes first, then a failed
 * search without results, and otherwise the state from selectSearchBodyState picks one of five
 * bodies: a loading indicator, the scan button with recent searches, a reminder to type more, an
 * apology or the results. The results are a short preview, and onSeeAll leads to the rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { AlgoliaSearchError } from '../list/AlgoliaSearchError';
import { ScanBarcodeButton } from '../scan/ScanBarcodeButton';
import { selectAlgoliaSearchResults } from '../state/cards';
import { useSearchSelector } from '../state/OwnSearch';
import { selectHasBarcodeScanError, selectSearchError } from '../state/selectors';
import { NoBarcodeScanResults, NoResults } from './NoResults';
import { RecentSearches } from './RecentSearches';
import { SearchScreenProduct } from './SearchScreenProduct';
import { SuggestedTerms } from './SuggestedTerms';
import { SearchBodyStateEnum, selectSearchBodyState } from './searchBodyState';

/** The content below the search bar. */
export function SearchBody({ onSeeAll }: { onSeeAll: () => void }) {
  const state = useSearchSelector(selectSearchBodyState);
  // Read with useAppSelector, unlike the other values here, which come from useSearchSelector.
  const hasScanError = useAppSelector(selectHasBarcodeScanError);
  const hasResults = useSearchSelector(selectAlgoliaSearchResults).length > 0;
  // An error counts only while there is nothing to show. If a search fails with products still in
  // the state, they stay on screen instead of giving way to the error.
  const hasFailed = useSearchSelector(selectSearchError) !== null && !hasResults;

  // The order matters: after a failed scan, the shopper sees the barcode apology and the button to
  // scan again, even if the typed search has an error or results as well.
  if (hasScanError) return <NoBarcodeScanResults />;
  if (hasFailed) return <AlgoliaSearchError />;
  // The Record type makes the compiler demand a body for each state, so a new one can't be
  // forgotten. Creating all the elements is cheap, because React renders just the one that is
  // returned.
  const bodies: Record<SearchBodyStateEnum, ReactNode> = {
    [SearchBodyStateEnum.LOADING]: <FullScreenActivityIndicator />,
    [SearchBodyStateEnum.EMPTY]: (
      <KeyboardAwareScrollView>
        <ScanBarcodeButton />
        <RecentSearches />
      </KeyboardAwareScrollView>
    ),
    [SearchBodyStateEnum.QUERY_LENGTH]: (
      <Text maxFontSizeMultiplier={1.5} style={styles.reminder}>
        Please enter at least 3 characters
      </Text>
    ),
    [SearchBodyStateEnum.NO_RESULTS]: (
      <KeyboardAwareScrollView>
        <NoResults />
      </KeyboardAwareScrollView>
    ),
    [SearchBodyStateEnum.RESULTS]: <Results onSeeAll={onSeeAll} />,
  };
  return bodies[state];
}

/**
 * An upper limit: with 10 products, the first 4 are shown, and with 2, both are.
 */
const MOST_PRODUCTS = 4;

/**
 * Keeps the order of the selector, so the products under the heading are simply its first ones.
 * The link to all results is shown even if the preview already contains everything.
 */
function Results({ onSeeAll }: { onSeeAll: () => void }) {
  const products = useSearchSelector(selectAlgoliaSearchResults);
  return (
    <KeyboardAwareScrollView contentContainerStyle={styles.results}>
      <View style={styles.top}>
        <SuggestedTerms />
        <Tappable
          accessibilityRole="link"
          hitSlop={ICON_HIT_SLOP}
          onPress={onSeeAll}
          style={styles.right}
        >
          <Text maxFontSizeMultiplier={1.5} style={styles.seeAll}>
            See All Results
          </Text>
        </Tappable>
      </View>
      <Heading style={styles.heading}>Popular Products</Heading>
      {products.slice(0, MOST_PRODUCTS).map((product) => (
        <SearchScreenProduct key={product.id} product={product} />
      ))}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  reminder: {
    ...BodyTextStyles.medium,
    padding: Spacing.GUTTER_TEXT,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
  },
  results: { padding: Spacing.GUTTER_TEXT },
  top: { flexDirection: 'row', marginBottom: Spacing.X4 },
  right: { alignSelf: 'flex-start', marginLeft: 'auto' },
  seeAll: { ...BodyTextStyles.medium, color: Colors.TEXT, textDecorationLine: 'underline' },
  heading: { ...HeadingTextStyles.title4, color: Colors.TEXT, marginBottom: Spacing.X2 },
});
