/*
 * Walks from a product into the look it belongs to, on to another product's own page, and back
 * with the browser's back button.
 */
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';

test('a shopper browses a complete look, opens one of its products, and comes back', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  const { id } = catalogue(sandbox.world).named('Wendmark Squall Lite Jacket');
  await page.goto(`/p/${id}`);
  await page.getByRole('button', { name: 'Select color Ocean' }).click();
  await page.getByRole('button', { name: 'L', exact: true }).click();
  await page.getByText('Need Styling Ideas?').click();
  await expect(page.getByText('The Perfect Pairings')).toBeInViewport();

  await page.getByText('Shop the Complete Look').click();
  await expect(page.getByText('1 of 3')).toBeVisible();
  // Moves from 1 of 3 to 2 of 3, so a hidden "2 of 3" later on shows that the look has closed.
  await page.getByRole('button', { name: 'Next product' }).click();
  const next = page.getByRole('heading', { name: 'Frostmere Bobble Beanie' });
  await expect(next).toBeVisible();
  await page.getByText('See Full Product Details').click();
  await expect(page.getByText('2 of 3')).toBeHidden();
  await expect(next).toBeVisible();

  // A single step back has to reach the first product with its pairings still in view, not the
  // look.
  await page.goBack();
  await expect(page.getByText('The Perfect Pairings')).toBeInViewport();
  await expect(page.getByText('2 of 3')).toBeHidden();
});
