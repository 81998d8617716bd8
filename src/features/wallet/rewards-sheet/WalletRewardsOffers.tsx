/*
 * Lists the offers that have content to show, and reads `getOffersData` when rendered. Because
 * `isHeld` is set as soon as there are stored offers, a failed read doesn't replace the list with
 * the error view. `onClose` is handed to every card.
 */
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { FastList } from '@/platform/scrolling/FastList';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { OfferListCard } from '../offers/list/OfferListCard';
import { getOffersData } from '../offers/operations';
import { selectAccountOfferIds } from '../offers/selectors';
import { LoadedInSheet } from './LoadedInSheet';

/** All offers of the customer, including used and expired ones. */
export function WalletRewardsOffers({ onClose }: { onClose: () => void }) {
  const offerKeys = useAppSelector(selectAccountOfferIds);
  const hasOffers = offerKeys.length > 0;
  // Leaves room to scroll the last card well clear of the bottom edge: a value of 20 from the hook
  // gives 100.
  const paddingBottom = 5 * usePaddingBottom();
  return (
    <LoadedInSheet isHeld={hasOffers} read={useRead(getOffersData, undefined)}>
      {hasOffers ? (
        <FastList
          contentContainerStyle={{ paddingBottom }}
          data={offerKeys}
          keyExtractor={(offerKey) => offerKey}
          renderItem={({ item }) => <OfferListCard offerKey={item} onClose={onClose} />}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        <EmptyDataState
          color={Colors.WHITE}
          subtitle={'When offers are available\nthey will appear here.'}
          title="No Offers"
        />
      )}
    </LoadedInSheet>
  );
}
