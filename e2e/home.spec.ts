/*
 * Checks the moving parts of the home page: its header, its headline, the chosen store and the
 * orders that are ready for pickup. Onboarding is skipped before each test, but the tests open the
 * page themselves, since some have to sign in or delay a request first.
 */
import { comeBackAs, expect, skipOnboarding, test } from './app';

test.beforeEach(({ page }) => skipOnboarding(page));

test('the header hides when scrolling down, and returns when scrolling up', async ({ page }) => {
  await page.goto('/');
  const search = page.getByRole('button', { name: 'Search Products' });
  const hero = page.getByText('is calling');
  await hero.hover();
  await page.mouse.wheel(0, 900);
  await expect(search).not.toBeInViewport();
  // Going back by 80 of the 900 pixels is enough for the header, while the hero is still far above
  // the window.
  await page.mouse.wheel(0, -80);
  await expect(search).toBeInViewport({ ratio: 1 });
  await expect(hero).not.toBeInViewport();
  // Pressing the tab that is already open scrolls back to the top.
  await page.getByRole('tab', { name: 'Discover' }).click();
  await expect(hero).toBeInViewport();
});

test('the headline of the home page stays in place while the rest loads', async ({
  page,
  sandbox,
}) => {
  // The delay leaves time to measure the headline before the rest arrives.
  sandbox.trouble({ path: '/v5/auth/guest', delay: 2000 });
  await page.goto('/');
  const headline = page.getByText('is calling');
  const place = await headline.boundingBox();
  await page.getByText('$30 off your first trip').waitFor({ state: 'attached' });
  expect(await headline.boundingBox()).toEqual(place);
});

test('a shopper changes the store on the home page', async ({ page }) => {
  await page.goto('/');
  // Just the end of the name is matched, so this still finds the button after the store has
  // changed.
  const myStore = page.getByRole('button', { name: /my store information$/ });
  await expect(myStore).toContainText('Ridgeport');
  await myStore.click();
  await page.getByText('Change Store').click();
  await page.getByRole('button', { name: 'select Millbrook' }).click();
  await page.getByRole('button', { name: 'Set as my store' }).click();
  await expect(myStore).toContainText('Millbrook');
  await expect(page.getByText('Change Store')).toHaveCount(0);
});

test('a customer sees which order is ready for pickup, and opens its tracker', async ({
  page,
  sandbox,
}) => {
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByText('Order #Q1000241').hover();
  await page.mouse.wheel(400, 0);
  const ready = page.getByRole('button', { name: 'open order tracker' }).nth(1);
  await expect(ready).toBeInViewport({ ratio: 1 });
  // The two lines of the button are joined without a space.
  await expect(ready).toHaveText('Order #Q1000234Ready for Pickup');
  await ready.click();
  await expect(page.getByRole('heading', { name: '#Q1000234' })).toBeVisible();
  await page.keyboard.press('Escape');
  // Closing the tracker must not move the slider back to its start.
  await expect(ready).toBeInViewport({ ratio: 1 });
});
