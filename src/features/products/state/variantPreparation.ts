import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import { GiftCardDeliveryMethods, GiftCardDenominationTypes } from '../giftCards';
import { isGiftCardProduct, variantOfSku } from '../record/attributes';
import type {
  ProductModel,
  ProductVariant,
  VariationAttributesModel,
  VariationAttributesValueModel,
} from '../record/models';
import {
  buildVariantAttributeId,
  VARIANT_ATTRIBUTES_THAT_ARE_ALWAYS_AVAILABLE,
  VARIANT_ATTRIBUTES_THAT_ARE_CURRENCY,
  VariantAttributeKeys,
} from '../record/variantAttributes';
import { VariantUtils } from './VariantUtils';

/** The id of the chosen value for each attribute; "" if the choice was cleared. */
export type VariantSelection = Record<string, string>;

interface VariantAttributeValue {
  isSelected: boolean;
  /** Whether the value can be combined with the other choices. */
  isAvailable: boolean;
  displayName: string;
}

/** What the pickers show, by attribute and value id. */
export type VariantAttributeTable = Record<string, Record<string, VariantAttributeValue>>;

/** The default choices for a gift card, if the product offers them. */
const GIFT_CARD_DEFAULTS: Record<string, string> = {
  [VariantAttributeKeys.DELIVERY_METHOD]: GiftCardDeliveryMethods.EMAIL,
  [VariantAttributeKeys.DENOMINATION]: '25',
};

/** Selects values without an alternative. For gift cards, also selects the defaults. */
export function _prepareDefaultSelectedVariant(product: ProductModel): VariantSelection {
  const isGiftCard = isGiftCardProduct(product);
  const selection: VariantSelection = {};
  for (const { id, values } of product.variationAttributes) {
    const chosen =
      values.length === 1
        ? values[0]
        : values.find(({ value }) => isGiftCard && value === GIFT_CARD_DEFAULTS[id]);
    if (chosen) selection[id] = buildVariantAttributeId(id, chosen.value);
  }
  return selection;
}

function displayName(
  { id }: VariationAttributesModel,
  { name, value }: VariationAttributesValueModel,
): string {
  if (!VARIANT_ATTRIBUTES_THAT_ARE_CURRENCY.includes(id)) return name;
  if (value === GiftCardDenominationTypes.CUSTOM) return value;
  return Number.isNaN(Number(name)) ? '' : FormatUtility.toCurrency(Number(name));
}

export const checkIsVariantAttributeSelected = (
  selection: VariantSelection,
  valueId: string,
): boolean => Object.values(selection).includes(valueId);

/** The table before any value is marked as unavailable. */
export function _prepareDefaultAvailableVariantAttributes(
  product: ProductModel,
  selection: VariantSelection,
): VariantAttributeTable {
  const table: VariantAttributeTable = {};
  for (const attribute of product.variationAttributes) {
    const values: VariantAttributeTable[string] = {};
    for (const value of attribute.values) {
      const id = buildVariantAttributeId(attribute.id, value.value);
      values[id] = {
        isSelected: checkIsVariantAttributeSelected(selection, id),
        isAvailable: true,
        displayName: displayName(attribute, value),
      };
    }
    table[attribute.id] = values;
  }
  return table;
}

/** The choices that result in a variant. */
function choicesOf(
  { variationAttributes }: ProductModel,
  { newAttributes }: ProductVariant,
): VariantSelection {
  const choices: VariantSelection = {};
  for (const { id } of variationAttributes) {
    const value = own(newAttributes, id);
    if (value !== undefined) choices[id] = buildVariantAttributeId(id, value);
  }
  return choices;
}

/**
 * The selection before the shopper chooses: the values of the variant with this SKU, or only those
 * without an alternative if the product has no such variant.
 */
export const initialSelection = (product: ProductModel, sku?: string): VariantSelection => {
  const variant = variantOfSku(product, sku);
  return {
    ..._prepareDefaultSelectedVariant(product),
    ...(variant && choicesOf(product, variant)),
  };
};

/** The shopper's choices, without values that are no longer sold. */
export const choicesThatRemain = (
  { variationAttributes }: ProductModel,
  selection: VariantSelection = {},
): VariantSelection =>
  Object.fromEntries(
    Object.entries(selection).filter(([key, valueId]) => {
      const values = variationAttributes.find(({ id }) => id === key)?.values;
      return (
        !valueId || values?.some(({ value }) => buildVariantAttributeId(key, value) === valueId)
      );
    }),
  );

/** All combinations of choices that result in a variant. */
export const _prepareAvailableVariants = (product: ProductModel): VariantSelection[] =>
  VariantUtils.variantsToChooseFrom(product).map((variant) => {
    if (!variant.newAttributes) {
      console.warn('A variant has no attributes');
    }
    return choicesOf(product, variant);
  });

/**
 * Marks the chosen values, and those that can still be combined with the other choices. Unchanged
 * values keep their object, so that they aren't redrawn.
 */
export function _prepareVariantAttributes(
  table: VariantAttributeTable,
  selection: VariantSelection,
  availableVariants: VariantSelection[],
): VariantAttributeTable {
  const chosen = Object.entries(selection).filter(([, valueId]) => valueId);
  const marked: VariantAttributeTable = {};
  for (const [key, values] of Object.entries(table)) {
    const others = chosen.filter(([chosenKey]) => chosenKey !== key);
    const reachable = new Set(
      availableVariants
        .filter((variant) => others.every(([other, valueId]) => variant[other] === valueId))
        .map((variant) => variant[key]),
    );
    const isAlwaysAvailable = VARIANT_ATTRIBUTES_THAT_ARE_ALWAYS_AVAILABLE.includes(key);
    marked[key] = Object.fromEntries(
      Object.entries(values).map(([id, value]) => {
        const isAvailable = isAlwaysAvailable || reachable.has(id);
        const isSelected = checkIsVariantAttributeSelected(selection, id);
        const isSame = value.isAvailable === isAvailable && value.isSelected === isSelected;
        return [id, isSame ? value : { ...value, isAvailable, isSelected }];
      }),
    );
  }
  return marked;
}
