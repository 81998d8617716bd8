/*
 * Runs the cart's lines against a sandbox server and compares what is drawn with what the server
 * holds. A test usually fills the cart with `add`, draws it with `draw`, taps with `press` and
 * waits for `app.rest` before it checks the result. `sandbox().trouble` makes a matching request
 * fail, either with an error status or by losing the answer after the server has done the work.
 * The tests share the `app` variable and the `drawn` list.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { getStores } from '@/features/stores/operations';
import { SystemAlert } from '@/platform/alerts';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { addToCart } from '../adding/addToCart';
import { getCart } from '../operations';
import type { AddToCartPayload } from '../requests';
import { CartShipments } from './CartShipments';
import { editCartGiftCard } from './operations';

/**
 * IDs of the lines that have rendered, with one entry per render. It isn't cleared between tests,
 * so a test has to empty it before it counts.
 */
const drawn: string[] = [];

// Wraps the real component in a Profiler, which reports when anything inside the line renders. The
// line itself behaves as usual.
vi.mock(import('./ShippingProduct'), async (load) => {
  const { ShippingProduct } = await load();
  return {
    ShippingProduct: ({ id }) => (
      <Profiler id={id} onRender={() => drawn.push(id)}>
        <ShippingProduct id={id} />
      </Profiler>
    ),
  };
});

const sandbox = testSandbox();
const LINE = { path: '/v5/cart/*/items/*' };
let app: Awaited<ReturnType<typeof newGuest>>;

// A new guest for each test, so that carts don't carry over.
beforeEach(async () => {
  // Remove what the last test announced to screen readers.
  document.body.replaceChildren();
  app = await newGuest(sandbox().world);
});

/**
 * Reads the cart of the sandbox directly, so a test can tell the server's state from the one in
 * the store.
 */
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;
const productOf = (title: string) => catalogue(sandbox().world).named(title);

/**
 * The payload is spread last, so it can replace both the delivery type and the item ID.
 */
async function add(title: string, payload: Partial<AddToCartPayload> = {}) {
  const addition = { addToCartType: AddToCartTypes.SHIP, itemId: productOf(title).id, ...payload };
  await app.store.dispatch(addToCart({ payload: addition }));
}

/**
 * Loads the cart before drawing. The result is a function, because the text has to be read anew
 * after each change. It cuts the leading "Cart" from the text.
 */
async function draw() {
  await app.store.dispatch(getCart());
  await app.rest();
  const { container } = drawScreens(app.store, { Cart: CartShipments });
  return () => container.textContent?.replace(/^Cart/, '');
}

/**
 * Matches a part of the label, because labels end with the line's name. `at` counts in the order
 * on the screen, which can differ from the order on the server.
 */
const press = (name: string, at = 0) =>
  fireEvent.click(screen.getAllByLabelText(name, { exact: false })[at] as Element);
/**
 * The prefix "Quantity: " has 10 characters, so "Quantity: 12" gives 12.
 */
const quantities = () =>
  screen.getAllByText(/^Quantity: /).map(({ textContent }) => Number(textContent?.slice(10)));

// The stores must be loaded, as the note needs the store's name. The second line is shipped and
// must not get a note.
test('names the store of a line for pickup', async () => {
  await app.store.dispatch(getStores());
  const pickUpFromStoreId = '098-ridgeport';
  await add('Oakhollow Rocker Chair', { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId });
  await add('Spokehaven Milkround Bike');
  await draw();
  expect(screen.getAllByText(/^Pick up at/).map(({ textContent }) => textContent)).toEqual([
    'Pick up at Ridgeport',
  ]);
});

test('screen readers can tell that the price of a free gift doesn’t apply', async () => {
  await add('Tarnfell Ridgeline Tent');
  await draw();
  screen.getByText('Free Gift With Purchase');
  expect(screen.getByLabelText(/^was \$/).textContent).toMatch(/^\$/);
});

// Three quick taps raise the quantity from 1 to 2 and not to 4, because the buttons are disabled
// while a change is pending.
test('after quick taps, shows the quantity on the server, and redraws only the changed line', async () => {
  await add('Oakhollow Rocker Chair');
  await add('Spokehaven Milkround Bike');
  await draw();
  const plus = screen.getByLabelText(/^increase quantity by one, Spokehaven Milkround Bike/);
  const changed = onServer()[1]?.itemId;
  // Forgets the first drawing, so that the list holds just the renders caused by the taps.
  drawn.length = 0;
  for (let tap = 0; tap < 3; tap += 1) fireEvent.click(plus);
  await act(app.rest);
  expect(onServer().map(({ quantity }) => quantity)).toEqual([1, 2]);
  expect(quantities()).toEqual([1, 2]);
  // Compared as sets, because the changed line may render several times.
  expect(new Set(drawn)).toEqual(new Set([changed]));

  // The server lowers the quantity from 2 to 1, but its answer is lost. The cart must still end up
  // at 1 without an error.
  sandbox().trouble({ ...LINE, drop: 'answer' });
  press('reduce quantity by one', 1);
  await act(app.rest);
  expect(onServer()[1]?.quantity).toBe(1);
  expect(quantities()).toEqual([1, 1]);
  expect(app.store.getState().cart.error).toBeNull();
});

// The line disappears at once, before the server has answered, and returns after the failure. The
// second attempt taps minus at a quantity of 1, which removes the line as well.
test('shows a line again if it couldn’t be removed', async () => {
  await add('Oakhollow Rocker Chair');
  const text = await draw();
  sandbox().trouble({ ...LINE, status: 500 });
  press('remove item from cart');
  expect(text()).toBe('');
  await act(app.rest);
  expect(text()).toContain('Oakhollow Rocker Chair');
  press('reduce quantity by one');
  await act(app.rest);
  expect(text()).toBe('');
  expect(onServer()).toEqual([]);
});

// Two lines differ by size, and the third repeats the first size for pickup. Its name differs just
// by "store pickup".
test('names each line differently for screen readers, and announces which one was removed', async () => {
  const { variants } = productOf('Quillfoot Spectrum Sneakers');
  const sizes = variants.filter(({ stock }) => stock.online).slice(0, 2);
  for (const { sku } of sizes) await add('Quillfoot Spectrum Sneakers', { itemId: sku });
  await add('Quillfoot Spectrum Sneakers', {
    itemId: sizes[0]?.sku,
    addToCartType: AddToCartTypes.BOPIS,
    pickUpFromStoreId: '098',
  });
  await draw();
  const names = screen
    .getAllByLabelText(/^remove item from cart/)
    .map((button) => button.getAttribute('aria-label')?.replace('remove item from cart, ', ''));
  expect(new Set(names).size).toBe(3);

  // The first removal fails and must not be announced. The trouble is used up by then, so the
  // second removal succeeds.
  sandbox().trouble({ ...LINE, status: 500 });
  press('remove item from cart');
  await act(app.rest);
  expect(screen.queryByText(/^Removed from cart/)).toBeNull();
  press('remove item from cart');
  await act(app.rest);
  expect(screen.getByRole('status').textContent).toBe(`Removed from cart: ${names[0]}`);
});

// Picks a variant with more than one in the store, so that the quantity can rise to 2.
test('keeps same-day delivery and the store when the quantity changes', async () => {
  const title = 'Oakhollow Fireside Chair';
  const pickUpFromStoreId = '098';
  const itemId = productOf(title).variants.find(({ stock }) => Number(stock['098']) > 1)?.sku;
  await add(title, { addToCartType: AddToCartTypes.SAME_DAY, itemId, pickUpFromStoreId });
  await add('Oakhollow Rocker Chair');
  const text = await draw();
  // The same-day line was added first, but "Ship to Me" is drawn above it, so its button has index
  // 1.
  press('increase quantity by one', 1);
  await act(app.rest);
  expect(text()).toContain('Same Day Delivery (2)');
  expect(text()).toContain('Ship to Me (1)');
  expect(onServer()[0]).toMatchObject({ isSameDayDelivery: true, pickUpFromStoreId });
});

// An edit removes the old line and adds a new one, and either request can fail. In the first
// attempt the removal works although its answer is lost, but the addition fails, which leaves the
// cart empty.
test('adds an edited gift card to the cart once, even if requests fail', async () => {
  const { variants } = productOf('Quorvel Gift Card');
  const itemId = variants.find(({ values }) => values.deliveryMethod === 'Mail')?.sku ?? '';
  await add('Quorvel Gift Card', { itemId, giftCardInfo: { value: 20 } });
  const payload = {
    addToCartType: AddToCartTypes.SHIP,
    itemId,
    giftCardInfo: { value: 30 },
    cartItemId: onServer()[0]?.itemId ?? '',
  };
  const edit = async () => {
    const { meta } = await app.store.dispatch(editCartGiftCard({ payload }));
    await app.rest();
    return meta.requestStatus;
  };
  sandbox().trouble({ ...LINE, drop: 'answer' });
  sandbox().trouble({ path: '/v5/cart/*/items', status: 500 });
  expect(await edit()).toBe('rejected');
  expect(app.store.getState().cart.itemIds).toEqual([]);
  // Repeats the edit with the ID of a line that is already gone. The lost answer to the addition
  // must not lead to a second card.
  sandbox().trouble({ path: '/v5/cart/*/items', drop: 'answer' });
  expect(await edit()).toBe('fulfilled');
  expect(onServer()).toMatchObject([{ quantity: 1, unitPrice: 30 }]);

  // The new line has its own ID, so the next edit must refer to that one.
  payload.cartItemId = onServer()[0]?.itemId ?? '';
  sandbox().trouble({ path: '/v5/cart/*/items', drop: 'answer' });
  expect(await edit()).toBe('fulfilled');
  expect(onServer()).toHaveLength(1);
});

test('stops at the available quantity, and returns to it in one tap if the cart has more', async () => {
  // Replaces the alert, so that the test can read its text without showing it.
  const alert = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  await add('Oakhollow Rocker Chair');
  const [line] = onServer();
  const { variants } = productOf('Oakhollow Rocker Chair');
  // Adds up the stock of the first variant over all places, which is the limit the line is
  // expected to have.
  const most = Object.values(variants[0]?.stock ?? {}).reduce((sum, count) => sum + count);
  // Sets the quantity on the server, because the buttons wouldn't go past the limit.
  if (line) line.quantity = most + 5;
  const text = await draw();
  expect(text()).toContain(`only has ${most} available. Please update to continue.`);
  // One less than most + 5 is still too many, so the button goes straight down to `most`.
  press('reduce quantity by one');
  await act(app.rest);
  expect(quantities()).toEqual([most]);
  // At the limit, the plus button shows the alert instead of changing the quantity.
  press('increase quantity by one');
  const message = `The maximum available quantity for this item is ${most}.`;
  expect(alert).toHaveBeenCalledWith('Limit Reached', message);
  expect(onServer()[0]?.quantity).toBe(most);
});
