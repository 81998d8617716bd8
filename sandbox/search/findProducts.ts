import MiniSearch, { type SearchOptions } from 'minisearch';
import { listings } from '../catalogue/listings';
import { perWorld, type World } from '../world';
import { productTexts } from './productTexts';
import { wordsOf } from './words';

/** The weight of each text of a product. What kind of product it is counts most. */
const WEIGHTS = { names: 10, title: 2, details: 1 };

/**
 * Products with a lower share of the best score are left out, even when the list is sorted by
 * price. So "lantern" doesn't find the jerseys of the Lanterns.
 */
const LEAST_SHARE = 0.3;

/** "running" is also found as "run". */
function withVerb(word: string): string[] {
  const [, verb] = word.match(/^(\w{3,}?)(?:(?<=(\w))\2)?ing$/) ?? [];
  return verb ? [word, verb] : [word];
}

const index = perWorld((world) => {
  const products = new MiniSearch({
    fields: Object.keys(WEIGHTS),
    tokenize: wordsOf,
    processTerm: withVerb,
    searchOptions: {
      processTerm: (word) => word,
      boost: WEIGHTS,
      combineWith: 'AND',
      // With b = 0, a product with many names or sizes scores as high as others.
      bm25: { k: 1.2, b: 0, d: 0.5 },
    },
  });
  products.addAll(listings(world).map(productTexts));
  return products;
});

const isNumber = (word: string) => /^\d/.test(word);
const prefix = (word: string) => !isNumber(word);
const fuzzy = (word: string) => !isNumber(word) && word.length > 4 && 0.2;

/** From strict to lenient. Each is only tried if the ones before it find nothing. */
const WAYS: SearchOptions[] = [
  {},
  { prefix },
  { prefix, fuzzy },
  { prefix, fuzzy, combineWith: 'OR' },
];

const FILLERS = ['a', 'and', 'for', 'in', 'of', 'size', 'the', 'with'];

function withoutFillers(text: string): string {
  const words = wordsOf(text);
  const telling = words.filter((word) => !FILLERS.includes(word));
  return (telling.length ? telling : words).join(' ');
}

/** The products with a SKU or barcode that starts with these digits. */
const findByCode = (world: World, digits: string) =>
  listings(world).filter(({ variants }) =>
    variants.some(({ sku, upc }) => sku.startsWith(digits) || upc.startsWith(digits)),
  );

/** Finds products by text or code. Returns how well each one matches, by its id. */
export function findProducts(world: World, text: string): Map<string, number> {
  // The app leaves out the check digit of a scanned barcode.
  if (/^\s*\d{7,}\s*$/.test(text)) {
    return new Map(findByCode(world, text.trim()).map(({ id }) => [id, 1]));
  }
  const asked = withoutFillers(text);
  for (const way of WAYS) {
    const found = index(world).search(asked, way);
    const least = (found[0]?.score ?? 0) * LEAST_SHARE;
    const good = found.filter(({ score }) => score >= least);
    if (good.length) return new Map(good.map(({ id, score }) => [id, score]));
  }
  return new Map();
}
