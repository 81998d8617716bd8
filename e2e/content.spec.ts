/*
 * Checks pages made of content: a release calendar, sliding cards, and a page that fails to load.
 * Dates and failures are arranged through the sandbox, while positions are measured in the browser
 * and polled until movements have ended. Tests that expect errors in the console empty
 * `consoleErrors` as their last step.
 */
import { daysAfter } from '../sandbox/days';
import { expect, skipOnboarding, test } from './app';

test('the sneaker calendar opens released products, and says when there are no upcoming releases', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'Open categories' }).click();
  await page.getByRole('button', { name: 'Sneaker Release Calendar' }).click();
  const next = page.getByRole('button', { name: 'Stridemoor Halfpipe Sneakers' });
  await expect(next).toBeVisible();
  await expect(page.getByText('Shop Now')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Released' }).click();
  await expect(page.getByText('Shop Now')).toHaveCount(2);
  await page.getByRole('button', { name: 'Stridemoor Arcade 84 Sneakers' }).click();
  await expect(page.getByRole('heading', { name: 'Stridemoor Arcade 84 Sneakers' })).toBeVisible();

  // The function runs on each call, so this clock keeps going, 90 days behind, instead of standing
  // still.
  sandbox.world.now = () => daysAfter(new Date(), -90);
  await page.goto('/screen/sneaker-release-calendar');
  await expect(page.getByText('We don’t have any Upcoming Releases')).toBeVisible();
});

test('a card snaps to the middle of the screen, and stays there when the screen is resized', async ({
  page,
}) => {
  await skipOnboarding(page);
  await page.goto('/screen/Homepage');
  const card = page.getByRole('button', { name: 'A kayak by a quiet lake' });
  const offCenter = async () => {
    // Without a box, the distance becomes NaN. That is never less than 2, so the poll goes on.
    const { x, width } = (await card.boundingBox()) ?? { x: Number.NaN, width: 0 };
    // In a window of 360, a card of 300 at x = 30 has its middle at 180, and the distance is 0.
    return Math.abs(x + width / 2 - Number(page.viewportSize()?.width) / 2);
  };
  await page.getByText('Ride before breakfast').hover();
  await page.mouse.wheel(650, 0);
  await expect.poll(offCenter).toBeLessThan(2);
  await page.setViewportSize({ width: 360, height: 740 });
  await expect.poll(offCenter).toBeLessThan(2);
});

test('a card with a long text is tall enough to show its buttons', async ({
  page,
  consoleErrors,
}) => {
  // Nothing has to be scrolled in a window this tall, so a button is only out of view if its card
  // cuts it off.
  await page.setViewportSize({ width: 360, height: 3500 });
  await skipOnboarding(page);
  await page.goto('/screen/samples-card-slider');
  const underLongText = page.getByRole('button', { name: 'Shop bikes' }).nth(3);
  await expect(underLongText).toBeInViewport({ ratio: 1 });
  // One sample refers to a picture that doesn't exist.
  consoleErrors.length = 0;
});

test('a page that failed to load can be retried, and stays readable when a later refresh fails', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const path = '/amplience/content/key/lake-season';
  sandbox.trouble({ path, status: 500 });
  await skipOnboarding(page);
  await page.goto('/screen/lake-season');
  await page.getByRole('button', { name: 'Try Again' }).click();
  const title = page.getByRole('heading', { name: 'Lake season' });
  await expect(title).toBeVisible();

  sandbox.trouble({ path, status: 503 });
  // The wait starts before the drag that causes the request, or a quick response could be missed.
  const refused = page.waitForResponse((response) => response.status() === 503);
  // Pulls the page down by 200 pixels to refresh it, in steps, as a finger would move.
  await page.mouse.move(200, 200);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 5 });
  await page.mouse.up();
  await refused;
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(title).toBeVisible();
  // The error may be logged after the response arrives. It has to be in the list before the list
  // is emptied.
  await expect.poll(() => consoleErrors.at(-1)).toContain('Service Unavailable');
  consoleErrors.length = 0;
});
