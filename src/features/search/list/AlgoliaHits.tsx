/*
 * Lays out the products as a grid and asks for more while the shopper scrolls. The current page
 * and the number of pages in the search state decide whether there is a next page, and the end
 * handler dispatches the pagination. The footer reads the loading state itself, so the grid
 * doesn't have to pass it on.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AlgoliaProductCard } from '@/features/products/cards/AlgoliaProductCard';
import { FastList } from '@/platform/scrolling/FastList';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useEndReached } from '@/ui/screens/useEndReached';
import { Spacing } from '@/ui/theme/spacing';
import type { ProductCardRecord } from '../state/cards';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { paginateAlgoliaProducts } from '../state/operations';
import {
  selectAlgoliaCurrentPaginationPage,
  selectAlgoliaTotalNumberOfSearchPages,
  selectIsPaginatingSearchResults,
} from '../state/selectors';

/** Together with the padding of the cells, equals the margin of the header. */
const GRID_MARGIN = Spacing.GUTTER - Spacing.X2;

/** The products in two columns. The next page loads before the shopper reaches the end. */
export function AlgoliaHits({ hits }: { hits: ProductCardRecord[] }) {
  const dispatch = useSearchDispatch();
  const page = useSearchSelector(selectAlgoliaCurrentPaginationPage);
  // Pages count from 0, so the last of 3 pages is page 2. On page 1, 1 + 1 < 3 gives 2 as the next
  // page; on page 2, 2 + 1 < 3 fails and there is none.
  const pages = useSearchSelector(selectAlgoliaTotalNumberOfSearchPages);
  // A list without a next page can get one when it is refreshed.
  const nextPage = page + 1 < pages ? page + 1 : undefined;
  const onEndReached = useEndReached(nextPage, () => {
    if (nextPage) dispatch(paginateAlgoliaProducts());
  });

  return (
    <FastList
      contentContainerStyle={styles.grid}
      data={hits}
      keyExtractor={({ id }) => id}
      ListFooterComponent={ProductListPaginationIndicator}
      numColumns={2}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      renderItem={({ item }) => <ProductListProductCard product={item} />}
    />
  );
}

function ProductListProductCard({ product }: { product: ProductCardRecord }) {
  // Two cells of this width and the margins on both sides add up to the window width. Without the
  // limit, flex: 1 would stretch the last card of an odd number of products over the whole row.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.cell, { maxWidth: width / 2 - GRID_MARGIN }]}>
      <AlgoliaProductCard item={product} />
    </View>
  );
}

function ProductListPaginationIndicator() {
  if (!useSearchSelector(selectIsPaginatingSearchResults)) return null;
  return (
    <View style={styles.footer}>
      <LoadingIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: GRID_MARGIN },
  cell: { flex: 1, padding: Spacing.X2, paddingBottom: Spacing.X4 },
  footer: { alignItems: 'center', padding: Spacing.X6 },
});
