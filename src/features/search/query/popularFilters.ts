import { type FacetFilters, splitEntry } from './facetFilters';

const quoted = (text: string) => `"${text.replaceAll('\\', '\\\\').replaceAll('"', '\\"')}"`;

/** Keys stand in the expression without quotes. */
const PLAIN_KEY = /^[\w.]+$/;

/** Only the first value of each group counts. */
export function transformFilters(groups: FacetFilters): string {
  return groups
    .map(([first = '']) => splitEntry(first))
    .filter(([key]) => PLAIN_KEY.test(key))
    .map(([key, value]) =>
      key.startsWith('categoryHierarchy')
        ? `type:category AND key:${quoted(value)}`
        : `refinements.${key}:${quoted(value)}`,
    )
    .join(' AND ');
}

/** The filter that finds the popular filters for a search text or, without one, for its filters. */
export function parseSearchPopularFilterQuery(
  query: string | undefined,
  facetFilters?: FacetFilters,
): string | undefined {
  if (query) return `type:query AND key:${quoted(query)}`;
  return facetFilters && transformFilters(facetFilters);
}
