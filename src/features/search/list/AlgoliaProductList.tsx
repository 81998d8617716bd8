/*
 * Decides what appears below the header: products, one of two empty messages, an error or a
 * loading overlay. All of this is derived from the current search on each render, without local
 * state. An effect also announces the number of results when a search completes.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { countOf } from '@/core/text/countOf';
import { announce } from '@/platform/announce';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { AlgoliaFilterSectionEmpty } from '../filters/AlgoliaFilterSectionEmpty';
import { ScanBarcodeButton } from '../scan/ScanBarcodeButton';
import { selectAppliedFilterCount, selectHasChangedFilters } from '../state/appliedFilters';
import { selectAlgoliaSearchResults } from '../state/cards';
import { useSearchSelector } from '../state/OwnSearch';
import {
  selectAlgoliaSearchQuery,
  selectAlgoliaTotalNumberOfHits,
  selectHasSearchAnswer,
  selectIsPendingSearchResults,
  selectSearchError,
} from '../state/selectors';
import { AlgoliaHits } from './AlgoliaHits';
import { AlgoliaNoResults } from './AlgoliaNoResults';
import { AlgoliaSearchError } from './AlgoliaSearchError';
import { AndroidFirearmPolicyBanner } from './AndroidFirearmPolicyBanner';
import { ProductListHeader } from './ProductListHeader';

export function AlgoliaProductList({ category }: { category?: string }) {
  const hits = useSearchSelector(selectAlgoliaSearchResults);
  const hasQuery = useSearchSelector(selectAlgoliaSearchQuery) !== '';
  const hasFilters = useSearchSelector(selectAppliedFilterCount) > 0;
  const hasChangedFilters = useSearchSelector(selectHasChangedFilters);
  const hasAnswer = useSearchSelector(selectHasSearchAnswer);
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  const hasFailed = useSearchSelector(selectSearchError) !== null;

  const total = useSearchSelector(selectAlgoliaTotalNumberOfHits);
  // Reads the total of the latest render without making it a dependency of the effect. A total
  // that changes while the search stays complete is therefore not announced.
  const announceTotal = useEffectEvent(() => announce(countOf(total, 'result')));
  // Turns false while a search is pending and true again when it succeeds. That change is what
  // makes the effect run again for a new search.
  const isComplete = hasAnswer && !isPending && !hasFailed;
  useEffect(() => {
    if (isComplete) announceTotal();
  }, [isComplete]);

  // Without isComplete, an empty message would show before the first answer and next to an error.
  // Changed filters without a query get the message about filters, other empty results the general
  // apology.
  const isEmpty = hits.length === 0 && isComplete;
  return (
    <View style={styles.area}>
      <ProductListHeader isLoading={isPending} />
      <AndroidFirearmPolicyBanner category={category} />
      <AlgoliaSearchError />
      {!hasQuery && !hasFilters && <ScanBarcodeButton />}
      {isEmpty &&
        (hasChangedFilters && !hasQuery ? <AlgoliaFilterSectionEmpty /> : <AlgoliaNoResults />)}
      {/* The list is unmounted during a new search, so it starts at the top again. */}
      {hits.length > 0 && <AlgoliaHits hits={hits} />}
      <LoadingIndicatorOverlay showLoading={isPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
