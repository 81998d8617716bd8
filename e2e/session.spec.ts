import { carts } from '../sandbox/cart/cart';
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
  const [guests] = carts(sandbox.world).values();
  guests?.items.push({
    itemId: 'line-1',
    productId: 'p1',
    name: 'Tent',
    sku: 's1',
    quantity: 2,
    unitPrice: 99.5,
    pickUpFromStoreId: null,
    variantAttributes: {},
  });
  await page.reload();
  await expect(cart).toContainText('1');

  sandbox.trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  await page.reload();
  await expect(cart).toContainText('1');
  expect(guests?.items).toEqual([]);
  consoleErrors.length = 0;
});
