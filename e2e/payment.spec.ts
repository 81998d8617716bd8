/*
 * Pays for orders in the ways that can go wrong: a refused card, a cart changed elsewhere, a lost
 * response, and an app that closes halfway. `openPreview` brings a filled cart to the last step
 * before payment, and `orderWithoutAnswer` goes on from there to an order whose outcome the app
 * doesn't know. Tests that place orders take the customer's number of orders beforehand, since
 * there can be earlier ones, and compare it with the sandbox's afterwards, so that an order placed
 * twice is noticed.
 */
import type { Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { ordersOf } from '../sandbox/orders/orders';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { comeBackAs, expect, openAs, skipOnboarding, test } from './app';
import { openCheckout } from './buying';

const CUSTOMER = 'casey.cardwell';

async function openPreview(page: Page, sandbox: Sandbox, giftCards: string[] = []) {
  await skipOnboarding(page);
  await comeBackAs(CUSTOMER, page, sandbox);
  // Changes the sandbox's cart directly, before the page is loaded below, so the app receives it
  // complete with its gift cards.
  const cart = fillReadyCart(sandbox.world, CUSTOMER);
  cart.giftCards = giftCards.map((number) => ({ id: number, number }));
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: /checkout/i }).click();
  await page.getByRole('button', { name: 'Preview Order' }).click();
}

/**
 * Relies on `ordersOf` listing the latest order first. Without orders the result is undefined,
 * hence the `?.` where it is used.
 */
const newest = ({ world }: Sandbox) => ordersOf(world, CUSTOMER)[0];

test('a customer who leaves PayPal, and whose card is refused, can pay with another card', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  await openPreview(page, sandbox);
  const payment = page.getByRole('dialog', { name: 'Payment' });
  // Starts at the preview, so each attempt that fails has to lead back there before the next call.
  const payWith = async (method: string) => {
    await page.getByRole('button', { name: 'Choose Payment Method' }).click();
    await payment.getByRole('radio', { name: method, exact: true }).click();
    await payment.getByRole('button', { name: /^Pay \$/ }).click();
  };

  await payWith('PayPal');
  await expect(payment.frameLocator('iframe').getByText('Pay now')).toBeVisible();
  // Leaving PayPal closes the whole payment dialog, not just PayPal's page, and the next attempt
  // opens it again.
  await page.keyboard.press('Escape');
  await expect(payment).toBeHidden();

  await payWith('New card that is refused');
  await expect(page.getByText(/likely due to an issue with payment/)).toBeVisible();
  // The response that refuses the card.
  expect(consoleErrors.splice(0).join()).toContain('400');
  // A refused card mustn't leave an order behind.
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before);

  await page.getByRole('button', { name: 'Preview Order' }).click();
  await payWith('Visa ending in 4417');
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  const order = newest(sandbox);
  await expect(page.getByText(`Order #${order?.number}`).last()).toBeVisible();
  await expect(page.getByText(`$${order?.cart.orderTotal.toFixed(2)}`).last()).toBeAttached();
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before + 1);

  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  // The exact text has no count beside it, so the order has emptied the cart.
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveText('Cart');
});

test('an order that gift cards cover in full needs no other payment', async ({ page, sandbox }) => {
  await openPreview(page, sandbox, ['6006490000000000041']);
  // Two levels up from the label is the element that also contains the amount.
  await expect(page.getByText('Total', { exact: true }).locator('../..')).toContainText('$0.00');
  await page.getByRole('button', { name: 'Submit Order' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  // The length of the array counts too: a second payment beside the gift card would fail here.
  expect(newest(sandbox)?.payments).toMatchObject([{ type: 'GIFT_CERTIFICATE' }]);
});

test('an order that another phone changes is shown once more, and then goes where it says', async ({
  page,
  sandbox,
  browser,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  await openPreview(page, sandbox, ['6006490000000000041']);
  await expect(page.getByText('Kim Kestrel').last()).toBeVisible();

  // A new context shares no cookies or storage with the first page, so it acts as a second phone
  // on which the same customer signs in.
  const otherPhone = await browser.newContext();
  const otherPage = await otherPhone.newPage();
  await openAs(CUSTOMER, otherPage, sandbox);
  await openCheckout(otherPage);
  await otherPage.getByText('Kim Kestrel').click();
  // The same address, for another recipient.
  await otherPage.getByLabel('Select address of 418 Larkspur Lane').click();
  const recipient = () => cartOf(sandbox.world, CUSTOMER).shippingAddress?.firstName;
  // Waits until the sandbox has the new recipient. If the phone were closed right after the tap,
  // its request could be cut off.
  await expect.poll(recipient).toBe('Casey');
  await otherPhone.close();

  const submit = page.getByRole('button', { name: 'Submit Order' });
  // The first tap finds that the order has changed. The second one follows at once and mustn't pay
  // for an order that the shopper hasn't seen yet.
  await submit.dblclick();
  const notice = page.getByText('Your order has changed.');
  await expect(notice).toBeVisible();
  await expect(page.getByText('Casey Cardwell').last()).toBeInViewport();
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before);

  // A tap only pays after the shopper has had time to look.
  await expect(notice).toBeHidden();
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  expect(newest(sandbox)?.cart.shippingAddress).toMatchObject({ firstName: 'Casey' });
});

/** Pays by card. The sandbox accepts the order, but places it only when the trouble is cleared. */
async function orderWithoutAnswer(page: Page, sandbox: Sandbox, status?: number) {
  await openPreview(page, sandbox);
  // Set up before the payment, so that its request is caught. The promise resolves when that
  // request has reached the sandbox.
  const hasArrived = sandbox.trouble({
    path: '/v5/orders/*',
    method: 'POST',
    late: 60_000,
    status,
  });
  await page.getByRole('button', { name: 'Choose Payment Method' }).click();
  const payment = page.getByRole('dialog', { name: 'Payment' });
  await payment.getByRole('radio', { name: 'Visa ending in 4417' }).click();
  await payment.getByRole('button', { name: /^Pay \$/ }).click();
  // Callers may reload or leave the page next. Before this point, that could cancel the request,
  // and there would be no order to confirm.
  await hasArrived;
}

/** The last match, because the cart page below the checkout shows the same message. */
const doubt = (page: Page) =>
  page.getByText(/can’t tell yet whether your order of \$[\d.]+ went through/).last();

async function expectOneOrder(page: Page, sandbox: Sandbox, before: number) {
  // Has to come first, because it waits for the confirmation; only then is the newest order in the
  // sandbox the one just placed.
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  await expect(page.getByText(`Order #${newest(sandbox)?.number}`).last()).toBeVisible();
  await expect(page.getByText('Credit Card')).toBeAttached();
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before + 1);
}

test('an order placed seconds after its response was lost is shown, and not placed twice', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  await orderWithoutAnswer(page, sandbox, 504);
  await expect(doubt(page)).toBeVisible();
  // While the first order is in doubt, the same button asks whether to order again.
  await page.getByRole('button', { name: 'Preview Order' }).click();
  const question = page.getByRole('heading', { name: 'Order again?' });
  await expect(question).toBeVisible();
  // Lets the sandbox place the order while the question is open. The question has to give way to
  // the confirmation, without a tap by the shopper.
  sandbox.clearTrouble();
  await expectOneOrder(page, sandbox, before);
  await expect(question).toBeHidden();
  // `splice(0)` returns the errors and empties the fixture's array in one step.
  expect(consoleErrors.splice(0).join()).toContain('504');

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByText("How's the app?")).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByText(`#${newest(sandbox)?.number}`, { exact: true })).toBeVisible();
});

test('an order that was in flight when the app closed is shown after a restart', async ({
  page,
  sandbox,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  await orderWithoutAnswer(page, sandbox);
  // The page loses its memory here, so the app can only know of the order from what it stored
  // before.
  await page.reload();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await expect(doubt(page)).toBeVisible();
  sandbox.clearTrouble();
  await expectOneOrder(page, sandbox, before);
});

test('an order that is confirmed while the shopper writes a review is shown afterwards', async ({
  page,
  sandbox,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  await orderWithoutAnswer(page, sandbox);
  const { id } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  // Loads the app anew, so the order is still unconfirmed when the shopper begins the review.
  await page.goto(`/p/${id}`);
  await page.getByRole('button', { name: 'product reviews' }).click();
  await page.getByRole('button', { name: 'Write a review' }).click();
  await page.getByRole('radio', { name: '5 stars' }).click();
  await page.getByRole('button', { name: 'Tell Us What You Think' }).click();
  const review = page.getByRole('textbox').last();
  await review.fill('It has never creaked.');

  // The app requests the orders twice: to find the number of the new one, and to refresh its list.
  let lists = 0;
  // Waits from before the trouble is cleared, so that neither list is missed. The first GET of
  // `/v5/orders` makes `lists` 1 and the wait goes on; the second makes it 2 and ends it. Other
  // requests don't count.
  const shown = page.waitForResponse((response) => {
    const isList = new URL(response.url()).pathname === '/v5/orders';
    if (isList && response.request().method() === 'GET') lists += 1;
    return lists === 2;
  });
  sandbox.clearTrouble();
  await shown;
  // Means something only after both lists have arrived, since before that there was nothing to
  // show. The confirmation has to wait while the review is being written.
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeHidden();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('It has never creaked.')).toBeVisible();
  // Leaves the review, after which the confirmation may appear.
  await page.keyboard.press('Escape');
  await expectOneOrder(page, sandbox, before);
});

test('a shopper who comes back from PayPal after the app was closed reads how to tell whether the order was placed', async ({
  page,
  sandbox,
}) => {
  await openPreview(page, sandbox);
  const payment = page.getByRole('dialog', { name: 'Payment' });
  await page.getByRole('button', { name: 'Choose Payment Method' }).click();
  await payment.getByRole('radio', { name: 'PayPal', exact: true }).click();
  await payment.getByRole('button', { name: /^Pay \$/ }).click();
  await expect(payment.frameLocator('iframe').getByText('Pay now')).toBeVisible();

  // Closes the app while PayPal's page is open, so it can't learn how the payment ended and can
  // only tell the shopper what to look for.
  await page.reload();
  const alert = page.getByRole('alertdialog', { name: 'While you were away' });
  await expect(alert).toContainText('If its products are still in your cart, it wasn’t placed.');
  await alert.getByRole('button', { name: 'OK' }).click();
  // Nobody pressed "Pay now", so the cart still has its two products, which is the sign that the
  // alert describes.
  await expect(page.getByRole('tab', { name: 'Cart' })).toContainText('2');
});
