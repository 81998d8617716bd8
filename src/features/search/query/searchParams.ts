import { type FacetFilters, type Filters, splitEntry } from './facetFilters';

/** What the service says that it applied; every later change of the search starts from it. */
export interface SearchParams extends Filters {
  page: number;
  query: string;
}

/** A value that begins with "-" would otherwise mean every other value. */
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
  if (!Array.isArray(value)) throw new TypeError('Not a list');
  return value;
}

/** Some answers hold their lists encoded once more. */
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
