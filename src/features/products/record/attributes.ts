import { own } from '@/core/records/own';
import { flag } from '@/core/records/record';
import type { AttributeLists, ProductModel, ProductVariant } from './models';

interface WithVariants {
  variants: ProductVariant[];
}

type Attributes = AttributeLists | null | undefined;

/** The first value of an attribute. */
export const firstValue = (attributes: Attributes, name: string) => own(attributes, name)?.[0];

/** The first value as a string; undefined if it is empty, 0 or false. */
export function firstText(attributes: Attributes, name: string): string | undefined {
  const value = firstValue(attributes, name);
  return value ? String(value) : undefined;
}

export const masterVariant = (product?: WithVariants | null): ProductVariant | undefined =>
  product?.variants.find(({ isMasterVariant }) => isMasterVariant === true);

export const variantOfSku = (
  product: WithVariants | null | undefined,
  sku: string | null | undefined,
): ProductVariant | undefined =>
  sku ? product?.variants.find((variant) => variant.sku === sku) : undefined;

const isMarkedGiftCard = (variant?: ProductVariant) =>
  flag.read(firstValue(variant?.newAttributes, 'isGiftCard'));

/** Whether a variant is a gift card. If the variant doesn't say, the product decides. */
export function isGiftCardProduct(product?: ProductModel | null, sku?: string): boolean {
  const mark = isMarkedGiftCard(variantOfSku(product, sku));
  return (mark ?? isMarkedGiftCard(masterVariant(product))) === true;
}
