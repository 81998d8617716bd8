import { createSelector } from '@reduxjs/toolkit';
import { selectIsGuest } from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectCartGiftCardNumberEntities,
  selectGiftCardsInCart,
} from '@/features/cart/payment/selectors';
import { selectGiftCardDetails, selectWalletRewardsSheetCards } from './selectors';

/** A card that can pay for the cart, or does. */
export interface PayingCard {
  balance: number;
  /** The payment that it is on the cart; empty while it is none. */
  id: string;
  imageUrl: string;
  isDigitalRewardsCard: boolean;
  isSelected: boolean;
  number: string;
  /** What the cart leaves on it. */
  remainingBalance: number;
}

/** A customer pays with the wallet's cards; of a guest's cards only those on the cart are known. */
export const selectGiftCardsData = createSelector(
  selectIsGuest,
  selectWalletRewardsSheetCards,
  selectGiftCardsInCart,
  selectCartGiftCardNumberEntities,
  (isGuest, walletCards, cardsOnCart, onCart): PayingCard[] => {
    if (isGuest) {
      return cardsOnCart.flatMap(({ amount, id, number }) =>
        amount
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
    }
    return walletCards.flatMap(({ balance, imageUrl, isDigitalRewardsCard, number }) => {
      if (!balance) return [];
      const payment = own(onCart, number);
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
  },
);

/** What the cards on the cart are worth. */
export const selectGiftCardBalanceTotal = createSelector(selectGiftCardsData, (cards) =>
  sumAmounts(...cards.filter(({ isSelected }) => isSelected).map(({ balance }) => balance)),
);

const lastDigits = (number: string) => number.slice(-4);

/** Some services tell no more of a card on the cart than its last digits. */
export function selectIsGiftCardAppliedToCart(state: RootState, cardId: string): boolean {
  const { number } = selectGiftCardDetails(state, cardId) ?? {};
  if (!number) return false;
  return selectGiftCardsInCart(state).some(
    (card) => lastDigits(card.number) === lastDigits(number),
  );
}
