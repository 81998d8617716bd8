import { ProductModel, type ProductVariant } from '@/features/products/record/models';

/** A variant in stock; attributes as single values. */
export const variant = (
  sku: string,
  attributes: Record<string, unknown> = {},
  rest: Partial<ProductVariant> = {},
): ProductVariant => ({
  sku,
  availability: { isInStock: true },
  newAttributes: Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [name, [value].flat()]),
  ),
  ...rest,
});

/** A product whose first variant is the master. Every value of its choices can be ordered. */
export function product(
  choices: Record<string, string[]>,
  variants: ProductVariant[],
  rest: Partial<ProductModel> = {},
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
