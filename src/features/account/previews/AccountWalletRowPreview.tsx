/*
 * Draws the links to the customer's ways of paying. Each handler reports the press and navigates,
 * and some also start a request so that data is on its way when the page opens. Saved payments and
 * gift cards are fixed links, while the card and the rewards appear only when the store has a
 * reason for them.
 */
import { useNavigation } from '@react-navigation/native';
import { selectHasConnectedQuorvelVisa } from '@/api/account/selectors';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { selectHasWalletEnabled } from '@/core/remote-config/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { viewGiftCardsEvent, viewRewardsCardsEvent } from '@/features/wallet/gift-cards/events';
import { getGiftCardHistory, getGiftCards } from '@/features/wallet/gift-cards/operations';
import { selectDigitalRewardsCards } from '@/features/wallet/gift-cards/selectors';
import { accountWalletRowPressEvent } from '../landing/events';
import { EntryRow } from './EntryRow';

const { GIFTCARD_LANDING, PAYMENT_METHODS, REWARDS_CARD_DETAILS, REWARDS_CARDS, VISA_SETTINGS } =
  AccountStackScreens;

/** What the customer pays with. */
export function AccountWalletRowPreview() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasCard = useAppSelector(selectHasConnectedQuorvelVisa);
  // Applies to the card's link alone, which needs this setting as well as a connected card.
  const hasWallet = useAppSelector(selectHasWalletEnabled);
  const rewardsCards = useAppSelector(selectDigitalRewardsCards);

  function openCard() {
    accountWalletRowPressEvent('QUORVEL VISA');
    navigation.navigate(VISA_SETTINGS);
  }
  function openPayments() {
    accountWalletRowPressEvent('Saved Payments');
    // Not awaited, so a slow answer doesn't delay the navigation.
    dispatch(getPaymentMethods());
    navigation.navigate(PAYMENT_METHODS);
  }
  function openGiftCards() {
    dispatch(getGiftCards());
    accountWalletRowPressEvent('Gift Cards');
    viewGiftCardsEvent();
    navigation.navigate(GIFTCARD_LANDING);
  }
  function openRewards() {
    accountWalletRowPressEvent('Digital Rewards');
    viewRewardsCardsEvent();
    // Splits off the first card to tell one from several. With exactly one card `others` is empty
    // and its details open directly; with three cards `others` holds two and the list opens with a
    // null id. The `!card` check also ensures that the other branch has a card to read from.
    const [card, ...others] = rewardsCards;
    if (!card || others.length > 0) {
      navigation.navigate(REWARDS_CARDS, { rewardCardId: null });
    } else {
      // The history is requested by the card's number, but the page is told which card to show by
      // its id.
      dispatch(getGiftCardHistory(card.number));
      navigation.navigate(REWARDS_CARD_DETAILS, { rewardCardId: card.id });
    }
  }
  return (
    <>
      {hasCard && hasWallet && <EntryRow label="QUORVEL® VISA®" onPress={openCard} />}
      <EntryRow label="Saved Payments" onPress={openPayments} />
      <EntryRow label="Saved Gift Cards" onPress={openGiftCards} />
      {rewardsCards.length > 0 && (
        <EntryRow label="QUORVEL® VISA® Digital Rewards" onPress={openRewards} />
      )}
    </>
  );
}
