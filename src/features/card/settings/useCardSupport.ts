/*
 * Opens the support page for locking a card or managing its users, either for a card the caller
 * already knows or for one that is found first. The second hook builds on the first: it looks at
 * the cards in the store, loads them if there are none, and then opens the page for a single card
 * or the selection page for several. Both pass on the name of the screen they were used on as
 * `returnScreen`.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import {
  AccountStackScreens,
  BottomTabs,
  RootStackScreens,
  VisaSupportStackScreens,
} from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { openPage } from '@/ui/screens/ways';
import {
  getCardAccountsForCustomer,
  getCardAuthUsers,
  getCardLockStatus,
} from '../accounts/operations';
import { selectCardAccountsForCustomer } from '../accounts/selectors';

/** What is done with one card: who has several says first with which. */
export type VisaNavigationType = 'LOCK_CARD' | 'AUTH_USERS';

export interface ChosenCard {
  cardId: string;
  /** Its last digits, where they are known. */
  cardLabel?: string;
}

const SCREENS = {
  LOCK_CARD: VisaSupportStackScreens.CARD_LOCK,
  AUTH_USERS: VisaSupportStackScreens.AUTH_USERS,
};

/** Opens the lock or the users of a card, whose present state is on its way by then. */
export function useOpenForCard() {
  const navigation = useNavigation();
  const { name: returnScreen } = useRoute();
  const dispatch = useAppDispatch();
  return (type: VisaNavigationType, { cardId, cardLabel }: ChosenCard) => {
    if (type === 'LOCK_CARD') dispatch(getCardLockStatus(cardId));
    else dispatch(getCardAuthUsers({ payload: cardId }));
    // With `initial: false`, React Navigation keeps the first screen of the support stack beneath
    // this one, so going back leads there and not straight to the calling page.
    navigation.navigate(RootStackScreens.VISA_SUPPORT, {
      screen: SCREENS[type],
      initial: false,
      params: { returnScreen, cardId, cardLabel },
    });
  };
}

/** As `useOpenForCard`, for a page that speaks of all cards. */
export function useOpenForSomeCard() {
  const navigation = useNavigation();
  const { name: returnScreen } = useRoute();
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectCardAccountsForCustomer);
  const openForCard = useOpenForCard();
  const whileOpen = useWhileOpen();
  const navigateLock = useNavigateLock();

  const askWhich = (visaNavigationType: VisaNavigationType) =>
    openPage(
      navigation,
      AccountStackScreens.VISA_CARD_SELECTION,
      { returnScreen, visaNavigationType },
      { tab: BottomTabs.ACCOUNT },
    );

  async function findOut(type: VisaNavigationType) {
    const answer = await dispatch(getCardAccountsForCustomer());
    const cardIds = getCardAccountsForCustomer.fulfilled.match(answer)
      ? answer.payload.cardIds
      : [];
    // A single id opens its page without a label, as the answer is read for ids alone.
    const [cardId] = cardIds;
    if (cardIds.length > 1) whileOpen(askWhich)(type);
    else if (cardId) whileOpen(openForCard)(type, { cardId });
  }

  return (type: VisaNavigationType) => {
    const [card] = cards;
    // An empty list may just mean that the cards were not loaded yet, so they are requested. The
    // lock is asked for when navigation follows at once, not for the wait in `findOut`.
    if (!card) {
      findOut(type);
    } else if (navigateLock()) {
      if (cards.length > 1) askWhich(type);
      else openForCard(type, { cardId: card.cardAccount, cardLabel: card.cardAccountLabel });
    }
  };
}
