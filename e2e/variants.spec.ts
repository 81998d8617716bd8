/*
 * Drives a product page through its color search and its size buttons. The color, size and width
 * to press come from a sold-out variant in the sandbox's catalogue. The search runs first, and its
 * sheet must be gone before a size is pressed. Then the sold-out color is picked, and releasing
 * the size makes it available again.
 */
import { catalogue } from '../sandbox/catalogue/catalogue';
import { inStock } from '../sandbox/catalogue/product';
import { expect, skipOnboarding, test } from './app';

test.beforeEach(({ page }) => skipOnboarding(page));

test('a shopper searches for a color, and sees which colors are sold out in a size', async ({
  page,
  sandbox,
}) => {
  const { id, variants } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  // A variant that has a `comingSoon` value is passed over, even when it is out of stock.
  const soldOut = variants.find((one) => !inStock(one) && one.comingSoon === undefined);
  const { color = '', footwearSize = '', width = '' } = soldOut?.values ?? {};
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.goto(`/p/${id}`);

  await page.getByText('See all').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('searchbox').fill('zebra');
  await expect(sheet.getByText('No matching color found')).toBeVisible();
  // The word lacks the second "e" of "Sunflower", so the search must tolerate a typo and still
  // narrow the list to one color.
  await sheet.getByRole('searchbox').fill('sunflowr');
  await expect(sheet.getByRole('button', { name: /^Select color/ })).toHaveCount(1);
  await sheet.getByRole('button', { name: 'Select color Sunflower' }).click();
  await expect(sheet.getByText('Select Color: Sunflower')).toBeVisible();
  await sheet.getByRole('button', { name: 'Close', exact: true }).click();
  // While the sheet still covers the page, Playwright scrolls the page to look for the button.
  await expect(sheet).toBeHidden();

  await button(footwearSize).click();
  await button(width).click();
  await expect(page.getByText(`Select Size: ${footwearSize}`)).toBeVisible();
  // The color is disabled here, but the list of colors opened next still lets the shopper choose
  // it.
  await expect(button(`Select color ${color}`)).toBeDisabled();
  await page.getByRole('button', { name: /^color, / }).click();
  await page.getByText(`${color} (not available)`).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('This Product is currently out of stock')).toBeVisible();
  // A chosen size can be deselected even if it is sold out.
  await button(footwearSize).click();
  await expect(button(`color ${color} Selected`)).toBeEnabled();
  await expect(page.getByText('This Product is currently out of stock')).toBeHidden();
});
