/*
 * Starts the app under good and bad conditions and checks that the shopper gets past the first
 * screens. Troubles are set in the sandbox before the page opens, because the first requests go
 * out while it loads. Some tests then clear them, to see the app recover either by itself or after
 * a reload. What the shopper did in the onboarding has to survive that reload, so the welcome must
 * not come back.
 */
import { expect, skipOnboarding, test } from './app';

test('a new shopper chooses a store, and is not asked again', async ({ page, sandbox }) => {
  // If the stores load in time, the app chooses the nearest one and doesn't ask.
  sandbox.trouble({ path: '/v5/stores', empty: true });
  await page.goto('/');
  await page.getByText('Skip').click();
  await page.getByRole('button', { name: 'Search All Stores' }).click();
  // This check doesn't scroll, so the app itself has to bring the proposed store into view. The
  // shopper then picks another one.
  const proposed = page.getByRole('button', { name: 'select Ridgeport' });
  await expect(proposed).toBeInViewport();
  await page.getByText('Millbrook', { exact: true }).click();
  await page.getByRole('button', { name: 'Set as My Store' }).click();
  const discover = page.getByRole('tab', { name: 'Discover' });
  await expect(discover).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(discover).toBeVisible();
  await page.reload();
  await expect(discover).toBeVisible();
  // Checked after the tab is visible, since a page that is still blank has no welcome either.
  await expect(page.getByText('Welcome to QUORVEL')).toHaveCount(0);
});

/**
 * Sent with status 200, so the app can't tell from the status that this isn't the data it asked
 * for.
 */
const HOTEL_PAGE = '<!DOCTYPE html><title>Guest network</title><h1>Please accept our terms</h1>';

// The key begins the title of the test, and the value is spread into the trouble for the three
// paths.
for (const [where, trouble] of Object.entries({
  'without a connection': { drop: 'request' as const },
  'behind the login page of a hotel network': { status: 200, body: HOTEL_PAGE },
})) {
  test(`${where}, the app starts with an error, and loads once the connection works`, async ({
    page,
    sandbox,
    consoleErrors,
  }) => {
    await skipOnboarding(page);
    for (const path of ['/v5/*', '/amplience/*', '/remote-config']) {
      // The high count keeps the trouble in force when the app repeats its requests, until
      // `clearTrouble` ends it.
      sandbox.trouble({ path, times: 1000, ...trouble });
    }
    await page.goto('/');
    const alert = page.getByRole('dialog').filter({ hasText: 'Timeout' });
    await alert.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(alert).toHaveCount(0);
    await expect(page.getByText('This page didn’t load.')).toBeVisible();

    sandbox.clearTrouble();
    // There is no reload here: the app has to notice by itself that requests work again.
    await expect(page.getByText('Shop Camping')).toBeVisible();
    consoleErrors.length = 0;
  });
}

test('a new shopper can finish the onboarding without a connection', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  for (const path of ['/v5/*', '/amplience/*', '/remote-config']) {
    sandbox.trouble({ path, times: 1000, drop: 'request' });
  }
  await page.goto('/');
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByText('Skip').click();
  const search = page.getByRole('button', { name: 'Search All Stores' });
  await expect(search).toBeVisible();
  // Escape must not lead away from the choice of a store, as the button is pressed right after it.
  await page.keyboard.press('Escape');
  await search.click();
  await expect(page.getByText('Our stores didn’t load.')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByText('Skip').last().click();
  await expect(page.getByText('This page didn’t load.')).toBeVisible();

  sandbox.clearTrouble();
  await page.reload();
  await expect(page.getByText('Shop Camping')).toBeVisible();
  // The onboarding was finished offline, and that has to be remembered too.
  await expect(page.getByText('Welcome to QUORVEL')).toHaveCount(0);
  consoleErrors.length = 0;
});

test('the app starts although its stored state is corrupt', async ({ page }) => {
  await skipOnboarding(page);
  // The script runs before those of the page. The JSON breaks off inside a string, so parsing it
  // throws.
  await page.addInitScript(() => localStorage.setItem('persist:root', '{"stores":"{\\"ids\\":[1'));
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Discover' })).toBeVisible();
});

test('scripts and fonts are compressed', async ({ page }) => {
  const plain: string[] = [];
  // Registered before the page opens, or the first files would be missed.
  page.on('response', (file) => {
    const isLarge = /\.(js|ttf)$/.test(file.url());
    if (isLarge && !file.headers()['content-encoding']) plain.push(file.url());
  });
  await page.goto('/');
  // Once this text shows, the scripts have run. Without the wait, the list could be empty because
  // nothing had arrived.
  await page.getByText('Skip').waitFor();
  expect(plain).toEqual([]);
});

test('a script that failed to load is requested again', async ({ page, consoleErrors }) => {
  await skipOnboarding(page);
  const screens = '**/screens-*.js';
  await page.route(screens, (route) => route.abort());
  await page.goto('/visa-card');
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  // Scripts can load from here on, but the page isn't reloaded, so the app has to ask for them
  // again.
  await page.unroute(screens);
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByText('Search Products').click();
  await expect(page.getByRole('searchbox')).toBeVisible();
  consoleErrors.length = 0;
});
