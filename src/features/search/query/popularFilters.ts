import type { FacetFilters } from './attributes';
import { splitEntry } from './facetFilters';

const quoted = (text: string) => `"${text.replaceAll('\\', '\\\\').replaceAll('"', '\\"')}"`;

/** Keys aren't quoted in the expression, so only these characters are allowed. */
const PLAIN_KEY = /^[\w.]+$/;

/** Only uses the first value of each group. */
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

/**
 * The filter to find popular filters: by the search text or, without one, by the applied filters.
 */
export function parseSearchPopularFilterQuery(
  query: string | undefined,
  facetFilters?: FacetFilters,
): string | undefined {
  if (query) return `type:query AND key:${quoted(query)}`;
  return facetFilters && transformFilters(facetFilters);
}
