import { createSelector } from '@reduxjs/toolkit';
import { ExternalLinks } from '@/core/config/externalLinks';
import { sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectCartGiftCardNumberEntities,
  selectGiftCardsInCart,
  selectIsGiftCardOnlyPurchase,
} from '@/features/cart/payment/selectors';
import { selectGiftCardDetails, selectWalletRewardsSheetCards } from './selectors';

/** A card that pays for the cart, or could. */
export interface PayingCard {
  balance: number;
  /** The id of the card's payment on the cart; empty if it doesn't pay for the cart. */
  id: string;
  imageUrl: string;
  isDigitalRewardsCard: boolean;
  isSelected: boolean;
  number: string;
  /** The balance after paying for the cart. */
  remainingBalance: number;
}

/**
 * The cards in the customer's wallet, and others that pay for the cart: those of a guest, and those
 * that were removed from the wallet.
 */
export const selectGiftCardsData = createSelector(
  selectWalletRewardsSheetCards,
  selectGiftCardsInCart,
  selectCartGiftCardNumberEntities,
  selectIsGiftCardOnlyPurchase,
  (walletCards, cardsOnCart, onCart, isForGiftCards): PayingCard[] => {
    const saved = walletCards.flatMap(({ balance, imageUrl, isDigitalRewardsCard, number }) => {
      const payment = own(onCart, number);
      // Gift cards can't pay for others. Those that are already on the cart have to be removed.
      if (!balance || (isForGiftCards && !payment)) return [];
      return {
        balance,
        id: payment?.id ?? '',
        imageUrl,
        isDigitalRewardsCard,
        isSelected: payment !== undefined,
        number,
        remainingBalance: sumAmounts(balance, -(payment?.amount ?? 0)),
      };
    });
    const others = cardsOnCart.flatMap(({ amount, id, number }) =>
      amount && !saved.some((card) => card.number === number)
        ? {
            balance: amount,
            id,
            imageUrl: ExternalLinks.giftCard,
            isDigitalRewardsCard: false,
            isSelected: true,
            number,
            remainingBalance: amount,
          }
        : [],
    );
    return [...saved, ...others];
  },
);

/** The total balance of the cards that pay for the cart. */
export const selectGiftCardBalanceTotal = createSelector(selectGiftCardsData, (cards) =>
  sumAmounts(...cards.filter(({ isSelected }) => isSelected).map(({ balance }) => balance)),
);

const lastDigits = (number: string) => number.slice(-4);

/** Compares only the last digits, because some services send no more than those. */
export function selectIsGiftCardAppliedToCart(state: RootState, cardId: string): boolean {
  const { number } = selectGiftCardDetails(state, cardId) ?? {};
  if (!number) return false;
  return selectGiftCardsInCart(state).some(
    (card) => lastDigits(card.number) === lastDigits(number),
  );
}
