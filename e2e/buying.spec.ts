/*
 * Buys a chair for pickup at a store that the shopper has to search for. The variant is picked
 * from the sandbox's catalogue, the steps are done in the browser, and the sandbox's cart is
 * compared with the variant at the end.
 */
import { cartOf, carts } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';
import { closeAddedToCart } from './buying';

test('a shopper finds a store that has the product, and adds it to the cart for pickup', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  const { id, variants } = catalogue(sandbox.world).named('Oakhollow Fireside Chair');
  // Stock is listed by store id. This variant has none at 098 but some at 023, which is Millbrook,
  // so "Add to Cart" is disabled until the shopper changes the store.
  const chair = variants.find(({ stock }) => !stock['098'] && stock['023']);
  await page.goto(`/p/${id}`);
  await page.getByRole('button', { name: chair?.values.color }).click();
  await page.getByRole('button', { name: 'Store Pickup' }).click();
  await expect(page.getByRole('button', { name: 'Add to Cart' })).toBeDisabled();

  await page.getByText('Check Other Stores').click();
  await page.getByRole('searchbox').pressSequentially('millbr');
  await expect(page.getByRole('button', { name: /^select/ })).toHaveCount(1);
  await page.getByRole('button', { name: 'select Millbrook' }).click();
  await page.getByRole('button', { name: 'Set Pick Up Store' }).click();
  await expect(page.getByText('Available at Millbrook')).toBeVisible();

  await page.getByRole('button', { name: 'Add to Cart' }).click();
  await closeAddedToCart(page);
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveText(/1/);
  // Each test has its own sandbox, so the first cart in it is this guest's.
  const [customerId = ''] = carts(sandbox.world).keys();
  expect(cartOf(sandbox.world, customerId).items).toMatchObject([
    { sku: chair?.sku, quantity: 1, pickUpFromStoreId: '023' },
  ]);
});
