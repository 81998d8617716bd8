/*
 * Derives what a cart row shows from the stored cart item. `detailsOf` copies the item and adds
 * formatted prices, names, problems and the picture, so components don't calculate any of it. The
 * selector applies it to the item with a given ID and passes a missing item through.
 */
import { createSelector } from '@reduxjs/toolkit';
import { FormatUtility, toCents } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { groupOf, isGiftCardLine, type LineGroups } from '../groupLines';
import type { CartItemsModel } from '../models';
import { selectCartItem } from '../selectors';
import { isGone, nameOf, problemMessage } from './lineMessages';

const { toCurrency } = FormatUtility;

/** The price of a line, and its price without discounts. */
function pricesOf(line: CartItemsModel) {
  const price = line.price ?? 0;
  const unitPrice = line.unitPrice ?? 0;
  const listPrice = line.unitListPrice ?? 0;
  // A missing or zero quantity counts as 1, so that the totals below don't become zero.
  const quantity = line.quantity || 1;

  // Needs a known unit price. With a unit price of 10, a list price of 15 and a quantity of 2, the
  // original price is 30.
  const isReduced = !line.isGiftCard && unitPrice > 0 && listPrice > unitPrice;
  const undiscounted = unitPrice * quantity;
  // Compared in cents, because multiplying decimal prices can leave tiny rounding errors. A price
  // of 0 is excluded, as CartProductPrice shows free lines in its own way.
  const hasOfferDiscount = unitPrice > 0 && price > 0 && toCents(price) !== toCents(undiscounted);
  const before = (isReduced && listPrice * quantity) || (hasOfferDiscount && undiscounted);
  // CartProductPrice recognizes a free line by the text "$0.00", so the two depend on the same
  // format.
  return {
    price: toCurrency(line.price),
    unitPrice: unitPrice ? toCurrency(unitPrice) : '',
    unitListPrice: listPrice ? toCurrency(listPrice) : '',
    originalPrice: before ? toCurrency(before) : undefined,
  };
}

const PICTURE_SIZE = 270;
const PICTURE_QUALITY = 60;

/** Delivery methods that are part of a line's spoken name. */
const WAYS: Partial<Record<keyof LineGroups, string>> = {
  pickUpItemIds: 'store pickup',
  sameDayItemIds: 'same day delivery',
};

/** Distinguishes lines with the same product for screen readers. */
function spokenName(line: CartItemsModel): string {
  // The values of a gift card aren't spoken. Other lines read like "Sneakers, 10, Blue, store
  // pickup", and a method without an entry in WAYS adds nothing.
  const values = isGiftCardLine(line) ? [] : Object.values(line.variationValues);
  return [nameOf(line), ...values, WAYS[groupOf(line)]].filter(Boolean).join(', ');
}

/** A line with everything that its row shows. */
export const detailsOf = (line: CartItemsModel) => ({
  ...line,
  ...pricesOf(line),
  name: nameOf(line),
  spokenName: spokenName(line),
  isGone: isGone(line),
  problem: problemMessage(line),
  variantAttributes: Object.entries(line.variationValues).map(([label, value]) => ({
    id: label,
    label: parseAttributeGroupName(label),
    value,
  })),
  image: ImageUtility.getImage(line.imageUrl, PICTURE_SIZE, PICTURE_QUALITY),
  isService: Boolean(line.serviceParentId),
  /** The kind of service, such as "assembly". */
  bean: line.variantAttributes.bean?.[0] ?? '',
});
export type LineDetails = ReturnType<typeof detailsOf>;

/**
 * Memoized, because detailsOf builds a new object on each call, which would redraw an unchanged
 * line.
 */
export const selectShippingProductDetails = createSelector(
  selectCartItem,
  (line) => line && detailsOf(line),
);
