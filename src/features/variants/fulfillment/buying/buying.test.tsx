/*
 * Drives the product page as a shopper would, against a sandbox server, and checks what ends up in
 * the server's cart. A fresh app, customer and empty cart are prepared before each test. A test
 * then opens a product with one variant chosen, taps texts on the screen, and lets the app come to
 * rest before it reads the cart. Results are mostly read from the sandbox rather than from the
 * app's own state, so they show what was really sent.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { setConfig } from '@/core/remote-config/slice';
import { RootStackScreens } from '@/core/routes';
import { selectCartApiErrorMessage } from '@/features/cart/selectors';
import { getSettings } from '@/features/content/settings/operations';
import { ProductScreen } from '@/features/product-page/page/ProductScreen';
import { getProduct } from '@/features/products/record/operations';
import {
  setAlternativeSelectedStores,
  setGiftCardSelections,
  setSelectedVariants,
} from '@/features/products/state/slice';
import { FindAStoreStack } from '@/features/stores/find/FindAStoreStack';
import { getStores, setSelectedStoreId } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { cartOf, carts } from '../../../../../sandbox/cart/cart';
import { catalogue } from '../../../../../sandbox/catalogue/catalogue';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

// The order matters. The old session goes first, so that the new app signs in afresh, and the
// stores are loaded before one of them is selected.
beforeEach(async () => {
  await AuthService.deleteAuth();
  carts(sandbox().world).clear();
  globalThis.__reports = [];
  app = testApp();
  await authenticateUser();
  await app.store.dispatch(getStores());
  await app.store.dispatch(getSettings());
  // In these tests 098 is Ridgeport, the shopper's usual store, and 023 is Millbrook, the
  // alternative.
  app.store.dispatch(setSelectedStoreId('098'));
  await app.rest();
});

/** Opens a product's page and chooses one of its variants. */
async function open(title: string, at = 0) {
  // The position `at` counts the variants in the sandbox's catalogue. If there is none at that
  // position, no option is chosen below.
  const { id, variants } = catalogue(sandbox().world).named(title);
  drawScreens(
    app.store,
    { Product: ProductScreen, [RootStackScreens.FIND_A_STORE]: FindAStoreStack },
    { id },
  );
  await act(async () => {
    await app.store.dispatch(getProduct({ payload: { id } }));
    // The ID of an option value is its group ID followed by the value, so group "7" with value
    // "Red" gives "7Red". A value that is already selected after loading is skipped.
    for (const [groupId, value] of Object.entries(variants[at]?.values ?? {})) {
      const valueId = `${groupId}${value}`;
      if (app.store.getState().products.selectedVariants[id]?.[groupId] === valueId) continue;
      app.store.dispatch(setSelectedVariants({ groupId, id: valueId }, id));
    }
    await app.rest();
  });
  return id;
}

const tap = (text: string) => fireEvent.click(screen.getByText(text));
const rest = () => act(app.rest);
/**
 * Reads the cart on the server's side for the customer who is signed in at the time of the call,
 * so call it again after each step.
 */
const inCart = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;

test('adds one line after two quick taps, for the store selected at that moment', async () => {
  const id = await open('Oakhollow Rocker Chair', 1);
  tap('Store Pickup');
  const button = screen.getByText('Add to Cart');
  // The two clicks and the change of store run without a pause, before the first request can be
  // answered. The order must therefore keep store 098, which was current at the tap, although 023
  // is selected by the time the cart arrives.
  act(() => {
    button.click();
    button.click();
    app.store.dispatch(setAlternativeSelectedStores('023', id));
  });
  await rest();
  expect(inCart()).toMatchObject([{ quantity: 1, pickUpFromStoreId: '098' }]);
  expect(screen.getByText('Added to cart')).toBeTruthy();
});

test('shows the quantity limit before ordering, and an error if the cart would exceed it', async () => {
  await open('Emberkettle Tundra Box 24 Cooler', 1);
  expect(screen.getByText('Quantity (limit 4)')).toBeTruthy();
  const more = screen.getByLabelText('increase quantity by one');
  // The quantity starts at 1, so three taps reach the limit of 4 and the fourth goes beyond it,
  // which brings up the message.
  for (let taps = 0; taps < 4; taps += 1) fireEvent.click(more);
  const alert = screen.getByText(/reached the maximum quantity/).closest('dialog');
  expect(alert).not.toBeNull();
  tap('Add to Cart');
  await rest();
  // The cart already holds 4, so another 4 would make 8. The server refuses them, and the line
  // stays at 4.
  tap('Add to Cart');
  await rest();
  expect(inCart()).toMatchObject([{ quantity: 4 }]);
  expect(selectCartApiErrorMessage(app.store.getState())).toBe(
    "The product 'Emberkettle Tundra Box 24 Cooler' is limited to 4 for each order.",
  );
});

test('lets the shopper choose another store for a product, and adjusts the quantity to its stock', async () => {
  const { variants } = catalogue(sandbox().world).named('Oakhollow Fireside Chair');
  // Finds a variant that is sold out at the usual store but in stock at the other one, so that the
  // shopper has a reason to switch.
  const at = variants.findIndex(({ stock }) => !stock['098'] && stock['023']);
  const there = variants[at]?.stock['023'];
  await open('Oakhollow Fireside Chair', at);
  const more = screen.getByLabelText('increase quantity by one');
  // Eight taps ask for up to 9, which has to be more than the stock at Millbrook for the quantity
  // to be adjusted.
  for (let taps = 0; taps < 8; taps += 1) fireEvent.click(more);
  tap('Store Pickup');
  expect(screen.getByText('Not available at Ridgeport')).toBeTruthy();
  tap('Check Other Stores');
  fireEvent.click(await screen.findByLabelText(/^select Millbrook/));
  tap('Set Pick Up Store');
  expect(await screen.findByText('Available at Millbrook')).toBeTruthy();
  await screen.findByText(new RegExp(`pickup. Your quantity has been adjusted to ${there}.`));
  tap('Add to Cart');
  await rest();
  expect(inCart()).toMatchObject([{ quantity: there, pickUpFromStoreId: '023' }]);
});

test('sends the recipient of a gift card to the cart, but not to other services', async () => {
  const id = await open('Quorvel Gift Card');
  // Without a recipient, this tap must only produce a message that asks for one.
  tap('Add to Cart');
  expect(app.store.getState().toasts.toasts[0]?.message).toMatch(/gift card email recipient/i);
  const wishes = { recipientEmail: 'kim@quorvel.example', message: 'For your first tent' };
  act(() => void app.store.dispatch(setGiftCardSelections(wishes, id)));
  const birthday = screen.getByRole('button', { name: 'Birthday design' });
  fireEvent.click(birthday);
  // Taken before the order, as the lower bound for the delivery date that is checked below.
  const today = Date.now();
  // The trouble affects one request: the first attempt fails and the second, with the same
  // entries, succeeds. This shows that a failure doesn't clear the form.
  sandbox().trouble({ path: '/v5/cart/*/items', method: 'POST', status: 500 });
  tap('Add to Cart');
  await rest();
  expect(inCart()).toEqual([]);
  tap('Add to Cart');
  await rest();
  expect(inCart()).toMatchObject([{ unitPrice: 25, giftCardInfo: wishes }]);
  // The recipient is cleared for the next gift card, but the design stays.
  expect(screen.getByLabelText<HTMLInputElement>(/^Recipient/).value).toBe('');
  expect(birthday.getAttribute('aria-pressed')).toBe('true');
  // The delivery date must not be the day on which the app was started.
  const sentAt = inCart()[0]?.giftCardInfo?.emailDeliveryDate ?? '';
  expect(Date.parse(sentAt)).toBeGreaterThanOrEqual(today);
  // The reports must mention the addition and the cart, but neither the recipient's address nor
  // the message. The pattern looks for a piece of each in the serialized text.
  const reports = JSON.stringify(globalThis.__reports);
  expect(reports).toContain('addedToCart');
  expect(reports).toContain(`"cartId":"${app.store.getState().cart.cartDetails?.cartId}"`);
  expect(reports).not.toMatch(/kim@|first tent/);
});

test('adds a selected service, but only if it is available for the delivery method', async () => {
  const { variants } = catalogue(sandbox().world).named('Spokehaven Milkround Bike');
  await open(
    'Spokehaven Milkround Bike',
    variants.findIndex(({ stock }) => stock['098']),
  );
  tap('Store Pickup');
  fireEvent.click(await screen.findByText('Expert Assembly'));
  // The service was ticked for pickup. Shipping doesn't offer it here, so the bike goes into the
  // cart alone, but the tick is kept for the return to pickup.
  tap('Shipped to You');
  tap('Add to Cart');
  await rest();
  expect(inCart()).toHaveLength(1);
  tap('Store Pickup');
  tap('Add to Cart');
  await rest();
  // The cart now holds the shipped bike, the bike for pickup and its service, in that order. The
  // service must belong to the second bike, and its checkbox is cleared after the addition.
  const [, bike, service] = inCart();
  expect(service).toMatchObject({ name: 'Expert Assembly', serviceParentId: bike?.itemId });
  expect(screen.getByRole('checkbox', { name: /Expert Assembly/, checked: false })).toBeTruthy();
});

test('offers to open the web page of a product that the app may not sell', async () => {
  const { config } = app.store.getState().remoteConfig;
  app.store.dispatch(setConfig({ ...config, showRestrictedProductDisclaimerPDP: false }));
  // The replacement keeps the test from opening a real window and records the address.
  const openPage = vi.spyOn(window, 'open').mockReturnValue(null);
  const id = await open('Farholm Clay Day 12 Gauge Target Loads');
  tap('Add to Cart');
  expect(screen.getByText('Restricted Product')).toBeTruthy();
  tap('Continue');
  // The page isn't opened synchronously with the tap, so the test waits for the call.
  await vi.waitFor(() => expect(openPage).toHaveBeenCalled());
  expect(openPage.mock.calls[0]?.[0]).toContain(`/p/${id}/?utm_campaign=app_restricted_product&`);
  expect(inCart()).toEqual([]);
});
