/*
 * Tests the saved items below an empty cart against the sandbox. Before each test the carts are
 * cleared and a customer signs in to a new app; drawSaved then replaces that customer's lists and
 * draws the module. Tests that press a button compare the toast in the app's store with the cart
 * that the sandbox holds. Products are looked up by title, so the titles must match the sandbox
 * catalogue.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { RootStackScreens } from '@/core/routes';
import { getSavedLists } from '@/features/saved-lists/operations';
import { getStores, setSelectedStoreId } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { savedLists } from '../../../../sandbox/savedLists';
import { CartSavedItemsModule } from './CartSavedItemsModule';

const sandbox = testSandbox();
/**
 * Replaced before each test. The helpers read it when they are called, so they see the current
 * app.
 */
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  carts(sandbox().world).clear();
  app = testApp();
  // Must come before drawSaved and cart, which find their data by the id of the signed-in
  // customer.
  await signIn();
  await app.rest();
});

/**
 * Reads the cart in the sandbox rather than in the store, so the tests see what really arrived
 * there.
 */
const cart = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;
const productOf = (title: string) => catalogue(sandbox().world).named(title);
const toast = () => selectToast(app.store.getState())?.message;

const OtherPage = () => <Text>{`Opened ${JSON.stringify(useRoute().params)}`}</Text>;

/** Draws the empty cart of a customer who has saved these products, the last one first. */
async function drawSaved(...titles: string[]) {
  const skus = titles.map((title) => productOf(title).id);
  const lists = savedLists(sandbox().world).get(AuthService.customerId ?? '');
  // Changes the array in place, so the sandbox serves the new list: up to nine lists from the
  // start give way to this one.
  lists?.splice(0, 9, { id: 'l1', name: 'Trip', description: '', skus });
  await app.store.dispatch(getSavedLists());
  drawScreens(app.store, { Cart: CartSavedItemsModule, [RootStackScreens.MAIN]: OtherPage });
}

const CLUBS = 'Marrowby Back Nine Club Set';
const KAYAK = 'Drifthollow Mudlark Kayak';
const CHAIR = 'Oakhollow Rocker Chair';

test('adds a saved product to the cart once after a double tap, and keeps it in the list', async () => {
  await drawSaved(CLUBS, CHAIR);
  await screen.findByText('2 Items Total');
  // The chair was saved last, so its button comes first. The fallback only satisfies the type:
  // clicking the body would add nothing, and the toast check would fail.
  const [first = document.body] = screen.getAllByRole('button', { name: /^Add to cart/ });
  // Both taps arrive before the button can change.
  await act(async () => {
    first.click();
    first.click();
  });
  await app.rest();
  expect(toast()).toBe(`Successfully added ${CHAIR} to cart`);
  expect(cart()).toMatchObject([{ name: CHAIR, quantity: 1, pickUpFromStoreId: null }]);
  screen.getByText(CHAIR);
});

test.each([
  [CHAIR, /^Color: Forest, \$82\.99$/],
  [CLUBS, /^Color: .*See price in Store$/],
  ['Quillfoot Gable Sneakers', /^Out of stock, .*\$40\.97$/],
])('describes the card of %s to screen readers', async (title, details) => {
  await drawSaved(title);
  const card = await screen.findByRole('button', { name: new RegExp(`^${title}, `) });
  // The title is cut off before matching, so “Oakhollow Rocker Chair, Color: Forest, $82.99” is
  // compared as “Color: Forest, $82.99”.
  expect(card.getAttribute('aria-label')?.replace(`${title}, `, '')).toMatch(details);
});

test('adds a store-only product for pickup at the shopper’s store', async () => {
  const stock = productOf(KAYAK).variants[0]?.stock ?? {};
  // Picks the first physical store with stock: { online: 0, 12: 0, 34: 5 } gives “34”.
  const storeId = Object.keys(stock).find((id) => id !== 'online' && stock[id]) ?? '';
  await app.store.dispatch(getStores());
  app.store.dispatch(setSelectedStoreId(storeId));
  await drawSaved(KAYAK);
  fireEvent.click(await screen.findByRole('button', { name: /^Add to cart/ }));
  await app.rest();
  expect(cart()).toMatchObject([{ name: KAYAK, pickUpFromStoreId: storeId }]);
});

test('opens the page of a store-only product if no store is chosen', async () => {
  // No store is selected in this app, so deliveryOf finds no way to deliver the kayak, and the
  // card shows the toast and opens the page instead.
  await drawSaved(KAYAK);
  fireEvent.click(await screen.findByRole('button', { name: /^Add to cart/ }));
  await screen.findByText(new RegExp(`Opened .*"id":"${productOf(KAYAK).id}"`));
  expect(toast()).toBe('Error adding to cart');
  expect(cart()).toEqual([]);
});

// The second value only completes the test's name. The third lists the expected button labels; an
// empty list means that the card offers no button at all.
test.each([
  ['Quillfoot Gable Sneakers', 'is sold out', []],
  ['Quorvel First Kayak Lesson', 'is an event', []],
  ['Farholm Clay Day 12 Gauge Target Loads', 'is not sold in the app', ['View item']],
  ['Stridemoor Halfpipe Sneakers', 'is reserved for card holders at first', ['View item']],
  ['Pebble & Pine Little Camper Chair', 'is only sold in stores', ['View item']],
  [CLUBS, 'has a price that is only shown in stores', ['View item']],
  ['Quorvel Gift Card', 'has an amount to choose', ['View item']],
])('doesn’t add %s, which %s, from the list', async (title, _, buttons) => {
  await drawSaved(title);
  await screen.findByText('1 Item Total');
  const labels = screen.getAllByRole('button').map((button) => button.textContent);
  expect(labels.filter((label) => /cart|view/i.test(label ?? ''))).toEqual(buttons);
});

test('offers another try when saved items don’t load', async () => {
  // The path ends in “l1”, the id that drawSaved gives its list, so only loading that list's items
  // fails.
  sandbox().trouble({ path: '/v5/wishlist/l1', status: 500 });
  await drawSaved(CHAIR);
  fireEvent.click(await screen.findByText('Try Again?'));
  await screen.findByText(CHAIR);
});
