/*
 * Lists the customer's loaded cards as rows, and pressing one opens the page that the route's
 * visaNavigationType asks for, with that card. The card ids in the store are compared with the
 * loaded card accounts, so the screen can tell when a card is missing and offer to load it again.
 */
import { StyleSheet } from 'react-native';
import type { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { getCardAccountsForCustomer } from '../accounts/operations';
import {
  selectAreCardsPending,
  selectCardAccountsForCustomer,
  selectCardIds,
} from '../accounts/selectors';
import { useOpenForCard, type VisaNavigationType } from './useOpenForCard';

declare module '@/core/routeParams' {
  interface RouteParams {
    /**
     * The type is optional, so the press handler below has to cope with a route that was opened
     * without one.
     */
    [AccountStackScreens.VISA_CARD_SELECTION]: { visaNavigationType?: VisaNavigationType };
  }
}

/** Asks a customer with several cards which one to use. */
export function AccountVisaCardSelectionScreen() {
  const { visaNavigationType: type } = useParams<typeof AccountStackScreens.VISA_CARD_SELECTION>();
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectCardAccountsForCustomer);
  const openForCard = useOpenForCard();
  const navigateLock = useNavigateLock();
  // For example, two ids with one loaded account give 1 < 2, so a card is missing: a spinner fills
  // the screen while loading is pending, and afterwards the error box stands above the card that
  // did load. A reload with nothing missing keeps the rows on screen.
  const isMissingSome = cards.length < useAppSelector(selectCardIds).length;
  const isPending = useAppSelector(selectAreCardsPending);
  return (
    <>
      <PageHeader title="Linked Cards" />
      {isMissingSome && isPending ? (
        <FullScreenActivityIndicator />
      ) : (
        <SteadyScrollView contentContainerStyle={styles.rows}>
          {isMissingSome && (
            <ErrorBox
              message="Some cards could not be loaded."
              onPress={() => dispatch(getCardAccountsForCustomer())}
            />
          )}
          {cards.map(({ cardAccount: cardId, cardAccountLabel: cardLabel }) => (
            <TappableRow
              ctaIconColor={Colors.BRAND_PRIMARY}
              iconName={null}
              key={cardId}
              onPress={() => {
                // The type is tested first, so without one the press does nothing and doesn't call
                // the lock either.
                if (type && navigateLock()) openForCard(type, { cardId, cardLabel });
              }}
              title={`QUORVEL® VISA® ${cardLabel}`}
            />
          ))}
        </SteadyScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 1 } });
