/*
 * Tests the search screen together with its navigation, the real search reducers and a sandbox
 * that can disturb requests. Each test gets a new store and newly drawn screens, types into the
 * field and checks what is drawn, stored or logged. Most checks have to wait, because a search
 * starts only after a pause in typing and its response comes later still.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { BottomTabs } from '@/core/routes';
import { productsReducer } from '@/features/products/state/slice';
import { Analytics } from '@/platform/services/analytics';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { ProductListDrawerNavigator } from '../list/ProductListDrawerNavigator';
import { filterAlgoliaResults, getAlgoliaProducts } from '../state/operations';
import { selectIsPendingSearchResults } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { recentSearchesReducer, selectRecentSearches } from './recentSearches';
import { SearchScreen } from './SearchScreen';

const sandbox = testSandbox();
/**
 * The pause is 20 milliseconds, so the tests can run on real timers without becoming slow.
 */
const remoteConfig = { config: { ...RemoteConfigDefaults, algoliaSearchDelayInSeconds: 0.02 } };
let app: ReturnType<typeof testStore>;

/**
 * Draws its route's parameters as text, which shows a test which screen was opened on the tab.
 */
const Tab = () => <>{JSON.stringify(useRoute().params)}</>;

beforeEach(() => {
  // The entries written as plain functions return the same state for every action. The others are
  // real reducers.
  app = testStore({
    amp: () => ({}),
    categoryDetails: categoryDetailsReducer,
    products: productsReducer,
    recentSearches: recentSearchesReducer,
    remoteConfig: () => remoteConfig,
    searchProducts: searchProductsReducer,
    stores: () => ({ selectedStoreId: '' }),
  });
  drawScreens(app.store, {
    Search: SearchScreen,
    [BottomTabs.EXPLORE]: Tab,
    List: ProductListDrawerNavigator,
  });
});

const field = () => screen.getByRole<HTMLInputElement>('searchbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * Finds buttons by their accessible name, in upper or lower case, so a test has to search for one
 * of these two words.
 */
const products = () => screen.queryAllByRole('button', { name: /kayak|tent/i });
const names = () => products().map(({ textContent }) => textContent);

test('shows the products found, and opens the full list', async () => {
  type('tent');
  await waitFor(() => expect(products().length).toBeGreaterThan(3));
  fireEvent.click(screen.getByText('See All Results'));
  expect(await screen.findByText(/Drawer Product List/)).toBeTruthy();
});

test('ignores a late response, and keeps the text', async () => {
  sandbox().trouble({ path: '/algolia*', overtaken: true });
  type('tent');
  // The first request must be on its way before the next text is typed. Otherwise typing would
  // restart the pause, "tent" would never be requested and no response could be late.
  await waitFor(() => expect(app.select(selectIsPendingSearchResults)).toBe(true));
  type('kayak');
  await waitFor(() => expect(products().length).toBeGreaterThan(0));
  expect(field().value).toBe('kayak');
  expect(names().join()).not.toMatch(/tent/i);
});

test('stays open if the shopper types another text while the products for a suggested term are loading', async () => {
  type('tent');
  fireEvent.click(await screen.findByText('tents'));
  // Changes the text before the response for "tents" arrives. The opener then finds that its term
  // is no longer the text, and stays on the page.
  type('kayak');
  await waitFor(() => expect(names().join()).toMatch(/kayak/i));
  expect(screen.queryByText(/Drawer Product List/)).toBeNull();
});

test('keeps a text that was interrupted by a link, and searches for it when the shopper returns', async () => {
  type('tent');
  act(() => {
    // Another search starts and the screen loses focus before the pause after typing has ended.
    // Returning gives the screen focus again, which searches for the waiting text.
    app.store.dispatch(getAlgoliaProducts({ query: 'kayak' }));
    navigation.navigate(BottomTabs.EXPLORE);
  });
  act(() => navigation.goBack());
  expect(field().value).toBe('tent');
  await waitFor(() => expect(products().length).toBeGreaterThan(0));
  expect(names().join()).not.toMatch(/kayak/i);
});

test('still shows the products for its text after the full list was filtered', async () => {
  type('tent');
  await waitFor(() => expect(products().length).toBeGreaterThan(3));
  // Remembered before the list opens, to compare with what the screen shows after the filter has
  // changed the list's search.
  const found = names();
  act(() => navigation.navigate('List'));
  await act(() => app.store.dispatch(filterAlgoliaResults('brand:Nobody')));
  expect(await screen.findByRole('button', { name: 'Clear Filters' })).toBeTruthy();
  act(() => navigation.goBack());
  expect(names()).toEqual(found);
});

test('reports a submitted search, and also if it finds nothing', async () => {
  const told = vi.spyOn(Analytics, 'logEvent');
  for (const text of ['tent', 'qzxwv']) {
    type(text);
    fireEvent.keyDown(field(), { key: 'Enter' });
    // An empty search is reported only after its response, so the test waits for that before it
    // goes back to the field and types the next text.
    await act(() => expect.poll(() => app.select(selectIsPendingSearchResults)).toBe(false));
    act(() => navigation.goBack());
  }
  // Events of other kinds have no search term and are dropped below. What remains also proves the
  // order: the submitted search comes first, then the report that it found nothing.
  const events = told.mock.calls.map(([event, details]) => [event, details.search_term]);
  expect(events.filter(([, term]) => term)).toEqual([
    ['view_search_results', 'tent'],
    ['view_search_results', 'qzxwv'],
    ['no_search_results', 'qzxwv'],
  ]);
});

test('offers another try when a search fails', async () => {
  // The test relies on the failure hitting the first request but not the retry.
  sandbox().trouble({ path: '/algolia*', status: 500 });
  type('tent');
  fireEvent.click(await screen.findByText('Try Again'));
  await waitFor(() => expect(products().length).toBeGreaterThan(0));
  expect(field().value).toBe('tent');
});

// The first text is one character short of the minimum. The second is long enough but matches no
// product.
test.each([
  ['ab', 'Please enter at least 3 characters'],
  ['qzxwv', /for your search: qzxwv/],
])('explains why a search for %s shows nothing', async (text, reason) => {
  type(text);
  expect(await screen.findByText(reason)).toBeTruthy();
});

test('cancels the pending search when the field is cleared', async () => {
  type('tent');
  fireEvent.click(screen.getByLabelText('Clear search'));
  type('kayak');
  await waitFor(() => expect(products().length).toBeGreaterThan(0));
  // Every typed text that is searched for is remembered, so the missing "tent" proves that its
  // search never started.
  expect(app.select(selectRecentSearches)).toEqual(['kayak']);

  fireEvent.click(screen.getByLabelText('Clear search'));
  expect(field().value).toBe('');
  expect(screen.getByText('Your Recent Searches')).toBeTruthy();
});
