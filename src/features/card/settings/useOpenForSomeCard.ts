/*
 * Finds out which card a support page is about, then opens that page. Cards already in the store
 * decide at once; without any, the accounts are loaded and the ids are read again, which ends in
 * the selection page, the support page or a failure message.
 */
import { useNavigation } from '@react-navigation/native';
import { clearSeenFailure, failureToast } from '@/core/messages/toasts';
import { AccountStackScreens, BottomTabs } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { getCardAccountsForCustomer } from '../accounts/operations';
import { selectCardAccountsForCustomer, selectCardIds } from '../accounts/selectors';
import { type ChosenCard, useOpenForCard, type VisaNavigationType } from './useOpenForCard';

/**
 * Like `useOpenForCard`, for pages about all cards. Asks which card to use if there are several.
 */
export function useOpenForSomeCard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const hasSeveral = useAppSelector(selectCardIds).length > 1;
  const [card] = useAppSelector(selectCardAccountsForCustomer);
  const openForCard = useOpenForCard();
  const whileOpen = useWhileOpen();
  const navigateLock = useNavigateLock();

  const askWhich = (visaNavigationType: VisaNavigationType) =>
    openPage(
      navigation,
      AccountStackScreens.VISA_CARD_SELECTION,
      { visaNavigationType },
      { tab: BottomTabs.ACCOUNT },
    );

  // The lock page of a sole card is opened with `isAlone`, so no support page lies beneath it; the
  // users page keeps one.
  const open = (type: VisaNavigationType, chosen: ChosenCard) =>
    openForCard(type, chosen, type === 'LOCK_CARD');

  async function findOut(type: VisaNavigationType) {
    dispatch(clearSeenFailure());
    await dispatch(getCardAccountsForCustomer());
    // Read from the store itself, because values selected during the render are still those from
    // before the load. `another` is set from two ids upwards; with one id, the page opens without
    // a label.
    const [cardId, another] = selectCardIds(getState());
    if (another) whileOpen(askWhich)(type);
    else if (cardId) whileOpen(open)(type, { cardId });
    else whileOpen(() => dispatch(failureToast()))();
  }

  return (type: VisaNavigationType) => {
    if (!card) {
      findOut(type);
    } else if (navigateLock()) {
      if (hasSeveral) askWhich(type);
      else open(type, { cardId: card.cardAccount, cardLabel: card.cardAccountLabel });
    }
  };
}
