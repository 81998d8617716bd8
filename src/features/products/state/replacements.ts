import { toCents } from '@/core/format/money';
import { own } from '@/core/records/own';
import { masterVariant } from '../record/attributes';
import type { ProductModel } from '../record/models';
import { VariantUtils } from './VariantUtils';

/**
 * Reduces a product to the variants that can replace an item with this price: those in stock at the
 * same price.
 */
export function replacementsOf(product: ProductModel, cost: number): ProductModel {
  const variants = product.variants.filter(
    (variant) =>
      cost > 0 &&
      VariantUtils.isInStock(variant) &&
      toCents(VariantUtils.getPrice(variant)) === toCents(cost),
  );
  const isOffered = (key: string, value: string) =>
    variants.some(({ newAttributes }) => String(own(newAttributes, key)) === value);
  return {
    ...product,
    // The first variant represents the product.
    variants: variants.map((variant, at) => ({
      ...variant,
      isMasterVariant: at === 0,
      newAttributes: {
        ...(at === 0 && masterVariant(product)?.newAttributes),
        ...variant.newAttributes,
      },
    })),
    variationAttributes: product.variationAttributes.map((attribute) => ({
      ...attribute,
      values: attribute.values.filter(({ value }) => isOffered(attribute.id, value)),
    })),
  };
}
