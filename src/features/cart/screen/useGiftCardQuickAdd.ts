/*
 * Turns a tap on a preset amount into an addToCart request for one emailed gift card. The pending
 * check reads the store at the tap, so a second tap is stopped even before the page has redrawn.
 */
import { selectIsGuest } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_CUSTOM_EMAIL_SKU } from '@/features/products/giftCards';
import { addToCart } from '../adding/addToCart';
import { giftCardQuickAddToCartEvent } from '../events';
import { selectIsPendingAddToCart } from '../selectors';

export interface QuickGiftCard {
  recipientEmail: string;
  message: string;
}

/** Adds a gift card that is emailed at once. Ignores taps while something is being added. */
export function useGiftCardQuickAdd(scrollToTop: () => void) {
  const dispatch = useAppDispatch();
  return (amount: string, card: QuickGiftCard) =>
    dispatch((_, getState) => {
      if (selectIsPendingAddToCart(getState())) return;
      // Comes after the check, so that ignored taps aren't reported.
      giftCardQuickAddToCartEvent(amount, selectIsGuest(getState()));
      scrollToTop();
      // `amount` must be a plain number in text form: '25' becomes 25, but a currency sign would
      // give NaN. The delivery date is the moment of the tap.
      const payload = {
        addToCartType: AddToCartTypes.SHIP,
        itemId: GIFT_CARD_CUSTOM_EMAIL_SKU,
        quantity: 1,
        name: 'Gift Card',
        pickUpFromStoreId: null,
        giftCardInfo: {
          ...card,
          giftCardOptionId: 'EGC_Generic',
          emailDeliveryDate: new Date().toISOString(),
          value: Number(amount),
        },
      };
      dispatch(addToCart({ payload }));
    });
}
