import { carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { expect, lookAway, openAs, signIn, skipOnboarding, test } from './app';
import { addChair, button } from './buying';

const CASEY = 'casey.cardwell';

/** The access token expires after half an hour. */
function expireSession({ world }: Sandbox) {
  world.now = () => new Date(Date.now() + 1_860_000);
}

test('the first tap works after half an hour', async ({ page, sandbox }) => {
  const { id } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  await openAs(CASEY, page, sandbox, `/p/${id}`);
  await button(page, /^Select color/)
    .first()
    .click();
  await expect.poll(() => carts(sandbox.world).has(CASEY)).toBe(true);
  expireSession(sandbox);
  await button(page, 'Add to Cart').click();
  await expect(page.getByText('Added to cart')).toBeVisible();
  expect(carts(sandbox.world).get(CASEY)?.items).toMatchObject([{ quantity: 1 }]);
});

test('the shop comes back by itself after an outage', async ({
  page,
  context,
  sandbox,
  consoleErrors,
}) => {
  await openAs(CASEY, page, sandbox);
  const tent = button(page, /Ridgeline Tent/).first();
  await expect(tent).toBeVisible();
  await expect.poll(() => carts(sandbox.world).has(CASEY)).toBe(true);
  addChair(sandbox, CASEY);
  expireSession(sandbox);
  await context.setOffline(true);
  const renewal = page.waitForEvent('requestfailed', (request) =>
    request.url().endsWith('auth/refresh'),
  );
  await lookAway(page);
  await renewal;
  await tent.click();
  await context.setOffline(false);
  await expect(button(page, 'Add to Cart')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Cart' })).toContainText('1');
  consoleErrors.length = 0;
});

test('a guest whose session has expired still has the cart', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await skipOnboarding(page);
  await page.goto('/');
  const cart = page.getByRole('tab', { name: 'Cart' });
  await expect(cart).toHaveText('Cart');

  await expect.poll(() => carts(sandbox.world).size).toBe(1);
  const [[guest = '', former] = []] = carts(sandbox.world);
  const { id } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  addProduct(sandbox.world, guest, { sku: id, quantity: 2 });
  await page.reload();
  await expect(cart).toContainText('1');

  sandbox.trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  await page.reload();
  await expect(cart).toContainText('1');
  expect(former?.items).toEqual([]);
  consoleErrors.length = 0;
});

test('a customer whose session was lost signs in by fingerprint, on the same page with the same cart', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  addChair(sandbox, CASEY);
  await skipOnboarding(page);
  await page.goto('/login');
  await page.getByRole('switch').click();
  await signIn(page, CASEY);
  const cart = page.getByRole('tab', { name: 'Cart' });
  await expect(cart).toContainText('1');

  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await page.goto('/cart');
  await expect(page.getByText("Oops, you've been signed out!")).toBeVisible();
  await button(page, 'Biometric sign in').click();
  await button(page, 'Touch the sensor').click();
  await expect(page.getByText('Oakhollow Rocker Chair')).toBeVisible();
  await expect(page.getByText("Oops, you've been signed out!")).toHaveCount(0);
  await expect.poll(() => carts(sandbox.world).get(CASEY)?.items).toHaveLength(1);
  consoleErrors.length = 0;
});
