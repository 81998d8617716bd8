import type { Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { cartRecord } from '../sandbox/cart/cartRecord';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { remoteConfig } from '../sandbox/routes/remoteConfig';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, signIn, skipOnboarding, test } from './app';
import { closeAddedToCart } from './buying';

const CHAIR = 'Oakhollow Rocker Chair';
const SHOPPER = 'nora.newell';

const openCart = (page: Page) => page.getByRole('tab', { name: 'Cart' }).click();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function addToCart(page: Page, { world }: Sandbox, title: string) {
  await page.goto(`/p/${catalogue(world).named(title).id}`);
  await page
    .getByRole('button', { name: /^Select color/ })
    .first()
    .click();
  await button(page, 'Add to Cart').click();
  await closeAddedToCart(page);
}

/** The total on the page is the server's, to the cent. */
async function expectTotal(page: Page, { world }: Sandbox, customerId: string) {
  const { orderTotal } = cartRecord(world, customerId);
  const text = orderTotal.toLocaleString('en-US', { style: 'currency', currency: 'USD' });
  await expect(page.getByText('Estimated Total').locator('../..')).toContainText(text);
}

test('a guest fills the cart, is asked to sign in, and checks out with all of it', async ({
  page,
  sandbox,
}) => {
  remoteConfig(sandbox.world).giftCardQuickAddPlacement = 'top';
  await skipOnboarding(page);
  await page.goto('/');
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await button(page, '$25').click();
  await page.getByLabel('Recipient email* input').fill('hollis.hart@quorvel.example');
  await button(page, 'Add to Cart').dblclick();
  await expect(page.getByText('Your cart is empty')).toBeHidden();
  await addToCart(page, sandbox, CHAIR);
  await openCart(page);
  await expect(button(page, `Go to ${CHAIR} product page`)).toBeVisible();
  await button(page, 'Checkout').click();
  await expect(page.getByText(/^Please sign in or create an account/)).toBeVisible();

  await signIn(page, SHOPPER);
  await expect(button(page, `Go to ${CHAIR} product page`)).toBeVisible();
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

test('a customer fills an empty cart with what was saved, and with what was seen before', async ({
  page,
  sandbox,
}) => {
  const customer = 'casey.cardwell';
  await skipOnboarding(page);
  await comeBackAs(customer, page, sandbox);
  await page.goto(`/p/${catalogue(sandbox.world).named(CHAIR).id}`);
  await expect(button(page, 'Add to Cart')).toBeVisible();
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await button(page, 'Add to cart').first().click();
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
  expect(cartOf(sandbox.world, customer).items).toHaveLength(2);
});

test('a customer finds the cart as it is now, whoever has changed it', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await addToCart(page, sandbox, CHAIR);
  await openCart(page);
  await expect(page.getByText(/^You've earned free shipping/)).toBeVisible();
  await page.getByRole('button', { name: /^increase quantity by one/ }).click();
  await expect.poll(() => cartOf(sandbox.world, SHOPPER).items[0]?.quantity).toBe(2);
  await expectTotal(page, sandbox, SHOPPER);

  // On the web site the shopper takes the chairs out.
  cartOf(sandbox.world, SHOPPER).items.length = 0;
  await page.getByRole('tab', { name: 'Discover' }).click();
  await openCart(page);
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});

test('who may not buy everything at once agrees to the terms first', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await addToCart(page, sandbox, 'Farholm Whittler Knife');
  await openCart(page);
  const agree = page.getByRole('checkbox', { name: /^I agree/ });
  await button(page, 'Checkout').click();
  await expect(agree).toBeInViewport();
  await agree.click();
  await button(page, 'Checkout').click();
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
});
