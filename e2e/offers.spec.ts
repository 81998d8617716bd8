/*
 * Applies and removes offers as a customer who already has three in the cart, and reads the
 * barcodes that a till would scan. The number on the cart's button shows whether an action counted
 * once, which matters because some buttons are pressed twice in quick succession.
 */
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { readBarcode } from './barcode';

test('removing an offer from the cart also removes its discount', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('flynn.fuller', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await expect(page.getByText('Order Discount')).toBeVisible();

  await page.getByRole('button', { name: '3 offers applied' }).click();
  // The second tap mustn't remove another offer: of the three, two have to remain.
  await page.getByLabel('Remove 12% off Camp Week from cart').dblclick();
  await expect(page.getByText('Offers on Cart (2)')).toBeVisible();
  await expect(page.getByText('Order Discount')).toBeHidden();
});

test('an offer is activated for the cart, and removed again', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('flynn.fuller', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /^My Offers/ }).click();
  // A double tap may open the offer only once, because a single Back below has to lead to the
  // list.
  await page.getByRole('button', { name: '$5 for your birthday' }).dblclick();
  await page.getByRole('button', { name: 'Activate and Add to Cart' }).click();
  await expect(page.getByText('Offer Active')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove from Cart' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(
    page.getByRole('button', { name: '$5 for your birthday' }).getByText('Applied to cart'),
  ).toBeVisible();

  await page.getByRole('tab', { name: 'Cart' }).click();
  // The three offers from before and the birthday offer make four; removing it has to bring the
  // count back to three.
  await expect(page.getByRole('button', { name: '4 offers applied' })).toBeVisible();
  await page.getByRole('button', { name: /available offers/ }).click();
  await page.getByRole('button', { name: '$5 for your birthday' }).click();
  await page.getByRole('button', { name: 'Remove from Cart' }).click();
  await expect(page.getByText('Offer Available')).toBeVisible();
  // The first Back leaves the offer, and the second leaves the list that was opened from the cart.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('button', { name: '3 offers applied' })).toBeVisible();
});

test.describe('on a narrow phone', () => {
  // These sizes make a screen 1080 device pixels wide, on which the longest code still has to be
  // readable.
  test.use({ viewport: { width: 360, height: 740 }, deviceScaleFactor: 3 });

  test('the till can read the barcode of every kind of offer', async ({ page, sandbox }) => {
    await skipOnboarding(page);
    await comeBackAs('parker.poole', page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Account' }).click();
    await page.getByRole('button', { name: /^My Offers/ }).click();
    // `toMatch` looks for a string anywhere in the text, while the pattern accepts nothing but
    // exactly ten digits.
    for (const [title, code] of [
      ['10% off Footwear Days', /^\d{10}$/],
      ['Climbing night for two', 'QCLIMBING-NIGHT'],
      ['$8 off for the Climbing Club', 'QCLIMBING-CLUB-AUTUMN'],
    ] as const) {
      await page.getByRole('button', { name: title }).filter({ hasText: 'Active' }).first().click();
      await page.getByRole('button', { name: 'Show Barcode' }).click();
      const barcode = page.getByLabel('Barcode', { exact: true });
      // A failed reading becomes the text of its error, which isn't the code, so the poll tries
      // again until the barcode can be read or the time is up.
      await expect.poll(() => readBarcode(barcode).catch(String)).toMatch(code);
      await page.getByRole('button', { name: 'Close', exact: true }).click();
      await page.getByRole('button', { name: 'Back', exact: true }).click();
    }
  });
});
