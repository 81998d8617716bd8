import { carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';

test('who comes back after the session has run out finds the cart', async ({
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
