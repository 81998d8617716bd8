/*
 * Draws a scrolling row of blocks, each chosen by the type of its first tile. Suggestions are
 * requested for every block, even one about the cart, since a block may need them in place of
 * missing shopper data.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { own } from '@/core/records/own';
import { useRecommender } from '@/features/search/recommenders/useRecommender';
import { Spacing } from '@/ui/theme/spacing';
import { CartPersonalizedBlock } from './CartPersonalizedBlock';
import { type PersonalizedRecommenderModel, type RecommenderBlockModel, TileModel } from './model';
import { RecentlyViewedBlock } from './RecentlyViewedBlock';
import { SavedItemsBlock } from './SavedItemsBlock';
import { DefaultRecommenderBlock } from './SuggestionsBlock';

/**
 * The keys are in lower case, to match the lowercased tile type below.
 */
const BLOCKS = {
  'recently viewed': RecentlyViewedBlock,
  cart: CartPersonalizedBlock,
  'saved items': SavedItemsBlock,
};

/** Blocks about the shopper's own activity: viewed products, the cart and saved items. */
export const PersonalizedRecommenderModule = ({
  module,
}: {
  module: PersonalizedRecommenderModel;
}) => (
  <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
    {module.recommenders.map((block, position) => (
      <RecommenderFactory block={block} key={position} />
    ))}
  </ScrollView>
);

function RecommenderFactory({ block }: { block: RecommenderBlockModel }) {
  const { blockType } = block;
  const tile = blockType.tiles[0] ?? TileModel();
  const isComplete = Boolean(blockType.limit && blockType.threshold);
  // The three values come from the same source: a block with a limit of 10 but no threshold takes
  // them all from the tile's fallback. A 0 counts as missing.
  const { filterString, limit, threshold } = isComplete ? blockType : tile.fallbackType;
  const kind = blockType.recommenderType || tile.fallbackType.recommenderType;

  const suggestions = useRecommender({
    recommenderType: kind.toLowerCase(),
    recommenderId: block._meta.deliveryId,
    filters: filterString,
    limit,
    threshold,
    reloadWith: block,
  });
  // A tile type without an entry gets the default block.
  const Block = own(BLOCKS, tile.tileType.value.toLowerCase()) ?? DefaultRecommenderBlock;
  return <Block block={block} suggestions={suggestions} tile={tile} />;
}

const styles = StyleSheet.create({ row: { paddingLeft: Spacing.GUTTER } });
