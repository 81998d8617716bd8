import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { AppRoutes } from '@/core/routeParams';
import { RootStackScreens, VisaSupportStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getCardAuthUsers, getCardLockStatus } from '../accounts/operations';

/** Pages about a single card. Customers with several cards choose one first. */
export type VisaNavigationType = 'LOCK_CARD' | 'AUTH_USERS';

export interface ChosenCard {
  cardId: string;
  /** The last digits, if they are known. */
  cardLabel?: string;
}

const SCREENS = {
  LOCK_CARD: VisaSupportStackScreens.CARD_LOCK,
  AUTH_USERS: VisaSupportStackScreens.AUTH_USERS,
};

/**
 * Returns a function that opens the lock or the authorized users of a card, and starts to load
 * their data. Going back leads to the support page, unless `isAlone` is set.
 */
export function useOpenForCard() {
  const navigation = useNavigation();
  const { name: returnScreen } = useRoute<RouteProp<AppRoutes>>();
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
