import { useAppSelector } from '@/core/store/hooks';
import { FastList } from '@/platform/FastList';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { OfferListCard } from '../offers/OfferListCard';
import { selectAccountOfferIds } from '../offers/selectors';
import { SheetNotice } from './SheetNotice';

/** All offers of the customer, whatever has come of them. */
export function WalletRewardsOffers({ onClose }: { onClose: () => void }) {
  const offerKeys = useAppSelector(selectAccountOfferIds);
  const paddingBottom = 5 * usePaddingBottom();
  if (offerKeys.length === 0) {
    return (
      <SheetNotice text={'When offers are available\nthey will appear here.'} title="No Offers" />
    );
  }
  return (
    <FastList
      contentContainerStyle={{ paddingBottom }}
      data={offerKeys}
      keyExtractor={(offerKey) => offerKey}
      renderItem={({ item }) => <OfferListCard offerKey={item} onClose={onClose} />}
      showsVerticalScrollIndicator={false}
    />
  );
}
