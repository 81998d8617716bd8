import { useEffect, useEffectEvent } from 'react';
import { selectIsEmployee } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { FastList } from '@/platform/scrolling/FastList';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { getAccountOffersAgain, getOffersData } from '../operations';
import {
  selectAccountOfferIds,
  selectAccountOffersGroupedByStatus,
  selectAccountOffersIsPending,
  selectHasGetAccountOffersError,
  selectHasMissedContent,
  selectHasOffersToRead,
  selectHasTriggeredFetchOffersData,
  selectOffersContentIsPending,
} from '../selectors';
import { AccountOffersErrorView, OFFERS_FAILURE } from './AccountOffersErrorView';
import { ExpiredOffers } from './ExpiredOffers';
import { OfferListCard } from './OfferListCard';

/** The list of offers, or the reason why it is empty. */
export function AccountSavedOffers() {
  const isEmployee = useAppSelector(selectIsEmployee);
  const isGuest = useIsGuest();
  const hasNone = useAppSelector(selectAccountOfferIds).length === 0;
  const hasSome = useAppSelector(selectHasOffersToRead);
  const areOffersPending = useAppSelector(selectAccountOffersIsPending);
  const isContentPending = useAppSelector(selectOffersContentIsPending);
  // This starts before the offers are requested, because it first waits for the customer's account.
  const offers = useRead(getOffersData, undefined);
  const isWaiting = !hasSome && (offers.isPending || areOffersPending || isContentPending);
  const hasError = useAppSelector(selectHasGetAccountOffersError);
  const hasFetchedOffers = useAppSelector(selectHasTriggeredFetchOffersData);

  // If the account loaded late, the offers haven't been requested yet.
  const start = useEffectEvent(() => {
    if (!isGuest && !hasFetchedOffers && !isWaiting) offers.load();
  });
  useEffect(() => start(), []);

  if (isEmployee) {
    return <Notice text={'Employees are not\neligible for offers.'} title="No Offers" />;
  }
  if (isWaiting) return <FullScreenActivityIndicator color={Colors.BRAND_PRIMARY} />;
  if (hasNone && hasError) return <AccountOffersErrorView />;
  if (hasNone && hasFetchedOffers) {
    return <Notice text={'When offers are available\nthey will appear here.'} title="No Offers" />;
  }
  if (isGuest) {
    return (
      <Notice
        text="Please sign in to your MyQUORVEL account to view and shop from offers."
        title="Offers"
      />
    );
  }
  return <OfferList />;
}

const Notice = ({ title, text }: { title: string; text: string }) => (
  <EmptyDataState color={Colors.GRAY_500} subtitle={text} title={title} />
);

/** Stored offers stay visible if reloading them fails. */
function OfferList() {
  const dispatch = useAppDispatch();
  const paddingBottom = usePaddingBottom();
  const hasError = useAppSelector(
    (state) => selectHasGetAccountOffersError(state) || selectHasMissedContent(state),
  );
  const { activeOfferIds, expiredOfferIds } = useAppSelector(selectAccountOffersGroupedByStatus);
  return (
    <>
      <ErrorBox
        actionTitle="Try Again?"
        message={hasError && OFFERS_FAILURE}
        onPress={() => dispatch(getAccountOffersAgain())}
      />
      <FastList
        contentContainerStyle={{ paddingBottom }}
        data={activeOfferIds}
        keyExtractor={(offerKey) => offerKey}
        ListFooterComponent={<ExpiredOffers offerKeys={expiredOfferIds} />}
        renderItem={({ item }) => <OfferListCard offerKey={item} />}
        showsVerticalScrollIndicator={false}
      />
    </>
  );
}
