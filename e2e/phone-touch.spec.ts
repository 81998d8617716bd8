/*
 * Checks what a single tap does while a field is in use, and whether a page keeps its place when
 * its content changes. For the second kind, the tests measure a control with topOf before and
 * after the change. The conditions come from the sandbox, such as a rewritten text or a late
 * refusal, and they are set before the app sends the request that they affect.
 */
import { catalogue } from '../sandbox/catalogue/catalogue';
import { text } from '../sandbox/content/texts';
import { remoteConfig } from '../sandbox/routes/remoteConfig';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';
import { WINDOW } from './phone/layout';

const CUSTOMER = 'casey.cardwell';

/** The API level of Android 10, which doesn't report reliably when the keyboard closes. */
const ANDROID_10 = 29;

test('a transaction that was searched for opens with one tap, while the keyboard is open', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Wallet');
  await phone.press('No Thanks');
  await phone.press(/^quorvel® visa® ••••/);
  await phone.press('Search Transactions');
  // Typing leaves the keyboard open. The next press is the one tap that has to reach the result
  // instead of merely closing the keyboard.
  await phone.fill('Search Transactions', 'nightferry');
  await phone.press(/NIGHTFERRY BOOKS/);
  await phone.see('Merchant Name');
});

test('one tap chooses a state after the city was typed, also on Android 10', async ({
  sandbox,
  start,
}) => {
  // The second argument is the link with which the app is opened; there is none here, but its
  // place must be filled to reach the API level.
  const phone = start(storageOf(sandbox, CUSTOMER), undefined, ANDROID_10);
  await phone.press('Account');
  await phone.press('Shipping Addresses');
  await phone.press('Add address');
  await phone.fill('City', 'Ridgeport');
  await phone.press('State');
  await phone.press(/^Ohio/);
  await phone.see('Ridgeport');
  expect(phone.texts()).toContain('Ohio');
});

test('terms in the cart unfold with one tap, while a gift card is being filled in', async ({
  sandbox,
  start,
}) => {
  const { world } = sandbox;
  remoteConfig(world).giftCardQuickAddPlacement = 'bottom';
  const rules = ['Not for children', 'Not on planes', 'Not at school', 'Not in parks'];
  sandbox.trouble({
    path: '/amplience/content/key/knife-cart-restriction',
    // Replaces the restriction text with one that has four rules, as the test needs terms that the
    // cart folds behind 'Read more'.
    rewrite: () => ({ content: text('knife', 'Local Rules Apply', 'Please note:', rules) }),
  });
  const { id } = catalogue(world).named('Farholm Whittler Knife');
  const phone = start(storageOf(sandbox), `quorvel://p/${id}`);
  await phone.press(/^Select color/);
  await phone.press('Add to Cart');
  await phone.see('Added to cart');
  await phone.press('Close');
  await phone.press(/^Cart/);
  await phone.press('$25');
  // The field stays in use after this, so the press on 'Read more' comes while the gift card is
  // being filled in.
  await phone.fill(/^Recipient email/, 'hollis.hart@quorvel.example');
  await phone.press('Read more');
  await phone.see('Read less');
});

test('pictures can’t be swiped from the moment when a second finger touches them', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.see('Discover');
  phone.receiveLink('quorvel://p/8116922');
  await phone.see('Add to Cart');
  await phone.press('zoomed in product image');
  await phone.see('AndroidHorizontalScrollView');
  // Shows that swiping works beforehand, so that the later false is due to the second finger.
  expect(phone.canSwipe()).toBe(true);
  phone.putTwoFingersOnPicture();
  await expect.poll(phone.canSwipe).toBe(false);
});

const MORE = /^increase quantity .*store pickup/;

// Runs the same test for two kinds of touch. The bold word needs the press on MORE as well,
// because that press sends the request whose refusal brings up the error. The finger then rests on
// 'Get', the word with which the offer begins.
for (const { what, touch } of [
  { what: 'a button', touch: (phone: Phone) => phone.press(MORE) },
  {
    what: 'a bold word',
    async touch(phone: Phone) {
      await phone.press(MORE);
      await phone.putFingerOn('Get');
    },
  },
]) {
  test(`${what} at the end of a page stays in place when an error appears above it`, async ({
    sandbox,
    start,
  }) => {
    const customer = 'parker.poole';
    fillReadyCart(sandbox.world, customer);
    const phone = start(storageOf(sandbox, customer));
    await phone.press(/^Cart/);
    const offer = /^Get \$30 off/;
    // They take a little less room than their loader.
    await phone.see(/available offers/);
    await phone.scrollToEnd(offer);
    const refusal = { status: 400, body: { message: 'There is only one left.' } };
    // The response comes after the second touch.
    const path = '/v5/cart/*/items/*';
    sandbox.trouble({ path, method: 'POST', delay: 1_000, ...refusal });
    await touch(phone);
    // Measured after the touch but before the delayed refusal, so this is the place that the offer
    // has without the error above it.
    const top = await phone.topOf(offer);
    await phone.see(refusal.body.message);
    // Polls because the error may be drawn a moment before the scroll position makes up for its
    // height.
    await expect.poll(() => phone.topOf(offer)).toBe(top);
    // The app logs the refusal.
    phone.errors.length = 0;
  });
}

test('a product that was added elsewhere doesn’t scroll the cart, although its summary was touched', async ({
  sandbox,
  start,
}) => {
  const { world } = sandbox;
  fillReadyCart(world, CUSTOMER);
  const { id } = catalogue(world).named('Oakhollow Fireside Chair');
  const phone = start(storageOf(sandbox, CUSTOMER), `quorvel://p/${id}`);
  await phone.see('Add to Cart');
  await phone.press(/^Cart/);
  await phone.scrollToEnd(/^Shipping Protection checkbox/);
  await phone.press(/^Shipping Protection checkbox/);
  await phone.see('Shipping Protection checkbox is checked');
  // The item is in the cart from the start, so its position shows whether the page has scrolled.
  const topOfFirst = () => phone.topOf('remove item from cart, Oakhollow Rocker Chair, Forest');
  const top = await topOfFirst();
  // The product page is still open in its own tab, so the product can be added without opening the
  // link again.
  await phone.press('Discover');
  await phone.press(/^Select color/);
  await phone.press('Add to Cart');
  await phone.see('Added to cart');
  await phone.press('Close');
  await phone.press(/^Cart/);
  await phone.see('Oakhollow Fireside Chair');
  expect(await topOfFirst()).toBe(top);
});

test('an empty cart shows the product that is added from the saved items below it', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press(/^Cart/);
  await phone.see('Your cart is empty');
  await phone.scrollToEnd('Add to cart');
  await phone.press('Add to cart');
  // A top above 0 means that the added item begins below the upper edge of the window and hasn't
  // been scrolled out of view.
  expect(await phone.topOf(/^remove item from cart/)).toBeGreaterThan(0);
});

test('going back from a saved product leads to its place in the list', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Saved');
  await phone.press(/^Summer trip/);
  const item = 'Stridemoor Tempo GT Running Shoes';
  // Makes sure that the list has to scroll before the item can be pressed. Without that, the
  // comparison at the end would hold even for a list that had jumped back to its top.
  expect(await phone.topOf(item)).toBeGreaterThan(WINDOW.height);
  await phone.press(item);
  await phone.see('Product Details');
  phone.pressBack();
  await phone.see('9 Items');
  await expect.poll(() => phone.topOf(item)).toBeLessThan(WINDOW.height);
});
