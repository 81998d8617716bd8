/*
 * Uses the shop with the keyboard in a narrow window, and checks where the focus goes. `press` on
 * a control focuses it first, so most steps test where the app moves the focus next. Where the
 * order of the stops matters, the keys go to the page itself. `page.route` and `sandbox.trouble`
 * hold answers back or make them fail, because the focus is easily lost when content is replaced
 * late. `expectSeen` adds that a focused control isn't covered by something else.
 */
import type { Locator, Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { orders } from '../sandbox/orders/orders';
import { moveOn } from '../sandbox/orders/shipments';
import { expect, lookAway, openAs, test } from './app';
import { addChair } from './buying';

// A window as narrow as a phone, on a computer without a touch screen.
test.use({ hasTouch: false, isMobile: false });

/**
 * A text matches any part of a name, in upper or lower case. Tests pass a regular expression where
 * that would find too much.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Waits until the middle of a control is visible, not hidden behind a bar or outside the window. */
const expectSeen = (control: Locator) =>
  expect
    .poll(() =>
      control.evaluate((view) => {
        // For a control of 100 by 40 at (20, 600), the point to look at is (70, 620).
        const { left, top, width, height } = view.getBoundingClientRect();
        // `elementFromPoint` returns the topmost element at that point, or null outside the
        // window. `contains` accepts the control and anything inside it, such as an icon, but
        // neither null nor a bar that lies on top.
        return view.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      }),
    )
    .toBe(true);

test('the focus moves to the title of a page that opens, and back when it closes', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  const tab = page.getByRole('tab', { name: 'Account' });
  await tab.press('Enter');
  await expect(page.getByRole('heading', { name: 'Hi Casey' })).toBeVisible();
  // Switching tabs leaves the focus where it is. It only moves for a page that opens on top, as
  // below.
  await expect(tab).toBeFocused();
  const row = button(page, 'Saved Payments');
  await row.press('Enter');
  await expect(page.getByRole('heading', { name: 'Payment Methods' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(row).toBeFocused();
});

test('the focus moves to the next cart line when one is removed, and stays on a busy button', async ({
  page,
  sandbox,
}) => {
  await openAs('flynn.fuller', page, sandbox, '/cart');
  const remove = button(page, /^remove item from cart/);
  await expect(remove.nth(2)).toBeVisible();
  // The names are read before a line is removed, because the positions shift afterwards: what was
  // `nth(2)` is then `nth(1)`.
  const names = await remove.evaluateAll((all) => all.map((one) => one.ariaLabel ?? ''));
  await remove.nth(1).press('Enter');
  await expect(button(page, names[1] as string)).toBeHidden();
  await expect(button(page, names[2] as string)).toBeFocused();

  // The request waits until the test calls `answer`, so the button is still busy when it is
  // checked. The empty function is a placeholder for the type checker, as the promise replaces it
  // at once.
  let answer = () => {};
  const isAwaited = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/v5/cart/*/items/*', async (route) => {
    await isAwaited;
    await route.continue();
  });
  const more = button(page, /^increase quantity by one/).first();
  await more.press('Enter');
  // A busy button has to refuse presses without giving up the focus. `toBeDisabled` also accepts a
  // button with `aria-disabled`.
  await expect(more).toBeDisabled();
  await expect(more).toBeFocused();
  answer();
  await expect(more).toBeEnabled();
  await expect(more).toBeFocused();
  // Keeping the focus isn't enough, as the shopper must be able to see where it is.
  await expect(more).not.toHaveCSS('outline-style', 'none');
});

test('the focus stays near a removed cart line, although another one has the same name', async ({
  page,
  sandbox,
}) => {
  await openAs('flynn.fuller', page, sandbox, '/cart');
  const remove = button(page, 'remove item from cart, Quorvel Gift Card');
  await expect(remove).toHaveCount(2);
  // The lower of two lines with the same name goes. The focus must land on its neighbour, and not
  // on the other gift card just because the name matches.
  await remove.last().press('Enter');
  await expect(remove).toHaveCount(1);
  const lineAbove = button(page, 'Go to Wendmark Commuter Backpack product page');
  await expect(lineAbove).toBeFocused();
  await expectSeen(lineAbove);
});

test('the focus moves to the first control where there is no title', async ({ page, sandbox }) => {
  await openAs('casey.cardwell', page, sandbox, '/plp/category=footwear');
  const filters = button(page, /^Filters/);
  await filters.press('Enter');
  await expect(button(page, 'Close drawer')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(filters).toBeFocused();
  // The test started on this list, so there is no control that opened it. When it closes, the
  // first control of the page behind it gets the focus instead.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Search Products')).toBeFocused();
});

test('the tab key stops once at the pictures of a product, and the arrow keys turn them', async ({
  page,
  sandbox,
}) => {
  const { id } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  await openAs('casey.cardwell', page, sandbox, `/p/${id}`);
  const picture = page.getByRole('img', { name: 'zoomed in product image' });
  await picture.first().focus();
  // A single Tab must get past all the pictures. Going back with Shift+Tab puts the focus on them
  // again, where the arrow keys work.
  await page.keyboard.press('Tab');
  await expect(button(page, 'See all')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('ArrowRight');
  await expect(picture.nth(1)).toBeInViewport({ ratio: 1 });
});

test('the focus stays on the title of a product while the rest of its page loads', async ({
  page,
  sandbox,
}) => {
  let answer = () => {};
  const isAwaited = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The route has to be in place before the product is opened, or the details could arrive before
  // the first check.
  await page.route('**/v5/products/*/detail', async (route) => {
    await isAwaited;
    await route.continue();
  });
  const name = 'Quillfoot Spectrum Sneakers';
  await openAs('casey.cardwell', page, sandbox, '/plp/category=footwear');
  await button(page, name).press('Enter');
  const title = page.getByRole('heading', { name });
  await expect(title).toBeFocused();
  answer();
  // This button comes with the details, so the title is checked again after the rest of the page
  // was rendered.
  await button(page, 'Add to Cart').first().waitFor();
  await expect(title).toBeFocused();
});

test('the focus moves to the title of each product that opens, also if it appears late', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox, '/plp/category=footwear');
  const titleOf = (name: string) => page.getByRole('heading', { name, level: 1 });
  /** Opens a product whose details arrive late, and goes back. */
  async function visit(name: string, focusedMeanwhile: Locator) {
    // `focusedMeanwhile` has the focus as long as the details are late, and the title must have it
    // afterwards. With `times` at 99, repeated requests are held up as well, until `clearTrouble`
    // ends it.
    sandbox.trouble({ path: '/v5/products/*/detail', times: 99, overtaken: true });
    await button(page, name).first().press('Enter');
    await expect(focusedMeanwhile).toBeFocused();
    sandbox.clearTrouble();
    await button(page, 'Add to Cart').first().waitFor();
    await expect(titleOf(name)).toBeFocused();
    await page.keyboard.press('Escape');
    // The next round presses a button on the page behind, so this product has to be gone first.
    await expect(titleOf(name)).toBeHidden();
  }

  // The cards of a list already contain the title. It is rendered again when the details arrive.
  for (const name of ['Quillfoot Spectrum Sneakers', 'Quillfoot Daybreak Running Shoes']) {
    await visit(name, titleOf(name));
  }
  await page.keyboard.press('Escape');
  // Products on the home page have no title before that.
  for (const name of ['Tarnfell Ridgeline Tent', 'Spokehaven Postman Bike']) {
    await visit(name, button(page, 'Back'));
  }
});

test('the focus moves to the title of a product after a second attempt or a click on an empty spot', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const path = '/v5/products/*/detail';
  const titleOf = (name: string) => page.getByRole('heading', { name, level: 1 });
  await openAs('casey.cardwell', page, sandbox);
  // If just one request failed, a retry by the app itself could succeed, and "Try Again" might not
  // appear.
  sandbox.trouble({ path, times: 99, status: 500 });
  await button(page, 'Tarnfell Ridgeline Tent').first().press('Enter');
  await button(page, 'Try Again').waitFor();
  sandbox.clearTrouble();
  await button(page, 'Try Again').press('Enter');
  await expect(titleOf('Tarnfell Ridgeline Tent')).toBeFocused();
  consoleErrors.length = 0;
  await page.keyboard.press('Escape');

  sandbox.trouble({ path, times: 99, overtaken: true });
  await button(page, 'Spokehaven Postman Bike').first().press('Enter');
  await expect(button(page, 'Back')).toBeFocused();
  // The click takes the focus away from "Back" without giving it to another control. The title
  // still has to get it when it appears.
  await page.mouse.click(200, 600);
  await expect(button(page, 'Back')).not.toBeFocused();
  sandbox.clearTrouble();
  await expect(titleOf('Spokehaven Postman Bike')).toBeFocused();
});

test('the focus moves to the shipping address after it is chosen', async ({ page, sandbox }) => {
  addChair(sandbox, 'casey.cardwell');
  await openAs('casey.cardwell', page, sandbox, '/cart');
  await button(page, 'Checkout').press('Enter');
  await button(page, 'Add Shipping Address').press('Enter');
  await button(page, 'Select address of 418 Larkspur Lane').press('Enter');
  // The button that opened the choice is replaced by the chosen address, so the focus can't go
  // back to it.
  await expect(button(page, /^Casey Cardwell 418 Larkspur Lane/)).toBeFocused();
});

test('the focus moves to the heading of each step of a new registry', async ({ page, sandbox }) => {
  await openAs('casey.cardwell', page, sandbox, '/registry');
  await button(page, 'Create Registry').press('Enter');
  await page.getByLabel('Co-Registrant First Name').fill('Kim');
  await page.getByLabel('Co-Registrant Last Name').fill('Cardwell');
  await button(page, 'State').press('Enter');
  await expect(page.getByRole('heading', { name: 'State' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'State')).toBeFocused();
  await button(page, 'Event Date').press('Enter');
  // Going to the next month keeps the date in the future on whichever day the test runs.
  await button(page, 'Next month').press('Enter');
  // Matches the 14th of whatever month is shown, without depending on the weekday or the year.
  await button(page, /, \w+ 14, \d{4}$/).press('Enter');
  await button(page, 'Confirm Date').press('Enter');
  await expect(button(page, 'Event Date')).toBeFocused();
  // Matched as a whole, because "Next month" contains the same word.
  await button(page, /^Next$/).press('Enter');
  await expect(page.getByRole('heading', { name: 'Where would you like' })).toBeFocused();
  await page.getByRole('radio', { name: /^418 Larkspur Lane/ }).press('Space');
  await button(page, 'Continue').press('Enter');
  await expect(page.getByRole('heading', { name: 'One Last Thing' })).toBeFocused();
});

test('the focus moves to the question of each step when a card is linked', async ({
  page,
  sandbox,
}) => {
  await openAs('harper.hollis', page, sandbox);
  await page.getByRole('tab', { name: 'Wallet' }).press('Enter');
  await button(page, 'Connect').press('Enter');
  // The field has the focus here, not the question. The group has the question as its name, so a
  // screen reader can still announce it.
  const digit = page.getByRole('group', { name: 'Verify' }).getByLabel('Digit 1 of 4');
  await expect(digit).toBeFocused();
  // The keys go to the page, so the focus has to move on by itself after each digit.
  await page.keyboard.type('6120');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('group', { name: 'name on' }).getByLabel('First')).toBeFocused();
  await page.keyboard.type('Harper');
  await page.getByLabel('Last Name').fill('Hollis');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'is this exactly' })).toBeFocused();
  await button(page, 'Yes, this is correct').press('Enter');
  await expect(page.getByRole('heading', { name: 'Date of Birth' })).toBeFocused();
});

test('the focus moves to the question of each step of a payment, also on the way back', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Wallet' }).press('Enter');
  await button(page, 'No Thanks').press('Enter');
  await button(page, /3307$/).press('Enter');
  await button(page, 'Make a Payment').press('Enter');
  await expect(page.getByRole('heading', { name: 'Make a Payment' })).toBeFocused();
  await page.getByRole('radio', { name: 'Minimum payment' }).press('Space');
  await button(page, 'Continue').press('Enter');
  const question = page.getByRole('heading', { name: 'Select Payment Date' });
  await expect(question).toBeFocused();
  await page.getByRole('radio', { name: 'Select a Payment Date' }).press('Space');
  await expect(button(page, 'Next month')).toBeVisible();
  // Cancelling the calendar leads back to the question of this step, and not to the option that
  // opened the calendar.
  await button(page, 'Cancel').press('Enter');
  await expect(question).toBeFocused();
  await page.getByRole('radio', { name: 'Today' }).press('Space');
  await button(page, 'Continue').press('Enter');
  await page.getByRole('radio', { name: '••' }).first().press('Space');
  await button(page, 'Continue').press('Enter');
  await button(page, 'Submit').press('Enter');
  await expect(page.getByRole('heading', { name: 'Payment Scheduled' })).toBeFocused();
  await button(page, 'Close').press('Enter');
  const opener = button(page, 'Make a Payment');
  // The button can't be used again after the payment, but it still has to take the focus back.
  await expect(opener).toBeDisabled();
  await expect(opener).toBeFocused();
});

test('the focus follows a curbside check-in, but not an order that moves on by itself', async ({
  page,
  sandbox,
}) => {
  const order = orders(sandbox.world).find(({ number }) => number === 'Q1000229');
  if (!order) throw new Error('There is no such order');
  // Clears any earlier check-in, so that the steps below start from the first one.
  order.pickup = { customerStatus: null, type: null };
  const titleOf = (name: string) => page.getByRole('heading', { name });
  // Installed before the app opens, so that the app's timers run on a clock that the test
  // controls.
  await page.clock.install();
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).press('Enter');
  await button(page, 'Purchase History').press('Enter');
  await button(page, `order number ${order.number}`).press('Enter');
  await button(page, 'Track Order').press('Enter');
  await button(page, 'Curbside pickup').press('Enter');
  await expect(titleOf('Your order is ready')).toBeFocused();
  await button(page, "I'm on my way").press('Enter');
  await button(page, 'Van').press('Enter');
  await button(page, 'Red').press('Enter');
  await button(page, 'Continue').press('Enter');
  await expect(button(page, "I'm Here")).toBeFocused();
  await button(page, "I'm Here").press('Enter');
  await expect(titleOf('Curbside check-in')).toBeFocused();
  await page.getByLabel('Parking spot').fill('B2');
  await button(page, 'Confirm').press('Enter');
  await expect(titleOf('On our way')).toBeFocused();

  const directions = page.getByRole('link', { name: 'get directions' });
  await directions.focus();
  // This changes the order in the sandbox alone. The page learns about it when the shopper looks
  // away and comes back.
  moveOn(sandbox.world, order);
  await lookAway(page, 6);
  await expect(titleOf('Your order has been picked up')).toBeVisible();
  await expect(directions).toBeFocused();
});

test('the focus moves back to a busy button when the sheet that it opened closes', async ({
  page,
  sandbox,
}) => {
  const { id } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  await openAs('riley.rowan', page, sandbox, `/p/${id}`);
  await button(page, 'Select color Forest').press('Enter');
  await button(page, 'Add to Registry').press('Enter');
  await page.getByRole('radio', { name: /^Riley and Jules/ }).press('Space');
  await button(page, 'Done').press('Enter');
  // The button was called "Add to Registry" when it was pressed. The focus has to return to it
  // although its name has changed.
  await expect(button(page, 'Added to Registry')).toBeFocused();
});

test('the focus moves to the title of the page that thanks for a review', async ({
  page,
  sandbox,
}) => {
  const { id } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  await openAs('casey.cardwell', page, sandbox, `/p/${id}`);
  await button(page, 'product reviews').press('Enter');
  await button(page, 'Write a review').press('Enter');
  await page.getByRole('radio', { name: '5 stars' }).press('Space');
  await button(page, 'Tell Us What You Think').press('Enter');
  await page.getByLabel('Review', { exact: true }).fill('They have outlived two hiking partners.');
  await button(page, 'Done').press('Enter');
  await button(page, 'Submit Review').press('Enter');
  // Matched as a whole, because "Submit Review" would be found too.
  await button(page, /^Submit$/).press('Enter');
  await expect(page.getByText('Thank you for your review')).toBeVisible();
  // The title of this page is still "Leave a Review", so the focus goes there and not to the text
  // that thanks the shopper.
  await expect(page.getByRole('heading', { name: 'Leave a Review' })).toBeFocused();
});

test('a field keeps the focus when what was typed is refused', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).press('Enter');
  await button(page, 'Saved Gift Cards').press('Enter');
  await button(page, 'add new card').press('Enter');
  await page.getByLabel('Gift card number').fill('6006490000000000041');
  const pin = page.getByRole('textbox', { name: 'PIN' });
  await pin.fill('9999');
  await pin.press('Enter');
  // A screen reader announces an alert without moving the focus to it, so the shopper can correct
  // the PIN right away.
  await expect(page.getByRole('alert')).toHaveText('The PIN doesn’t match this gift card.');
  await expect(pin).toBeFocused();
  consoleErrors.length = 0;
});

test('after an alert, the focus moves back to what opened it, or to what opened its sheet', async ({
  page,
  sandbox,
}) => {
  // The button is looked up inside the dialog, so one with the same name on the page behind it
  // can't be pressed by mistake.
  const answer = (name: string) =>
    page.getByRole('alertdialog').getByRole('button', { name }).press('Enter');
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Saved' }).press('Enter');
  await button(page, /^Summer trip/).press('Enter');

  // The actions for a list close their sheet.
  const list = button(page, 'SavedList options');
  await list.press('Enter');
  await button(page, 'Delete List').press('Enter');
  // The sheet is gone before the alert is answered, and "Delete List" with it. The focus therefore
  // has to go one step further back, to the button that opened the sheet.
  await expect(page.getByText('Delete List')).toBeHidden();
  await answer('Cancel');
  await expect(list).toBeFocused();
  await list.press('Enter');
  await button(page, 'Share List').press('Enter');
  await button(page, 'Share my list').press('Enter');
  await expect(page.getByText('Share my list')).toBeHidden();
  await answer('OK');
  await expect(list).toBeFocused();

  // The actions for an item leave it open.
  const item = button(page, 'SavedList Item options, Tarnfell Cairn');
  await item.press('Enter');
  await button(page, 'Delete Item').press('Enter');
  await answer('Cancel');
  await expect(button(page, 'Delete Item')).toBeFocused();
  await button(page, 'Share Item').press('Enter');
  await answer('OK');
  await expect(button(page, 'Share Item')).toBeFocused();
  // Answering the alerts led back into the sheet. Closing the sheet itself leads back to the item.
  await page.keyboard.press('Escape');
  await expect(item).toBeFocused();
});

test('the header of the home page comes back when the focus moves into it, and stays', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  const search = button(page, 'Search Products');
  const shop = button(page, 'Shop camping');
  await shop.waitFor();
  // The wheel scrolls what is under the mouse, so the mouse has to be over the page first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 400);
  await expect(search).not.toBeInViewport();
  // Nothing has the focus yet, so Tab goes to the first control, which is in the hidden header.
  await page.keyboard.press('Tab');
  await expect(search).toBeFocused();
  await expect(search).toBeInViewport({ ratio: 1 });
  // Scrolling down would normally hide the header, but it has to stay while it contains the focus.
  // The check that "Shop camping" is out of view shows that the page did scroll.
  await page.mouse.wheel(0, 400);
  await expect(shop).not.toBeInViewport();
  await expect(search).toBeInViewport({ ratio: 1 });
});

test('the tab key stops at the cards in the rewards sheet, and the arrow keys turn them', async ({
  page,
  sandbox,
}) => {
  await openAs('gwen.gifford', page, sandbox);
  await page.getByRole('tab', { name: 'Wallet' }).press('Enter');
  await button(page, 'No Thanks').press('Enter');
  await button(page, 'Show digital rewards barcode').press('Enter');
  const cards = page.getByRole('group', { name: 'Cards' });
  await cards.getByLabel('Barcode').first().waitFor();
  await expect(button(page, 'Close Wallet Rewards Sheet')).toBeFocused();
  // The cards are three stops after the close button, and count as a single stop themselves.
  for (let stop = 0; stop < 3; stop++) await page.keyboard.press('Tab');
  await expect(cards).toBeFocused();
  // Without a box, this is NaN, which fails the comparison below, so the poll tries again.
  const left = async (barcode: Locator) => Number((await barcode.boundingBox())?.x);
  const [first, ...others] = await cards.getByLabel('Barcode').all();
  const middle = await left(first as Locator);
  // After each arrow key, the next barcode has to stand where the first one stood, give or take 2
  // pixels.
  for (const barcode of others.slice(0, 5)) {
    await page.keyboard.press('ArrowRight');
    await expect.poll(async () => Math.abs((await left(barcode)) - middle)).toBeLessThan(2);
  }
});

test('a control that gets the focus isn’t cut off or hidden behind a bar', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  const tent = button(page, 'Tarnfell Ridgeline Tent').first();
  await tent.waitFor();
  // The control before the tent is focused by the test, so that the tent itself gets the focus
  // from a Tab key, along with the scrolling that comes with it.
  await button(page, 'Shop bikes').focus();
  await page.keyboard.press('Tab');
  await expect(tent).toBeFocused();
  // Slightly less than 1, so that a fraction of a pixel at the edge doesn't matter.
  await expect(tent).toBeInViewport({ ratio: 0.99 });
  await button(page, 'Pebble & Pine Puddle Bike').last().focus();
  await page.keyboard.press('Tab');
  const bike = button(page, 'Spokehaven Postman Bike');
  await expect(bike).toBeFocused();
  await expect(bike).toBeInViewport({ ratio: 0.99 });

  const { id } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  await page.setViewportSize({ width: 360, height: 740 });
  await page.goto(`/p/${id}`);
  const add = button(page, 'Add to Cart').first();
  await add.waitFor();
  await button(page, 'Select color Black').focus();
  const isAtButton = () => add.evaluate((view) => view === document.activeElement);
  // Presses Tab until the button has the focus, but at most 50 times. If the button is never
  // reached, the check below fails instead of the loop running forever.
  for (let stop = 0; stop < 50 && !(await isAtButton()); stop++) await page.keyboard.press('Tab');
  await expect(add).toBeFocused();
  // This button floats above the page and could cover the other one, so it has to be there before
  // the check.
  await button(page, 'Scroll to top').waitFor();
  await expectSeen(add);
});
