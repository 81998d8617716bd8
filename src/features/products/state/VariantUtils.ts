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

/** Some products show every variant, whatever its stock. */
const shouldIncludeVariant = (variant: ProductVariant, { attributes }: ProductModel): boolean =>
  ['oOSEmailSignup', 'comingSoon', 'isEvent'].some(
    (name) => flag.read(firstValue(attributes, name)) === true,
  ) ||
  isInStock(variant) ||
  isComingSoon(variant);

/**
 * The variants that can be had in some way. When all of a product is gone they all count: the
 * shopper still chooses one, reads that it is out of stock, and can ask for word.
 */
function variantsToChooseFrom(
  { variants }: ProductModel,
  canBeHad = (variant: ProductVariant) => isInStock(variant) || isComingSoon(variant),
): ProductVariant[] {
  const left = variants.filter(canBeHad);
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
