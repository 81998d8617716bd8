import { useNavigation, useRoute } from '@react-navigation/native';
import { RootStackScreens, VisaSupportStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getCardAuthUsers, getCardLockStatus } from '../accounts/operations';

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

/**
 * Opens the lock or the users of a card, whose present state is on its way by then. The support page
 * lies beneath, unless the card's page `isAlone`.
 */
export function useOpenForCard() {
  const navigation = useNavigation();
  const { name: returnScreen } = useRoute();
  const dispatch = useAppDispatch();
  return (type: VisaNavigationType, { cardId, cardLabel }: ChosenCard, isAlone = false) => {
    if (type === 'LOCK_CARD') dispatch(getCardLockStatus(cardId));
    else dispatch(getCardAuthUsers({ payload: cardId }));
    navigation.navigate(RootStackScreens.VISA_SUPPORT, {
      screen: SCREENS[type],
      initial: isAlone,
      params: { returnScreen, cardId, cardLabel },
    });
  };
}
