import { comeBackAs, expect, skipOnboarding, test } from './app';

test('an offer is taken off the cart, and the price follows', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('flynn.fuller', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await expect(page.getByText('Order Discount')).toBeVisible();

  await page.getByRole('button', { name: '3 offers applied' }).click();
  await page.getByLabel('Remove 12% off Camp Week from cart').dblclick();
  await expect(page.getByText('Offers on Cart (2)')).toBeVisible();
  await expect(page.getByText('Order Discount')).toBeHidden();
});
