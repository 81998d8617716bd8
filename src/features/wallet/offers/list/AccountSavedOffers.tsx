/*
 * Requests the offers and picks what to show for the current customer. Employees and signed-out
 * visitors get a notice before the result of the request matters. For the others, `Loaded` handles
 * waiting and failure, and its content is either the list or a notice that there are no offers
 * yet. The list shows expired offers in its footer.
 */
import { selectIsEmployee } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { FastList } from '@/platform/scrolling/FastList';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Loaded } from '@/ui/screens/Loaded';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { getOffersData } from '../operations';
import { selectAccountOfferIds, selectAccountOffersGroupedByStatus } from '../selectors';
import { AccountOffersErrorView, OFFERS_FAILURE } from './AccountOffersErrorView';
import { ExpiredOffers } from './ExpiredOffers';
import { OfferListCard } from './OfferListCard';

/** The list of offers, or the reason why it is empty. */
export function AccountSavedOffers() {
  // These hooks stay above the early returns, because React needs the same hooks in the same order
  // on every render.
  const isEmployee = useAppSelector(selectIsEmployee);
  const isSignedOut = useIsSignedOut();
  const hasOffers = useAppSelector(selectAccountOfferIds).length > 0;
  const offers = useRead(getOffersData, undefined);
  const { signIn } = useNavigateAuth();
  if (isEmployee) {
    return <Notice text={'Employees are not\neligible for offers.'} title="No Offers" />;
  }
  if (isSignedOut) {
    return (
      <EmptyDataState
        buttonText="Sign In"
        color={Colors.GRAY_500}
        onPress={() => signIn()}
        subtitle="Please sign in to your MyQUORVEL account to view and shop from offers."
        title="Offers"
      />
    );
  }
  // `isHeld` tells `Loaded` that there are stored offers to show, so a failed reload leaves the
  // list on screen. The full-page error is for a failure with nothing stored.
  return (
    <Loaded
      failure={OFFERS_FAILURE}
      isHeld={hasOffers}
      reads={[offers]}
      renderFailure={(tryAgain) => <AccountOffersErrorView onTryAgain={tryAgain} />}
    >
      {hasOffers ? (
        <OfferList />
      ) : (
        <Notice text={'When offers are available\nthey will appear here.'} title="No Offers" />
      )}
    </Loaded>
  );
}

const Notice = ({ title, text }: { title: string; text: string }) => (
  <EmptyDataState color={Colors.GRAY_500} subtitle={text} title={title} />
);

function OfferList() {
  const paddingBottom = usePaddingBottom();
  const { activeOfferIds, expiredOfferIds } = useAppSelector(selectAccountOffersGroupedByStatus);
  // Expired offers are the footer, so they scroll along with the active ones and appear even if
  // there are no active ones.
  return (
    <FastList
      contentContainerStyle={{ paddingBottom }}
      data={activeOfferIds}
      keyExtractor={(offerKey) => offerKey}
      ListFooterComponent={<ExpiredOffers offerKeys={expiredOfferIds} />}
      renderItem={({ item }) => <OfferListCard offerKey={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
}
