import { createSelector } from '@reduxjs/toolkit';
import { sumAmounts } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import {
  selectGiftCardNumberEntities,
  selectGiftCardsInCart,
} from '@/features/cart/payment/selectors';
import { selectCartDetails } from '@/features/cart/selectors';
import { selectGiftCardsData } from '@/features/wallet/gift-cards/paying';
import { selectGiftCardsBalanceAsNumber } from '@/features/wallet/gift-cards/selectors';
import { selectHideCheckoutShippingBlock } from '../ship-to/selectors';

export type GiftCardsInputState = 'add' | 'sheet';

/** Whether there are cards to choose from, or the first one is to be added. */
export const selectGiftCardsInputState = (state: RootState): GiftCardsInputState =>
  selectGiftCardsData(state).some(({ balance }) => balance) ? 'sheet' : 'add';

/** No card can pay while it isn't known where the order goes, and so what it costs. */
export const selectGiftCardsBlockState = (state: RootState): 'shipping' | 'open' =>
  !selectCartDetails(state)?.shippingAddress && !selectHideCheckoutShippingBlock(state)
    ? 'shipping'
    : 'open';

/** What the cart leaves in the wallet; null while none of its cards is on the cart. */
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
