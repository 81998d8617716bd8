/*
 * Sorts the values of one attribute, such as the colors of a product, into groups headed by a
 * price or by a text that replaces it. The variants to show are picked first, pricingByValue then
 * merges them into one entry per value, and groupOf turns that entry into a group name. Thumbnail
 * attributes take a separate path, on which a color or flavor is shown or hidden as a whole.
 */
import { FormatUtility } from '@/core/format/money';
import { firstText } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';
import {
  buildVariantAttributeId,
  VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_THUMBNAILS,
  VariantAttributeKeys,
} from '../record/variantAttributes';
import { VariantUtils } from './VariantUtils';

export const COMING_SOON_GROUP = 'COMING SOON';
export const SEE_PRICE_IN_CART_GROUP = 'SEE PRICE IN CART';
export const SEE_PRICE_IN_STORE_GROUP = 'SEE PRICE IN STORE';
export const ALL_VARIANTS_GROUP_NAME = 'allVariants';

/** The ids of an attribute's values, grouped by price or by the text shown instead of a price. */
export type PriceGroups = Record<string, string[]>;

interface ValuePricing {
  highestPrice: number;
  seePriceInCart: boolean;
  seePriceInStore: boolean;
}

const attributeOf = (variant: ProductVariant, key: string) => firstText(variant.newAttributes, key);

const { COLOR, FLAVOR } = VariantAttributeKeys;

const lookId = (variant: ProductVariant, key: string) => {
  const value = attributeOf(variant, key);
  return value && buildVariantAttributeId(key, value);
};

const isAvailable = (variant: ProductVariant) =>
  VariantUtils.isInStock(variant) ||
  VariantUtils.isComingSoon(variant) ||
  variant.availability?.isComingSoon === true;

/** All variants of those colors (or flavors) that have at least one available variant. */
function variantsOfShownLooks(product: ProductModel): ProductVariant[] {
  // If nothing is available, variantsToChooseFrom returns all variants, so a sold-out product
  // still shows its colors.
  const shown = new Set(
    VariantUtils.variantsToChooseFrom(product, isAvailable).flatMap((variant) => [
      lookId(variant, COLOR),
      lookId(variant, FLAVOR),
    ]),
  );
  // Without this, variants with neither a color nor a flavor would match each other through
  // undefined.
  shown.delete(undefined);
  return product.variants.filter((variant) =>
    shown.has(lookId(variant, COLOR) ?? lookId(variant, FLAVOR)),
  );
}

/** The values whose variants are all coming soon. */
function comingSoonValues({ variants }: ProductModel, key: string): Set<string | undefined> {
  // Starts with the values of all variants and strikes out those that have a variant which isn't
  // coming soon. One Red variant in stock is enough to remove Red.
  const values = new Set(variants.map((variant) => attributeOf(variant, key)));
  for (const variant of variants) {
    if (!VariantUtils.isComingSoon(variant)) values.delete(attributeOf(variant, key));
  }
  return values;
}

function pricingByValue(variants: ProductVariant[], key: string): Map<string, ValuePricing> {
  const pricing = new Map<string, ValuePricing>();
  for (const variant of variants) {
    const value = attributeOf(variant, key);
    if (!value) continue;
    const held = pricing.get(value);
    const { seePriceInCart, seePriceInStore } = VariantUtils.variantHasSpecialPricing(variant);
    // Prices of 19.99 and 1234.5 for Red leave 1234.5, and one variant with a hidden price hides
    // it for the whole value.
    pricing.set(value, {
      highestPrice: Math.max(held?.highestPrice ?? 0, VariantUtils.getPrice(variant)),
      seePriceInCart: held?.seePriceInCart || seePriceInCart,
      seePriceInStore: held?.seePriceInStore || seePriceInStore,
    });
  }
  return pricing;
}

/** Groups the values of an attribute into the rows that the product page shows. */
export function _prepareDefaultAttributesByPrice(
  product: ProductModel,
  attributeName: string,
): PriceGroups {
  const isLook = VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_THUMBNAILS.includes(attributeName);
  const key = isLook ? attributeName : attributeName.toLowerCase();
  if (!product.variants.some((variant) => attributeOf(variant, key))) return {};
  const comingSoon = isLook ? comingSoonValues(product, key) : undefined;
  const { isOneGroup } = VariantUtils.hasSpecialPricing(product);
  // On the thumbnail path, a sold-out variant of a shown color stays in, so its price still counts
  // towards the highest one.
  const variants = isLook
    ? variantsOfShownLooks(product)
    : product.variants.filter((variant) => VariantUtils.shouldIncludeVariant(variant, product));

  // The order decides: a value that is coming soon and also priced in the cart goes under COMING
  // SOON. The setting of the product itself applies after those of its variants.
  const groupOf = (value: string, pricing: ValuePricing) => {
    if (comingSoon?.has(value)) return COMING_SOON_GROUP;
    if (pricing.seePriceInCart) return SEE_PRICE_IN_CART_GROUP;
    if (pricing.seePriceInStore) return SEE_PRICE_IN_STORE_GROUP;
    if (isOneGroup) return ALL_VARIANTS_GROUP_NAME;
    return FormatUtility.toCurrency(pricing.highestPrice);
  };

  const groups: PriceGroups = {};
  for (const [value, pricing] of pricingByValue(variants, key)) {
    const group = groupOf(value, pricing);
    // The value is read under the lower-case key, but the id keeps the caller's spelling: "Amount"
    // reads "amount" and gives "Amount5".
    groups[group] = [...(groups[group] ?? []), buildVariantAttributeId(attributeName, value)];
  }
  return groups;
}
