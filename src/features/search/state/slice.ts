/*
 * Keeps a product search per screen id in the store, together with the id of the current one. A
 * pending action writes its request id into a search, and whereAwaited later hands the response to
 * the searches that still hold that id, so late answers to replaced requests change nothing. New
 * searches and sort changes empty the list first, pagination appends to it, and a background
 * refresh swaps all pages under its own id. The choices of a request wait in unfinishedRequest
 * until a response confirms them.
 */
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reuseEqual } from '@/core/records/reuseEqual';
import type { StartMeta } from '@/core/store/operationMeta';
import { onShopperForgotten } from '@/core/store/shopper';
import type { AlgoliaSearchModel } from '../query/models';
import { readSearchParams } from '../query/searchParams';
import {
  getAlgoliaProducts,
  paginateAlgoliaProducts,
  refreshAlgoliaProducts,
  searchRequested,
  sortByAlgoliaProducts,
} from './operations';
import {
  currentOf,
  latestRequestOf,
  NEW_SEARCH,
  NO_SEARCH,
  type Search,
  type Searches,
} from './search';

interface SearchProductsState extends Searches {
  hasBarcodeScanError: boolean;
}

const initialState: SearchProductsState = {
  searches: { [NEW_SEARCH]: NO_SEARCH },
  currentId: NEW_SEARCH,
  hasBarcodeScanError: false,
};

/**
 * Makes the search with this id the current one and returns it. If there is none, it begins as a
 * copy of the previous one, for example with the same sort order.
 */
function switchTo(state: Searches, id: string): Search {
  // An id that already has a search keeps it as it was; only a missing one is filled with a copy.
  // Going from NEW_SEARCH to "a" leaves just "a", because the placeholder is deleted once a screen
  // has taken it over, while going on from "a" to "b" keeps both.
  const { searches, currentId } = state;
  if (id !== currentId) {
    const current = currentOf(state);
    searches[id] ??= { ...current, openedWith: latestRequestOf(current) };
    state.currentId = id;
    if (currentId === NEW_SEARCH) delete searches[NEW_SEARCH];
  }
  return currentOf(state);
}

/** Clears the filters and the results of a search. Only its sort order stays. */
function startOver(state: Searches, id: string): Search {
  // A sort order that was chosen but not answered yet is only in unfinishedRequest, so it takes
  // precedence here; otherwise the choice would be lost with the rest of the search.
  const { currentSortByOption, unfinishedRequest } = switchTo(state, id);
  const sortBy = unfinishedRequest?.sortBy ?? currentSortByOption;
  state.searches[id] = { ...NO_SEARCH, currentSortByOption: sortBy };
  return currentOf(state);
}

/**
 * Clearing refreshId matters as much as clearing the list: a refresh still under way would
 * otherwise fill the emptied list with the products of the previous search. Totals, facets and
 * params keep their old values until the response.
 */
function startLoading(search: Search, { requestId, startedAt }: StartMeta & { requestId: string }) {
  search.startedAt = startedAt;
  search.refreshId = null;
  search.entities = {};
  search.productIds = [];
  search.error = null;
  search.awaitedRequestId = requestId;
  search.isPending = true;
  search.isPaginating = false;
}

function stopLoading(search: Search) {
  search.awaitedRequestId = null;
  search.isPending = false;
  search.isPaginating = false;
}

/**
 * Passes a response to the search that awaits it, which may not be the current one. If that was
 * copied in the meantime, the copy awaits the same response.
 */
const whereAwaited =
  <Answer extends { meta: { requestId: string } }>(
    step: (search: Search, answer: Answer) => void,
    awaited: 'awaitedRequestId' | 'refreshId' = 'awaitedRequestId',
  ) =>
  ({ searches }: Searches, answer: Answer): void => {
    // After a copy in switchTo, two searches can hold the same request id, so the loop doesn't
    // stop at the first match. If no search holds it, the answer is dropped.
    for (const search of Object.values(searches)) {
      if (search[awaited] === answer.meta.requestId) step(search, answer);
    }
  };

/**
 * A product that is already listed keeps its place and only gets the newer record. With the ids a,
 * b in the list, a page with b, c gives a, b, c.
 */
function addPage(search: Search, products: AlgoliaSearchModel) {
  const { allBrandsFacet, allProductTypeFacet } = search;
  for (const record of products.hits) {
    if (!own(search.entities, record.objectID)) search.productIds.push(record.objectID);
    search.entities[record.objectID] = record;
  }
  // The later spreads win, so the brand and product type counts of the last new search replace
  // those of the page. Where there are none, the page's own counts stay.
  search.facets = {
    ...products.facets,
    ...(allBrandsFacet && { brand: allBrandsFacet }),
    ...(allProductTypeFacet && { productType: allProductTypeFacet }),
  };
  search.params = readSearchParams(products.params);
  search.currentPage = products.page;
  search.totalNumberOfPages = products.nbPages;
  search.totalNumberOfHits = products.nbHits;
}

/** Adds a page to the list. A new search has cleared the list before. */
function showPage(search: Search, products: AlgoliaSearchModel) {
  // The sort order is adopted only here, on success, and has to be read before unfinishedRequest
  // is cleared. After a failed sort, currentSortByOption therefore still names the previous order.
  const { unfinishedRequest } = search;
  if (unfinishedRequest) search.currentSortByOption = unfinishedRequest.sortBy;
  search.unfinishedRequest = null;
  stopLoading(search);
  addPage(search, products);
}

/** Replaces all pages at once, so that the list stays where the shopper has scrolled to. */
function replacePages(search: Search, pages: AlgoliaSearchModel[]) {
  // Takes the records from before this action, as plain objects instead of Immer drafts, and must
  // run before entities is emptied. They are what reuseEqual gets to compare the new records with.
  const held = original(search)?.entities;
  search.entities = {};
  search.productIds = [];
  // Each page overwrites the page number, totals and facets, so the last one decides: pages 0, 1,
  // 2 leave currentPage at 2 and pagination goes on from there.
  for (const page of pages) {
    const hits = page.hits.map((record) => reuseEqual(held, record.objectID, record));
    addPage(search, { ...page, hits });
  }
}

const FAULT = HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR });

interface Failure {
  payload?: HttpErrorResponseModel;
  meta: { requestId: string };
}

/**
 * Products that were loaded before a failed pagination stay, since only startLoading empties the
 * list.
 */
const fail = whereAwaited((search, { payload }: Failure) => {
  search.error = payload ?? FAULT;
  stopLoading(search);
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
    continueSearch(state, { payload: id }: PayloadAction<string>) {
      switchTo(state, id);
    },
    /**
     * Forgets the search of a closed screen. If it is the current one, a copy stays for the next search.
     */
    closeSearch(state, { payload: id }: PayloadAction<string>) {
      // The switch has to come before the deletion, because it copies the search that is about to
      // go.
      if (state.currentId === id) switchTo(state, NEW_SEARCH);
      delete state.searches[id];
    },
    // Null makes the search field show the last query again, whereas an empty string counts as
    // typed text and leaves the field empty.
    typeSearch(state, { payload }: PayloadAction<string | null>) {
      currentOf(state).typed = payload;
    },
    /** Clears a search except for its sort order. Without an id, starts a new one. */
    clearAlgoliaQuery(state, { payload: id = NEW_SEARCH }: PayloadAction<string | undefined>) {
      startOver(state, id);
    },
  },
  extraReducers: (builder) => {
    onShopperForgotten(builder, { drafts: () => initialState });
    builder
      .addCase(searchRequested, (state, { payload }) => {
        // Has to arrive after the pending action of a search without an id, because startOver
        // would reset unfinishedRequest to null.
        currentOf(state).unfinishedRequest = payload;
      })
      .addCase(getAlgoliaProducts.pending, (state, { meta }) => {
        const { query = '', searchId } = meta.arg;
        const search =
          searchId === undefined ? startOver(state, NEW_SEARCH) : switchTo(state, searchId);
        startLoading(search, meta);
        search.query = query;
        search.typed = null;
        search.suggestedTerms = [];
      })
      .addCase(sortByAlgoliaProducts.pending, (state, { meta }) => {
        startLoading(currentOf(state), meta);
      })
      .addCase(paginateAlgoliaProducts.pending, (state, { meta }) => {
        const search = currentOf(state);
        // Replacing the awaited id makes an earlier response irrelevant. The list is left alone,
        // unlike in startLoading.
        search.awaitedRequestId = meta.requestId;
        search.error = null;
        search.isPaginating = true;
      })
      .addCase(
        getAlgoliaProducts.fulfilled,
        whereAwaited((search, { payload }) => {
          const { products, ...besides } = payload;
          // Copies the other payload fields onto the search under their own names. This comes
          // before showPage, because addPage reads allBrandsFacet and allProductTypeFacet from the
          // search.
          Object.assign(search, besides);
          showPage(search, products);
        }),
      )
      .addCase(
        sortByAlgoliaProducts.fulfilled,
        whereAwaited((search, { payload }) => showPage(search, payload.products)),
      )
      .addCase(
        paginateAlgoliaProducts.fulfilled,
        whereAwaited((search, { payload }) => showPage(search, payload.products)),
      )
      .addCase(refreshAlgoliaProducts.pending, ({ searches }, { meta }) => {
        // The screen may have been closed by now, and a refresh must not create a search for it.
        const search = own(searches, meta.arg.searchId);
        if (!search) return;
        search.startedAt = meta.startedAt;
        search.refreshId = meta.requestId;
      })
      .addCase(
        refreshAlgoliaProducts.fulfilled,
        whereAwaited((search, { payload }) => replacePages(search, payload), 'refreshId'),
      )
      .addCase(
        refreshAlgoliaProducts.rejected,
        whereAwaited((search) => {
          search.startedAt = undefined;
        }, 'refreshId'),
      )
      .addCase(getAlgoliaProducts.rejected, fail)
      .addCase(sortByAlgoliaProducts.rejected, fail)
      .addCase(paginateAlgoliaProducts.rejected, fail);
  },
});

export const {
  clearHasBarcodeScanError,
  setHasBarcodeScanError,
  continueSearch,
  closeSearch,
  typeSearch,
  clearAlgoliaQuery,
} = slice.actions;
export const searchProductsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    searchProducts: SearchProductsState;
  }
}
