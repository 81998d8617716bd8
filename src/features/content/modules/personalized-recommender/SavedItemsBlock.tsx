/*
 * Draws up to three pictures from a saved list, or the fallback recommendations if the list has no
 * products.
 */
import { useWindowDimensions } from 'react-native';
import { useSavedListOpener } from '@/features/saved-lists/lists/useSavedListOpener';
import { useFirstSavedList } from '@/features/saved-lists/useFirstSavedList';
import { BlockFrame, type BlockProps } from './BlockFrame';
import { PictureGrid } from './PictureGrid';
import { FallbackRecommenderBlock } from './SuggestionsBlock';

const MAX_SHOWN = 3;

/** Shows items of the shopper's first list, and opens it. */
export function SavedItemsBlock(props: BlockProps) {
  const { width } = useWindowDimensions();
  const openList = useSavedListOpener();
  const { savedListId, products } = useFirstSavedList();
  const shown = products.slice(0, MAX_SHOWN);

  // Has to come after the hooks above, which React needs to run in the same order on each render.
  if (shown.length === 0) return <FallbackRecommenderBlock {...props} />;
  // The grid passes a product id, but the handler ignores it: a press on any picture opens the
  // whole list.
  return (
    <BlockFrame {...props.block}>
      <PictureGrid
        onPress={() => openList(savedListId)}
        products={shown}
        size={width / (shown.length === 1 ? 2 : 4)}
      />
    </BlockFrame>
  );
}
