/*
 * Builds the gift card part of a cart request from the store's state and from the value and design
 * that the caller passes in. A card that isn't sent by email needs only its value.
 */
import type { RootState } from '@/core/store/state';
import type { GiftCardInfo } from '@/features/cart/requests';
import { selectGiftCardSelections } from '@/features/products/details/orderOptions';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { selectDeliveryMethod } from '@/features/products/details/variantSelectors';
import { GiftCardDeliveryMethods } from '@/features/products/giftCards';
import { deliveryMoment } from '@/features/wallet/gift-cards/buying/deliveryMoment';

interface GiftCardChoice {
  /** In dollars. */
  giftCardValue: number;
  giftCardDesignId: string;
}

/** The details of a gift card for the cart; null for other products. */
export function giftCardInfoOf(
  state: RootState,
  productId: string,
  { giftCardValue, giftCardDesignId }: GiftCardChoice,
): GiftCardInfo | null {
  if (!selectIsGiftCard(state, productId)) return null;
  if (selectDeliveryMethod(state, productId) !== GiftCardDeliveryMethods.EMAIL) {
    return { value: giftCardValue };
  }
  const selections = selectGiftCardSelections(state, productId);
  // The selections are spread first, so that the design, the value and the delivery date in ISO
  // format replace entries of the same name.
  return {
    ...selections,
    giftCardOptionId: giftCardDesignId,
    emailDeliveryDate: deliveryMoment(selections.emailDeliveryDate).toISOString(),
    value: giftCardValue,
  };
}
