/*
 * Fills, changes and checks out carts through the app, and holds the page against the sandbox
 * server's cart. Products are added by opening their own pages, or written straight into the
 * sandbox where a test needs a cart that the app has not seen change. Totals come from the
 * server's record, so no price is written down here. A total is read once, so the server's cart
 * has to be settled before it is compared.
 */
import type { Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { cartRecord } from '../sandbox/cart/cartRecord';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { remoteConfig } from '../sandbox/routes/remoteConfig';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { comeBackAs, expect, openAs, signIn, skipOnboarding, test } from './app';
import { addChair, closeAddedToCart, preview } from './buying';

const CHAIR = 'Oakhollow Rocker Chair';
const SHOPPER = 'nora.newell';

const openCart = (page: Page) => page.getByRole('tab', { name: 'Cart' }).click();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function addToCart(page: Page, { world }: Sandbox, title: string) {
  // The address needs the product's id, which is looked up by title in this test's own catalogue.
  await page.goto(`/p/${catalogue(world).named(title).id}`);
  // A colour has to be chosen before the product is added; the first one offered will do.
  await page
    .getByRole('button', { name: /^Select color/ })
    .first()
    .click();
  await button(page, 'Add to Cart').click();
  await closeAddedToCart(page);
}

/** Expects the page to show the server's total, to the cent. */
async function expectTotal(page: Page, { world }: Sandbox, customerId: string) {
  // Read once, while the text below is retried: a change that reaches the server later would leave
  // this figure out of date.
  const { orderTotal } = cartRecord(world, customerId);
  // Formats as the page does: 1234.5 becomes "$1,234.50".
  const text = orderTotal.toLocaleString('en-US', { style: 'currency', currency: 'USD' });
  // The label and its amount share an ancestor two levels up. A change in the nesting breaks this
  // step.
  await expect(page.getByText('Estimated Total').locator('../..')).toContainText(text);
}

test('a guest fills the cart, signs in to check out, and still has everything in it', async ({
  page,
  sandbox,
}) => {
  // Set before the first load, so that the app starts with the gift cards at the top of the empty
  // cart.
  remoteConfig(sandbox.world).giftCardQuickAddPlacement = 'top';
  await skipOnboarding(page);
  await page.goto('/');
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await button(page, '$25').click();
  await page.getByLabel('Recipient email* input').fill('hollis.hart@quorvel.example');
  // The double click must add one gift card, which the quantity of 1 below confirms.
  await button(page, 'Add to Cart').dblclick();
  await expect(page.getByText('Your cart is empty')).toBeHidden();
  await addToCart(page, sandbox, CHAIR);
  await openCart(page);
  await expect(button(page, `Go to ${CHAIR} product page`)).toBeVisible();
  await button(page, 'Checkout').click();
  await expect(page.getByText(/^Please sign in or create an account/)).toBeVisible();

  await signIn(page, SHOPPER);
  await expect(button(page, `Go to ${CHAIR} product page`)).toBeVisible();
  // Signing in moves the guest's lines to the customer's cart. `toMatchObject` also compares the
  // length of an array, so a third or a duplicate line fails.
  await expect
    .poll(() => cartOf(sandbox.world, SHOPPER).items)
    .toMatchObject([
      { quantity: 1, giftCardInfo: { value: 25, recipientEmail: 'hollis.hart@quorvel.example' } },
      { name: CHAIR, quantity: 1 },
    ]);
  await expectTotal(page, sandbox, SHOPPER);
  await button(page, 'Checkout').click();
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
});

test('a customer adds a saved product and a recently viewed one to an empty cart', async ({
  page,
  sandbox,
}) => {
  const customer = 'casey.cardwell';
  await skipOnboarding(page);
  await comeBackAs(customer, page, sandbox);
  await page.goto(`/p/${catalogue(sandbox.world).named(CHAIR).id}`);
  // Waits for the product to load before leaving it, since this visit is what puts it among the
  // recently viewed ones.
  await expect(button(page, 'Add to Cart')).toBeVisible();
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await page.getByRole('button', { name: 'Add to cart' }).first().click();
  await expect(page.getByText('Your cart is empty')).toBeHidden();

  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.keyboard.press('Escape');
  const seen = page.getByText('Seen Before').locator('../..');
  await seen.getByRole('button', { name: CHAIR }).click();
  await page
    .getByRole('button', { name: /^Select color/ })
    .first()
    .click();
  await button(page, 'Add to Cart').click();
  await closeAddedToCart(page);
  await openCart(page);
  await expect(button(page, `Go to ${CHAIR} product page`)).toBeVisible();
  await expectTotal(page, sandbox, customer);
  // The saved product and the chair have to be separate lines, both known to the server.
  expect(cartOf(sandbox.world, customer).items).toHaveLength(2);
});

test('the cart shows changes that the customer has made on the web site', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await addToCart(page, sandbox, CHAIR);
  await openCart(page);
  await expect(page.getByText(/^You've earned free shipping/)).toBeVisible();
  await page.getByRole('button', { name: /^increase quantity by one/ }).click();
  // Waits until the server has the new quantity; otherwise the total for one chair could be taken
  // as the expected one.
  await expect.poll(() => cartOf(sandbox.world, SHOPPER).items[0]?.quantity).toBe(2);
  await expectTotal(page, sandbox, SHOPPER);

  // The shopper removes the chairs on the web site.
  cartOf(sandbox.world, SHOPPER).items.length = 0;
  // Leaving the tab and coming back is what makes the app ask for the cart again.
  await page.getByRole('tab', { name: 'Discover' }).click();
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});

test('a customer has to agree to the terms before buying a knife', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await addToCart(page, sandbox, 'Farholm Whittler Knife');
  await openCart(page);
  const agree = page.getByRole('checkbox', { name: /^I agree/ });
  // With the box unticked, this must not leave the cart but bring the terms into view. The same
  // button works once they are agreed to.
  await button(page, 'Checkout').click();
  await expect(agree).toBeInViewport();
  await agree.click();
  await button(page, 'Checkout').click();
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
});

test('after an order, the next cart starts at its first product', async ({ page, sandbox }) => {
  const customer = 'casey.cardwell';
  const cart = fillReadyCart(sandbox.world, customer);
  cart.giftCards = [{ id: 'card', number: '6006490000000000041' }];
  await openAs(customer, page, sandbox);
  await openCart(page);
  const first = page.getByRole('button', { name: `Go to ${CHAIR} product page` }).first();
  // Sets up the condition under test: the first product has to be scrolled out of view, or the
  // last expectation would prove nothing.
  await page.getByText('Estimated Total').scrollIntoViewIfNeeded();
  await expect(first).not.toBeInViewport();
  await button(page, 'Checkout').click();
  await preview(page);
  // The next cart loads while its page is hidden.
  const nextCart = page.waitForResponse('**/v5/cart');
  // The wait for the response is already registered, so an answer that comes right after the click
  // is not missed.
  await button(page, 'Submit Order').click();
  await nextCart;
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();

  // Written straight into the sandbox, so the app learns of these lines only by loading the cart
  // again.
  addChair(sandbox, customer);
  addChair(sandbox, customer, '098');
  await button(page, 'Close').click();
  await page.keyboard.press('Escape');
  await openCart(page);
  // A ratio of 1 asks for the whole line, so a cart left scrolled by a few pixels fails.
  await expect(first).toBeInViewport({ ratio: 1 });
});
