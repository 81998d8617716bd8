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
  // New cards come last, and removed ones stay until the sheet closes. Otherwise, another card could
  // replace the one that the cashier is scanning.
  const [known, setKnown] = useState(wallet);
  const added = wallet.filter(({ id }) => !known.some((card) => card.id === id));
  if (added.length > 0) setKnown([...known, ...added]);
  const cards = known.map((card) => wallet.find(({ id }) => id === card.id) ?? card);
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
