/*
 * Prepares a product's attributes for the pickers. `displayTypeOf` decides how an attribute is
 * shown, and the selectors read the product from the store to tell which attributes it has and
 * which values each offers. Values are handed out as ids built from the group and the value, so
 * that their names can be looked up elsewhere by the same id.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectShipGiftcardOnPDPEnabled } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { GiftCardDeliveryMethods, GiftCardDenominationTypes } from '@/features/products/giftCards';
import {
  buildVariantAttributeId,
  VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_BLOCK,
  VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_THUMBNAILS,
  VariantAttributeKeys,
} from '@/features/products/record/variantAttributes';

/** The values of one attribute, such as all sizes. */
interface VariantAttributeGroup {
  id: string;
  name: string;
  /** In display order. */
  variantAttributesIds: string[];
}

type DisplayType = 'THUMBNAIL' | 'BLOCK' | 'DROPDOWN';

/**
 * Thumbnails take precedence if an id is in both lists. An id in neither becomes a dropdown.
 */
export function displayTypeOf(groupId: string): DisplayType {
  if (VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_THUMBNAILS.includes(groupId)) return 'THUMBNAIL';
  return VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_BLOCK.includes(groupId) ? 'BLOCK' : 'DROPDOWN';
}

export const selectVariantAttributeGroupIds = createSelector(selectProduct, (product): string[] =>
  (product?.variationAttributes ?? []).map(({ id }) => id).filter(Boolean),
);

/**
 * Counts the values of the first attribute that is shown as thumbnails. Without a product or such
 * an attribute, the number is 0.
 */
export const selectNumberOfVariantColors = (state: RootState, productId: string): number =>
  selectProduct(state, productId)?.variationAttributes.find(
    ({ id }) => displayTypeOf(id) === 'THUMBNAIL',
  )?.values.length ?? 0;

const { DELIVERY_METHOD, DENOMINATION } = VariantAttributeKeys;

type GroupOfProduct = [productId: string, groupId: string];

/**
 * An unknown product or group gives an empty id and no values. Callers can pass a new tuple each
 * time, because the result depends on the two ids inside it.
 */
export const selectVariantAttributeGroup = createSelector(
  (state: RootState, [productId]: GroupOfProduct) => selectProduct(state, productId),
  (_: RootState, [, groupId]: GroupOfProduct) => groupId,
  selectShipGiftcardOnPDPEnabled,
  (product, groupId, isMailOffered): VariantAttributeGroup => {
    const group = product?.variationAttributes.find(({ id }) => id === groupId);
    const values = (group?.values ?? []).map(({ value }) => value);
    const isHidden = (value: string) =>
      groupId === DELIVERY_METHOD && value === GiftCardDeliveryMethods.MAIL && !isMailOffered;
    // The sort compares 0 for ordinary values with 1 for the custom amount. It is stable, so the
    // others keep their order: Custom, 1000, 25 becomes 1000, 25, Custom.
    const isLast = (value: string) =>
      groupId === DENOMINATION && value === GiftCardDenominationTypes.CUSTOM;
    return {
      id: group?.id ?? '',
      name: groupId === DENOMINATION ? 'Amount' : parseAttributeGroupName(group?.name ?? ''),
      variantAttributesIds: values
        .filter((value) => !isHidden(value))
        .sort((one, other) => Number(isLast(one)) - Number(isLast(other)))
        .map((value) => buildVariantAttributeId(groupId, value)),
    };
  },
);
