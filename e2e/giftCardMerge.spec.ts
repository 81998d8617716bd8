/*
 * Opens a customer's saved gift cards before each test, and then interrupts the connection. The
 * first test loses a merge on its way to the sandbox, then loses just the answer to a second one,
 * and checks that the money moved once. The other test goes offline and reads the barcode from the
 * screen.
 */
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { readBarcode } from './barcode';

// The date here is always one day ahead of the store's, where a card was used today.
test.use({ timezoneId: 'Pacific/Kiritimati', deviceScaleFactor: 3 });

test.beforeEach(async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('gwen.gifford', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Saved Gift Cards' }).click();
});

test('two gift cards are merged once, even if a request or its response is lost', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const path = '/v5/wallet/giftCards/merge';
  const merge = async () => {
    await button('merge').click();
    await button(/^Add card \d+0074 with/).click();
    await button(/^Add card \d+0082 with/).click();
    // $107.50 and $20.00 make $127.50. The double click must not start two merges.
    await button('Merge 2 Cards ($127.50)').dblclick();
  };

  // The request never arrives, so both cards must keep their balance.
  sandbox.trouble({ path, drop: 'request' });
  await merge();
  await expect(page.getByText('There was an error merging gift cards')).toBeVisible();
  await expect(button(/\$107\.50/)).toBeVisible();
  await expect(button(/\$20\.00/).first()).toBeVisible();

  // This time the merge is done, but the app doesn't hear about it. It still has to show the new
  // balance.
  sandbox.trouble({ path, drop: 'answer' });
  await merge();
  await expect(page.getByText('Balance Updated')).toBeVisible();
  consoleErrors.length = 0;
  await expect(button(/\$0\.00/)).toHaveCount(2);
  await button(/\$127\.50/).click();
  // A merge that was done twice would leave two of these lines.
  await expect(page.getByText('+ $20.00')).toHaveCount(1);
  // Honolulu is at UTC-10 and the browser at UTC+14, so the browser's own date would be
  // tomorrow's.
  const today = new Date().toLocaleDateString('en-US', {
    timeZone: 'Pacific/Honolulu',
    month: 'long',
    day: 'numeric',
  });
  await expect(page.getByText('$12.50').locator('..').getByText(today)).toBeVisible();
});

test('gift cards can be scanned in a store without a connection', async ({
  page,
  context,
  consoleErrors,
}) => {
  await expect(page.getByText('Gift Cards (20)')).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('button', { name: /\$107\.50/ }).click();
  await expect(page.getByText('The activity of this card didn’t load.')).toBeVisible();
  await expect(page.getByText('No Activity')).toBeHidden();
  await page.getByRole('button', { name: 'Scan In-store' }).last().click();
  const barcode = page.getByLabel('Barcode', { exact: true }).nth(2);
  // Reading can fail until the barcode is fully drawn. `catch(String)` turns the error into a text
  // that doesn't match, so the poll tries again.
  await expect.poll(() => readBarcode(barcode).catch(String)).toBe('6006490000000000074');
  consoleErrors.length = 0;
});
