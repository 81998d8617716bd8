import { cartOf } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { savedLists } from '../sandbox/savedLists';
import { comeBackAs, expect, openAs, skipOnboarding, test } from './app';

const SHOPPER = 'casey.cardwell';
const CHAIR = 'Oakhollow Rocker Chair';
const TENT = 'Tarnfell Ridgeline Tent';

test('a customer moves a chair from the cart to a new list and back, renames the list, and deletes it', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const onServer = () => savedLists(world).get(SHOPPER)?.at(-1);
  const { id } = catalogue(world).named(CHAIR);
  addProduct(world, SHOPPER, { sku: id, quantity: 1 });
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
  expect(onServer()).toMatchObject({ name: 'Porch', skus: [id] });

  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.getByText('Porch').click();
  await page.getByRole('button', { name: 'Add to cart' }).last().click();
  await expect(page.getByText(/^Successfully added/)).toBeVisible();
  expect(cartOf(world, SHOPPER).items).toHaveLength(1);

  await press('SavedList options');
  await press('Rename List');
  await name.fill('Cabin');
  await name.press('Enter');
  await expect(page.getByRole('heading', { name: 'Cabin' })).toBeVisible();

  await page.getByRole('button', { name: `${CHAIR}, ` }).click();
  await page.getByText('Saved to your list').click();
  await expect(page.getByText('Added', { exact: true })).toBeVisible();
  await press('Done');
  await expect(page.getByText('Select a list')).toBeHidden();
  await page.keyboard.press('Escape');

  await press('SavedList options');
  await press('Delete List');
  await press('Delete');
  await expect(page.getByText('Create a new list')).toBeVisible();
  await expect(page.getByText('Cabin')).toBeHidden();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: `Go to ${CHAIR} product page` }).click();
  await expect(page.getByText('Save to your list')).toBeVisible();
});

test('a list that fits on the screen is complete when the shopper returns from its last product', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  // The oldest item is the last one.
  const skus = [CHAIR, TENT].map((title) => catalogue(world).named(title).id);
  savedLists(world).set(SHOPPER, [{ id: 'l1', name: 'Porch', description: '', skus }]);
  await openAs(SHOPPER, page, sandbox, '/saved');
  await page.getByText('Porch').click();
  await page.getByRole('button', { name: `${CHAIR}, ` }).click();
  await expect(page.getByRole('heading', { name: CHAIR })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: `${CHAIR}, ` })).toBeVisible();
  await expect(page.getByRole('button', { name: `${TENT}, ` })).toBeVisible();
});
