import { useAppSelector } from '@/core/store/hooks';
import { FastList } from '@/platform/FastList';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { OfferListCard } from '../offers/list/OfferListCard';
import { selectAccountOfferIds } from '../offers/selectors';

/** All offers of the customer, whatever has come of them. */
export function WalletRewardsOffers({ onClose }: { onClose: () => void }) {
  const offerKeys = useAppSelector(selectAccountOfferIds);
  const paddingBottom = 5 * usePaddingBottom();
  if (offerKeys.length === 0) {
    return (
      <EmptyDataState
        color={Colors.WHITE}
        subtitle={'When offers are available\nthey will appear here.'}
        title="No Offers"
      />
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
