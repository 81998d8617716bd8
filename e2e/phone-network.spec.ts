/*
 * Breaks, delays or times out single requests, and checks that the app neither repeats a change to
 * the cart nor loses a session. A trouble is set just before the step that sends the request. The
 * promise it returns tells when the request has arrived, so the test can act while the answer is
 * still missing. Errors that a test expects are taken out of the phone's list at its end.
 */
import { cartOf } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';
const CHAIR = 'Oakhollow Rocker Chair';

const linkToChair = ({ world }: Sandbox) => `quorvel://p/${catalogue(world).named(CHAIR).id}`;

/**
 * Gives one number for each line in the cart. A chair that was added twice would show as [2] or
 * [1, 1], so [1] rules out both.
 */
const chairsOf = ({ world }: Sandbox) =>
  cartOf(world, CUSTOMER)
    .items.filter(({ name }) => name === CHAIR)
    .map(({ quantity }) => quantity);

async function addChair(phone: Phone) {
  await phone.press(/^Select color/);
  await phone.press('Add to Cart');
}

test('a product is added once if the connection breaks before the response', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER), linkToChair(sandbox));
  await phone.see('Add to Cart');
  // The sandbox carries out the request and only its answer is lost, so simply sending it again
  // would add a second chair.
  sandbox.trouble({ method: 'POST', path: '/v5/cart/*/items', drop: 'answer' });
  await addChair(phone);
  await phone.see('Added to cart');
  expect(chairsOf(sandbox)).toEqual([1]);
  expect(phone.errors.splice(0).join()).toContain('Network Error');
});

test('a product is removed once if the connection breaks before the response', async ({
  sandbox,
  start,
}) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press(/^Cart/);
  await phone.see(/^remove item from cart/);
  sandbox.trouble({ method: 'DELETE', path: '/v5/cart/*', drop: 'answer' });
  await phone.press(/^remove item from cart/);
  await expect.poll(() => phone.announced.join()).toContain('Removed from cart');
  expect(chairsOf(sandbox)).toEqual([1]);
  expect(phone.errors.splice(0).join()).toContain('Network Error');
});

test('a product whose response takes too long is added once, and no error is shown', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER), linkToChair(sandbox));
  await phone.see('Add to Cart');
  const arrival = sandbox.trouble({ method: 'POST', path: '/v5/cart/*/items', late: 60_000 });
  await addChair(phone);
  await arrival;
  // Ends the wait on the phone by hand, which is possible only once the request has been sent. The
  // test doesn't have to sit through the minute.
  phone.timeOut('/items');
  await phone.see(/^We could not confirm/);
  // From here on the sandbox answers normally, so the app can find out that the chair is in the
  // cart.
  sandbox.clearTrouble();
  await phone.see('Added to cart');
  expect(chairsOf(sandbox)).toEqual([1]);
  expect(phone.errors.splice(0).join()).toContain('timeout');
});

test('a renewed session is stored even if the shopper leaves as soon as they have returned', async ({
  sandbox,
  start,
}) => {
  const storage = storageOf(sandbox, CUSTOMER);
  const refreshToken = () => storage.secrets.get('QUORVEL_REFRESH_TOKEN');
  const first = refreshToken();
  const phone = start(storage);
  // The start renews the session once. Without this wait, that change could be mistaken for the
  // renewal after the return.
  await expect.poll(refreshToken).not.toBe(first);
  const last = refreshToken();
  phone.setAppInFront(false);
  // Set while the app is still behind, so it catches the request that the return causes. The short
  // delay leaves time to go away again before the answer.
  const arrival = sandbox.trouble({ path: '/v5/auth/refresh', delay: 1 });
  phone.setAppInFront(true);
  await arrival;
  phone.setAppInFront(false);
  await expect.poll(refreshToken).not.toBe(last);
  // A token that was deleted would also differ from the last one.
  expect(refreshToken()).toBeTruthy();
});

for (const { title, hasReturned } of [
  { title: 'an alert tells the shopper that a page timed out', hasReturned: false },
  { title: 'no alert is shown if the shopper has left the app meanwhile', hasReturned: true },
]) {
  test(title, async ({ sandbox, start }) => {
    const phone = start(storageOf(sandbox, CUSTOMER));
    await phone.press('Account');
    await phone.see('Hi Casey');
    const arrival = sandbox.trouble({ path: '/v5/account/addresses', late: 60_000 });
    await phone.press('Shipping Addresses');
    await arrival;
    // The app is in front again when the request times out, but the shopper was away in between,
    // and that alone must suppress the alert.
    if (hasReturned) {
      phone.setAppInFront(false);
      phone.setAppInFront(true);
    }
    phone.timeOut('/account/addresses');
    await phone.see(hasReturned ? 'Try Again' : 'Timeout');
    // By now the text awaited above shows that the failure was handled, so a missing alert isn't
    // just one that is still to come.
    expect(phone.texts().includes('Timeout')).toBe(!hasReturned);
    expect(phone.errors.splice(0).join()).toContain('timeout');
  });
}

test('terms from an outside site can be loaded again if the site doesn’t answer', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Wallet');
  await phone.press('No Thanks');
  await phone.press(/3307/);
  // The terms are requested as soon as the setup opens, so the trouble has to be in place before
  // that press, not at the step that shows them.
  const arrival = sandbox.trouble({ path: '/bank/autopay', late: 60_000 });
  await phone.press('Setup AutoPay');
  await arrival;
  await phone.press(/whole balance/);
  await phone.press('Continue');
  await phone.press(/Savings Bank/);
  await phone.press('Continue');
  phone.timeOut('/bank/autopay');
  await phone.see('The AutoPay terms could not be loaded.');
  await phone.press('Reload');
  await phone.see(/our pages on AutoPay/);
});
