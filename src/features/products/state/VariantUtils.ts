import { flag } from '@/core/records/record';
import { firstValue } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';
import { specialPricing } from '../record/prices';

const isInStock = ({ availability }: ProductVariant): boolean => availability?.isInStock === true;

const isComingSoon = (variant: ProductVariant): boolean =>
  flag.read(firstValue(variant.newAttributes, 'comingSoon')) === true && !isInStock(variant);

const getPrice = ({ price, listPrice }: ProductVariant): number => price || listPrice || 0;

function hasSpecialPricing({ attributes }: ProductModel) {
  const places = specialPricing(attributes);
  return { ...places, isOneGroup: places.seePriceInCart || places.seePriceInStore };
}

const variantHasSpecialPricing = ({ newAttributes }: ProductVariant) =>
  specialPricing(newAttributes);

/** Some products show all variants, even those out of stock. */
const shouldIncludeVariant = (variant: ProductVariant, { attributes }: ProductModel): boolean =>
  ['oOSEmailSignup', 'comingSoon', 'isEvent'].some(
    (name) => flag.read(firstValue(attributes, name)) === true,
  ) ||
  isInStock(variant) ||
  isComingSoon(variant);

/**
 * The variants that are available in some way. If none is, all of them are returned: the shopper
 * can still choose one, see that it is out of stock, and sign up for an email.
 */
function variantsToChooseFrom(
  { variants }: ProductModel,
  isAvailable = (variant: ProductVariant) => isInStock(variant) || isComingSoon(variant),
): ProductVariant[] {
  const left = variants.filter(isAvailable);
  return left.length ? left : variants;
}

export const VariantUtils = {
  variantsToChooseFrom,
  isInStock,
  isComingSoon,
  getPrice,
  hasSpecialPricing,
  variantHasSpecialPricing,
  shouldIncludeVariant,
};
