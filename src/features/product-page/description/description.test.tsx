/*
 * Checks the product page and the closing of screens with web views, using a navigator and the
 * real products reducer. `open` fills the store and starts on the route it is given; `documents`
 * then waits for the HTML frames and returns their sources, so it is of use only after `open`.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer } from '@/features/products/state/slice';
import { product, variant } from '@/testing/products';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { ProductDetailsScreen } from './ProductDetailsScreen';
import { WebViewShowProvider } from './WebViewShow';
import { WYSIWYG } from './WYSIWYG';

const Before = () => null;
/**
 * Two HTML texts on one screen, for the case in which more than one web view must be gone before
 * the screen closes.
 */
const TwoTexts = () => (
  <WebViewShowProvider>
    <WYSIWYG content="<p>One" />
    <WYSIWYG content="<p>Two" />
  </WebViewShowProvider>
);

function open(name: string, attributes: Record<string, unknown> = {}, description = '<p>Dry.') {
  const { store } = testStore({ products: productsReducer });
  const tent = product({}, [variant('P1', attributes)], {
    id: 'record-1',
    key: 'P1',
    description,
  });
  // Dispatches the fulfilled action by hand, so that the product reaches the reducer without a
  // request.
  store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
  // Two routes lie below the tested one. Going back once ends on 'Second'; if the action ran
  // twice, it would end on 'First'.
  const routes = [{ name: 'First' }, { name: 'Second' }, { name, params: { productId: 'P1' } }];
  drawScreens(store, {
    First: Before,
    Second: Before,
    'Two Texts': TwoTexts,
    Details: ProductDetailsScreen,
  });
  act(() => navigation.resetRoot({ index: 2, routes }));
}

/**
 * Resolves once at least one frame is there, which also waits out the time in which web views are
 * held back.
 */
const documents = async () =>
  (await screen.findAllByTitle('Text')).map((frame) => frame.getAttribute('srcdoc'));

test.each(['Two Texts', 'Details'])('going back from "%s" closes one screen', async (name) => {
  open(name);
  await documents();
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Second');
});

// The count is the number of HTML texts: the description alone makes 1, and the description with
// the warning makes 2.
test.each([
  ['YES', 2],
  ['no', 1],
  [undefined, 1],
])('with prop65Warning "%s", shows %i texts', async (prop65Warning, count) => {
  // The repeated feature checks that equal lines are both drawn, which keys made from the text
  // would put at risk.
  open('Details', { prop65Warning, features: ['Light', 'Light'] });
  const texts = await documents();
  expect(texts).toHaveLength(count);
  expect(texts[0]).toContain('Dry.');
  expect(screen.getAllByText('• Light')).toHaveLength(2);
  expect(texts.some((text) => text?.includes('Cancer'))).toBe(count === 2);
});

test('shows the product’s key as its number', async () => {
  open('Details');
  expect(await screen.findByText('P1')).toBeTruthy();
});

// The product has a feature here, yet the notice appears, because the description alone decides.
test('says so if the vendor provides no description', async () => {
  open('Details', { features: ['Light'] }, '');
  expect(await screen.findByText('Not provided by vendor')).toBeTruthy();
});
