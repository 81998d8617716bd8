/*
 * Turns a listing into one flat record for searching and filtering. The variants are cut down to
 * one for each color for the pictures, while the stock is judged by all of them. Within the
 * attributes, later entries replace earlier ones of the same name, so a facet wins over a choice.
 */
import { pricing, productAttributes, storesWith } from './details';
import type { Listing } from './listings';
import { SPORTS_AND_OUTDOORS } from './menus';
import { categoryPath, inStock, type Variant } from './product';

/**
 * Each color stands in one family. A color that is missing here still gets its swatch, but no
 * family to filter by. The families keep this order in the result: Plum and Charcoal give Black,
 * then Pink.
 */
const FAMILIES = {
  Black: ['Black', 'Charcoal'],
  Grey: ['Slate', 'Silver'],
  White: ['Snow'],
  Brown: ['Dune', 'Walnut'],
  Red: ['Crimson'],
  Orange: ['Ember'],
  Yellow: ['Sunflower'],
  Green: ['Moss', 'Forest', 'Teal'],
  Blue: ['Sky', 'Ocean'],
  Pink: ['Blush', 'Plum'],
};

/** A record of the search index. */
export function searchRecord(product: Listing) {
  const { id, primarySKU, title, brand, department, type, variants, colors, choices, traits } =
    product;
  // Jackets of any department get the winter categories too, beside their own and not instead of
  // them.
  const forWinter = department === 'Winter Sports' || type === 'Jackets';
  const isOutdoors = SPORTS_AND_OUTDOORS.departments.includes(department);
  return {
    objectID: id,
    primarySKU,
    title,
    brand,
    productType: type,
    shop: department,
    class: type,
    subclass: type,
    categoryHierarchy: {
      categories1: [
        'All',
        ...(forWinter ? ['Seasons'] : []),
        ...(isOutdoors ? [SPORTS_AND_OUTDOORS.name] : []),
      ],
      categories2: [`All > ${department}`, ...(forWinter ? ['Seasons > Winter Prep'] : [])],
      categories3: [categoryPath(product)],
    },
    variants: onePerColor(variants).map(({ sku, pictures, values }) => ({
      sku,
      images: pictures.map((name) => `/is/image/Quorvel/${name}`),
      attributes: { ...values, comingSoon: traits.comingSoon !== undefined },
    })),
    swatchImages: colors.map((color) => ({ swatchURL: `/is/image/Quorvel/swatch-${color}` })),
    averageRating: product.reviewCount ? product.rating : 0,
    reviewCount: product.reviewCount,
    isProductBundle: false,
    searchable: 1,
    inStock: variants.some(inStock),
    storeAvailability: storesWith(product).map(Number),
    promotionalSale: Boolean(traits.promotion),
    pricing: { groups: pricing(product).groups },
    attributes: {
      ...productAttributes(product),
      ...(traits.attributes?.isFirearm && { isFirearm: [true] }),
      ...Object.fromEntries(choices.map(({ id, values }) => [id, values])),
      refinementColor: colorFamilies(colors),
      ...Object.fromEntries(
        Object.entries(product.facets).map(([name, value]) => [
          name,
          value === 'Unisex' ? ['Mens', 'Womens', value] : [value],
        ]),
      ),
    },
  };
}

/**
 * Keeps the first variant of each color: Moss S, Moss M and Ember S become Moss S and Ember S.
 * Variants without a color count as the same one, so only the first of them stays.
 */
const onePerColor = (variants: Variant[]) =>
  variants.filter(
    ({ values }, at) => variants.findIndex((one) => one.values.color === values.color) === at,
  );

/** The colors to filter by: "Red" for "Crimson". */
export const colorFamilies = (colors: string[]) =>
  Object.entries(FAMILIES)
    .filter(([, members]) => members.some((color) => colors.includes(color)))
    .map(([family]) => family);
