import { own } from '@/core/records/own';
import type { AttributeLists, ProductModel, ProductVariant } from './models';

interface WithVariants {
  variants: ProductVariant[];
}

/** The first value of an attribute. */
export function firstValue<Value = string>(
  attributes: AttributeLists | null | undefined,
  name: string,
): Value | undefined {
  return (own(attributes, name)?.[0] ?? undefined) as Value | undefined;
}

/** The first value as a text to be shown; absent when there is nothing to show. */
export function firstText(
  attributes: AttributeLists | null | undefined,
  name: string,
): string | undefined {
  const value = firstValue<unknown>(attributes, name);
  return value && typeof value !== 'object' ? String(value) : undefined;
}

export const masterVariant = (product?: WithVariants | null): ProductVariant | undefined =>
  product?.variants.find(({ isMasterVariant }) => isMasterVariant === true);

export const variantOfSku = (
  product: WithVariants | null | undefined,
  sku: string | null | undefined,
): ProductVariant | undefined =>
  sku ? product?.variants.find((variant) => variant.sku === sku) : undefined;

const isMarkedGiftCard = (variant?: ProductVariant) =>
  firstValue<unknown>(variant?.newAttributes, 'isGiftCard');

/** A variant's own mark counts before that of the product. */
export function isGiftCardProduct(product?: ProductModel | null, sku?: string): boolean {
  const mark = isMarkedGiftCard(variantOfSku(product, sku));
  return (mark ?? isMarkedGiftCard(masterVariant(product))) === true;
}
