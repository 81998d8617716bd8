import { cartOf } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { savedLists } from '../sandbox/savedLists';
import { comeBackAs, expect, skipOnboarding, test } from './app';

const SHOPPER = 'casey.cardwell';
const CHAIR = 'Oakhollow Rocker Chair';

test('a shopper saves a line of the cart for later, and takes it back with one tap', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  addProduct(world, SHOPPER, { sku: catalogue(world).named(CHAIR).id, quantity: 1 });
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await page.goto('/cart');
  await page.getByText('Save For Later').click();
  await page.getByText('Create New List').click();
  const name = page.getByLabel('List Name');
  await expect(name).toBeFocused();
  await name.fill('Porch');
  await name.press('Enter');
  await expect(page.getByText('My Saved Items')).toBeVisible();
  expect(savedLists(world).get(SHOPPER)?.at(-1)).toMatchObject({ name: 'Porch' });

  await page.getByRole('button', { name: 'Add to cart' }).first().click();
  await expect(page.getByText(/^Successfully added/)).toBeVisible();
  await expect(page.getByText('Save For Later')).toBeVisible();
  expect(cartOf(world, SHOPPER).items).toHaveLength(1);
});
