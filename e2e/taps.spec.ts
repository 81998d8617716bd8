/*
 * Checks what happens under a finger when the page changes at that moment. Some tests let a
 * notice, a banner or an error appear and compare the place of a control before and after. Others
 * tap twice at one point with `tapTwice` and make sure that the second tap does nothing to
 * whatever has moved there. The sandbox is prepared before the page opens and is read afterwards
 * to see what really changed. Where the moment matters, a response is held back until the test
 * releases it.
 */
import type { Locator, Page, Request } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { orders } from '../sandbox/orders/orders';
import { heldReviews } from '../sandbox/routes/reviews';
import { savedLists } from '../sandbox/savedLists';
import type { Sandbox } from '../sandbox/server';
import { expect, openAs, test } from './app';
import { button } from './buying';

const SHOPPER = 'nora.newell';
const CARD_HOLDER = 'casey.cardwell';
const CHAIR = 'Oakhollow Rocker Chair';
const TENT = 'Tarnfell Ridgeline Tent';

/**
 * Puts the products into the shopper's cart in the order of `titles`, which the tests rely on when
 * they pick a line by its position.
 */
function fillCart({ world }: Sandbox, titles: string[], quantity: number) {
  for (const title of titles) {
    const { id: sku, variants } = catalogue(world).named(title);
    // Raises the online stock first, so that it covers the quantity. A test that needs a shortage
    // has to lower the stock after this call.
    for (const { stock } of variants) Object.assign(stock, { online: 50 });
    addProduct(world, SHOPPER, { sku, quantity });
  }
}

/**
 * Taps twice at the same point, 0.8 seconds apart by the page's clock. The clock stops while
 * requests are in flight, so that the test doesn't depend on the speed of the machine.
 */
async function tapTwice(page: Page, what: Locator) {
  const inFlight = new Set<Request>();
  page.on('request', (request) => inFlight.add(request));
  page.on('requestfinished', (request) => inFlight.delete(request));
  // A request that fails never reports that it finished. Without this, it would stay in the set
  // and the wait below would time out.
  page.on('requestfailed', (request) => inFlight.delete(request));
  // A trial click scrolls to the control and waits until it can be clicked, but doesn't click.
  // This matters because the taps below go to bare coordinates and don't scroll.
  await what.click({ trial: true });
  await page.clock.install();
  // Moves the page's clock five seconds ahead and stops it there. From then on, time passes only
  // through `runFor`.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);
  // Measured last, because the control can still move in these five seconds.
  const { x = 0, y = 0, width = 0, height = 0 } = (await what.boundingBox()) ?? {};
  // The point stays fixed, so the second tap hits whatever is there by then. A tap on the locator
  // would follow the control instead.
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await tap();
  // Sixteen steps of 50 milliseconds make up the 0.8 seconds. After each step the requests have to
  // finish, so a response counts as arriving within the step that caused it.
  for (let time = 0; time < 800; time += 50) {
    await page.clock.runFor(50);
    await expect.poll(() => inFlight.size).toBe(0);
  }
  await tap();
  await page.clock.resume();
}

test('a line of the cart stays in place while notices appear and disappear above it', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  fillCart(sandbox, ['Emberkettle Hearth Lantern', CHAIR, TENT], 3);
  // Three chairs are in the cart and two are left online, which brings up the notice. This has to
  // follow `fillCart`, which sets the stock to 50.
  for (const { stock } of catalogue(sandbox.world).named(CHAIR).variants) {
    for (const store of Object.keys(stock)) stock[store] = store === 'online' ? 2 : 0;
  }
  // Looks the line up again at each call, so that a poll sees the current quantity.
  const chair = () => cartOf(sandbox.world, SHOPPER).items.find(({ name }) => name === CHAIR);
  await openAs(SHOPPER, page, sandbox, '/cart');
  // The chair is the second of the three lines.
  const minus = button(page, 'reduce quantity by one').nth(1);
  const placeOf = async (what: Locator) => (await what.boundingBox())?.y ?? 0;
  await expect(page.getByText(/only has 2 available/)).toBeVisible();
  const place = await placeOf(minus);

  const body = { message: 'Please try later' };
  // Makes the next change of a quantity fail, so the cart still has three chairs after the tap.
  sandbox.trouble({ path: '/v5/cart/*/items/*', method: 'POST', status: 500, body });
  await minus.tap();
  await expect(page.getByText('Please try later')).toBeVisible();
  await expect.poll(() => placeOf(minus)).toBe(place);

  // Here both taps count, as they hit the same control: the quantity goes from 3 to 2 to 1. That
  // is within the stock of 2, so both notices disappear.
  await tapTwice(page, minus);
  await expect.poll(() => chair()?.quantity).toBe(1);
  await expect(page.getByText(/(Please try later|only has 2 available)/)).toBeHidden();
  await expect.poll(() => placeOf(minus)).toBe(place);
  // A tap that landed on the line below could have taken the tent away.
  expect(cartOf(sandbox.world, SHOPPER).items.map(({ name }) => name)).toContain(TENT);

  // Scrolling back to the top leaves no gap above the cart.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -600);
  // Without the notices the control sits higher than when it was measured. A gap in their place
  // would keep it at `place`.
  await expect.poll(() => placeOf(minus)).toBeLessThan(place);
  consoleErrors.length = 0;
});

test('the cart keeps its scroll position when a notice appears on a line further down', async ({
  page,
  sandbox,
}) => {
  fillCart(sandbox, ['Emberkettle Hearth Lantern', 'Quillfoot Gable Sneakers', CHAIR, TENT], 3);
  await openAs(SHOPPER, page, sandbox, '/cart');
  const minus = button(page, 'reduce quantity by one');
  await expect(minus).toHaveCount(4);
  // Scrolls down to the last line, the tent.
  await minus.last().click({ trial: true });
  // Lowered after the cart has loaded, so the page learns of the shortage only from the response
  // to the tap below.
  for (const { stock } of catalogue(sandbox.world).named(CHAIR).variants) {
    for (const store of Object.keys(stock)) stock[store] = store === 'online' ? 2 : 0;
  }
  // The promise runs its callback at once, so `answer` already resolves it when the route is set
  // up. The empty function only gives the variable a value to start with.
  let answer = () => {};
  const isBackAtTop = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/v5/cart/*/items/*', async (route) => {
    await isBackAtTop;
    await route.continue();
  });
  // The tap changes the tent, but the notice that follows belongs to the chair, one line above it.
  await minus.last().tap();
  await page.mouse.move(200, 400);
  // Further than the cart is long, so the page stops at its top.
  await page.mouse.wheel(0, -3000);
  const first = page.getByText('Emberkettle Hearth Lantern').first();
  await expect(first).toBeInViewport();
  const place = await first.boundingBox();
  answer();
  await expect(page.getByText(/only has 2 available/)).toBeVisible();
  // Compares the whole box, so neither the place nor the size may change.
  await expect.poll(() => first.boundingBox()).toEqual(place);
});

test('a card stays in place under a finger while a notice appears above the list', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('gwen.gifford', page, sandbox);
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'No Thanks').click();
  await button(page, 'Gift Cards').click();
  const card = button(page, /^Card Balance/).first();
  await card.waitFor();
  let answer = () => {};
  const isTouched = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Set after the list has loaded once, so only the next load is held back, and it fails once the
  // finger is down.
  await page.route('**/v5/wallet/giftCards', async (route) => {
    await isTouched;
    await route.fulfill({ status: 500 });
  });
  // The cards load again after one of them was removed.
  await button(page, 'Remove').last().click();
  await button(page, 'Remove').last().click();
  await expect(page.getByText('Gift Card removed')).toBeVisible();

  // Measured after the removal, when the remaining cards have taken their places.
  const place = await card.boundingBox();
  const { x = 0, y = 0 } = place ?? {};
  // `touchscreen.tap` lifts the finger at once, but here it has to stay down while the notice
  // appears. The protocol session can send the two halves apart; it works only in browsers based
  // on Chromium.
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x: x + 20, y: y + 20 }]);
  answer();
  await expect(button(page, 'Try Again')).toBeVisible();
  // Checked before `touchEnd`, while the finger still rests on the card.
  await expect.poll(() => card.boundingBox()).toEqual(place);
  await touch('touchEnd', []);
  consoleErrors.length = 0;
});

test('a double tap removes only one line from the cart', async ({ page, sandbox }) => {
  fillCart(sandbox, [CHAIR, TENT, 'Emberkettle Hearth Lantern', 'Quillfoot Gable Sneakers'], 1);
  const left = () => cartOf(sandbox.world, SHOPPER).items.map(({ name }) => name);
  await openAs(SHOPPER, page, sandbox, '/cart');
  const lines = button(page, 'remove item from cart');
  // The first tap removes the chair, and the tent can move up to the same point before the second.
  await tapTwice(page, lines.first());
  // This removal serves as a marker. Once the sandbox shows it, a removal sent earlier by the
  // second tap should have shown as well.
  await lines.last().click();
  await expect.poll(left).not.toContain('Quillfoot Gable Sneakers');
  expect(left()).toContain(TENT);
});

test('a double tap removes only one offer from the cart', async ({ page, sandbox }) => {
  const offers = () => cartOf(sandbox.world, 'flynn.fuller').offers;
  await openAs('flynn.fuller', page, sandbox, '/cart');
  await button(page, '3 offers applied').click();
  const rows = page.getByLabel(/^Remove .* from cart$/);
  // Finds the second offer by its label, because its position among the rows changes when the
  // first one goes.
  const next = page.getByLabel((await rows.nth(1).getAttribute('aria-label')) ?? '');
  // Scrolls first, so that `place` is measured at the same scroll position that `tapTwice` will
  // use.
  await rows.first().click({ trial: true });
  const place = await next.boundingBox();
  await tapTwice(page, rows.first());
  await expect(rows).toHaveCount(2);
  // The next offer must not slide under the finger. Of three offers two are left here, and one
  // after the last row is removed.
  await expect.poll(() => next.boundingBox()).toEqual(place);
  await rows.last().click();
  await expect(rows).toHaveCount(1);
  await expect(next).toBeVisible();
  expect(offers()).toHaveLength(1);
});

test('a double tap removes only one item from a saved list', async ({ page, sandbox }) => {
  // The poll below reads this same array again, so the test relies on the sandbox changing it in
  // place.
  const saved = savedLists(sandbox.world).get(CARD_HOLDER)?.[0]?.skus ?? [];
  // `others` is a copy and keeps its length. With four products it holds three; the double tap and
  // the single click remove one each, which leaves two, or `others.length - 1`.
  const [first = '', ...others] = saved;
  await openAs(CARD_HOLDER, page, sandbox, '/cart');
  const hearts = button(page, /^Remove .* from list$/);
  await tapTwice(page, hearts.first());
  await hearts.last().click();
  await expect.poll(() => saved).not.toContain(first);
  expect(saved).toHaveLength(others.length - 1);
});

test('a double tap on "Skip" does not open the menu', async ({ page }) => {
  await page.goto('/');
  // Until the app has chosen a store, "Skip" leads to a page that asks for one.
  const kept = () => page.evaluate(() => localStorage.getItem('persist:root'));
  // The state is JSON within JSON, so escaped quotes and a colon can stand between the name and
  // the digit. A value of null doesn't match.
  await expect.poll(kept).toMatch(/selectedStoreId\W+\d/);
  const menu = button(page, 'Open categories');
  await tapTwice(page, page.getByText('Skip'));
  // This click has to open the menu, which it can do only if the second tap left it closed.
  await menu.click();
  await expect(page.getByText('Now Trending')).toBeVisible();
});

test('a double tap on "Done" does not submit the review', async ({ page, sandbox }) => {
  const { id } = catalogue(sandbox.world).named(CHAIR);
  await openAs(SHOPPER, page, sandbox, `/p/${id}`);
  await button(page, 'product reviews').click();
  await button(page, 'Write a review').click();
  await page.getByRole('radio', { name: '5 stars' }).click();
  await button(page, 'Tell Us What You Think').click();
  await page.getByRole('textbox').last().fill('I read whole books in it, and it never creaks.');
  const submit = button(page, 'Submit Review');
  await tapTwice(page, button(page, 'Done'));
  // The button has to be there still, and pressing it has to lead to exactly one review.
  await submit.click();
  await button(page, 'Submit').last().click();
  await expect.poll(() => heldReviews(sandbox.world)).toHaveLength(1);
});

test('a double tap on "I\'m on my way" does not report that the shopper has arrived', async ({
  page,
  sandbox,
}) => {
  const order = orders(sandbox.world).find(({ number }) => number === 'Q1000229');
  // Replaces the whole pickup, so no earlier `customerStatus` remains. If the order isn't found,
  // the check at the end fails, because undefined isn't 1.
  Object.assign(order ?? {}, { pickup: { type: 1 } });
  await openAs(CARD_HOLDER, page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByRole('heading', { name: 'Hi Casey' })).toBeVisible();
  await page.getByText('Purchase History').click();
  await button(page, 'order number Q1000229').click();
  await button(page, 'Track Order').click();
  const soon = page.getByText("We'll see you soon");
  await tapTwice(page, button(page, "I'm on my way"));
  await expect(soon).toBeVisible();
  expect(order?.pickup.customerStatus).toBe(1);
});

test('a tap on the edge of a tab opens it, although the badge of the cart is close', async ({
  page,
  sandbox,
}) => {
  await openAs('flynn.fuller', page, sandbox);
  // The badge has to be there before the tap, or there would be nothing close to the edge.
  await page.getByRole('tab', { name: /^Cart, \d+ items/ }).waitFor();
  const saved = page.getByRole('tab', { name: 'Saved' });
  const { x = 0, y = 0, width = 0 } = (await saved.boundingBox()) ?? {};
  // Taps 8 pixels inside the right edge: a tab that starts at 100 and is 80 wide is hit at 172.
  await page.touchscreen.tap(x + width - 8, y + 12);
  await expect(saved).toHaveAttribute('aria-selected', 'true');
});

for (const { tab, banner, text, row } of [
  {
    tab: 'Account',
    banner: 'myquorvel-banner',
    text: 'Two running shoes',
    row: /^Purchase History/,
  },
  { tab: 'Wallet', banner: 'wallet-noncardholder-header', text: 'Earn on', row: /^Gift Cards/ },
]) {
  test(`the rows of the ${tab} tab stay in place when the banner above them loads late`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    // The response is held back until `clearTrouble`.
    sandbox.trouble({ path: `/amplience/content/key/${banner}`, overtaken: true });
    await openAs(SHOPPER, page, sandbox);
    await page.getByRole('tab', { name: tab }).click();
    // Measured while the banner is still held back.
    const place = await button(page, row).boundingBox();
    sandbox.clearTrouble();
    // The words can be text or the label of an image. `first` keeps the check from failing if both
    // match.
    await expect(page.getByText(text).or(page.getByLabel(text)).first()).toBeVisible();
    await expect.poll(() => button(page, row).boundingBox()).toEqual(place);
  });
}
