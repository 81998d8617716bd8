import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FastList } from '@/platform/scrolling/FastList';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { OfferListCard } from '../offers/list/OfferListCard';
import { getAccountOffersAgain } from '../offers/operations';
import {
  selectAccountOfferIds,
  selectAccountOffersIsPending,
  selectHasGetAccountOffersError,
} from '../offers/selectors';
import { NothingToShow } from './NothingToShow';

/** All offers of the customer, including used and expired ones. */
export function WalletRewardsOffers({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectAccountOffersIsPending);
  const hasFailed = useAppSelector(selectHasGetAccountOffersError);
  const offerKeys = useAppSelector(selectAccountOfferIds);
  const paddingBottom = 5 * usePaddingBottom();
  if (offerKeys.length === 0) {
    return (
      <NothingToShow
        hasFailed={hasFailed}
        isPending={isPending}
        onTryAgain={() => dispatch(getAccountOffersAgain())}
        text={'When offers are available\nthey will appear here.'}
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
