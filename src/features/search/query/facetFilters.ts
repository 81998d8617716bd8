import { logNonFatal } from '@/core/reports/crashLogger';
import {
  type AttributeValueModel,
  attributesToFacetFilters,
  type FacetFilters,
  refinementsToFacetFilters,
} from './attributes';
import { atLeast, atMost, type PriceConditions } from './priceConditions';

export const DEFAULT_FILTERS =
  'searchable:1 AND (inStock:true OR variants.attributes.comingSoon:true)';

export const ON_SALE_ENTRY = 'pricing.groups.default.onSale:true';

/** Only splits at the first colon, because the value can contain colons too. */
export function splitEntry(entry: string): [key: string, value: string] {
  const colon = entry.indexOf(':');
  return colon < 0 ? [entry, ''] : [entry.slice(0, colon), entry.slice(colon + 1)];
}

export interface FilterInput {
  attributes?: AttributeValueModel[];
  /** The filter of the current category. */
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

/** Links send price limits as attributes, but the search expects them as numeric filters. */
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

/** Combines all filters of a search, whatever form they come in. */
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

/** Adds a filter to the group of its attribute, or as a new group if there is none. */
export function insertFacet(groups: FacetFilters, entry: string): FacetFilters {
  const [key] = splitEntry(entry);
  const isOfKey = ([first = '']: string[]) => splitEntry(first)[0] === key;
  const filled = groups.filter((group) => group.length > 0);
  return filled.some(isOfKey)
    ? filled.map((group) => (isOfKey(group) ? [...group, entry] : group))
    : [...filled, [entry]];
}

/** Adds a filter, or removes it if it is already applied. Ignores case. */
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

/**
 * Splits "brand:A|B" into the alternatives "brand:A" and "brand:B". Leaves other filters unchanged.
 */
export const processFacetFilters = (filters: readonly string[] = []): (string | string[])[] =>
  filters.map((filter) => {
    const [attribute, values = ''] = filter.split(':');
    if (!values.includes('|')) return filter;
    return values.split('|').map((value) => `${attribute}:${value}`);
  });
