import type { Product } from '../catalogue/product';
import { colorFamilies } from '../catalogue/searchRecord';
import { PRODUCT_NAMES } from './productNames';

/** Synonyms for words in the catalogue. */
const ALSO_CALLED: Record<string, string> = {
  Mens: 'man',
  Womens: 'woman ladies',
  Unisex: 'men man women woman ladies',
  Person: 'man',
  Grey: 'gray',
  S: 'small',
  M: 'medium',
  L: 'large',
};

/** The brand that only makes products for children. */
const KIDS_BRAND = 'Pebble & Pine';

/** The texts by which a product is found. */
export function productTexts(product: Product) {
  const { id, title, brand, type, department, shape, colors, choices, facets } = product;
  const [names, others = ''] = PRODUCT_NAMES[shape];
  const details = [
    others,
    type,
    department,
    brand === KIDS_BRAND ? 'kids children youth boys girls' : '',
    ...colors,
    ...colorFamilies(colors),
    ...choices.flatMap(({ values }) => values),
    ...Object.values(facets),
  ].join(' ');
  const synonyms = details.split(/[ /]/).map((word) => ALSO_CALLED[word] ?? '');
  return { id, names, title, details: [details, ...synonyms].join(' ') };
}
