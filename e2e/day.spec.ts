/*
 * Follows one shopper from the search to the review of a chair, with a saved list, a change of
 * store, the payment and a curbside pickup in between. `buySaved` needs the list that
 * `findAndSave` creates, so their order matters. After the payment, the test moves the order on in
 * the sandbox, and `waitForNext` has the shopper look away and back until the page has caught up.
 * The sandbox's clock stands still by then, and the browser's clock is under the control of the
 * test.
 */
import type { Locator, Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { ordersOf } from '../sandbox/orders/orders';
import { moveOn } from '../sandbox/orders/shipments';
import { heldReviews } from '../sandbox/routes/reviews';
import { fillReadyCart } from '../src/testing/readyCart';
import { comeBackAs, expect, lookAway, skipOnboarding, test } from './app';
import { button, closeAddedToCart, openCheckout, pay, preview } from './buying';

const SHOPPER = 'nora.newell';
const CHAIR = 'Oakhollow Rocker Chair';
/** In the sandbox, this store is open at any time of day. */
const STORE = { key: '126', name: 'Goosefield' };

async function findAndSave(page: Page) {
  await button(page, 'Search Products').click();
  // Unlike `fill`, this sends events for each key, so the search sees the word grow letter by
  // letter.
  await page.getByRole('searchbox').pressSequentially('rocker');
  await button(page, CHAIR).first().click();
  await button(page, 'Select color Forest').click();
  await button(page, 'SavedList').click();
  await page.getByText('Create New List').click();
  await page.getByLabel('List Name').fill('Porch');
  await page.keyboard.press('Enter');
}

async function buySaved(page: Page) {
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.getByText('Porch').click();
  await button(page, `${CHAIR}, `).click();
  await button(page, 'Store Pickup').click();
  await page.getByText('Check Other Stores').click();
  await page.getByRole('searchbox').pressSequentially(STORE.name);
  await button(page, `select ${STORE.name}`).click();
  await button(page, 'Set Pick Up Store').click();
  await button(page, 'Add to Cart').click();
  await closeAddedToCart(page);
}

async function review(page: Page) {
  await page.getByRole('button', { name: 'product reviews' }).click();
  await button(page, 'Write a review').click();
  await page.getByRole('radio', { name: '5 stars' }).click();
  await button(page, 'Tell Us What You Think').click();
  await page
    .getByRole('textbox')
    .last()
    .fill('I read whole books in it, and it has never creaked.');
  await button(page, 'Done').click();
  await button(page, 'Submit Review').click();
  await button(page, 'Submit').last().click();
  await expect(page.getByText('Thank you for your review')).toBeVisible();
}

test('a customer finds, saves and buys a chair, picks it up at the curb, and reviews it', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  // The filled cart is used for its other details, such as the billing address. Its products are
  // taken out, which leaves the chair as the only one to buy.
  const cart = fillReadyCart(world, SHOPPER);
  cart.items = [];
  const chair = catalogue(world).named(CHAIR);
  // Store 098 has none of these chairs and the other store has 50, so the shopper has to change
  // the store. Each variant is changed, since the color is chosen later. Stock at other stores
  // stays as it is.
  for (const { stock } of chair.variants) Object.assign(stock, { '098': 0, [STORE.key]: 50 });
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await page.goto('/');
  await findAndSave(page);
  await buySaved(page);
  await openCheckout(page);
  await preview(page);
  // The order only changes when the test moves it on.
  const now = world.now();
  world.now = () => now;
  await pay(page, 'New card ending in 1111');
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  expect(cartOf(world, SHOPPER).items).toEqual([]);
  const [order] = ordersOf(world, SHOPPER);
  const number = order?.number ?? '';

  /** Moves the order to its next status. The shopper looks again until the tracker shows it. */
  async function waitForNext(sign: Locator) {
    // This stands outside the retries, or each new attempt would move the order on by another
    // status.
    if (order) moveOn(world, order);
    await expect(async () => {
      await lookAway(page, 6);
      // Gives up after 2 seconds so that `toPass` can look away and back again, as the tracker may
      // not have asked for the new status yet.
      await expect(sign).toBeVisible({ timeout: 2000 });
    }).toPass();
  }
  await page.keyboard.press('Escape');
  await button(page, /^Close$/).click();
  // `pauseAt` needs this clock later on. It is installed before the tracker opens, so that the
  // tracker's timers run on it.
  await page.clock.install();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
  await expect(button(page, `order number ${number}`)).toHaveText('Ordered');
  await button(page, `order number ${number}`).click();
  await expect(page.getByText('Your order has been placed')).toBeVisible();
  await waitForNext(button(page, 'Track Order'));
  await button(page, 'Track Order').click();
  await expect(page.getByRole('heading', { name: `#${number}` }).last()).toBeVisible();
  await expect(page.getByText('Your order is processing')).toBeVisible();
  await expect(page.getByLabel('Ordered, reached')).toBeVisible();
  await waitForNext(page.getByText('We are collecting your order'));
  await waitForNext(button(page, 'Curbside pickup'));
  await button(page, 'Curbside pickup').click();

  await button(page, "I'm on my way").click();
  await button(page, 'Wagon').click();
  await button(page, 'Green').click();
  await button(page, 'Continue').click();
  await button(page, "I'm Here").click();
  await page.getByLabel('Parking spot').fill('B2');
  // While the tracker's next request is in flight, "Confirm" still works and the form isn't reset.
  sandbox.trouble({ path: `/v5/orders/${number}`, overtaken: true });
  // Jumps ahead by a minute and stops the page's clock there. The timers that are due fire, which
  // sends the tracker's next request, and no others follow while the clock stands still.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  await button(page, 'Confirm').click({ timeout: 10_000 });
  // Comes before the clock runs on, so that the tracker's later requests are answered as usual.
  sandbox.clearTrouble();
  await page.clock.resume();
  await expect(page.getByText('Show the employee this screen.')).toBeVisible();
  // `order` was taken from the sandbox before the check-in. It is the stored object and not a
  // copy, so the answers from the form show up in it.
  expect(order?.pickup).toMatchObject({
    customerStatus: 2,
    location: 'B2',
    vehicle: { type: 'Wagon', color: 'Green' },
  });
  await waitForNext(page.getByText('Your order has been picked up'));
  await button(page, 'close').click();
  await expect(page.getByText('Store Pickup Complete')).toBeVisible();
  await expect(button(page, 'Track Order')).toBeHidden();

  await page.goto(`/p/${chair.id}`);
  await review(page);
  // The length of the array counts as well, so there must be exactly one review.
  expect(heldReviews(world)).toMatchObject([{ rating: 5 }]);
});
