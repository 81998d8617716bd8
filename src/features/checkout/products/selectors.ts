/*
 * Derives from the cart what the checkout shows of its products: the order of the rows, the
 * summary in one line and the data of a single row. The summary builds on the sorted ids, so its
 * pictures follow the rows. Row data comes from a factory, whose selectors take the state and an
 * id, look up the line and its pickup store, and return undefined if there is no such line.
 */
import { createSelector } from '@reduxjs/toolkit';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility, isSvg } from '@/core/images/imageSize';
import type { RootState } from '@/core/store/state';
import { countOf } from '@/core/text/countOf';
import { commaJoin } from '@/core/text/lists';
import { groupOf } from '@/features/cart/groupLines';
import type { CartItemsModel } from '@/features/cart/models';
import {
  selectCartCustomItems,
  selectCartItem,
  selectCurrentCartFulfillmentMethodBreakdown,
  selectEmailItItemIds,
  selectPickUpItemIds,
  selectSameDayItemIds,
  selectShipItItemIds,
} from '@/features/cart/selectors';
import { NO_AMOUNT, selectCartOrderSubTotalAsNumber } from '@/features/cart/totals/selectors';
import type { StoreModel } from '@/features/stores/models';
import { selectPickupStore } from '@/features/stores/selectors';

/** Grouped by delivery method. */
export const selectCheckoutProductItemIds = createSelector(
  selectEmailItItemIds,
  selectPickUpItemIds,
  selectSameDayItemIds,
  selectShipItItemIds,
  (...groups) => groups.flat(),
);

/** The delivery methods of the order; empty if nothing is shipped. */
const selectFulfillmentWords = createSelector(
  selectCurrentCartFulfillmentMethodBreakdown,
  ({ isShip, isSameDay, isPickUp, isEmail }): string[] => {
    // Other methods aren't named without shipping, so an order that is only picked up reads "1
    // item".
    if (!isShip) return [];
    // The order here is the order in the text.
    const others = [
      ...(isSameDay ? ['Same Day'] : []),
      ...(isPickUp ? ['Store Pick-Up'] : []),
      ...(isEmail ? ['Email'] : []),
    ];
    // "Ship" opens a list, as in "Ship & Store Pick-Up", while "Shipping" stands alone.
    return others.length > 0 ? ['Ship', ...others] : ['Shipping'];
  },
);

/**
 * A maximum, applied after entries without a picture are gone, so these don't use up a place.
 */
const PICTURES = 2;
const PICTURE_SIZE = 80;

/** The summary of the order. */
export const selectCheckoutProductsBlockData = createSelector(
  selectCheckoutProductItemIds,
  ({ cart }: RootState) => cart.itemEntities,
  selectCartCustomItems,
  selectCartOrderSubTotalAsNumber,
  selectFulfillmentWords,
  (itemIds, lines, customItems, subtotal, fulfillment) => {
    // Ids whose line isn't in the store are dropped, so the code below can read the fields of each
    // line.
    const items = itemIds.map((id) => lines[id]).filter((line) => line !== undefined);
    // Custom items come last, so their pictures fill just the places that products leave free.
    const pictures = [
      ...items.map(({ imageUrl }) => imageUrl),
      ...customItems.map(({ imageUrl }) => imageUrl).filter((imageUrl) => !isSvg(imageUrl)),
    ];
    // A missing quantity counts as 1, but a 0 stays 0. Two products with quantities 1 and 2 and a
    // custom item without one make 4.
    const count = [...items, ...customItems].reduce(
      (sum, { quantity }) => sum + (quantity ?? 1),
      0,
    );
    // An order always has items, so without any, the cart hasn't loaded yet.
    const countText = count > 0 && countOf(count, 'item');
    // Empty parts are removed before the join, so no bullet is left over when the count or the
    // delivery words are absent. If the subtotal gives no text, `NO_AMOUNT` takes its place.
    return {
      images: pictures
        .filter(Boolean)
        .slice(0, PICTURES)
        .map((imageUrl) => ImageUtility.getSquare(imageUrl, PICTURE_SIZE)),
      total: `${FormatUtility.toCurrency(subtotal) || NO_AMOUNT} Total`,
      subtitle: [countText, commaJoin(fulfillment)].filter(Boolean).join(' • '),
    };
  },
);

/**
 * Uses the group of the line as the key into the four texts. The store matters for pickups alone,
 * and an empty "Delivery Method" gives "Ship to Me", just like a missing one.
 */
const deliveryMethodOf = (line: CartItemsModel, store?: StoreModel): string =>
  ({
    emailItItemIds: 'Email',
    pickUpItemIds: `Pick Up at ${store?.name ?? 'Store'}`,
    sameDayItemIds: 'Same Day Delivery',
    shipItItemIds: line.variationValues['Delivery Method'] || 'Ship to Me',
  })[groupOf(line)];

/** What the row of a product shows. */
export const createSelectCheckoutProductRowData = () =>
  createSelector(
    selectCartItem,
    (state: RootState, id: string) =>
      selectPickupStore(state, selectCartItem(state, id)?.pickUpFromStoreId),
    (line, store) =>
      line && {
        attributes: Object.entries(line.variationValues).map(([label, value]) => ({
          id: label,
          label,
          value,
        })),
        deliveryMethod: deliveryMethodOf(line, store),
        imageUrl: line.imageUrl,
        name: line.name,
        quantity: line.quantity,
        isOutOfStock: !line.availability.isInStock,
        containsForeverChemicals: line.containsForeverChemicals,
      },
  );
