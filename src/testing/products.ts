import { ProductModel } from '@/features/products/record/models';

/**
 * Creates a variant that is in stock, in the server's format. Attributes can be single values
 * instead of lists.
 */
export const variant = (sku: string, attributes: object = {}, rest: object = {}) => ({
  sku,
  availability: { isInStock: true },
  newAttributes: attributes,
  ...rest,
});

/**
 * Creates a product. Its first variant is the master variant, and all its options can be ordered.
 */
export function product(
  choices: Record<string, string[]>,
  variants: object[],
  rest: object = {},
): ProductModel {
  return ProductModel({
    id: 'P1',
    primarySku: 'P1',
    title: 'Tent',
    variants: variants.map((one, index) => ({ isMasterVariant: index === 0, ...one })),
    variationAttributes: Object.entries(choices).map(([id, values]) => ({
      id,
      name: id,
      values: values.map((value) => ({ name: value, value, orderable: true })),
    })),
    ...rest,
  });
}

/** For the `rewrite` of a sandbox's trouble: all products in the response have this price. */
export const priceEverything = (price: number) => (answer: unknown) =>
  JSON.parse(JSON.stringify(answer).replace(/"(min|max)(Sale|Retail)":[\d.]+/g, `"$1$2":${price}`));
