import { specialPricing } from '../constants/prices';
import { firstValue } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';

const isInStock = ({ availability }: ProductVariant): boolean => availability?.isInStock === true;

const isComingSoon = (variant: ProductVariant): boolean =>
  firstValue<boolean>(variant.newAttributes, 'comingSoon') === true && !isInStock(variant);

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
    (name) => firstValue<boolean>(attributes, name) === true,
  ) ||
  isInStock(variant) ||
  isComingSoon(variant);

export const VariantUtils = {
  isInStock,
  isComingSoon,
  getPrice,
  hasSpecialPricing,
  variantHasSpecialPricing,
  shouldIncludeVariant,
};
