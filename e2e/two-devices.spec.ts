/*
 * Lets a cart change behind the back of an open page and checks that the app neither loses a
 * product nor confirms an order that doesn't exist. One test places an order from a second browser
 * context, the other deletes the cart directly in the sandbox. The page under test has to load its
 * cart before the change, since the old cart it still holds is the point of both.
 */
import { cartOf, carts } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { ordersOf } from '../sandbox/orders/orders';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, openAs, test } from './app';
import { button, closeAddedToCart, openCheckout, pay, preview } from './buying';

const CUSTOMER = 'casey.cardwell';
const CHAIR = 'Oakhollow Fireside Chair';

// Runs before the test opens a page. `void` drops the return value, which the hook has no use for.
test.beforeEach(({ sandbox }) => void fillReadyCart(sandbox.world, CUSTOMER));

test('a product is added to the new cart after the customer has ordered on another device', async ({
  page,
  sandbox,
  browser,
  consoleErrors,
}) => {
  const { world } = sandbox;
  await openAs(CUSTOMER, page, sandbox, `/p/${catalogue(world).named(CHAIR).id}`);
  await button(page, /^Select color/)
    .first()
    .click();
  const cartTab = page.getByRole('tab', { name: 'Cart' });
  // Waits until the page knows the old cart, before the other device orders it.
  await expect(cartTab).toContainText('2');

  // A context has its own cookies and storage, so it acts as another device. It needs the base URL
  // for relative paths.
  const otherDevice = await browser.newContext({ baseURL: sandbox.origin });
  const tablet = await otherDevice.newPage();
  await openAs(CUSTOMER, tablet, sandbox);
  await openCheckout(tablet);
  await preview(tablet);
  await pay(tablet, 'Visa ending in 4417');
  await expect(tablet.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  await otherDevice.close();

  await button(page, 'Add to Cart').click();
  await closeAddedToCart(page);
  // The two products from before are gone, so the chair alone counts.
  await expect(cartTab).toContainText('1');
  expect(cartOf(world, CUSTOMER).items).toMatchObject([{ name: CHAIR, quantity: 1 }]);
  // The response that refuses the old cart.
  expect(consoleErrors.splice(0).join()).toContain('404');
});

test('an order that never arrived isn’t confirmed when the cart is reset on another device', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const { world } = sandbox;
  const before = ordersOf(world, CUSTOMER).length;
  await openAs(CUSTOMER, page, sandbox);
  await openCheckout(page);
  await preview(page);
  // The order never reaches the server, but the app gets no answer and can't know that.
  sandbox.trouble({ path: '/v5/orders/*', method: 'POST', drop: 'request' });
  await pay(page, 'Visa ending in 4417');
  await expect(page.getByText(/can’t tell yet whether your order/).last()).toBeVisible();

  carts(world).delete(CUSTOMER);
  await button(page, 'Preview Order').click();
  // The cart is gone by now, which could look as if the order had gone through.
  await button(page, 'Order Again').click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await expect(page.getByText(/may have gone through already/).last()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeHidden();
  // The same number of orders as before shows that ordering again created none either.
  expect(ordersOf(world, CUSTOMER)).toHaveLength(before);
  consoleErrors.length = 0;
});
