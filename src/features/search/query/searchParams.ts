import type { FacetFilters } from './attributes';
import { type Filters, splitEntry } from './facetFilters';

/** The parameters that the server applied. Later changes of the search are based on them. */
export interface SearchParams extends Filters {
  page: number;
  query: string;
}

/** Escapes a leading "-" in values, which would otherwise exclude the value. */
export const escapeFacetFilters = (groups: FacetFilters): FacetFilters =>
  groups.map((group) =>
    group.map((entry) => {
      const [key, value] = splitEntry(entry);
      return value.startsWith('-') ? `${key}:\\${value}` : entry;
    }),
  );

const unescaped = (entry: string) => {
  const [key, value] = splitEntry(entry);
  return value.startsWith('\\-') ? `${key}:${value.slice(1)}` : entry;
};

function parseList<Entry>(text: string): Entry[] {
  const value = JSON.parse(text);
  if (!Array.isArray(value)) throw new TypeError('The value isn’t a list');
  return value;
}

/** In some responses, the lists are URL-encoded twice. */
function readList<Entry>(params: URLSearchParams, name: string): Entry[] {
  const text = params.get(name);
  if (text === null) return [];
  try {
    return parseList(text);
  } catch {
    try {
      return parseList(decodeURIComponent(text));
    } catch (error) {
      console.error(`Failed to parse ${name}:`, error);
      return [];
    }
  }
}

export function readSearchParams(text: string): SearchParams {
  const params = new URLSearchParams(text);
  return {
    facetFilters: readList<string | string[]>(params, 'facetFilters').map((group) =>
      [group].flat().map(unescaped),
    ),
    numericFilters: readList<string>(params, 'numericFilters'),
    page: Number.parseInt(params.get('page') || '0', 10),
    query: params.get('query') ?? '',
  };
}
