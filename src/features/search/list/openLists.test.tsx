/*
 * Tests several product lists that are open on top of each other and share one store. Each test
 * starts with a list of tents and reads its results from the accessibility labels on the screen,
 * as a shopper would meet them. The sandbox can delay or rewrite search responses, which gives the
 * tests stale prices, late answers and extra pages. The main rule under test is that a list only
 * reacts to its own search.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Profiler } from 'react';
import { View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { EventBus } from '@/platform/eventBus';
import { priceEverything } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { getAlgoliaProducts } from '../state/operations';
import {
  selectAlgoliaCurrentPaginationPage,
  selectAlgoliaTotalNumberOfSearchPages,
  selectIsPendingSearchResults,
} from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { ProductListDrawerNavigator } from './ProductListDrawerNavigator';

const sandbox = testSandbox();
const SEARCHES = '/algolia/*';

let app: ReturnType<typeof testStore>;
/**
 * Names of the lists that React has rendered, in order. A test empties it to watch just the steps
 * that follow.
 */
let renders: string[];

/**
 * The profiler reports each commit inside a list, and the test id lets the helpers look into one
 * list while another is mounted too.
 */
const listNamed = (name: string) => () => (
  <Profiler id={name} onRender={(id) => renders.push(id)}>
    <View testID={name}>
      <ProductListDrawerNavigator />
    </View>
  </Profiler>
);
const Tents = listNamed('tents');
const Kayaks = listNamed('kayaks');

/** Searches for the products and opens their list on top of the current page. */
async function open(name: 'tents' | 'kayaks') {
  // The search starts before the navigation, because the screen expects a search that is already
  // under way. Its answer is awaited only after the list has opened.
  const answer = app.store.dispatch(getAlgoliaProducts({ query: name }));
  act(() => navigation.navigate(name));
  await act(() => answer);
}

beforeEach(async () => {
  renders = [];
  app = testStore({
    amp: () => ({}),
    categoryDetails: categoryDetailsReducer,
    searchProducts: searchProductsReducer,
    // A selected store is needed, or the pick-up switch would be disabled and the clicks on it
    // would do nothing.
    stores: () => ({ selectedStoreId: '098', entities: { '098': { name: 'ridgeport' } } }),
  });
  drawScreens(app.store, { Home: () => null, tents: Tents, kayaks: Kayaks });
  await open('tents');
});

const list = (name: string) => within(screen.getByTestId(name));
/**
 * Matches the start only, since the name of the store may follow in the label.
 */
const pickUp = (name: string) => list(name).getByLabelText(/^Pick Up Today/);

/**
 * Product cards are recognized by a comma and a dollar sign in their label, so the result holds
 * both names and prices.
 */
const products = (name: string) =>
  list(name)
    .queryAllByLabelText(/, \$/)
    .map((card) => card.getAttribute('aria-label'));

/** What a list shows: its title, its products and whether it is filtered by store. */
const shown = (name: string) => [
  list(name).getByText(/^Results for/).textContent,
  products(name),
  pickUp(name).getAttribute('aria-checked'),
];

const answered = () => waitFor(() => expect(app.select(selectIsPendingSearchResults)).toBe(false));

/**
 * The button is looked up inside the list, but the option on the whole screen, so it is found
 * wherever the sheet is drawn.
 */
function sortBy(name: string, order: string) {
  fireEvent.click(list(name).getByLabelText('Change Sorting'));
  fireEvent.click(screen.getByLabelText(order));
}

test('a filter and a sort order only change the list in which they were chosen', async () => {
  const found = products('tents');
  const tents = shown('tents');
  await open('kayaks');
  const kayaks = shown('kayaks');
  // Guards the test itself: if both lists looked alike, a mix-up between them would go unnoticed.
  expect(kayaks).not.toEqual(tents);

  // Drops the renders from opening the lists, so that only those caused by the filter and the sort
  // order count.
  renders = [];
  fireEvent.click(pickUp('kayaks'));
  await answered();
  sortBy('kayaks', 'Price: High to Low');
  await answered();
  expect(shown('kayaks')).not.toEqual(kayaks);
  // The tents are still mounted below the kayaks, so a change that leaked into their search would
  // render them again.
  expect(renders).not.toContain('tents');

  act(() => navigation.goBack());
  expect(shown('tents')).toEqual(tents);
  sortBy('tents', 'Price: Low to High');
  await answered();
  expect(shown('tents')).not.toEqual(tents);
  // Sorting both sides compares the products without their order: a new sort order must neither
  // lose nor add any.
  expect(products('tents').sort()).toEqual([...found].sort());
});

test('each response reaches the list that asked for it, even if they arrive out of order', async () => {
  const found = products('tents');
  // Lets a later request overtake the first one, so the kayaks are answered while the tents still
  // wait.
  sandbox().trouble({ path: SEARCHES, overtaken: true });
  sortBy('tents', 'Price: Low to High');
  await open('kayaks');
  const kayaks = shown('kayaks');
  // The tents are empty during their new search, so the first products to appear belong to the
  // late answer.
  await waitFor(() => expect(products('tents')).not.toEqual([]));
  expect(products('tents').sort()).toEqual([...found].sort());
  expect(shown('kayaks')).toEqual(kayaks);
});

test('a double tap applies a filter once, and to the list on the screen', async () => {
  // The search for a barcode opens no list.
  await act(() => app.store.dispatch(getAlgoliaProducts({ query: 'kayaks' })));
  // Both clicks come before any answer. If the second one counted too, it would take the filter
  // off again and the last value below would be 'false'.
  fireEvent.click(pickUp('tents'));
  fireEvent.click(pickUp('tents'));
  await answered();
  expect(shown('tents')).toEqual(["Results for 'tents'", expect.any(Array), 'true']);
});

test('shows the current prices when the shopper returns, without starting the list again', async () => {
  // Keeps the element itself, to find out later whether the list was only updated or built anew.
  const [card] = list('tents').getAllByLabelText(/, \$/);
  const count = products('tents').length;
  sandbox().trouble({ path: SEARCHES, times: 9, rewrite: priceEverything(7) });
  // One millisecond ahead, so that even data loaded within the current millisecond is older than
  // this moment.
  act(() => EventBus.emit('data:outdated', Date.now() + 1));
  await waitFor(() => expect(products('tents').join()).toContain('$7.00'));
  // Every product must have the new price, not just the first one that was found.
  expect(products('tents').filter((name) => name?.includes('$7.00'))).toHaveLength(count);
  // An element of a list that had been unmounted would no longer be connected to the document.
  expect(card?.isConnected).toBe(true);
});

/** Scrolls the list by scrolling everything around a product. Nothing has a size by itself. */
function scrollTo(name: string, scrollTop: number) {
  let area = list(name).getAllByLabelText(/, \$/)[0]?.parentElement;
  for (; area; area = area.parentElement) {
    // The test environment computes no layout, so the sizes are set by hand. They must be
    // configurable, because a second call defines them again with another position and would throw
    // otherwise.
    Object.defineProperties(area, {
      scrollTop: { value: scrollTop, configurable: true },
      scrollHeight: { value: 2000, configurable: true },
      offsetHeight: { value: 700, configurable: true },
    });
    fireEvent.scroll(area);
  }
}

test('loads the next page of a list that had only one until it was refreshed', async () => {
  // 1300 plus the visible 700 makes 2000, the full height, so this is the very end. With a single
  // page there is nothing more to load yet.
  scrollTo('tents', 1300);
  // Works on the text of the answer, so the page count is replaced at whatever depth it occurs.
  const withTwoPages = (answer: unknown) =>
    JSON.parse(JSON.stringify(answer).replace(/"nbPages":\d+/g, '"nbPages":2'));
  sandbox().trouble({ path: SEARCHES, times: 9, rewrite: withTwoPages });
  act(() => EventBus.emit('data:outdated', Date.now() + 1));
  await waitFor(() => expect(app.select(selectAlgoliaTotalNumberOfSearchPages)).toBe(2));
  // Leaves the end and comes back, so that reaching it counts as a new event for the refreshed
  // list.
  scrollTo('tents', 0);
  scrollTo('tents', 1300);
  // Page 1 is the second page, as pages count from 0.
  await waitFor(() => expect(app.select(selectAlgoliaCurrentPaginationPage)).toBe(1));
});

test('the store forgets the searches of closed lists', async () => {
  await open('kayaks');
  const { searches } = app.store.getState().searchProducts;
  expect(Object.values(searches).map(({ query }) => query)).toEqual(['tents', 'kayaks']);
  // The first step back closes the kayaks, the second the tents, which leaves the home screen.
  act(() => navigation.goBack());
  act(() => navigation.goBack());
  const left = () => Object.values(app.store.getState().searchProducts.searches);
  // Waits, because a search needn't be gone at the very moment its list closes. One of the two
  // remains.
  await waitFor(() => expect(left()).toHaveLength(1));
});
