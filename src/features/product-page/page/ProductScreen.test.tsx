/*
 * Runs the product screen against a sandbox server and checks what the shopper sees while a
 * product loads, fails, is unknown or arrives, and what is reported to marketing. Most tests go
 * through `open`, which draws the screen and waits for the load. Failures are set up with
 * `trouble` before the screen is opened, since the first request must already meet them.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { dispatch } from '@/core/store/store';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { getProduct } from '@/features/products/record/operations';
import { EventBus } from '@/platform/eventBus';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { ProductScreen } from './ProductScreen';

const sandbox = testSandbox();

/**
 * Signs in as a guest before drawing, then loads the product with the same id and variant as in
 * the route. The load is awaited within `act`, so the screen has taken in the result when the
 * store is returned.
 */
async function open(id: string, sku?: string) {
  const { store } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  drawScreens(store, { Product: ProductScreen }, { id, sku });
  await act(() => store.dispatch(getProduct({ payload: { id, variantId: sku } })));
  return store;
}

// The second case answers with status 200 and an empty body: a response that arrives but has no
// variants must lead to the same message as a server error.
test.each([
  ['did not load', { status: 500 }],
  ['came without variants', { status: 200, body: {} }],
])('offers another try for the chosen variant of a product that %s', async (_, answer) => {
  // The second variant is requested, and the last check expects it to be selected after the retry.
  // This shows that "Try Again" repeats the whole request and not just the id. The test doesn't
  // lift the trouble itself, so it relies on the second request getting a normal answer.
  const [product] = catalogue(sandbox().world).products;
  const { id = '', title = '', variants = [] } = product ?? {};
  sandbox().trouble({ path: `/v5/products/${id}/detail`, ...answer });
  const store = await open(id, variants[1]?.sku);
  expect(screen.getByRole('alert').textContent).toBe('Something went wrong loading this product');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  expect(await screen.findByRole('heading', { name: title })).toBeTruthy();
  expect(selectValidSelectedVariantId(store.getState(), id)).toBe(variants[1]?.sku);
});

test('a product that only loads when the shopper returns has its questions, too', async () => {
  const { id = '' } = catalogue(sandbox().world).products[0] ?? {};
  sandbox().trouble({ path: `/v5/products/${id}/detail`, status: 500 });
  await open(id);
  screen.getByText('Something went wrong loading this product');
  // Stands for the shopper's return. The extra millisecond makes the time later than anything that
  // has happened in the test, even within the same millisecond.
  act(() => EventBus.emit('data:outdated', Date.now() + 1));
  await screen.findByText(/^Customer Questions \(\d+\)$/);
});

// `constructor` and `__proto__` can be read from any plain object, so a careless lookup by id
// would find something for them. They must count as unknown, just like `nothing`.
test.each(['nothing', 'constructor', '__proto__'])(
  'says that the product "%s" doesn’t exist',
  async (id) => {
    await open(id);
    expect(screen.getByRole('alert').textContent).toBe('Product not found');
  },
);

test('shows the details from the product’s card until the page has loaded', async () => {
  const { id = '', title = '' } = catalogue(sandbox().world).products[0] ?? {};
  const { store } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  // Not awaited yet, so that the screen is first drawn while the request is pending.
  const loading = store.dispatch(getProduct({ payload: { id } }));
  // The title differs from the one in the catalogue, which lets the checks tell the card's details
  // from those of the loaded product.
  const card = { title: 'A chair', image: {}, productBadge: 'new arrival' };
  drawScreens(store, { Product: ProductScreen }, { id, card });
  expect(screen.getByRole('heading', { name: 'A chair' })).toBeTruthy();
  expect(screen.getByText('New Arrival')).toBeTruthy();
  await act(() => loading);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(screen.queryByText('A chair')).toBeNull();
});

test('reports a viewed product to marketing once, with its prices', async () => {
  // Starts with an empty list, so that reports from earlier tests aren't counted.
  globalThis.__reports = [];
  const { id = '' } = catalogue(sandbox().world).products[0] ?? {};
  await open(id);
  // A second load of the same product must not lead to a second report.
  await act(() => dispatch(getProduct({ payload: { id } })));
  const told = globalThis.__reports.filter(({ call }) => call === 'viewedProduct');
  expect(told).toHaveLength(1);
  // `Sale Price` is a number only for a product on sale, so the first product of the catalogue has
  // to be on sale. The pattern for the maximum price leaves no room for a thousands separator.
  expect(told[0]?.details[0]).toMatchObject({
    'Product ID': id,
    'Original Max Price': expect.stringMatching(/^\$\d+\.\d\d$/),
    'Sale Price': expect.any(Number),
  });
});
