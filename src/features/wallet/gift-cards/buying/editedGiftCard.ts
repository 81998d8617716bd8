import { dollarsIn } from '@/core/format/money';
import type { LineDetails } from '@/features/cart/lines/lineDetails';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_SKU } from '@/features/products/giftCards';
import type { Recipient } from './RecipientFields';

export type GiftCardLine = Pick<
  LineDetails,
  'itemId' | 'quantity' | 'unitPrice' | 'variantAttributes'
>;

/** Reads the recipient, delivery date and message from a gift card's cart line. */
export function selectGiftCardValuesToEdit(attributes: GiftCardLine['variantAttributes']) {
  const written = (name: string) =>
    attributes.findLast(({ id }) => id.toLowerCase() === name)?.value ?? '';
  return {
    recipientEmail: written("recipient's email"),
    deliveryDate: written('email delivery date'),
    message: written('gift card message'),
  };
}

/** The gift card that replaces the one in this cart line. */
export const editedGiftCard = (line: GiftCardLine, recipient: Recipient, deliveryDate: Date) => ({
  cartItemId: line.itemId,
  addToCartType: AddToCartTypes.SHIP,
  giftCardInfo: {
    ...recipient,
    emailDeliveryDate: deliveryDate.toISOString(),
    value: dollarsIn(line.unitPrice),
  },
  itemId: GIFT_CARD_SKU,
  quantity: line.quantity || 1,
  name: 'Gift Card',
  pickUpFromStoreId: null,
});
