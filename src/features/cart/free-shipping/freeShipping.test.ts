/*
 * Checks the free shipping selectors against a real store from `testApp`, which is made anew for
 * each test. Carts and settings get in through the `fulfilled` actions of their operations, so the
 * models and reducers take part in the result but no request is made.
 */
import { beforeEach, expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import { SettingsModel } from '@/features/content/settings/models';
import { getSettings } from '@/features/content/settings/operations';
import { testApp } from '@/testing/app';
import { CartModel } from '../models';
import { getCart } from '../operations';
import { selectFreeShippingMessage, selectShouldShowFreeShippingBanner } from './selectors';

let app: ReturnType<typeof testApp>;

beforeEach(() => {
  app = testApp();
});

/**
 * `cart` is spread last, so a test can add lines or price adjustments, or replace the prices.
 */
function hold(subtotal: number, cart: object = {}) {
  const sent = { cartId: 'c1', prices: { totals: { subtotal } }, ...cart };
  app.store.dispatch(getCart.fulfilled(CartModel(sent), '', undefined, {}));
}

/**
 * Takes `unknown` so that a row can leave the threshold undefined, as an answer without it would.
 */
function setThreshold(freeShippingThresholdUs: unknown) {
  const content = { shippingMessaging: { freeShippingThresholdUs } };
  app.store.dispatch(getSettings.fulfilled(SettingsModel({ content }), '', undefined, {}));
}

const message = () => selectFreeShippingMessage(app.store.getState());

// The rows around 74.99 pin the limit: one cent less still asks for $0.01, and the exact amount
// earns it. The row with undefined passes only if the model fills in a positive threshold of at
// most 7499 cents.
test.each([
  [7499, 0, 'Free shipping for orders over $74.99!'],
  [7499, 50, 'You are $24.99 away from free shipping'],
  [7499, 74.98, 'You are $0.01 away from free shipping'],
  [7499, 74.99, "You've earned free shipping! 🎉"],
  [undefined, 74.99, "You've earned free shipping! 🎉"],
  [0, 50, null],
  [-1, 50, null],
])('with free shipping from %s cents, a cart of %s dollars shows "%s"', (threshold, sum, text) => {
  hold(sum);
  // Until the settings arrive there is no threshold, hence no message.
  expect(message()).toBeNull();
  setThreshold(threshold);
  expect(message()).toBe(text);
});

test('shows a shipping promotion instead of the amount to spend, and nothing if the banner is off', () => {
  setThreshold(7499);
  hold(10, { shippingPriceAdjustments: [{ itemText: 'SHIPITFREE' }] });
  expect(message()).toBe('Enjoy the free shipping!');
  const { config } = app.store.getState().remoteConfig;
  app.store.dispatch(setConfig({ ...config, showFreeShippingBanner: false }));
  expect(message()).toBeNull();
});

// One shipped line is enough beside a pickup line, but one dropship line rules out the whole cart.
test.each([
  [[], false],
  [[{ pickUpFromStoreId: '098' }], false],
  [[{ pickUpFromStoreId: '098' }, {}], true],
  [[{ isDropship: true }, {}], false],
])('with the lines %j, the cart can ship free: %s', (lines, applies) => {
  hold(10, { items: lines.map((line, at) => ({ itemId: `${at}`, ...line })) });
  expect(selectShouldShowFreeShippingBanner(app.store.getState())).toBe(applies);
});
