import { createSlice, type Draft, nanoid, type PayloadAction } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { shopperReplaced } from '@/core/store/shopper';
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
  /** The counts of the last new search without the shopper's own choices of the attribute. */
  allBrandsFacet?: FacetCounts;
  allProductTypeFacet?: FacetCounts;
  /** From 0. */
  currentPage: number;
  /** The index that sorts this way. */
  currentSortByOption: string;
  entities: Record<string, ProductSearchRecord>;
  error: HttpErrorResponseModel | null;
  facets?: Record<string, FacetCounts>;
  hasBarcodeScanError: boolean;
  isPaginating: boolean;
  isPending: boolean;
  /** What the service applied for the last answer. */
  params?: SearchParams;
  popularFilters: PopularFilter[];
  productIds: string[];
  /** The text that the last search asked for. */
  query: string;
  /** What the shopper has typed since. */
  typed: string | null;
  totalNumberOfHits: number;
  totalNumberOfPages: number;
  suggestedTerms: string[];
  /** The request whose answer counts; any other was for a list that the shopper has left. */
  awaited: string | null;
  /** The last search asked for, until it is answered; one that failed waits for another try. */
  asked: AskedSearch | null;
  /** Names the search, through all its pages, filters and orders. */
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

/** Adds a page to the list, which a new search has emptied. */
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
    /** Puts an earlier search back in place. One that was still without an answer must be retried. */
    returnToSearch(_, { payload }: PayloadAction<SearchProductsState>) {
      return { ...payload, awaited: null, isPaginating: false, isPending: false };
    },
    typeSearch(state, { payload }: PayloadAction<string | null>) {
      state.typed = payload;
    },
    clearAlgoliaQuery: {
      /** What follows is a new search, unless it is told which one goes on. */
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
    builder
      .addCase(shopperReplaced, () => initialState)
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
