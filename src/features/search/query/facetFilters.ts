import { logNonFatal } from '@/core/reports/crashLogger';
import {
  type AttributeValueModel,
  attributesToFacetFilters,
  refinementsToFacetFilters,
} from './attributes';
import { atLeast, atMost, type PriceConditions } from './priceConditions';

/**
 * Groups of entries "<attribute key>:<value>". The entries of a group are alternatives, and every
 * group must hold.
 */
export type FacetFilters = string[][];

export const DEFAULT_FILTERS =
  'searchable:1 AND (inStock:true OR variants.attributes.comingSoon:true)';

export const ON_SALE_ENTRY = 'pricing.groups.default.onSale:true';

/** The value may hold colons of its own. */
export function splitEntry(entry: string): [key: string, value: string] {
  const colon = entry.indexOf(':');
  return colon < 0 ? [entry, ''] : [entry.slice(0, colon), entry.slice(colon + 1)];
}

export interface FilterInput {
  attributes?: AttributeValueModel[];
  /** The entry of the category being browsed. */
  category?: string;
  facetFilters?: FacetFilters;
  numericFilters?: PriceConditions;
  onSale?: boolean;
  refinements?: Record<string, unknown>;
}

export interface Filters {
  facetFilters: FacetFilters;
  numericFilters: PriceConditions;
}

/** Links give price limits as attributes, which the search takes as conditions. */
const PRICE_LIMITS = new Map([
  ['attributes.pmin', atLeast],
  ['attributes.pmax', atMost],
]);

const isNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

function chosenGroups({ attributes, refinements, facetFilters = [] }: FilterInput): FacetFilters {
  if (attributes) return attributesToFacetFilters(attributes);
  if (refinements) return refinementsToFacetFilters(refinements);
  return facetFilters;
}

/** One form for all the ways in which refinements reach a search. */
export function toFacetFilters(input: FilterInput): Filters {
  const groups = [
    ...(input.category ? [[input.category]] : []),
    ...chosenGroups(input),
    ...(input.onSale === true ? [[ON_SALE_ENTRY]] : []),
  ];
  const facetFilters: FacetFilters = [];
  const numericFilters = new Set(input.numericFilters);
  for (const group of groups.filter(({ length }) => length > 0)) {
    const [key, value] = splitEntry(group[0] ?? '');
    const limit = PRICE_LIMITS.get(key);
    if (!limit) facetFilters.push(group);
    else if (isNumber(value)) numericFilters.add(limit(value));
  }
  return { facetFilters, numericFilters: [...numericFilters] };
}

/** Values of one attribute gather in its group; the first value of an attribute opens one. */
export function insertFacet(groups: FacetFilters, entry: string): FacetFilters {
  const [key] = splitEntry(entry);
  const isOfKey = ([first = '']: string[]) => splitEntry(first)[0] === key;
  const filled = groups.filter((group) => group.length > 0);
  return filled.some(isOfKey)
    ? filled.map((group) => (isOfKey(group) ? [...group, entry] : group))
    : [...filled, [entry]];
}

/** Switches one value on or off, whatever its letter case. */
export function _toggleFacetFilter(groups: FacetFilters, entry: string): FacetFilters {
  try {
    const wanted = entry.toLowerCase();
    const isEntry = (held: string) => held.toLowerCase() === wanted;
    if (!groups.flat().some(isEntry)) return insertFacet(groups, entry);
    return groups
      .map((group) => group.filter((held) => !isEntry(held)))
      .filter((group) => group.length > 0);
  } catch (error) {
    logNonFatal(error, '_toggleFacetFilter');
    return groups;
  }
}

/** "brand:A|B" becomes the alternatives "brand:A" and "brand:B". Other filters stay as they are. */
export const processFacetFilters = (filters: readonly string[] = []): (string | string[])[] =>
  filters.map((filter) => {
    const [attribute, values = ''] = filter.split(':');
    if (!values.includes('|')) return filter;
    return values.split('|').map((value) => `${attribute}:${value}`);
  });
