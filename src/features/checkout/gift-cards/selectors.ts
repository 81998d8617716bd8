import { createSelector } from '@reduxjs/toolkit';
import { sumAmounts } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import {
  selectGiftCardNumberEntities,
  selectGiftCardsInCart,
} from '@/features/cart/payment/selectors';
import { selectGiftCardsData } from '@/features/wallet/gift-cards/paying';
import { selectGiftCardsBalanceAsNumber } from '@/features/wallet/gift-cards/selectors';
import { selectHasShippingAddress, selectHideCheckoutShippingBlock } from '../ship-to/selectors';

export type GiftCardsInputState = 'add' | 'sheet';

/** Whether to open the list of cards, or the form to add the first one. */
export const selectGiftCardsInputState = (state: RootState): GiftCardsInputState =>
  selectGiftCardsData(state).some(({ balance }) => balance) ? 'sheet' : 'add';

/** Without a shipping address, the total isn't known yet, so gift cards can't be used. */
export const selectGiftCardsBlockState = (state: RootState): 'shipping' | 'open' =>
  !selectHasShippingAddress(state) && !selectHideCheckoutShippingBlock(state) ? 'shipping' : 'open';

/**
 * The balance of the customer's gift cards after this order; null if none of them is on the cart.
 */
export const selectGiftCardTotalRemainingBalance = createSelector(
  selectGiftCardsBalanceAsNumber,
  selectGiftCardNumberEntities,
  selectGiftCardsInCart,
  (balance, wallet, cardsOnCart): number | null => {
    const ownCards = cardsOnCart.filter(({ number }) => Object.hasOwn(wallet, number));
    if (ownCards.length === 0) return null;
    return sumAmounts(balance, ...ownCards.map(({ amount }) => -(amount ?? 0)));
  },
);
