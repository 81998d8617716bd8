/*
 * Tests the product list through its drawn screen: filters, title, empty and failed searches,
 * header, and the return to a list that was left. Each test gets a fresh store, dispatches a
 * search, draws the navigator and then presses controls by their text or label. Results are read
 * both from the screen and from the search state in the store. Since a press starts a search
 * without waiting for it, tests wait for the answer before they read its outcome, unless the
 * pending state is the point of the test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AppAnalytics } from '@/core/reports/analytics';
import { productsReducer } from '@/features/products/state/slice';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { searchAfterPause } from '../screen/typedSearch';
import { filterAlgoliaResults, getAlgoliaProducts, type ProductSearch } from '../state/operations';
import { selectSearch } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { ProductListDrawerNavigator } from './ProductListDrawerNavigator';

const Elsewhere = () => null;
const sandbox = testSandbox();
const SEARCHES = '/algolia/*';

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  // The amp and stores slices are fixed stubs, while the other three run their real reducers, so
  // searches change the state as they do in the app.
  app = testStore({
    amp: () => ({}),
    categoryDetails: categoryDetailsReducer,
    products: productsReducer,
    searchProducts: searchProductsReducer,
    // The id has a leading zero, while the tests below expect the entry "storeAvailability:98", so
    // they also cover that the zero is dropped.
    stores: () => ({ selectedStoreId: '098', entities: { '098': { name: 'ridgeport' } } }),
  });
});

const search = () => app.select(selectSearch);
/**
 * Flattens the groups of filters into one list, so [["brand:A", "brand:B"]] reads as two entries.
 * The result is undefined, not an empty list, as long as there are no params.
 */
const applied = () => search().params?.facetFilters.flat();
/**
 * Passes at once if nothing is pending, so it has to come after the press or dispatch that starts
 * the search.
 */
const answered = () => waitFor(() => expect(search().isPending).toBe(false));

/** Opens a product list, by default a short one. */
async function open(request: ProductSearch = { query: 'tents' }) {
  // The search starts before the screen is drawn, so the list mounts while its search is under
  // way. Waiting for the answer inside act lets React finish the updates that it causes.
  const answer = app.store.dispatch(getAlgoliaProducts(request));
  drawScreens(app.store, { '  Drawer Product List': ProductListDrawerNavigator, Elsewhere });
  await act(() => answer);
}

const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
/**
 * Matches only the beginning, because the button also shows a count, as in "Filters (0)".
 */
const openFilters = () => press(/^Filters/);
/**
 * Part of the label is enough. The selector leaves out elements that carry the same name but
 * aren't checkboxes.
 */
const checkBox = (name: string) =>
  screen.getByLabelText(name, { exact: false, selector: '[role=checkbox]' });
const isChecked = (name: string) => checkBox(name).getAttribute('aria-checked') === 'true';
const pickUp = () => screen.getByRole('switch');
/**
 * Gives an empty list instead of throwing if there are none. The spaces in the pattern mean that
 * "tent" has to be a separate word inside the label.
 */
const products = () => screen.queryAllByLabelText(/ tent, /i);

describe('filters', () => {
  test('applies both of two quick choices, even if the first response arrives last', async () => {
    await open();
    openFilters();
    press('brand');
    // Set up after the list has opened, so that it affects the searches of the two clicks below
    // and not the opening one.
    sandbox().trouble({ path: SEARCHES, overtaken: true });
    fireEvent.click(checkBox('Oakhollow'));
    fireEvent.click(checkBox('Tarnfell'));
    // Read before any answer has arrived: the boxes have to show the choices at once, and the
    // second choice must not undo the first.
    expect([isChecked('Oakhollow'), isChecked('Tarnfell')]).toEqual([true, true]);

    await answered();
    expect(applied()).toEqual(['brand:Oakhollow', 'brand:Tarnfell']);
    fireEvent.click(checkBox('Oakhollow'));
    await answered();
    expect(applied()).toEqual(['brand:Tarnfell']);
  });

  test('lets the shopper search a long list of brands', async () => {
    await open();
    openFilters();
    press('brand');
    const field = screen.getByLabelText('Search for brand');
    // The text lacks the last letter and the capital, so this covers partial matches and case as
    // well.
    fireEvent.change(field, { target: { value: 'tarnfel' } });
    expect(screen.getAllByRole('checkbox').map((box) => box.textContent)).toEqual(['Tarnfell(3)']);
  });

  test('accepts a price range with only one limit, and ignores everything but digits', async () => {
    await open();
    openFilters();
    press('price');
    // Each row holds the minimum, the maximum and the expected conditions. A missing minimum
    // becomes 0 if there is a maximum, but a missing maximum adds no condition. In the last row,
    // "1o.5" loses the letter and the point and becomes 15, and "0900" becomes 900.
    const ranges = [
      ['50', '', ['>=50']],
      ['', '900', ['>=0', '<=900']],
      ['1o.5', '0900', ['>=15', '<=900']],
    ] as const;
    // The rows run on the same screen, so each range also has to replace the one before: the
    // second row empties the minimum of 50.
    for (const [min, max, expected] of ranges) {
      fireEvent.change(screen.getByLabelText('Price Min'), { target: { value: min } });
      fireEvent.change(screen.getByLabelText('Price Max'), { target: { value: max } });
      press('Apply');
      await answered();
      const conditions = search().params?.numericFilters;
      expect(conditions).toEqual(expected.map((end) => `pricing.groups.default.minSale${end}`));
    }
  });

  test('doesn’t accept 0 as the upper limit of a price range', async () => {
    await open();
    openFilters();
    press('price');
    fireEvent.change(screen.getByLabelText('Price Max'), { target: { value: '00' } });
    expect(screen.getByRole('alert').textContent).toBe('Price Max may not be 0');
    press('Apply');
    // Checked right after the press, without waiting, as a search that had been started would
    // still be pending here.
    expect(search().isPending).toBe(false);
  });

  const brand = { attributeName: 'brand', attributeValue: 'Tarnfell|Oakhollow' };
  // Each row opens the list in another way. Clearing has to lead back to those opening conditions
  // and not to a search without any filters.
  test.each<[string, ProductSearch]>([
    ['clearance', { category: 'all', onSale: true }],
    ['a category', { category: 'footwear' }],
    [
      'brands up to a price',
      { attributes: [brand, { attributeName: 'pmax', attributeValue: '300' }] },
    ],
    ['a store', { facetFilters: [['storeAvailability:98']] }],
    ['a text', { query: 'tent' }],
  ])('"Clear All Filters" shows %s as the list was opened', async (_, request) => {
    await open(request);
    // Kept from before the filters are changed, for the comparison at the end.
    const { params, productIds } = search();
    openFilters();
    press('price');
    fireEvent.click(checkBox('$25 - $50'));
    press('On Sale');
    await answered();
    // Makes sure that the two filters really changed the products. Otherwise the last check would
    // pass even if clearing did nothing.
    expect(search().productIds).not.toEqual(productIds);

    press('Clear All Filters');
    await answered();
    expect(search()).toMatchObject({ params, productIds });
  });
});

test.each([
  [{ category: 'tents' }, 'Tents'],
  [{ category: 'all' }, undefined],
  [{ category: 'tents', query: 'dome' }, "Results for 'dome'"],
])('is titled after the search text or, without one, the category: %o', async (request, title) => {
  await open(request);
  // Without any heading this gives undefined instead of throwing, which is what the row for the
  // category "all" expects.
  expect(screen.queryAllByRole('heading')[0]?.textContent).toBe(title);
});

describe('a list that was left for another search', () => {
  const titles = () => products().map((card) => card.getAttribute('aria-label'));

  /** Simulates a link, whose search starts while the list is still open. */
  function leave() {
    // Not awaited here, so the navigation happens while this search is loading. The promise is
    // returned so that the act around this function can wait for the answer.
    const other = app.store.dispatch(getAlgoliaProducts({ query: 'kayaks' }));
    act(() => navigation.navigate('Elsewhere'));
    return other;
  }

  test('keeps its products, and continues with its own filters', async () => {
    await open();
    const own = titles();
    await act(leave);
    // The store already holds the search for kayaks, so the list that was left can't simply draw
    // what is in the store.
    expect(search().query).toBe('kayaks');
    expect(titles()).toEqual(own);

    act(() => navigation.goBack());
    expect(screen.getByRole('heading', { name: "Results for 'tents'" })).toBeTruthy();
    fireEvent.click(pickUp());
    await answered();
    // The new filter has to be added to the search for tents. Exactly one group with one entry
    // shows that nothing else came along.
    expect(search().params).toMatchObject({ query: 'tents', facetFilters: [[expect.any(String)]] });
  });

  test('finishes its own search if that was still loading', async () => {
    await open();
    // Not awaited, so the list is left while its own filtered search is still loading.
    fireEvent.click(pickUp());
    await act(leave);
    act(() => navigation.goBack());
    await answered();
    expect(search()).toMatchObject({ query: 'tents', params: { query: 'tents' } });
    expect(applied()).toEqual(['storeAvailability:98']);
  });
});

describe('without products', () => {
  test.each([{ query: 'xyzzy' }, { category: 'gone' }])(
    'says that nothing was found for %j',
    async (request) => {
      await open(request);
      expect(screen.getByRole('heading', { name: 'We’re Sorry' })).toBeTruthy();
    },
  );

  test('offers to clear the filters if nothing matches them', async () => {
    await open({ category: 'footwear' });
    // Narrows the list after it was opened, so there is something to clear. In the next test the
    // same entry belongs to the opening request, and clearing couldn't bring any products back.
    await act(() => app.store.dispatch(filterAlgoliaResults('brand:Nobody')));
    await answered();
    expect(search().productIds).toEqual([]);
    fireEvent.click(screen.getByRole('button', { name: 'Clear Filters' }));
    await answered();
    expect(search().productIds).not.toEqual([]);
  });

  test('doesn’t offer to clear the filters with which the list was opened', async () => {
    await open({ facetFilters: [['brand:Nobody']] });
    expect(screen.getByRole('heading', { name: 'We’re Sorry' })).toBeTruthy();
    expect(screen.queryByText('Clear Filters')).toBeNull();
  });

  test('doesn’t offer the filters of the previous list while a new one can’t be loaded', async () => {
    // Loads the first list into the store without drawing it. This has to finish before the
    // failure is set up, so that there are earlier filters that could wrongly remain.
    await app.store.dispatch(getAlgoliaProducts({ category: 'footwear' }));
    sandbox().trouble({ path: SEARCHES, status: 500 });
    await open({ category: 'paddling' });
    expect(screen.queryByText('Running Shoes')).toBeNull();
    openFilters();
    expect(screen.queryByText('gender')).toBeNull();
  });

  test('shows an error, not an empty list, when a search fails, and offers another try', async () => {
    sandbox().trouble({ path: SEARCHES, status: 500 });
    await open({ query: 'tent' });
    expect(screen.queryByText('We’re Sorry')).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
    // Nothing lifts the failure before the second try, yet products are expected, so the failure
    // applies to the first search only.
    await waitFor(() => expect(products().length).toBeGreaterThan(0));
    expect(screen.queryByRole('alert')).toBeNull();
  });
});

describe('the header of the list', () => {
  test('filters for products at the shopper’s store with "Pick up today"', async () => {
    await open();
    fireEvent.click(pickUp());
    await answered();
    expect(applied()).toEqual(['storeAvailability:98']);
    // The store filter is applied, but the number on the button doesn't count it.
    expect(screen.getByRole('button', { name: 'Filters (0)' })).toBeTruthy();
  });

  test('also clears the filter of another store with "Pick up today"', async () => {
    // Neither store is the selected one, 98, yet the switch has to be on, and switching it off has
    // to remove both entries.
    await open({ facetFilters: [['storeAvailability:101', 'storeAvailability:102']] });
    await waitFor(() => expect(pickUp().getAttribute('aria-checked')).toBe('true'));
    fireEvent.click(pickUp());
    await waitFor(() => expect(applied()).toEqual([]));
  });

  test('reports a popular filter when it is applied, but not when it is removed', async () => {
    const logged = vi.spyOn(AppAnalytics, 'logEvent');
    await open();
    // Takes the first popular filter of the answer, so the test doesn't depend on a certain name.
    const [popular] = search().popularFilters;
    const { attributeName, attributeValue = '' } = popular ?? {};
    const entry = `${attributeName}:${attributeValue}`;

    press(attributeValue);
    await answered();
    expect(applied()).toEqual([entry]);
    press(attributeValue);
    await answered();
    expect(applied()).toEqual([]);
    // Other events may be logged too, so only this kind is compared. One record after two presses
    // shows that the removal wasn't reported.
    expect(logged.mock.calls.filter(([{ event }]) => event === 'popular_filter_applied')).toEqual([
      [{ event: 'popular_filter_applied', filter_string: entry, filter_type: popular?.type }],
    ]);
  });

  test('doesn’t replace a category with a text that was typed before', async () => {
    // Not awaited, so the category is requested in the same turn, right after the typed text.
    app.store.dispatch(searchAfterPause('kayak', 0));
    await open({ category: 'footwear' });
    await answered();
    expect(search().query).toBe('');
  });

  test('hides the scroll buttons when a product type leaves only a few popular filters', async () => {
    await open({ category: 'footwear' });
    expect(screen.queryByLabelText('Scroll right')).toBeTruthy();
    // Once a product type is applied, the popular filters are cut down to the applied ones and
    // those of type "query", which is why "Sneakers" disappears.
    press('Sandals');
    await answered();
    expect(screen.queryByText('Sneakers')).toBeNull();
    expect(screen.queryByLabelText('Scroll right')).toBeNull();
  });

  test('keeps the search when the sort order changes, and marks the new order', async () => {
    await open();
    fireEvent.click(screen.getByLabelText('Change Sorting'));
    fireEvent.click(screen.getByLabelText('Price: High to Low'));
    await answered();
    expect(search().params?.query).toBe('tents');
    expect(search().currentSortByOption).toMatch(/price_desc$/);
  });
});
