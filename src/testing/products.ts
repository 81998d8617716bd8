import { ProductModel } from '@/features/products/record/models';

/** A variant in stock, as the service sends it; attributes may be given as single values. */
export const variant = (sku: string, attributes: object = {}, rest: object = {}) => ({
  sku,
  availability: { isInStock: true },
  newAttributes: attributes,
  ...rest,
});

/** A product whose first variant is the master. Every value of its choices can be ordered. */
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
