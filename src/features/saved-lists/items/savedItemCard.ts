import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { GIFT_CARD_ID, GIFT_CARD_SKU } from '@/features/products/giftCards';
import type { SavedListProductListModel } from '../models';

function cardOf({
  availability,
  buyingOptions,
  variationValues,
  ...item
}: SavedListProductListModel) {
  const { normal, inStorePickup, shipToOnly } = buyingOptions;
  return {
    ...item,
    ...availability,
    isGiftCard: [GIFT_CARD_ID, GIFT_CARD_SKU].includes(item.sku),
    canBePickedUp: normal || inStorePickup,
    canBeShipped: normal || shipToOnly,
    variants: Object.entries(variationValues).map(
      ([name, value]) => `${parseAttributeGroupName(name)}: ${value}`,
    ),
  };
}

/** The data for a saved item's card. */
export type SavedItemCard = ReturnType<typeof cardOf>;

/** Null for an item without the ids that are needed to open or remove it. */
export const createSelectSavedListItemCard = () =>
  createSelector(
    ({ savedList }: RootState, itemId: string) => own(savedList.savedListItems, itemId),
    (item) => (item?.itemId && item.sku ? cardOf(item) : null),
  );

/**
 * Whether the item can only be bought on its page, because the shopper has to choose or read
 * something first.
 */
export const isBoughtOnItsPage = (card: SavedItemCard): boolean =>
  card.isGiftCard ||
  card.isRestricted ||
  // Adding it to the cart would reveal the price.
  card.price?.restriction === 'Store' ||
  !(card.canBeShipped || card.canBePickedUp) ||
  Boolean(card.productDropDetails?.appText);
