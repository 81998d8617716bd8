import { createSlice, type Draft, nanoid, type PayloadAction } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { onShopperForgotten } from '@/core/store/shopper';
import type {
  AlgoliaSearchModel,
  FacetCounts,
  PopularFilter,
  ProductSearchRecord,
} from '../query/models';
import { readSearchParams, type SearchParams } from '../query/searchParams';
import { getDefaultSortOption } from '../query/sorting';
import {
  type AskedSearch,
  getAlgoliaProducts,
  paginateAlgoliaProducts,
  searchAsked,
  sortByAlgoliaProducts,
} from './operations';

interface SearchProductsState {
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
  hasBarcodeScanError: boolean;
  isPaginating: boolean;
  isPending: boolean;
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
  awaited: string | null;
  /**
   * The last search until it has succeeded. It is kept after an error, so that it can be repeated.
   */
  asked: AskedSearch | null;
  /**
   * The id of the search. It stays the same when the page, the filters or the sort order change.
   */
  searchId: string;
}

const initialState: SearchProductsState = {
  currentPage: 0,
  currentSortByOption: getDefaultSortOption().value,
  entities: {},
  error: null,
  hasBarcodeScanError: false,
  isPaginating: false,
  isPending: false,
  popularFilters: [],
  productIds: [],
  query: '',
  typed: null,
  totalNumberOfHits: 0,
  totalNumberOfPages: 0,
  suggestedTerms: [],
  awaited: null,
  asked: null,
  searchId: '',
};

type State = Draft<SearchProductsState>;

function emptyList(state: State) {
  state.entities = {};
  state.productIds = [];
}

function startSearch(state: State, requestId: string) {
  emptyList(state);
  state.error = null;
  state.awaited = requestId;
  state.isPending = true;
  state.isPaginating = false;
}

function stopWaiting(state: State) {
  state.awaited = null;
  state.isPending = false;
  state.isPaginating = false;
}

const ifAwaited =
  <Answer extends { meta: { requestId: string } }>(step: (state: State, answer: Answer) => void) =>
  (state: State, answer: Answer): void => {
    if (state.awaited === answer.meta.requestId) step(state, answer);
  };

/** Adds a page to the list. A new search has cleared the list before. */
function showPage(state: State, products: AlgoliaSearchModel) {
  const { allBrandsFacet, allProductTypeFacet, asked } = state;
  if (asked) state.currentSortByOption = asked.sortBy;
  state.asked = null;
  stopWaiting(state);
  for (const record of products.hits) {
    if (!own(state.entities, record.objectID)) state.productIds.push(record.objectID);
    state.entities[record.objectID] = record;
  }
  state.facets = {
    ...products.facets,
    ...(allBrandsFacet && { brand: allBrandsFacet }),
    ...(allProductTypeFacet && { productType: allProductTypeFacet }),
  };
  state.params = readSearchParams(products.params);
  state.currentPage = products.page;
  state.totalNumberOfPages = products.nbPages;
  state.totalNumberOfHits = products.nbHits;
}

const FAULT = HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR });

interface Failure {
  payload?: HttpErrorResponseModel;
  meta: { requestId: string };
}

const fail = ifAwaited((state, { payload }: Failure) => {
  state.error = payload ?? FAULT;
  stopWaiting(state);
});

const slice = createSlice({
  name: 'searchProducts',
  initialState,
  reducers: {
    clearHasBarcodeScanError(state) {
      state.hasBarcodeScanError = false;
    },
    setHasBarcodeScanError(state) {
      state.hasBarcodeScanError = true;
    },
    /** Restores an earlier search. If it was still loading, it must be sent again. */
    returnToSearch(_, { payload }: PayloadAction<SearchProductsState>) {
      return { ...payload, awaited: null, isPaginating: false, isPending: false };
    },
    typeSearch(state, { payload }: PayloadAction<string | null>) {
      state.typed = payload;
    },
    clearAlgoliaQuery: {
      /** Starts a new search, unless the id of an existing one is given. */
      prepare: (searchId: string = nanoid()) => ({ payload: searchId }),
      reducer(state, { payload }: PayloadAction<string>) {
        stopWaiting(state);
        emptyList(state);
        state.asked = null;
        state.searchId = payload;
        state.error = null;
        state.query = '';
        state.typed = null;
        state.totalNumberOfHits = 0;
        state.popularFilters = [];
      },
    },
  },
  extraReducers: (builder) => {
    onShopperForgotten(builder, { drafts: () => initialState });
    builder
      .addCase(searchAsked, (state, { payload }) => {
        state.asked = payload;
      })
      .addCase(getAlgoliaProducts.pending, (state, { meta }) => {
        startSearch(state, meta.requestId);
        state.searchId = meta.arg.searchId ?? meta.requestId;
        state.query = meta.arg.query ?? '';
        state.typed = null;
        state.suggestedTerms = [];
      })
      .addCase(sortByAlgoliaProducts.pending, (state, { meta }) => {
        startSearch(state, meta.requestId);
      })
      .addCase(paginateAlgoliaProducts.pending, (state, { meta }) => {
        state.awaited = meta.requestId;
        state.error = null;
        state.isPaginating = true;
      })
      .addCase(
        getAlgoliaProducts.fulfilled,
        ifAwaited((state, { payload }) => {
          const { products, ...besides } = payload;
          Object.assign(state, besides);
          showPage(state, products);
        }),
      )
      .addCase(
        sortByAlgoliaProducts.fulfilled,
        ifAwaited((state, { payload }) => showPage(state, payload.products)),
      )
      .addCase(
        paginateAlgoliaProducts.fulfilled,
        ifAwaited((state, { payload }) => showPage(state, payload.products)),
      )
      .addCase(getAlgoliaProducts.rejected, fail)
      .addCase(sortByAlgoliaProducts.rejected, fail)
      .addCase(paginateAlgoliaProducts.rejected, fail);
  },
});

export const {
  clearHasBarcodeScanError,
  setHasBarcodeScanError,
  returnToSearch,
  typeSearch,
  clearAlgoliaQuery,
} = slice.actions;
export const searchProductsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    searchProducts: SearchProductsState;
  }
}
