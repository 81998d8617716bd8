/*
 * Turns a product's attributes into one flat record of values that can be displayed. The keys are
 * built in the same way as the ids in the attribute groups, so a picker can take its ids from
 * there and look up names, pictures and badges here.
 */
import { createSelector } from '@reduxjs/toolkit';
import { FormatUtility } from '@/core/format/money';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { variantImages } from '@/features/products/details/images';
import { badgeOfValue } from '@/features/products/details/variantBadges';
import { GiftCardDenominationTypes } from '@/features/products/giftCards';
import type { VariationAttributesValueModel } from '@/features/products/record/models';
import {
  buildVariantAttributeId,
  VARIANT_ATTRIBUTES_THAT_ARE_CURRENCY,
} from '@/features/products/record/variantAttributes';
import { displayTypeOf } from './attributeGroups';

/** A value of an attribute, such as a color. */
export interface VariantAttribute {
  id: string;
  groupId: string;
  name: string;
  /** The URL of its picture. Only colors and flavors have one. */
  picture?: string;
  badge?: string | null;
}

/**
 * Amounts of money have a number as their name, so "1000" becomes "$1,000". The custom amount has
 * no number to format and must be handled before the conversion.
 */
function nameOf(groupId: string, { name, value }: VariationAttributesValueModel): string {
  if (!VARIANT_ATTRIBUTES_THAT_ARE_CURRENCY.includes(groupId)) return name;
  if (value === GiftCardDenominationTypes.CUSTOM) return value;
  return FormatUtility.toCurrency(Number(name), false);
}

/** All values of a product's attributes, by id. */
export const selectVariantAttributesMap = createSelector(
  selectProduct,
  (product): Record<string, VariantAttribute> => {
    if (!product) return {};
    const images = variantImages(product);
    // The first image whose look equals the value or the name is taken. Images without a look are
    // skipped, so that they can't match an empty name.
    const lookOf = (groupId: string, { name, value }: VariationAttributesValueModel) => ({
      picture: images.find(({ look }) => look && [value, name].includes(look))?.uri,
      badge: badgeOfValue(product, groupId, name),
    });
    const attributes = product.variationAttributes.flatMap(({ id: groupId, values }) =>
      values.map((value) => ({
        id: buildVariantAttributeId(groupId, value.value),
        groupId,
        name: nameOf(groupId, value),
        ...(displayTypeOf(groupId) === 'THUMBNAIL' && lookOf(groupId, value)),
      })),
    );
    return Object.fromEntries(attributes.map((attribute) => [attribute.id, attribute]));
  },
);
