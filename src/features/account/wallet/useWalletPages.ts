/*
 * Gives the wallet rows their press handlers. Each one logs the press, starts any loading the
 * target needs and navigates without waiting for the answer, so the target page must cope with
 * data that is still on its way.
 */
import { useNavigation } from '@react-navigation/native';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { getFundingAccounts } from '@/features/card-bill/operations';
import { viewGiftCardsEvent, viewRewardsCardsEvent } from '@/features/wallet/gift-cards/events';
import { getGiftCardHistory, getGiftCards } from '@/features/wallet/gift-cards/operations';
import { selectDigitalRewardsCards } from '@/features/wallet/gift-cards/selectors';
import { accountWalletRowPressEvent } from '../landing/events';

const { GIFTCARD_LANDING, PAYMENT_METHODS, REWARDS_CARD_DETAILS, REWARDS_CARDS, VISA_SETTINGS } =
  AccountStackScreens;

/** Functions that open the pages of the wallet and load their data. */
export function useWalletPages() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const rewardsCards = useAppSelector(selectDigitalRewardsCards);

  return {
    openCard() {
      accountWalletRowPressEvent('QUORVEL VISA');
      dispatch(getCardAccountsForCustomer());
      dispatch(getFundingAccounts());
      navigation.navigate(VISA_SETTINGS);
    },
    // Takes the name of the row because the callers label this page differently, and analytics
    // should tell them apart.
    openPayments(rowName: string) {
      accountWalletRowPressEvent(rowName);
      dispatch(getPaymentMethods());
      navigation.navigate(PAYMENT_METHODS);
    },
    openGiftCards() {
      dispatch(getGiftCards());
      accountWalletRowPressEvent('Gift Cards');
      viewGiftCardsEvent();
      navigation.navigate(GIFTCARD_LANDING);
    },
    openRewards() {
      accountWalletRowPressEvent('Digital Rewards');
      viewRewardsCardsEvent();
      // Exactly one rewards card opens its details directly. With none, or with two or more, the
      // list opens instead.
      const [card, ...others] = rewardsCards;
      if (!card || others.length > 0) {
        navigation.navigate(REWARDS_CARDS);
      } else {
        // The history is requested by card number, while the details page finds the card by its
        // id.
        dispatch(getGiftCardHistory(card.number));
        navigation.navigate(REWARDS_CARD_DETAILS, { rewardCardId: card.id });
      }
    },
  };
}
