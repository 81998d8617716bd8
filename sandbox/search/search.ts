/*
 * Answers a search request from the data of a sandbox world. The index name decides which entries
 * are searched, how text is matched and whether a fixed order applies. Selection keeps the entries
 * that pass both the text match and the filters, then sorts them. Hit counts, facets and the
 * requested page are all taken from that full list.
 */
import { type BodyOf, listOf, number, optional, text } from '../http/body';
import { refuse } from '../http/routes';
import type { World } from '../world';
import { facetFilters, filterExpression, numericFilters } from './filters';
import { findProducts } from './findProducts';
import {
  type Entry,
  type PlainEntry,
  popularFilterEntries,
  productEntries,
  suggestionEntries,
} from './records';
import { wordsOf } from './words';

/**
 * Each position holds one filter or a list of filters, as in ["a", ["b", "c"]]. Deeper nesting
 * doesn't pass.
 */
const groups = optional(listOf((one): one is string | string[] => text(one) || listOf(text)(one)));

export const searchParameters = {
  query: optional(text),
  page: optional(number),
  hitsPerPage: optional(number),
  facets: optional(listOf(text)),
  facetFilters: groups,
  numericFilters: groups,
  filters: optional(text),
};

export const searchRequest = { ...searchParameters, indexName: text };

type SearchRequest = BodyOf<typeof searchRequest>;

const PAGE = 24;
const VALUES_OF_A_FACET = 100;

type Order = (a: Entry, b: Entry) => number;

/** By the end of the index's name. Without one, the best match comes first. */
const ORDERS: Partial<Record<string, Order>> = {
  _age_asc: (a, b) => a.age - b.age,
  _price_asc: (a, b) => a.price - b.price,
  _price_desc: (a, b) => b.price - a.price,
};

interface Index {
  entries: Entry[];
  order?: Order;
  /** Finds entries by text. Returns how well each one matches, by its id. */
  find: (text: string) => Map<string, number>;
}

/** Entries match if each word of the text is the start of one of theirs. Whole words count more. */
const plainIndex = (entries: PlainEntry[]): Index => ({
  entries,
  // For the query "ten", an entry with the word "tent" matches with a score of 0; for "tent" it
  // scores 1. A score of 0 is still a match, so callers must check with `has`. A text without any
  // words matches all entries.
  find(text) {
    const asked = wordsOf(text);
    return new Map(
      entries
        .filter(({ words }) => asked.every((one) => words.some((word) => word.startsWith(one))))
        .map(({ record, words }) => [
          record.objectID,
          asked.filter((one) => words.includes(one)).length,
        ]),
    );
  },
});

/** Finds an index by name: products (in four orders), suggested searches or popular filters. */
function openIndex(world: World, name: string): Index {
  // The name commercetools_products_staging_price_asc gives the ending _price_asc. The plain
  // product names give an empty ending, which means no fixed order.
  const [isOfProducts, ending = ''] =
    name.match(/^commercetools_products(?:_staging)?(_.*)?$/) ?? [];
  if (ending === '_query_suggestions') return plainIndex(suggestionEntries(world));
  // A product index with an unknown ending fails this check and ends in the 404 below.
  if (isOfProducts && (!ending || ORDERS[ending])) {
    return {
      entries: productEntries(world),
      order: ORDERS[ending],
      find: (text) => findProducts(world, text),
    };
  }
  if (/^Top Refinements( Staging)?$/.test(name)) return plainIndex(popularFilterEntries(world));
  return refuse(name ? 404 : 400, name ? `Index ${name} does not exist` : 'indexName is missing');
}

export function select(world: World, request: SearchRequest): Entry[] {
  const { entries, order, find } = openIndex(world, request.indexName);
  const tests = [
    facetFilters(request.facetFilters),
    numericFilters(request.numericFilters),
    filterExpression(request.filters),
  ];
  // Undefined means that no text was asked for and lets all entries through, whereas an empty map
  // means that nothing matched.
  const matches = request.query?.trim() ? find(request.query) : undefined;
  const matchOf = ({ record }: Entry) => matches?.get(record.objectID) ?? 0;
  // `filter` makes a new array, so sorting in place leaves the index's entries alone. A fixed
  // order replaces the ranking by match; without one, popularity settles ties.
  return entries
    .filter(
      (entry) =>
        (!matches || matches.has(entry.record.objectID)) && tests.every((test) => test(entry.read)),
    )
    .sort(order ?? ((a, b) => matchOf(b) - matchOf(a) || b.popularity - a.popularity));
}

function countFacets(entries: Entry[]) {
  const counts = new Map<string, Map<string, number>>();
  for (const [name, values] of entries.flatMap(({ facets }) => facets)) {
    const known = counts.get(name) ?? new Map<string, number>();
    for (const value of values) known.set(value, (known.get(value) ?? 0) + 1);
    // Facets without any values stay out of the response.
    if (known.size) counts.set(name, known);
  }
  const mostFirst = (values: Map<string, number>) =>
    [...values].sort(([, a], [, b]) => b - a).slice(0, VALUES_OF_A_FACET);
  return Object.fromEntries(
    [...counts].map(([name, values]) => [name, Object.fromEntries(mostFirst(values))]),
  );
}

/** The request's parameters as the service repeats them: URL-encoded, with lists as JSON. */
const echo = ({ indexName, ...rest }: SearchRequest) =>
  Object.entries(rest)
    .map(([name, value]) => {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      return `${name}=${encodeURIComponent(text)}`;
    })
    .join('&');

/**
 * Hits are counted before the cut: 50 found with 24 per page make 3 pages, and page 2, the last,
 * holds positions 48 and 49. A page past the end has no hits.
 */
export function search(world: World, request: SearchRequest) {
  const found = select(world, request);
  const { page = 0, hitsPerPage = PAGE } = request;
  return {
    hits: found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map(({ record }) => record),
    nbHits: found.length,
    page,
    nbPages: Math.ceil(found.length / hitsPerPage),
    hitsPerPage,
    ...(request.facets && { facets: countFacets(found) }),
    exhaustiveNbHits: true,
    query: request.query ?? '',
    params: echo(request),
    index: request.indexName,
    processingTimeMS: 1,
  };
}
