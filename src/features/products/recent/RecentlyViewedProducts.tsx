/*
 * Shows a titled row of cards for the products in the recently viewed list. The ids say what
 * should be shown and the cards what has been loaded, so comparing the two tells an empty list, a
 * running load and a failed load apart.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { SNAP_ALIGNMENT } from '@/ui/controls/snapAlignment';
import { Spacing } from '@/ui/theme/spacing';
import { AlgoliaProductCard } from '../cards/AlgoliaProductCard';
import { ProductRow } from '../cards/ProductRow';
import { useProductIdSelector } from '../ProductIdContext';
import { viewRecentlyViewedEvent } from './events';
import {
  selectHasRecentlyViewedProductsError,
  selectRecentlyViewedProductIds,
  selectRecentlyViewedProductsSearchResults,
} from './selectors';

/** The products that the shopper viewed last, except for the one whose page is open. */
export function RecentlyViewedProducts({ title }: { title?: string }) {
  // A card takes the screen width divided by 2.7, plus a margin of 10 on both sides. At a width of
  // 405 that is 150 + 20 = 170, so two cards take 340 and a third is cut off.
  const { width } = useWindowDimensions();
  const ids = useProductIdSelector(selectRecentlyViewedProductIds);
  const cards = useProductIdSelector(selectRecentlyViewedProductsSearchResults);
  const hasFailed = useAppSelector(selectHasRecentlyViewedProductsError);
  // An error only hides the row while there are no cards; once some are loaded, they stay visible
  // after a later failure. Ids without cards or an error show the row as pending.
  if (ids.length === 0 || (cards.length === 0 && hasFailed)) return null;
  return (
    <ProductRow
      isPending={cards.length === 0}
      snapToAlignment={SNAP_ALIGNMENT}
      title={title || 'Recently Viewed'}
    >
      {cards.map((card) => (
        <View key={card.id} style={[styles.card, { width: width / 2.7 }]}>
          <AlgoliaProductCard analyticEvent={viewRecentlyViewedEvent} item={card} />
        </View>
      ))}
    </ProductRow>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 10, marginVertical: Spacing.X2 } });
