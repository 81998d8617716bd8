/*
 * Checks the look-up that turns a product id into an opened page, against a store with the real
 * reducers. Where an existing id is needed, a plain search for "tent" supplies it first. The fake
 * navigation records its calls in `opened`, and that same array decides whether the screen still
 * counts as focused. Alerts are read from the `dialog` element in the document.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { recentlyViewedProductsReducer } from '@/features/products/recent/slice';
import { productsReducer } from '@/features/products/state/slice';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { fetchAndNavigateToProduct } from './fetchAndNavigateToProduct';
import { getAlgoliaProducts } from './operations';
import { searchProductsReducer } from './slice';

const sandbox = testSandbox();

let app: ReturnType<typeof testStore>;
let opened: [kind: string, route: string, params: object][];
/**
 * Opening a page acts like leaving the screen: after the first recorded call `isFocused` gives
 * false, so a later look-up stops before it navigates.
 */
const navigation = {
  isFocused: () => opened.length === 0,
  navigate: (route: string, params: object) => opened.push(['navigate', route, params]),
  push: (route: string, params: object) => opened.push(['push', route, params]),
};

beforeEach(() => {
  opened = [];
  app = testStore({
    searchProducts: searchProductsReducer,
    categoryDetails: categoryDetailsReducer,
    products: productsReducer,
    recentlyViewedProducts: recentlyViewedProductsReducer,
  });
});

test('one hit opens its page where the shopper came from', async () => {
  await app.store.dispatch(getAlgoliaProducts({ query: 'tent' }));
  const [id = ''] = app.store.getState().searchProducts.productIds;

  app.store.dispatch(fetchAndNavigateToProduct({ query: id, navigation, navFrom: 'checkout' }));
  await expect.poll(() => opened).toEqual([['push', 'Product', { id, navFrom: 'checkout' }]]);

  // Emptying the record also makes the screen focused again. Without this the second look-up would
  // return early and open nothing.
  opened = [];
  app.store.dispatch(fetchAndNavigateToProduct({ query: id, navigation, navFrom: 'registry' }));
  await expect
    .poll(() => opened)
    .toMatchObject([
      [
        'navigate',
        'Explore Tab',
        { screen: 'Product', params: { id, returnScreen: 'Account Tab' } },
      ],
    ]);
});

test('several hits open nothing and say so', async () => {
  await app.store.dispatch(fetchAndNavigateToProduct({ query: 'tent', navigation }));
  expect(opened).toEqual([]);
  expect(document.querySelector('dialog')?.textContent).toContain('Product not found');
});

test('a second tap opens no second page', async () => {
  await app.store.dispatch(getAlgoliaProducts({ query: 'tent' }));
  const [query = ''] = app.store.getState().searchProducts.productIds;
  // Both look-ups start before either has an answer. Once one has opened the page, the other finds
  // the screen unfocused and returns, which settles the race.
  const taps = [1, 2].map(() =>
    app.store.dispatch(fetchAndNavigateToProduct({ query, navigation })),
  );
  // The one that opens the page goes on with its product.
  await Promise.race(taps);
  expect(opened).toHaveLength(1);
});

test('a search that fails says so, and can be tried again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await app.store.dispatch(getAlgoliaProducts({ query: 'tent' }));
  const [query = ''] = app.store.getState().searchProducts.productIds;
  sandbox().trouble({ path: '/algolia*', status: 500 });
  await app.store.dispatch(fetchAndNavigateToProduct({ query, navigation }));
  expect(opened).toEqual([]);

  const buttons = [...document.querySelectorAll('dialog button')];
  // The button dispatches the same look-up again. It can succeed because nothing was opened, so
  // the screen is still focused.
  buttons.find(({ textContent }) => textContent === 'Try Again')?.dispatchEvent(new Event('click'));
  await expect.poll(() => opened).toHaveLength(1);
});
