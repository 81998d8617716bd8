import { carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, signIn, skipOnboarding, test } from './app';
import { addChair, button } from './buying';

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
  const casey = 'casey.cardwell';
  addChair(sandbox, casey);
  await skipOnboarding(page);
  await page.goto('/login');
  await page.getByRole('switch').click();
  await signIn(page, casey);
  const cart = page.getByRole('tab', { name: 'Cart' });
  await expect(cart).toContainText('1');

  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await page.goto('/cart');
  await expect(page.getByText("Oops, you've been signed out!")).toBeVisible();
  await button(page, 'Biometric sign in').click();
  await button(page, 'Touch the sensor').click();
  await expect(page.getByText('Oakhollow Rocker Chair')).toBeVisible();
  await expect(page.getByText("Oops, you've been signed out!")).toHaveCount(0);
  await expect.poll(() => carts(sandbox.world).get(casey)?.items).toHaveLength(1);
  consoleErrors.length = 0;
});
