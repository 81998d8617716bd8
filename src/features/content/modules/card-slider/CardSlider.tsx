import { useWindowDimensions } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { ModuleBackground } from '../parts/ModuleBackground';
import { CARD_MARGIN } from './CardFrame';
import { CardSliderImageCard } from './CardSliderImageCard';
import { CardSliderImageTextCard } from './CardSliderImageTextCard';
import { CardSliderProductCard } from './CardSliderProductCard';
import { CardSliderCardType, type CardSliderModel } from './model';
import { useCardSliderDimensions } from './useCardSliderDimensions';

const CARDS = new Map<string, typeof CardSliderProductCard>([
  [CardSliderCardType.IMAGE, CardSliderImageCard],
  [CardSliderCardType.IMAGE_TEXT, CardSliderImageTextCard],
  [CardSliderCardType.PRODUCT_BLOCK, CardSliderProductCard],
]);

/** A carousel of tall cards. */
export function CardSlider({ module }: { module: CardSliderModel }) {
  const window = useWindowDimensions();
  const dimensions = useCardSliderDimensions(module.cards);
  const interval = dimensions.width + 2 * CARD_MARGIN;
  return (
    <ModuleBackground background={module.background}>
      <SnapRow
        contentContainerStyle={{ paddingHorizontal: (window.width - interval) / 2 }}
        interval={interval}
      >
        {module.cards.map(({ type, items }, cardIndex) => {
          const Card = CARDS.get(type);
          return (
            Card && (
              <Card
                card={items}
                cardIndex={cardIndex}
                dimensions={dimensions}
                key={cardIndex}
                module={module}
              />
            )
          );
        })}
      </SnapRow>
    </ModuleBackground>
  );
}
