/*
 * Checks the comparison of orders against what the preview really draws. One test alters each
 * value of a cart record in turn and demands a notice whenever the visible texts differ. Another
 * goes the opposite way and sends an equal cart again, which must not count as a change. The last
 * draws a registry gift, first picked up and then shipped. All carts enter the store through a
 * fulfilled `getCart`, so the models and selectors of the app take part.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CartModel, CartRegistryStates } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import type { Cart } from '../../../../sandbox/cart/cart';
import { cartRecord } from '../../../../sandbox/cart/cartRecord';
import { addProduct } from '../../../../sandbox/cart/changes';
import { bringFullCart } from '../../../../sandbox/cart/fullCart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { OrderPreviewScreen } from './OrderPreviewScreen';
import { changeSince, selectShownOrder } from './shownOrder';

const sandbox = testSandbox();
const SHOPPER = 'casey.cardwell';

/** Returns a value once for each text, number and flag in it, with that one changed. */
function* changesOf(value: unknown): Generator<unknown> {
  // Null and undefined match none of these, so fields without a value are not varied.
  if (typeof value === 'string') yield `${value} too`;
  else if (typeof value === 'number') yield value + 1;
  else if (typeof value === 'boolean') yield !value;
  // Texts are replaced by an empty object, as their entries would be single letters.
  // `Object(null)` is empty too, which keeps `Object.entries` from throwing on null.
  for (const [name, entry] of Object.entries(Object(typeof value === 'object' ? value : {}))) {
    for (const changed of changesOf(entry)) {
      // Copies just the path down to the change and leaves the record itself alone. `{ a: 1, b:
      // ['x'] }` gives `{ a: 2, b: ['x'] }` and then `{ a: 1, b: ['x too'] }`.
      const copy = Object.assign(Array.isArray(value) ? [] : {}, value, { [name]: changed });
      yield copy;
    }
  }
}

/**
 * Stores the cart and returns the order that results. Inside `act`, a screen that is already drawn
 * renders again before the return, so its texts can be read right away.
 */
function orderOf(cart: unknown, { store }: ReturnType<typeof testApp>) {
  act(() => void store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {})));
  return selectShownOrder(store.getState());
}

test.each<[string, (cart: Cart) => unknown]>([
  ['the shopper', () => {}],
  [
    'the owner of a registry',
    (cart) => {
      // Removes the products of the ready cart, so that the registry gift is the only one left.
      cart.items.length = 0;
      const { id: sku } = catalogue(sandbox().world).named('Emberkettle Hearth Lantern');
      const registryId = 'registry-hart';
      addProduct(sandbox().world, SHOPPER, { sku, quantity: 1, registryId });
      cart.registryShippedTo = registryId;
    },
  ],
])('notices every change that the preview of an order to %s shows', (_, prepare) => {
  const { world } = sandbox();
  const cart = fillReadyCart(world, SHOPPER);
  cart.giftMessage = { recipientEmail: 'kim@quorvel.example', message: 'For the porch.' };
  cart.isProtected = true;
  prepare(cart);
  // Taken after `prepare`, or the record would lack what the case has changed in the cart.
  const record = CartModel(cartRecord(world, SHOPPER, { withFees: true }));

  const app = testApp();
  // Stays the reference for the whole loop: each altered cart is compared with this order, not
  // with the one of the round before.
  const shown = orderOf(record, app);
  const { container } = drawScreens(app.store, { OrderPreviewScreen });
  // The other amounts add up to the total.
  const texts = () => container.textContent?.split('Summary')[0]?.replace(/\$[\d.,]+/g, '');
  // Holds the texts above the summary without their amounts, so "Tax $4.20" would count as "Tax ".
  const before = texts();
  let visible = 0;
  for (const changed of changesOf(record)) {
    const order = orderOf(changed, app);
    // A change that leaves these texts as they were needs no notice, so nothing is asked of it.
    if (texts() === before) continue;
    visible += 1;
    // The second argument is the message of a failure, which shows the texts that changed without
    // a notice.
    expect(changeSince(shown, order), texts()).toBeDefined();
  }
  // Keeps the loop from passing idly: if the screen stayed blank, every round would be skipped and
  // nothing would be checked.
  expect(visible).toBeGreaterThan(10);
});

/** A cart as the server could send it the next time, although nothing has changed. */
const sentAgain = (cart: object) =>
  JSON.parse(JSON.stringify(cart), (name, value) => {
    // `JSON.parse` calls this function for inner values before the objects around them and keeps
    // what it returns. An id "a1" becomes "new a1".
    if (['itemId', 'id', 'serviceParentId', 'serviceChildId'].includes(name)) return `new ${value}`;
    if (name === 'availableQuantity') return value - 1;
    if (/DeliveryDate$/.test(name)) return '1/9';
    // Swaps null and the empty text, so the comparison has to treat both as the same lack of a
    // value.
    if (value === null || value === '') return value === null ? '' : null;
    if (typeof value !== 'object' || Array.isArray(value)) return value;
    // Turns the order of the fields around, which a plain comparison of JSON texts would notice.
    // Arrays have returned above, because the order of their entries is to stay.
    return Object.fromEntries(Object.entries(value).reverse());
  });

test('doesn’t take a cart for changed if only stock, dates, ids or the order of fields differ', () => {
  const { world } = sandbox();
  const customer = 'flynn.fuller';
  bringFullCart(world, customer);
  const record = cartRecord(world, customer, { withFees: true });
  const app = testApp();
  const shown = orderOf(record, app);
  expect(changeSince(shown, orderOf(sentAgain(record), app))).toBeUndefined();
});

test('doesn’t say that a registry gift is shipped if the shopper picks it up', () => {
  const app = testApp();
  const gift = {
    items: [{ sku: 's1', pickUpFromStoreId: '098' }],
    registryStatus: CartRegistryStates.FULL_REGISTRY_SINGLE,
    registryShippedTo: 'r1',
    registrantName: 'Hollis Hart',
  };
  // Called here to fill the store before the screen is drawn; the order it returns plays no part.
  orderOf(gift, app);
  drawScreens(app.store, { OrderPreviewScreen });
  expect(screen.queryByText(/Shipping directly to/)).toBeNull();
  // The same gift without a store is shipped, and now the words must appear. Without this half,
  // the check above would also pass on a screen that never shows them.
  orderOf({ ...gift, items: [{ sku: 's1' }] }, app);
  expect(screen.getByText(/Shipping directly to/)).toBeDefined();
});
