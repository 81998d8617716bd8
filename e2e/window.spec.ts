/*
 * Checks the two ways the app is shown in a browser: inside an iframe that looks like a phone in a
 * wide window, and directly in a narrow one. The tests set the window's size, either before
 * opening a page or while it is open, and look for the app in the matching place. Others check
 * that the page itself can't be scrolled and that mouse and keyboard reach the app.
 */
import { expect, skipOnboarding, test } from './app';

const DESK = { width: 1280, height: 900 };
const NARROW = { width: 360, height: 740 };

// These tests act like a desktop browser with a mouse, whatever the shared settings say.
test.use({ hasTouch: false, isMobile: false });

test('a wide window shows the app inside a phone, and a narrow one shows it in full', async ({
  page,
}) => {
  await page.setViewportSize(DESK);
  await skipOnboarding(page);
  await page.goto('/');
  const phone = page.locator('iframe');
  // Locators made from this frame look inside the iframe. Those made from `page` don't.
  const app = phone.contentFrame();
  await app.getByRole('button', { name: 'Shop Paddling' }).click();
  const product = app.getByText('Drifthollow Heron 10 Kayak');
  await expect(product).toBeVisible();
  await page.setViewportSize(NARROW);
  // The product was opened in the wide window. Seeing it again without another click shows that
  // the app kept its state when the window shrank.
  await expect(product).toBeVisible();
  // The frame must now fill the window exactly, from the top left corner to 360 by 740.
  await expect.poll(() => phone.boundingBox()).toEqual({ x: 0, y: 0, ...NARROW });
  await expect(app.getByRole('tab', { name: 'Account' })).toBeInViewport({ ratio: 1 });
});

test('the app itself cannot be scrolled out of its place', async ({ page }) => {
  await page.setViewportSize(NARROW);
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).waitFor();
  // Asks for a scroll of 9 pixels, which the browser would carry out if the page were any taller
  // than the window.
  await page.evaluate(() => window.scrollTo(0, 9));
  expect(await page.evaluate(() => window.scrollY)).toBe(0);
});

for (const [name, path, text] of [
  ['categories', '/', 'Search Products'],
  ['filters', '/plp/category=footwear', /^Filters/],
] as const) {
  test(`a page cannot be scrolled aside to the closed drawer of ${name}`, async ({ page }) => {
    await page.setViewportSize(NARROW);
    await skipOnboarding(page);
    await page.goto(path);
    const control = page.getByText(text).first();
    // Scrolling the control to the left edge would move the page sideways if there were room for
    // it. The result is the distance moved: a control that went from 16 to 0 would give -16.
    const distance = await control.evaluate((view) => {
      const { x } = view.getBoundingClientRect();
      view.scrollIntoView({ inline: 'start' });
      return view.getBoundingClientRect().x - x;
    });
    expect(distance).toBe(0);
  });
}

test('widening a narrow window puts the app inside a phone', async ({ page }) => {
  await page.setViewportSize(NARROW);
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Discover' }).waitFor();
  // The app was opened without a frame here, so the iframe has to be created while the page is
  // open.
  await page.setViewportSize(DESK);
  const app = page.locator('iframe').contentFrame();
  await expect(app.getByRole('tab', { name: 'Discover' })).toBeVisible();
});

test('the phone still receives keys after a click beside it', async ({ page }) => {
  await skipOnboarding(page);
  await page.setViewportSize(DESK);
  await page.goto('/cart');
  const phone = page.locator('iframe').contentFrame();
  await phone.getByRole('heading', { name: 'Your Cart', exact: true }).waitFor();
  // This point lies outside the phone, so the click could take the keyboard focus away from the
  // iframe. Escape must still lead from the cart to the home page.
  await page.mouse.click(50, 50);
  await page.keyboard.press('Escape');
  await expect(phone.getByText('Search Products')).toBeVisible();
});

test('dragging a row with the mouse scrolls it, and opens nothing', async ({ page }) => {
  await page.setViewportSize(DESK);
  await skipOnboarding(page);
  await page.goto('/screen/lake-season');
  const phone = page.locator('iframe').contentFrame();
  const tile = (name: string) => phone.getByRole('link', { name });
  const rods = tile('Rods');
  await expect(tile('Kayaks')).toBeInViewport();
  await expect(rods).not.toBeInViewport();

  // The whole drag is repeated until it succeeds. The position is read anew each time, because an
  // earlier attempt may have moved the row.
  await expect(async () => {
    const vests = await tile('Vests').boundingBox();
    await page.mouse.move(Number(vests?.x) + 10, Number(vests?.y) + 40);
    await page.mouse.down();
    // Moves 210 pixels to the left in five steps of 42, so that the row receives several moves as
    // in a real drag.
    await page.mouse.move(Number(vests?.x) - 200, Number(vests?.y) + 40, { steps: 5 });
    await page.mouse.up();
    // The short timeout lets a failed attempt end soon enough for another one.
    await expect(rods).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  // A plain click must still open the tile after the drag, which itself may not open anything.
  await rods.click();
  await expect(phone.getByText('Rods').last()).toBeVisible();
  await expect(rods).toBeHidden();
});

test('a click works after the page has missed the end of the last press', async ({ page }) => {
  await skipOnboarding(page);
  // Runs before the page's own scripts, so this listener is the first to get the event and can
  // keep it from the app. `once` limits this to the first release of the button.
  await page.addInitScript(() => {
    const miss = (event: Event) => event.stopImmediatePropagation();
    window.addEventListener('pointerup', miss, { capture: true, once: true });
  });
  await page.goto('/screen/lake-season');
  const vests = await page.getByRole('link', { name: 'Vests' }).boundingBox();
  await page.mouse.move(Number(vests?.x) + 10, Number(vests?.y) + 40);
  await page.mouse.down();
  await page.mouse.up();
  // The second press is complete. It must work although the app still has the first one without an
  // end.
  const cart = page.getByRole('tab', { name: 'Cart' });
  await cart.click();
  await expect(cart).toHaveAttribute('aria-selected', 'true');
});
