/*
 * Runs the search operations, reducer and selectors together in a store, with the sandbox
 * answering the requests. Most cases dispatch an operation, wait for it and then read the current
 * search or its cards. Filter, reset and retry operations finish before the search that they
 * start, so those cases wait with `settled` instead. The cases about fast changes and refreshes
 * make responses arrive late or fail, to check which request may still change the state.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { setConfig } from '@/core/remote-config/slice';
import { priceEverything } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { atLeast, atMost } from '../query/priceConditions';
import { getIndexForSortRule, SortRule } from '../query/sorting';
import { selectAppliedFilterCount } from './appliedFilters';
import { selectAlgoliaSearchResults } from './cards';
import {
  filterAlgoliaResults,
  filterAlgoliaResultsWithNumericFilter,
  getAlgoliaProducts,
  paginateAlgoliaProducts,
  refreshAlgoliaProducts,
  resetAlgoliaSearch,
  retryAlgoliaSearch,
  sortByAlgoliaProducts,
} from './operations';
import { NEW_SEARCH } from './search';
import { selectHasSearchAnswer, selectSearch, selectSearchError } from './selectors';
import { clearAlgoliaQuery, continueSearch, searchProductsReducer } from './slice';

const sandbox = testSandbox();
/**
 * Covers the Algolia requests only. The category details have a path of their own, so either can
 * fail while the other works.
 */
const SEARCHES = '/algolia/*';

let app: ReturnType<typeof testStore>;
// A new store for each test keeps filters, sort order and unfinished requests from leaking into
// the next one.
beforeEach(() => {
  app = testStore({
    searchProducts: searchProductsReducer,
    categoryDetails: categoryDetailsReducer,
    stores: () => ({ selectedStoreId: '101' }),
  });
});

const search = () => app.select(selectSearch);
const cards = () => app.select(selectAlgoliaSearchResults);

/** Waits until nothing is loading, because some searches are started without waiting for them. */
const settled = () =>
  expect.poll(() => search().isPending || search().isPaginating, { interval: 5 }).toBe(false);

test('appends further pages without changing the existing cards', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaProducts({}));
  const firstPage = cards();
  // Both are dispatched at once, but the condition of the operation refuses the second while the
  // first is loading. So the page number goes from 0 to 1 and the list only doubles.
  await Promise.all([dispatch(paginateAlgoliaProducts()), dispatch(paginateAlgoliaProducts())]);

  expect(search().currentPage).toBe(1);
  expect(search().productIds).toHaveLength(2 * firstPage.length);
  // Compares by identity, not by content: a card that was rebuilt with equal values would fail
  // here.
  expect(
    cards()
      .slice(0, firstPage.length)
      .every((card, at) => card === firstPage[at]),
  ).toBe(true);
});

test.each([
  ['an unknown category', { category: 'gone' }, false],
  ['the whole catalogue', { category: 'all' }, true],
  ['a text in an unknown category', { category: 'gone', query: 'tent' }, true],
])(
  'a search for %s finds products only if it has at least one valid criterion',
  async (_, request, isFound) => {
    // An unknown category on its own becomes the filter `categoryHierarchy.categories1:gone`,
    // which matches nothing. Together with a text it is left out, so the text alone decides.
    await app.store.dispatch(getAlgoliaProducts(request));
    // Finding nothing is a valid answer, not a failure.
    expect(search().error).toBeNull();
    expect(search().totalNumberOfHits > 0).toBe(isFound);
  },
);

test('shows an error, not all products, when the category details can’t be loaded', async () => {
  const { dispatch } = app.store;
  sandbox().trouble({ path: '/v5/categories/details', status: 500 });
  await dispatch(getAlgoliaProducts({ category: 'footwear' }));
  expect(app.select(selectSearchError)?.status).toBe(500);

  // Neither call is awaited. The failed request is still stored as the unfinished one, so the
  // retry repeats it and the brand filter builds on it, with the category included.
  dispatch(retryAlgoliaSearch());
  dispatch(filterAlgoliaResults('brand:Quillfoot'));
  await settled();
  // The request keeps the plain key `footwear`. It turns into this filter only when the search is
  // sent, once the category details are there.
  expect(search().params?.facetFilters).toEqual([
    ['categoryHierarchy.categories2:All > Footwear'],
    ['brand:Quillfoot'],
  ]);
  expect(search().totalNumberOfHits).toBeGreaterThan(0);
});

describe('fast changes', () => {
  test('a late response never replaces the results of a newer search', async () => {
    const { dispatch } = app.store;
    const hasArrived = sandbox().trouble({ path: SEARCHES, overtaken: true });
    const late = dispatch(getAlgoliaProducts({ query: 'boots' }));
    // Makes sure that the request for boots is under way before the one for tents starts.
    // Otherwise the order of the two wouldn't be certain.
    await hasArrived;
    const newer = dispatch(getAlgoliaProducts({ query: 'tent' }));
    await newer;
    expect(search()).toMatchObject({ query: 'tent', isPending: false });
    const tents = search().productIds;
    await late;
    expect(search()).toMatchObject({ query: 'tent', productIds: tents, isPending: false });
  });

  test('the loading indicator stays until the newest search has a response', async () => {
    const { dispatch } = app.store;
    const hasArrived = sandbox().trouble({ path: SEARCHES, delay: 1 });
    sandbox().trouble({ path: SEARCHES, overtaken: true });
    const first = dispatch(getAlgoliaProducts({ query: 'boots' }));
    await hasArrived;
    const second = dispatch(getAlgoliaProducts({ query: 'tent' }));
    await first;
    // The answer for boots is in by now, but it must neither end the loading state nor show its
    // products.
    expect(search()).toMatchObject({ isPending: true, productIds: [] });
    sandbox().clearTrouble();
    await second;
    expect(search()).toMatchObject({ isPending: false, query: 'tent' });
  });

  test('a page of the previous list isn’t added to the new one', async () => {
    const { dispatch } = app.store;
    await dispatch(getAlgoliaProducts({}));
    sandbox().trouble({ path: SEARCHES, overtaken: true });
    const page = dispatch(paginateAlgoliaProducts());
    await dispatch(getAlgoliaProducts({ query: 'tent' }));
    await page;
    // The list holds exactly as many products as the search for tents found. A page added from the
    // old list would make it longer.
    expect(search().productIds).toHaveLength(search().totalNumberOfHits);
    expect(search().isPaginating).toBe(false);
  });

  test('two filters chosen in quick succession both apply', async () => {
    const { dispatch } = app.store;
    await dispatch(getAlgoliaProducts({ query: 'tent' }));
    dispatch(filterAlgoliaResults('brand:Tarnfell'));
    // Reads the request that the first filter left unfinished. If it started from the last
    // answered search, the first brand would be lost.
    dispatch(filterAlgoliaResults('brand:Oakhollow'));
    await settled();
    // Values of the same attribute share an inner array, which means that a product needs to match
    // just one of them.
    expect(search().params?.facetFilters).toEqual([['brand:Tarnfell', 'brand:Oakhollow']]);
    // Brands that aren't chosen keep their counts, so the shopper can still add them.
    expect(search().facets?.brand).toHaveProperty('Pebble & Pine');
    expect(new Set(cards().map(({ title }) => title.split(' ', 1)[0]))).toEqual(
      new Set(['Tarnfell', 'Oakhollow']),
    );
  });

  test('the response to a cleared search is ignored', async () => {
    const { dispatch } = app.store;
    const answer = dispatch(getAlgoliaProducts({ query: 'tent' }));
    // Runs before the answer arrives, so the answer belongs to a search that is no longer wanted.
    dispatch(clearAlgoliaQuery());
    await answer;
    expect(search()).toMatchObject({ query: '', productIds: [], isPending: false });
  });
});

describe('a refresh', () => {
  // The time lies one millisecond ahead, so that a list loaded within the current millisecond
  // still counts as older and isn't skipped.
  const refresh = () =>
    app.store.dispatch(refreshAlgoliaProducts({ searchId: NEW_SEARCH, since: Date.now() + 1 }));

  test('updates all pages of the list, and one that is loaded meanwhile', async () => {
    const { dispatch } = app.store;
    await dispatch(getAlgoliaProducts({ facetFilters: [['brand:Tarnfell', 'brand:Oakhollow']] }));
    await dispatch(paginateAlgoliaProducts());
    const { productIds, params } = search();
    sandbox().trouble({ path: SEARCHES, times: 9, rewrite: priceEverything(1) });
    const refreshed = refresh();
    // Raises the current page from 1 to 2 during the refresh. The refresh compares with the
    // current page again before each request, so it goes on to load the third page too.
    await dispatch(paginateAlgoliaProducts());
    await refreshed;
    expect(search()).toMatchObject({ currentPage: 2, isPaginating: false });
    expect(search().productIds.slice(0, productIds.length)).toEqual(productIds);
    expect(search().params?.facetFilters).toEqual(params?.facetFilters);
    // A single price of 1 on the cards shows that no page kept its old prices.
    expect(new Set(cards().map(({ priceInfo }) => priceInfo.minSale))).toEqual(new Set([1]));
  });

  test('keeps the list if it fails, and ignores the list of a previous search', async () => {
    const { dispatch } = app.store;
    await dispatch(getAlgoliaProducts({}));
    const { productIds } = search();
    sandbox().trouble({ path: SEARCHES, status: 500, times: 3 });
    await refresh();
    // Unlike a failed search, a failed refresh reports no error and leaves the products in place.
    expect(search()).toMatchObject({ productIds, error: null, isPending: false });

    sandbox().clearTrouble();
    sandbox().trouble({ path: SEARCHES, overtaken: true });
    const late = refresh();
    await dispatch(getAlgoliaProducts({ query: 'tent' }));
    const tents = search().productIds;
    await late;
    expect(search()).toMatchObject({ query: 'tent', productIds: tents });
  });
});

test('keeps the filters and the sort order through all changes, and only clears new filters', async () => {
  const { dispatch } = app.store;
  const category = 'categoryHierarchy.categories1:All';
  const byPrice = getIndexForSortRule(SortRule.PRICE_LOW_TO_HIGH);
  // Not a custom range, so the conditions are toggled. None is applied yet, which means that both
  // get added.
  const range = { numericFilter: [atLeast(25), atMost(50)], isCustomRange: false };
  const newest = [{ attributeName: 'srule', attributeValue: SortRule.NEWEST }];

  // A sort rule given as an attribute picks the index and takes precedence over `sortBy`.
  await dispatch(getAlgoliaProducts({ attributes: newest }));
  expect(search().currentSortByOption).toBe(getIndexForSortRule(SortRule.NEWEST));

  await dispatch(getAlgoliaProducts({ facetFilters: [[category]], onSale: true }));
  dispatch(continueSearch('list'));
  dispatch(filterAlgoliaResultsWithNumericFilter(range));
  // Starts while the price filter is still loading and takes over its unfinished request, so the
  // range and the new order both apply.
  dispatch(sortByAlgoliaProducts(byPrice));
  await settled();
  expect(search()).toMatchObject({
    currentSortByOption: byPrice,
    params: {
      facetFilters: [[category], ['pricing.groups.default.onSale:true']],
      numericFilters: range.numericFilter,
    },
  });

  // Goes back to the filters of the opening search: category and sale stay, the price range goes.
  // The sort order comes from the current request instead, so it survives.
  dispatch(resetAlgoliaSearch());
  await settled();
  expect(search()).toMatchObject({
    currentSortByOption: byPrice,
    params: {
      facetFilters: [[category], ['pricing.groups.default.onSale:true']],
      numericFilters: [],
    },
  });
});

test('a new search doesn’t say that nothing matches the filters of the previous one', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaProducts({ facetFilters: [['brand:Tarnfell']] }));
  dispatch(clearAlgoliaQuery());
  expect(app.select(selectAppliedFilterCount)).toBe(0);
  // Without this an empty list after clearing would look like a search without matches.
  expect(app.select(selectHasSearchAnswer)).toBe(false);
});

test('shows an error, not an empty list, when a search fails, and keeps its filters for the next one', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaProducts({}));
  sandbox().trouble({ path: SEARCHES, status: 500, times: 3 });
  dispatch(filterAlgoliaResults('brand:Tarnfell'));
  await settled();
  expect(app.select(selectSearchError)?.message).toBeTruthy();

  // The failed search left no products, and the condition for loading a page requires some. So
  // this call does nothing.
  await dispatch(paginateAlgoliaProducts());
  expect(search().productIds).toEqual([]);

  sandbox().clearTrouble();
  dispatch(retryAlgoliaSearch());
  await settled();
  expect(app.select(selectSearchError)).toBeNull();
  expect(search().params?.facetFilters).toEqual([['brand:Tarnfell']]);
  expect(search().productIds).not.toEqual([]);

  sandbox().trouble({ path: SEARCHES, status: 500, times: 3 });
  await dispatch(getAlgoliaProducts({ query: 'tent' }));
  sandbox().clearTrouble();
  // Builds on the failed search for tents, not on the last one with an answer. That is why the
  // text stays and the earlier brand is gone.
  dispatch(filterAlgoliaResults('brand:Oakhollow'));
  await settled();
  expect(search()).toMatchObject({
    query: 'tent',
    params: { facetFilters: [['brand:Oakhollow']] },
  });
});

test('still loads the other counts when popular filters are disabled', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaProducts({}));
  const { popularFilters, facets } = search();
  expect(popularFilters).not.toEqual([]);

  const { config } = app.store.getState().remoteConfig;
  dispatch(setConfig({ ...config, popularFiltersEnabled: false }));
  await dispatch(getAlgoliaProducts({ facetFilters: [['brand:Tarnfell']] }));
  expect(search().popularFilters).toEqual([]);
  // The earlier counts were loaded without a brand filter. They stay equal because the chosen
  // brand doesn't narrow the counts of its own attribute.
  expect(search().facets?.brand).toEqual(facets?.brand);
});

test('employees search through the mobile API and see employee prices', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaProducts({ query: 'tent' }));
  const [price] = cards().map(({ priceInfo }) => priceInfo.minSale ?? 0);
  await signIn(CUSTOMERS.employee);
  // Whether the customer is an employee is read from the account in the store, so it has to be
  // loaded before the search.
  await dispatch(getAccountInfo());

  // Algolia requests would now fail, so a search without an error must have gone another way.
  sandbox().trouble({ path: SEARCHES, status: 500 });
  await dispatch(getAlgoliaProducts({ query: 'tent' }));
  expect(search()).toMatchObject({ query: 'tent', error: null });
  // If the first price were missing, the limit would be 0, and an ordinary price couldn't pass by
  // accident.
  expect(cards()[0]?.priceInfo.minSale).toBeLessThan(price ?? 0);
});
