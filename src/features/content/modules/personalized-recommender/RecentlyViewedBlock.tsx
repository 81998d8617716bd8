/*
 * Shows the products that the shopper viewed, or the fallback recommendations if there are none.
 * The ids decide which tiles appear and in which order, while the cards only add titles and images
 * to them.
 */
import { useWindowDimensions } from 'react-native';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import {
  selectRecentlyViewedProductIds,
  selectRecentlyViewedProductsSearchResults,
} from '@/features/products/recent/selectors';
import { BlockFrame, type BlockProps } from './BlockFrame';
import { PictureGrid } from './PictureGrid';
import { FallbackRecommenderBlock } from './SuggestionsBlock';

const MAX_SHOWN = 4;

export function RecentlyViewedBlock(props: BlockProps) {
  const { width } = useWindowDimensions();
  const openProduct = useProductOpener();
  const ids = useProductIdSelector(selectRecentlyViewedProductIds).slice(0, MAX_SHOWN);
  const cards = useProductIdSelector(selectRecentlyViewedProductsSearchResults);
  if (ids.length === 0) return <FallbackRecommenderBlock {...props} />;
  // An id without a card still gets a tile that opens its product. In a window 400 wide, a single
  // tile is 200 wide and several are 100 each.
  return (
    <BlockFrame {...props.block}>
      <PictureGrid
        onPress={openProduct}
        products={ids.map((id) => cards.find((card) => card.id === id) ?? { id })}
        size={width / (ids.length === 1 ? 2 : 4)}
      />
    </BlockFrame>
  );
}
