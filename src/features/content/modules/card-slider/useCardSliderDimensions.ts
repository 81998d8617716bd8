import { useWindowDimensions } from 'react-native';
import { useAspectRatio } from '@/ui/controls/useAspectRatio';
import { makeAmpImageUrl } from '../../documents/picture';
import { type CardModel, CardSliderCardType } from './model';

/**
 * The default width-to-height ratio, for sliders without images or until the size of the first
 * image is known.
 */
const CARD_RATIO = 3 / 4;

export interface CardDimensions {
  width: number;
  height: number;
}

/**
 * All cards have the aspect ratio of the first image. If there are product cards, they are higher
 * if necessary.
 */
export function useCardSliderDimensions(cards: CardModel[]): CardDimensions {
  const width = useWindowDimensions().width * 0.85;
  const first = cards.find(
    ({ type, items }) => type !== CardSliderCardType.PRODUCT_BLOCK && items.image,
  );
  const ratio = useAspectRatio(makeAmpImageUrl(first?.items.image), CARD_RATIO);
  const hasProducts = cards.some(({ type }) => type === CardSliderCardType.PRODUCT_BLOCK);
  return { width, height: width / (hasProducts ? Math.min(ratio, CARD_RATIO) : ratio) };
}
