/*
 * Checks the product pictures by what lies at one point of the screen, and the recovery of
 * pictures whose requests failed. The first test moves between the product page and the full view
 * by mouse and keyboard. The second one decides the fate of each picture request through a single
 * variable, `outage`, which it changes between the steps.
 */
import type { Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, lookAway, skipOnboarding, test } from './app';

async function swipe(page: Page) {
  await page.mouse.move(330, 300);
  await page.mouse.down();
  await page.mouse.move(80, 300, { steps: 5 });
  await page.mouse.up();
}

test('a shopper swipes through the pictures, zooms in, and returns to the product', async ({
  page,
  sandbox,
}) => {
  const { id } = catalogue(sandbox.world).named('Batterby Gym Basketball');
  await skipOnboarding(page);
  await page.goto(`/p/${id}`);
  /** The picture at this point of the screen. Other products further down have pictures, too. */
  const pictureInFront = () =>
    page.evaluate(() => {
      // The elements come topmost first, so layers without a picture are skipped and the full view
      // wins over the page behind it.
      const under = document.elementsFromPoint(200, 300);
      return under.find((element) => element instanceof HTMLImageElement)?.getAttribute('src');
    });
  const inFront = (view: string) => expect.poll(pictureInFront).toContain(`-${view}?`);

  await inFront('front');
  await swipe(page);
  await inFront('detail');
  await page.mouse.click(200, 300);
  const close = page.getByRole('button', { name: 'go back to previous screen' });
  await close.waitFor();
  await inFront('detail');
  await swipe(page);
  await inFront('outdoors');

  // The product page can hold the same picture, so the last match is taken, which is the one in
  // the full view.
  const picture = page.locator('img[src*="-outdoors?"]').last();
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  const usual = await width();
  await page.mouse.click(200, 400);
  // A picture 412 wide has to grow beyond 824.
  await expect.poll(width).toBeGreaterThan(2 * usual);
  await page.mouse.click(200, 400);
  await expect.poll(width).toBe(usual);

  const turned = { width: 892, height: 412 };
  await page.setViewportSize(turned);
  await inFront('outdoors');
  await expect.poll(() => picture.boundingBox()).toEqual({ x: 0, y: 0, ...turned });
  await page.setViewportSize({ width: 412, height: 892 });
  await inFront('outdoors');

  await page.keyboard.press('Escape');
  await expect(close).toBeHidden();
  // The swipe to the third picture in the full view has not moved the product page, which still
  // shows the second.
  await inFront('detail');
});

test('pictures that were lost in an outage come back when the page is refreshed', async ({
  page,
  consoleErrors,
}) => {
  const addresses = /\/(image|amplience\/i)\//;
  /** Requests fail when this resolves. Undefined after the outage. */
  let outage: Promise<void> | undefined = Promise.resolve();
  await page.route(addresses, async (route) => {
    // Each request goes by the value at its arrival: a resolved promise aborts it at once, a
    // pending one holds it, and undefined lets it through. Held requests keep their promise when
    // the variable changes later.
    if (!outage) return route.continue();
    await outage;
    await route.abort();
  });
  await skipOnboarding(page);
  await page.goto('/');
  const standIn = page.locator('img[src*="placeholder"]').first();
  const banner = page.getByLabel('A tent and a kayak by a lake').first();
  await expect(standIn).toBeAttached();
  await expect(banner).toBeHidden();

  // The requests of the first refresh are still in flight when the outage ends.
  let fail = () => {};
  outage = new Promise((resolve) => {
    fail = resolve;
  });
  // Listening starts before the refresh, or a quick request could be missed.
  const isRequested = page.waitForRequest(addresses);
  await lookAway(page, 6);
  await isRequested;
  outage = undefined;
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
  // The held requests fail only now, after the pull down has asked for a second refresh, so their
  // late failure must not bring the placeholders back.
  fail();
  await expect(standIn).toHaveCount(0);
  await expect(banner).toBeVisible();
  // The aborted requests have left errors in the console that are expected here. Setting the
  // length empties the fixture's own array, which a new array would not do.
  consoleErrors.length = 0;
});
