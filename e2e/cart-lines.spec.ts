/*
 * Opens a product and a service from the cart, checks that closing them leads back to it, and then
 * moves a product to a list. The customer's cart already holds these lines in the sandbox, so
 * nothing is added first.
 */
import { cartOf } from '../sandbox/cart/cart';
import { comeBackAs, expect, skipOnboarding, test } from './app';

const SHOPPER = 'flynn.fuller';

test('a shopper opens products from the cart, and moves one to a new list', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();

  const tent = page.getByRole('button', { name: 'Go to Tarnfell Ridgeline Tent product page' });
  const addToCart = page.getByRole('button', { name: 'Add to Cart' });
  await tent.click();
  await expect(addToCart).toBeVisible();
  await page.keyboard.press('Escape');
  // The product page has to be gone, not just covered, before the cart line is looked for again.
  await expect(addToCart).toBeHidden();
  await expect(tent).toBeVisible();

  await page.getByRole('button', { name: 'Go to Expert Assembly product page' }).click();
  await expect(page.getByRole('heading', { name: 'Service Details' })).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Service Details' })).toBeHidden();

  // Acts on the first line, which has to be the tent for the checks below to hold.
  await page.getByText('Save For Later').first().click();
  await page.getByRole('button', { name: 'Create New List' }).click();
  await page.getByLabel('List Name').fill('Camping');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(tent).toBeHidden();
  const names = () => cartOf(sandbox.world, SHOPPER).items.map(({ name }) => name);
  // Polled, because the page may hide the line before the server's cart has changed.
  await expect.poll(names).not.toContain('Tarnfell Ridgeline Tent');
});
