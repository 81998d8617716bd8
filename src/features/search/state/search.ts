import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { FacetCounts, PopularFilter, ProductSearchRecord } from '../query/models';
import type { SearchParams } from '../query/searchParams';
import { getDefaultSortOption } from '../query/sorting';

/** All parameters of a search. */
export interface SearchRequest extends SearchParams {
  sortBy: string;
  /** The key of a category. After a response, the category is one of the filters instead. */
  category?: string;
}

/** A product search with its results. */
export interface Search {
  /**
   * The number of products for each value if the filters on the same attribute are ignored. From
   * the last new search.
   */
  allBrandsFacet?: FacetCounts;
  allProductTypeFacet?: FacetCounts;
  /** Starts at 0. */
  currentPage: number;
  /** The name of the index with the current sort order. */
  currentSortByOption: string;
  entities: Record<string, ProductSearchRecord>;
  error: HttpErrorResponseModel | null;
  facets?: Record<string, FacetCounts>;
  isPaginating: boolean;
  isPending: boolean;
  /** What the screen searched for when it opened. "Clear All Filters" returns to it. */
  openedWith?: Omit<SearchRequest, 'sortBy'>;
  /** The parameters that the server applied to the last search. */
  params?: SearchParams;
  popularFilters: PopularFilter[];
  productIds: string[];
  /** The text of the last search. */
  query: string;
  /** The text that was typed since then. */
  typed: string | null;
  totalNumberOfHits: number;
  totalNumberOfPages: number;
  suggestedTerms: string[];
  /**
   * The id of the request whose response is expected. Other responses are ignored, because they
   * belong to previous searches.
   */
  awaitedRequestId: string | null;
  /**
   * When the products were last requested, in milliseconds since 1970. Undefined if a refresh has
   * failed.
   */
  startedAt?: number;
  /** Like `awaitedRequestId`, for a refresh in the background. */
  refreshId: string | null;
  /** The last request, until it succeeds. It is kept after an error, so that it can be repeated. */
  unfinishedRequest: SearchRequest | null;
}

export const NO_SEARCH: Search = {
  currentPage: 0,
  currentSortByOption: getDefaultSortOption().value,
  entities: {},
  error: null,
  isPaginating: false,
  isPending: false,
  popularFilters: [],
  productIds: [],
  query: '',
  typed: null,
  totalNumberOfHits: 0,
  totalNumberOfPages: 0,
  suggestedTerms: [],
  awaitedRequestId: null,
  refreshId: null,
  unfinishedRequest: null,
};

/**
 * Prefers an unfinished request to the last response, so that choices are visible at once and the
 * next one builds on them.
 */
export const latestRequestOf = ({ unfinishedRequest, params }: Search) =>
  unfinishedRequest ?? params;

/** The id of a search that was started before its screen opened. */
export const NEW_SEARCH = '';

export interface Searches {
  /** The searches of the open screens, and the current one. */
  searches: Record<string, Search>;
  /** The search that was started, changed or returned to last. */
  currentId: string;
}

export const currentOf = ({ searches, currentId }: Searches): Search =>
  searches[currentId] ?? NO_SEARCH;
