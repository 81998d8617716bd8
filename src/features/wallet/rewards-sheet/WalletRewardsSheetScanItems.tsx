import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { SnapRow, type SnapRowHandle } from '@/platform/scrolling/SnapRow';
import { CarouselPaginationDots } from '@/ui/controls/CarouselPaginationDots';
import { Colors } from '@/ui/theme/colors';
import { selectWalletRewardsSheetCards } from '../gift-cards/selectors';
import { WalletRewardsSheetScanItem } from './WalletRewardsSheetScanItem';

/** The fraction of the window's width where the next card is already visible. */
const OVERLAP = 0.15;

/** A carousel of the cards. */
export function WalletRewardsSheetScanItems({ initialIndex = 0 }: { initialIndex?: number }) {
  const { width } = useWindowDimensions();
  const wallet = useAppSelector(selectWalletRewardsSheetCards);
  // Cards that arrive later come last. Otherwise, they could take the place of the card at the till.
  const [order, setOrder] = useState(() => wallet.map(({ id }) => id));
  const added = wallet.map(({ id }) => id).filter((id) => !order.includes(id));
  if (added.length > 0) setOrder([...order, ...added]);
  const cards = order
    .map((cardId) => wallet.find(({ id }) => id === cardId))
    .filter((card) => card !== undefined);
  const [activeSlide, setActiveSlide] = useState(initialIndex);
  const row = useRef<SnapRowHandle>(null);

  const showFirst = useEffectEvent(() => {
    if (initialIndex > 0) row.current?.goTo(initialIndex);
  });
  useLayoutEffect(() => showFirst(), []);

  return (
    <View>
      <SnapRow
        interval={width * (1 - OVERLAP)}
        isPaged
        label="Cards"
        onPlace={setActiveSlide}
        ref={row}
      >
        {cards.map((giftCard, place) => (
          <View key={giftCard.id} style={{ width, marginLeft: place > 0 ? -width * OVERLAP : 0 }}>
            <WalletRewardsSheetScanItem giftCard={giftCard} />
          </View>
        ))}
      </SnapRow>
      <CarouselPaginationDots
        activeSlide={activeSlide}
        dotColor={Colors.WHITE}
        numberOfDots={cards.length}
      />
    </View>
  );
}
