/*
 * Turns the products of a world into search entries, splitting a product by color if its traits
 * ask for it, while `primarySKU` keeps the id of the whole product.
 */
import { perWorld } from '../world';
import { catalogue } from './catalogue';
import type { Product } from './product';

/** A product, or one of its colors, as the search lists it. */
export interface Listing extends Product {
  primarySKU: string;
}

export const listings = perWorld((world) => catalogue(world).products.flatMap(listingsOf));

function listingsOf(product: Product): Listing[] {
  const { id: primarySKU, colors, variants, traits } = product;
  if (!traits.listedByColor) return [{ ...product, primarySKU }];
  return colors.map((color) => {
    const ofColor = variants.filter(({ values }) => values.color === color);
    // The first SKU of the color tells the entries apart. A color without variants falls back to
    // the product's id.
    return { ...product, primarySKU, id: ofColor[0]?.sku ?? primarySKU, variants: ofColor };
  });
}
