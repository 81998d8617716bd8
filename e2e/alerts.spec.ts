/*
 * Checks how the app's messages give way to each other and to the page below. The first test sets
 * a notice and a required version in the sandbox before the app loads, and closes the dialogs from
 * top to bottom. The second makes a campaign page fail.
 */
import { expect, skipOnboarding, test } from './app';

test('a notice opens above the update alert, and stays on the home page after it is closed', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  const text = 'All stores close at noon today.';
  // The app's version is 1.0.0, so a minimum of 99.0.0 calls for an update.
  Object.assign(sandbox.remoteConfig, { notice: text, minimumAppVersion: '99.0.0' });
  await page.goto('/');
  const update = page.getByRole('dialog').filter({ hasText: 'Get the Update' });
  const notice = page.getByRole('dialog').filter({ hasText: text });
  // Playwright only clicks an element that nothing covers, so this also proves that the notice is
  // on top.
  await notice.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(notice).toHaveCount(0);
  await expect(update.getByRole('button', { name: 'Google Play Store' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(update).toHaveCount(0);
  await expect(page.getByText(text)).toBeVisible();

  await page.reload();
  await expect(update).toBeVisible();
  await expect(notice).toHaveCount(0);
});

test('a campaign page that fails to load closes and shows a toast', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await skipOnboarding(page);
  sandbox.trouble({ path: '*/sneaker-release-calendar', status: 500 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Open categories' }).click();
  await page.getByRole('button', { name: 'Sneaker Release Calendar' }).click();
  const toast = page.getByText('Something went wrong');
  await toast.click();
  await expect(toast).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Sneaker Release Calendar' })).toHaveCount(0);
  consoleErrors.length = 0;
});
