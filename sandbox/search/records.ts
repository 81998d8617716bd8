/*
 * Builds the entries of three indexes: products, suggested searches and popular filters. All share
 * the `Entry` form, so that records can be read, counted and ranked alike. The popular filters are
 * derived from the product entries, and the two smaller indexes add words to be found by.
 */
import { catalogue, KINDS } from '../catalogue/catalogue';
import { type Listing, listings } from '../catalogue/listings';
import { categories } from '../catalogue/menus';
import { searchRecord } from '../catalogue/searchRecord';
import { perWorld } from '../world';
import { valuesAt } from './filters';
import { wordsOf } from './words';

/** A record of an index, with precomputed values for searching. */
export interface Entry {
  record: { objectID: string; [field: string]: unknown };
  read: (attribute: string) => unknown[];
  /** The attributes whose values are counted for the filters, each with its distinct values. */
  facets: [string, string[]][];
  popularity: number;
  price: number;
  age: number;
}

/** An entry that is found by the starts of its words. */
export interface PlainEntry extends Entry {
  words: string[];
}

/**
 * `productEntry` adds the product's own attributes to these.
 */
const COUNTED = [
  'brand',
  'productType',
  'shop',
  'class',
  'subclass',
  'storeAvailability',
  'promotionalSale',
  'categoryHierarchy.categories1',
  'categoryHierarchy.categories2',
  'categoryHierarchy.categories3',
  'pricing.groups.default.onSale',
];

/**
 * Remembers the values of each attribute, missing ones included. A record must therefore not
 * change once it has been read, or the old values would still be returned.
 */
function reader(record: unknown) {
  const known = new Map<string, unknown[]>();
  return (attribute: string) => {
    const values = known.get(attribute) ?? valuesAt(record, attribute);
    known.set(attribute, values);
    return values;
  };
}

function productEntry(product: Listing): Entry {
  const record = searchRecord(product);
  const read = reader(record);
  const counted = [
    ...COUNTED,
    ...Object.keys(record.attributes).map((name) => `attributes.${name}`),
  ];
  // Distinct values make a product count once per value, even if several variants share it. They
  // are turned into text, so true is counted as "true".
  return {
    record,
    read,
    facets: counted.map((name) => [name, [...new Set(read(name).map(String))]]),
    popularity: product.popularity,
    price: record.pricing.groups.default.minSale,
    age: product.age,
  };
}

export const productEntries = perWorld((world) => listings(world).map(productEntry));

/**
 * The negated place ranks earlier entries as more popular: place 1 gives -1 and place 2 gives -2.
 * Price and age are equal for all, and no facets are counted.
 */
function plainEntry(record: Entry['record'], text: string, place: number): PlainEntry {
  return {
    record,
    read: reader(record),
    words: wordsOf(text),
    facets: [],
    popularity: -place,
    price: 0,
    age: 0,
  };
}

/** Suggested searches. */
export const suggestionEntries = perWorld((world) => {
  const { products } = catalogue(world);
  const texts = products.flatMap(({ type, brand }) => [type, brand, `${brand} ${type}`]);
  // Lowercasing before the set merges texts that differ only in case. Type "Tent" and brand
  // "Tarnfell" give "tent", "tarnfell" and "tarnfell tent"; the first appearance sets the place.
  return [...new Set(texts.map((text) => text.toLowerCase()))].map((query, place) =>
    plainEntry({ objectID: `suggestion-${place}`, query }, query, place),
  );
});

/**
 * The limit applies per attribute, so a category offers at most 4 * 5 = 20 filters and a product
 * type 15.
 */
const MOST = 5;

const valuesOf = (entries: Entry[], attribute: string) => [
  ...new Set(entries.flatMap(({ read }) => read(attribute))),
];

/** The popular filters of each category, and of searches for a product type. */
export const popularFilterEntries = perWorld((world) => {
  // Members are the products of a category or type. A category's depth selects the hierarchy field
  // that holds its path.
  const entries = productEntries(world);
  const places = [
    ...categories(KINDS).map(({ path, depth }) => ({
      type: 'category',
      key: path,
      members: entries.filter(({ read }) =>
        read(`categoryHierarchy.categories${depth}`).includes(path),
      ),
    })),
    ...KINDS.map(({ type }) => ({
      type: 'query',
      key: type.toLowerCase(),
      members: entries.filter(({ read }) => read('productType').includes(type)),
    })),
  ];
  return places
    .flatMap(({ type, key, members }) => {
      // A search for a type has already settled the type, so only categories offer it. The filter
      // runs before `rn` is assigned, which keeps the numbers free of gaps.
      const offered = ['productType', 'brand', 'attributes.gender', 'attributes.refinementColor']
        .flatMap((attributeName) =>
          valuesOf(members, attributeName)
            .slice(0, MOST)
            .map((attributeValue) => ({ attributeName, attributeValue: String(attributeValue) })),
        )
        .filter(({ attributeName }) => attributeName !== 'productType' || type === 'category');
      // Brands and types are complete here, not cut to `MOST`.
      const refinements = {
        brand: valuesOf(members, 'brand'),
        productType: valuesOf(members, 'productType'),
        attributes: { gender: ['Mens', 'Womens', 'Unisex'] },
      };
      return offered.map((offer, rn) => ({ ...offer, type, key, refinements, rn }));
    })
    .map((record, place) => {
      // `place` runs on across all groups while `rn` restarts in each, so only `place` gives
      // unique ids. The entry's words come from the key, not from the offered value.
      const id = `popular-${place}`;
      return plainEntry({ ...record, objectID: id, id }, record.key, place);
    });
});
