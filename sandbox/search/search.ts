import { type BodyOf, listOf, number, optional, text } from '../http/body';
import { refuse } from '../http/routes';
import type { World } from '../world';
import { facetFilters, filterExpression, numericFilters } from './filters';
import {
  type Entry,
  popularFilterEntries,
  productEntries,
  suggestionEntries,
  wordsOf,
} from './records';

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
const byPopularity: Order = (a, b) => b.popularity - a.popularity;

const ORDERS: Partial<Record<string, Order>> = {
  '': byPopularity,
  _age_asc: (a, b) => a.age - b.age,
  _price_asc: (a, b) => a.price - b.price,
  _price_desc: (a, b) => b.price - a.price,
};

/** Finds an index by name: products (in four orders), suggested searches or popular filters. */
function openIndex(world: World, name: string): { entries: Entry[]; order: Order } {
  const [, ending] = name.match(/^commercetools_products(?:_staging)?(_.*)?$/) ?? [];
  const order = ORDERS[ending ?? ''];
  if (name.startsWith('commercetools_products')) {
    if (order) return { entries: productEntries(world), order };
    if (ending === '_query_suggestions') {
      return { entries: suggestionEntries(world), order: byPopularity };
    }
  }
  if (/^Top Refinements( Staging)?$/.test(name)) {
    return { entries: popularFilterEntries(world), order: byPopularity };
  }
  return refuse(name ? 404 : 400, name ? `Index ${name} does not exist` : 'indexName is missing');
}

/** Whether each word of the query is the start of a word of the record. */
const matches = (words: string[], query: string[]) =>
  query.every((asked) => words.some((word) => word.startsWith(asked)));

/** Sorts records with whole words first, so that "ski" lists skis before skimboards. */
const byWholeWords =
  (query: string[]): Order =>
  (a, b) => {
    const count = ({ words }: Entry) => query.filter((asked) => words.includes(asked)).length;
    return count(b) - count(a) || byPopularity(a, b);
  };

export function select(world: World, request: SearchRequest): Entry[] {
  const { entries, order } = openIndex(world, request.indexName);
  const tests = [
    facetFilters(request.facetFilters),
    numericFilters(request.numericFilters),
    filterExpression(request.filters),
  ];
  const query = wordsOf(request.query ?? '');
  return entries
    .filter(({ words, read }) => matches(words, query) && tests.every((test) => test(read)))
    .sort(order === byPopularity ? byWholeWords(query) : order);
}

function countFacets(entries: Entry[]) {
  const counts = new Map<string, Map<string, number>>();
  for (const [name, values] of entries.flatMap(({ facets }) => facets)) {
    const known = counts.get(name) ?? new Map<string, number>();
    for (const value of values) known.set(value, (known.get(value) ?? 0) + 1);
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
