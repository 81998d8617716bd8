/*
 * Draws recommended products in a framed block with links below them. Two variants share this
 * drawing: the default one takes its headline from the block, and the fallback one takes headline
 * and links from the tile. Other blocks render the fallback with their own props when they have
 * nothing to show.
 */
import { useWindowDimensions, View } from 'react-native';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import type { CtaModel } from '../parts/cta';
import { BlockFrame, type BlockProps } from './BlockFrame';
import { PICTURE_MARGIN, PictureGrid } from './PictureGrid';

interface SuggestionsBlockProps extends BlockProps {
  headline: string;
  ctas?: CtaModel[];
}

/**
 * Without ctas, as in the default variant, the list of links is empty.
 */
function SuggestionsBlock({ block, suggestions, headline, ctas = [] }: SuggestionsBlockProps) {
  const { width } = useWindowDimensions();
  const openProduct = useProductOpener();
  const { products, isPending } = suggestions;
  // An empty result hides the whole block with its headline, but only once loading is over.
  if (products.length === 0 && !isPending) return null;
  // The loader is as high as two rows of the grid, so the content below doesn't jump. At a width
  // of 400 that is 200 + 4 * 6 = 224, the same as two tiles of 100 with a margin of 6 above and
  // below each.
  return (
    <BlockFrame background={block.background} headline={headline}>
      {isPending ? (
        <View style={{ height: width / 2 + 4 * PICTURE_MARGIN }}>
          <FullScreenActivityIndicator />
        </View>
      ) : (
        <PictureGrid onPress={openProduct} products={products} size={width / 4} />
      )}
      <ContentModuleCtas ctas={ctas} showAsGrid showAsLinks />
    </BlockFrame>
  );
}

/** Shows the same products to everybody. */
export const DefaultRecommenderBlock = (props: BlockProps) => (
  <SuggestionsBlock {...props} headline={props.block.headline} />
);

/** Shown if there is no data about the shopper for a block. */
export const FallbackRecommenderBlock = (props: BlockProps) => (
  <SuggestionsBlock
    {...props}
    ctas={props.tile.fallbackType.ctas}
    headline={props.tile.fallbackType.alternativeTitle}
  />
);
