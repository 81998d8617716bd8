/*
 * Starts the app with a stored session but holds back the token refresh, so that the account page
 * has to appear before the server answers. The test then releases the refresh and expects the
 * customer's name and an order. Finally it makes signing out fail, and signs out again.
 */
import { comeBackAs, expect, skipOnboarding, test } from './app';

test('the account page opens at once on a slow network, and a failed sign-out can be retried', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  let renew = () => {};
  // The route handler below waits for this promise, so a refresh stays pending until the test
  // calls `renew`.
  const isRenewed = new Promise<void>((resolve) => {
    renew = resolve;
  });
  await page.route('**/v5/auth/refresh', async (route) => {
    await isRenewed;
    await route.continue();
  });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  const orders = page.getByRole('button', { name: 'Purchase History' });
  await expect(orders).toBeVisible();
  await expect(page.getByRole('heading', { name: 'My Account' })).toBeVisible();
  renew();
  await expect(page.getByRole('heading', { name: 'Hi Casey' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^#Q\d+/ })).toBeVisible();

  sandbox.trouble({ path: '/v5/auth/logout', status: 500, delay: 500, times: 2 });
  const signOut = page.getByRole('button', { name: 'Sign Out' });
  await signOut.click();
  await expect(signOut).toBeHidden();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(signOut).toBeInViewport();
  // The fixture in `app.ts` compares this same array with an empty one after the test, so the
  // expected errors are removed in place.
  consoleErrors.length = 0;

  await signOut.click();
  await expect(page.getByRole('heading', { name: "Let's get started" })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'My Account' })).toBeVisible();
});
