import { comeBackAs, expect, signIn, skipOnboarding, test } from './app';
import { phoneDifferences } from './phone-layout/bundle';

const CUSTOMER = 'casey.cardwell';

test.use({ viewport: { width: 360, height: 800 } });

test('a guest finds an order by its link after signing in', async ({ page }) => {
  await skipOnboarding(page);
  await page.goto('/orderStatus/Q1000218');
  await signIn(page, CUSTOMER);
  await expect(page.getByRole('heading', { name: 'Shipment 3' })).toBeVisible();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Purchase History')).toBeVisible();
});

test('a purchase in a store is found in the history, with its receipt', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await comeBackAs(CUSTOMER, page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Purchase History' }).click();
  await page.getByRole('button', { name: 'order number Q1000241' }).waitFor();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
  await page.getByRole('tab', { name: 'In-Store' }).click();
  await page.getByRole('button', { name: 'order number 098-20418-7731' }).click();
  await page.getByRole('button', { name: 'View Order receipt' }).click();
  const receipt = page.getByRole('img', { name: 'Order Receipt' });
  await expect(receipt).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(receipt).toBeHidden();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
});
