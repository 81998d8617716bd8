/*
 * Runs the app on a simulated phone against the sandbox and checks how it works together with what
 * surrounds it: the key store, links, the browser, the camera, the status bar, the payment sheet,
 * screen readers, autofill, the web view of the chat and saved files. A test prepares the sandbox
 * and the storage first, starts the phone, acts through visible controls and then looks at the
 * state of the phone. What the app does in response often comes later, so such states are polled,
 * while a state that must already hold is compared at once.
 */
import { accounts, PASSWORD } from '../sandbox/accounts';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { orders, ordersOf } from '../sandbox/orders/orders';
import {
  BarcodeScanStackScreens,
  BottomTabs,
  CheckoutStackScreens,
  ExploreStackScreens,
  MainStackScreens,
  RootStackScreens,
  VisaPaymentStackScreens,
} from '../src/core/routes';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';
import { SANDBOX_HOST } from './phone/network';

const CUSTOMER = 'casey.cardwell';

test('the app welcomes a new shopper', async ({ start }) => {
  // Without storage the app knows no customer, and begins with the onboarding.
  const phone = start();
  await phone.see('Skip');
  // Compares the whole list, so an additional text or another order fails too.
  expect(phone.texts()).toEqual([
    'Welcome to QUORVEL',
    'Sign In',
    'Or create an account',
    'Continue with Google',
    'Sign up with Email',
    'Privacy Notice',
    'Skip',
  ]);
});

test('a shopper signs in, and is still signed in after a restart', async ({ sandbox, start }) => {
  // Both phones get this same object, which is how the second start finds what the first has
  // saved.
  const storage = storageOf(sandbox);
  const phone = start(storage);
  await phone.press('Account');
  await phone.press('Sign In');
  await phone.fill('Email input', `${CUSTOMER}@quorvel.example`);
  await phone.fill('Password input', PASSWORD);
  await phone.press('Sign In');
  await phone.see('Hi Casey');
  // The first phone goes off before the second starts, so there is one running app at a time that
  // uses the storage.
  phone.switchOff();

  const restarted = start(storage);
  await restarted.press('Account');
  await restarted.see('Hi Casey');
});

test('a customer stays signed in if the phone’s key store fails for a moment', async ({
  sandbox,
  start,
}) => {
  const storage = storageOf(sandbox, CUSTOMER);
  // The outage is set before the start, so the app meets it when it reads the stored sign-in.
  storage.keyStoreOutage = 300;
  const phone = start(storage);
  await phone.press('Account');
  await phone.see('Hi Casey');
});

test('a shopper returns from Google’s page, which covers the app, and merges two accounts', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.press('Account');
  await phone.press('Continue with Google');
  await expect.poll(() => phone.browser.page).toContain('/google/sign-in');
  const { searchParams } = new URL(phone.browser.page);
  // Google's answer has to repeat the state that the app put into the address of the sign-in page,
  // as OAuth uses it to match an answer to its request. The address to return to is taken from
  // that page as well, so the test doesn't depend on how the app builds it. The result has the
  // form redirect_uri?code=casey&state=…
  const answer = new URLSearchParams({ code: 'casey', state: searchParams.get('state') ?? '' });
  phone.browser.returnTo(`${searchParams.get('redirect_uri')}?${answer}`);
  await phone.fill('Password input', PASSWORD);
  await phone.press('Merge Accounts');
  await phone.see('Hi Casey');
  // A 409 tells the app that there are two accounts to merge.
  expect(phone.errors.splice(0).join()).toContain('409');
});

test('a link received by the running app opens there, and is not handed back to Android', async ({
  start,
}) => {
  const phone = start();
  await phone.see('Skip');
  phone.receiveLink('quorvel://login');
  await phone.see('Welcome Back');
  // The running app took the link itself. In the next test, where the link is there at the start,
  // one handover is expected instead.
  expect(phone.handedOver).toEqual([]);
  expect(phone.untakenLink()).toBeNull();
});

test('a link that arrived while Android restored the app opens once', async ({ start }) => {
  const phone = start(undefined, 'https://staging.quorvel.test/login');
  await phone.see('Welcome Back');
  // The web link was handed over once, rewritten to the app's own scheme. A second entry would
  // mean that the link had been opened twice.
  expect(phone.handedOver).toEqual(['quorvel://login']);
  expect(phone.untakenLink()).toBeNull();
});

test('the second tap of a double tap does not press a control that has just appeared there', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.press('Account');
  await phone.press('Sign In');
  // The second tap lands where 'Forgot Password?' has just appeared, and must not open that page
  // in the browser.
  await phone.pressAgain('Forgot Password?');
  await phone.press('Show Password');
  // The word changes to HIDE, which shows that a later tap does work: the form ignores the second
  // half of the double tap and not touches in general.
  await phone.see('HIDE');
  expect(phone.browser.page).toBe('');
});

test('the app stays in portrait, except while the pictures of a product are open', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.see('Discover');
  expect(phone.navigation.orientation()).toBe('portrait_up');
  const { HOME } = MainStackScreens;
  // Opens the pictures by their path, so the test needs no particular product.
  phone.navigation.open([
    RootStackScreens.MAIN,
    HOME,
    BottomTabs.EXPLORE,
    ExploreStackScreens.PRODUCT_CAROUSEL,
  ]);
  await phone.see('go back to previous screen');
  // The orientation follows the page with a delay, both here and after going back.
  await expect.poll(phone.navigation.orientation).toBe('default');
  phone.pressBack();
  await expect.poll(phone.navigation.orientation).toBe('portrait_up');
});

test('the camera is off while the shopper types the PIN of a scanned gift card', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  const { BARCODE_SCANNER, BARCODE_SCAN_SUCCESS } = BarcodeScanStackScreens;
  await phone.see('Trending Now');
  phone.navigation.open([RootStackScreens.BARCODE_SCANNER, BARCODE_SCANNER]);
  await expect.poll(phone.camera.isOn).toBe(true);

  // This page opens on top of the scanner, which stays in the stack, as the step back below shows.
  // The camera therefore has to go off although the page that uses it hasn't closed.
  phone.navigation.open([RootStackScreens.BARCODE_SCANNER, BARCODE_SCAN_SUCCESS]);
  await phone.see('Gift Card Details');
  await expect.poll(phone.camera.isOn).toBe(false);

  phone.pressBack();
  await phone.see('Scan The Barcode');
  await expect.poll(phone.camera.isOn).toBe(true);
});

test('a page of the web site opens in a browser, although the app claims links to the site', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.press('Account');
  await phone.press('Sign In');
  await phone.press('Forgot Password?');
  await expect.poll(() => phone.browser.page).toMatch(/login\/\?form=reset$/);
  // Names a browser as the receiver. Android could otherwise give the address back to the app,
  // which claims links to the same site.
  expect(phone.browser.isNamed).toBe(true);
});

test('an unfinished payment is still there after the wallet was locked and unlocked', async ({
  sandbox,
  start,
}) => {
  const customer = accounts(sandbox.world).get(CUSTOMER);
  // Set before the phone starts, so the account already has this status when the app loads it.
  if (customer) customer.record.enhancedSecurityStatus = 1;
  // Locks the wallet however short the shopper is away.
  sandbox.remoteConfig.enhancedSecurityTimeoutValueInMinutes = -1;
  // Starts signed out and signs in with the password, as the shopper would.
  const phone = start(storageOf(sandbox));
  await phone.press('Account');
  await phone.press('Sign In');
  await phone.fill('Email input', `${CUSTOMER}@quorvel.example`);
  await phone.fill('Password input', PASSWORD);
  await phone.press('Sign In');
  await phone.see('Hi Casey');
  const payment = [RootStackScreens.VISA_PAYMENT, VisaPaymentStackScreens.VISA_PAYMENT_FLOW];
  phone.navigation.open(payment, { cardId: 'card-3307' });
  await phone.press(/Custom Amount/);
  await phone.fill(/Amount/, '35.20');
  await phone.see('35.20');

  // The app is away for about 0 minutes. That is more than the timeout of -1, so the wallet locks
  // without any waiting.
  phone.setAppInFront(false);
  phone.setAppInFront(true);
  await phone.see('Sign In To Wallet');
  // Closes the sign-in page without signing in, so that the locked wallet itself can be looked at.
  phone.pressBack();
  await phone.see('Your wallet is locked');
  // The amount has to be hidden while the wallet is locked, not just covered by a notice.
  expect(phone.texts()).not.toContain('35.20');
  await phone.press('Sign In');
  await phone.fill('Password input', PASSWORD);
  await phone.press('Sign In');
  // The amount was typed and not yet sent, so it can appear again only if the payment page has
  // kept its state through the lock.
  await phone.see('35.20');
});

test('the status bar has light icons on the red header of a locked wallet', async ({
  sandbox,
  start,
}) => {
  const customer = accounts(sandbox.world).get(CUSTOMER);
  if (customer) customer.record.enhancedSecurityStatus = 1;
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.see('Trending Now');
  // Establishes the dark icons of an ordinary page first, so that the light ones at the end are a
  // change.
  expect(phone.statusBarStyle()).toBe('dark-content');
  await phone.press('Wallet');
  await phone.see('Sign In To Wallet');
  phone.pressBack();
  await phone.see('Sign in to manage your card.');
  await expect.poll(phone.statusBarStyle).toBe('light-content');
});

test('an order is placed while the payment sheet covers the app and its timers are paused', async ({
  sandbox,
  start,
}) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  // The customer may have earlier orders, so the test compares with this count and not with a
  // fixed number.
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press(/^Cart/);
  await phone.press(/checkout/i);
  await phone.press('Preview Order');
  await phone.press('Choose Payment Method');
  expect(phone.sheet.isOpen).toBe(true);

  phone.sheet.pay('paypal');
  // The app's timers stand still while the sheet covers it. That the redirect arrives all the same
  // shows that the request for it doesn't wait for a timer.
  await expect.poll(() => phone.sheet.redirect).toContain('/paypal/');
  phone.sheet.returnFromRedirect('approved');
  await phone.see('Thank you for your order');
  // The sheet has to be gone once the confirmation can be read.
  expect(phone.sheet.isOpen).toBe(false);
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before + 1);
});

test('a screen reader moves to the title of a page that opens, and back when it closes', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  // Presses through the screen reader, which makes the pressed control the place where the reader
  // was last.
  await phone.pressWithReader('Account');
  await phone.pressWithReader('Saved Payments');
  await expect.poll(phone.lastRead).toBe('Payment Methods');
  phone.pressBack();
  // After the page has closed, the reader is back at the button that opened it, not at the title
  // of the account page.
  await expect.poll(phone.lastRead).toBe('Saved Payments');
});

test('a screen reader moves to the title of a page that no longer has the pressed button', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.pressWithReader('Account');
  await phone.pressWithReader('Sign In');
  await phone.fill('Email input', `${CUSTOMER}@quorvel.example`);
  await phone.fill('Password input', PASSWORD);
  // This button disappears with the sign-in form, so the reader has no pressed control to return
  // to and needs the title instead.
  await phone.pressWithReader('Sign In');
  // The title greets customers by name as soon as their account has loaded.
  await expect.poll(phone.lastRead).toMatch(/^(My Account|Hi Casey)$/);
});

test('a screen reader stays in a field that a new page has focused', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.see('Trending Now');
  phone.navigation.open([RootStackScreens.CHECKOUT_STACK, CheckoutStackScreens.EMAIL_ADDRESS]);
  await phone.see('Edit Email');
  // Lets a second pass, in which a late move to the title would show. A poll would be satisfied at
  // once by the focused field and would miss it.
  await phone.letPass(1000);
  expect(phone.lastRead()).toBe('Email Address input');
});

test('a screen reader moves to the question of the next step', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.pressWithReader('Wallet');
  await phone.pressWithReader('No Thanks');
  await phone.pressWithReader(/3307$/);
  await phone.pressWithReader('Make a Payment');
  await expect.poll(phone.lastRead).toBe('Make a Payment');
  await phone.pressWithReader(/^Minimum payment/);
  await phone.pressWithReader('Continue');
  // The step changes within the payment, and the reader goes to the new question rather than
  // staying at 'Continue'.
  await expect.poll(phone.lastRead).toBe('Select Payment Date');
});

test('a screen reader follows each step of a curbside pickup', async ({ sandbox, start }) => {
  const order = orders(sandbox.world).find(({ number }) => number === 'Q1000229');
  // Gives the order an empty pickup before the app starts, so the pickup begins at its first step.
  // If the order isn't found, the change goes to a throwaway object.
  Object.assign(order ?? {}, { pickup: {} });
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.pressWithReader('Account');
  await phone.pressWithReader('Purchase History');
  await phone.pressWithReader('order number Q1000229');
  await phone.pressWithReader('Track Order');
  await phone.pressWithReader('Curbside pickup');
  // This poll and the later ones also set the pace: the next button belongs to the step whose
  // title has just been read.
  await expect.poll(phone.lastRead).toBe('Your order is ready for pickup');
  await phone.pressWithReader("I'm on my way");
  await phone.pressWithReader('Van');
  await phone.pressWithReader('Red');
  await phone.pressWithReader('Continue');
  await expect.poll(phone.lastRead).toBe('We are preparing your order for curbside delivery');
  await phone.pressWithReader("I'm Here");
  await expect.poll(phone.lastRead).toBe('Curbside check-in');
  await phone.fill('Parking spot', 'B2');
  await phone.pressWithReader('Confirm');
  await expect.poll(phone.lastRead).toBe('On our way with your order');
});

test('a screen reader reads a loading error only after the page has tried, and while it is shown', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Account');
  await phone.press('Saved Payments');
  await phone.see(/4417/);
  // The page has loaded and nothing was announced, so no error was read out while the loading was
  // still under way.
  expect(phone.announced).toEqual([]);
  phone.pressBack();
  let isAsked = false;
  // Answers with a text where the app expects a list of addresses, which makes loading fail. The
  // flag tells the test that the request has reached the sandbox.
  function rewrite() {
    isAsked = true;
    return 'not a list';
  }
  sandbox.trouble({ path: '/v5/account/addresses', rewrite, overtaken: true });
  await phone.press('Shipping Addresses');
  await expect.poll(() => isAsked).toBe(true);
  // Leaves the tab after the request has been received but before its failure shows, so the error
  // arises on a page that is out of sight.
  await phone.press(/^Cart/);
  sandbox.clearTrouble();
  // Waits for the app to log the failure, and clears the log. Without this wait, the next line
  // could pass simply because nothing had failed yet.
  await expect.poll(() => phone.errors.splice(0)).not.toEqual([]);
  expect(phone.announced).toEqual([]);
  await phone.press('Account');
  await phone.see('Try Again');
  // The error is announced once, now that its page is shown again.
  await expect.poll(() => phone.announced).toEqual([expect.stringMatching(/^We couldn’t reach/)]);
});

test('Android can fill in an address', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Account');
  await phone.press('Shipping Addresses');
  await phone.press('Add address');
  await phone.see('Street address');
  // Compares the complete set of hints, so a field that loses its hint fails, and so does another
  // one that gains a hint.
  expect(phone.autofillHints()).toEqual({
    'First Name': 'name-given',
    'Last Name': 'name-family',
    'Phone Number': 'tel',
    'Street address': 'street-address',
    'Apt #, unit': 'postal-address-extended',
    City: 'postal-address-locality',
    'Zip Code input': 'postal-code',
  });
});

test('a shopper filters reviews by stars', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox));
  await phone.see('Discover');
  // Looks the product up by its name, so the test doesn't depend on its id.
  const { id: productId } = catalogue(sandbox.world).named('Tarnfell Ridgeline Tent');
  const explore = [RootStackScreens.MAIN, MainStackScreens.HOME, BottomTabs.EXPLORE];
  phone.navigation.open([...explore, ExploreStackScreens.REVIEWS], { productId });
  await phone.press('Filter');
  await phone.press(/^5 Star/);
  await phone.press('Filter');
  await phone.see('1');
});

/** Opens the chat as a new shopper, for whom the app first deletes what earlier ones have stored. */
async function openChat(phone: Phone) {
  await phone.press('Account');
  await phone.press('Start Chat');
  await phone.see('RNCWebView');
  // The web view begins with a page of the app's own, which deletes what is stored. The chat's
  // address follows once that page has run.
  phone.webView.runOwnPage();
  await expect.poll(phone.webView.address).toMatch(/\/chat/);
}

test('a shopper keeps the chat after signing in, but the next shopper doesn’t get it', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  const origin = `http://${SANDBOX_HOST}`;
  // A map of its own for the comparison, because stored is the live storage of the web view, which
  // the app can change.
  const chat = new Map([[origin, 'Where is my order?']]);
  const { stored } = phone.webView;
  await openChat(phone);
  // Must come after openChat, which empties the storage for a new shopper.
  stored.set(origin, 'Where is my order?');
  phone.pressBack();
  await phone.press('Sign In');
  await phone.fill('Email input', `${CUSTOMER}@quorvel.example`);
  await phone.fill('Password input', PASSWORD);
  await phone.press('Sign In');
  await phone.see('Hi Casey');
  await phone.press('Customer Support');
  await phone.press('Continue');
  await phone.see('RNCWebView');
  // The signed-in customer gets an address of their own, and the message that was stored before
  // signing in is still there.
  expect(phone.webView.address()).toMatch(/for-user/);
  expect(stored).toEqual(chat);
  // Two steps back lead from the chat to the account page, where 'Sign Out' is.
  phone.pressBack();
  phone.pressBack();

  await phone.press('Sign Out');
  await openChat(phone);
  // Opening the chat as a new shopper has removed the message of the one who signed out.
  expect(stored.size).toBe(0);
  // The server refuses requests that were in flight when the customer signed out.
  phone.errors.length = 0;
});

test('links in the chat to other sites open outside the app', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox));
  await openChat(phone);
  phone.webView.load();
  await expect.poll(phone.webView.isVisible).toBe(true);
  // The web view refuses to load the address itself. The app hands it to Android instead, which is
  // what the next line waits for.
  expect(phone.webView.follows('https://elsewhere.example/')).toBe(false);
  await expect.poll(() => phone.handedOver).toEqual(['https://elsewhere.example/']);
});

test('the chat stays visible when its page changes its address', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox));
  await openChat(phone);
  // The chat stays hidden until its page has loaded.
  expect(phone.webView.isVisible()).toBe(false);
  phone.webView.load();
  // Changes the address without another load. If the app hid the chat at a new address and waited
  // for a load, it would stay hidden.
  phone.webView.changeAddress();
  await expect.poll(phone.webView.isVisible).toBe(true);
});

test('a chat that fails to load can be opened again', async ({ sandbox, start }) => {
  const phone = start(storageOf(sandbox));
  await openChat(phone);
  phone.webView.loseConnection();
  await phone.see('Error loading chat');
  // The chat shows its own message in place of the general one for web pages.
  expect(phone.texts()).not.toContain('Error loading page');
  await phone.press('Try Again');
  await phone.see('RNCWebView');
  // The retry opens a web view that has to load like the first before it becomes visible.
  phone.webView.load();
  await expect.poll(phone.webView.isVisible).toBe(true);
  expect(phone.texts()).not.toContain('Error loading chat');
});

test('a card statement is saved, copied to the downloads, and opened in another app', async ({
  sandbox,
  start,
}) => {
  const storage = storageOf(sandbox, CUSTOMER);
  const phone = start(storage);
  await phone.press('Wallet');
  await phone.press('No Thanks');
  await phone.press('quorvel® visa® •••• 3307');
  await phone.press('View Statements');
  // Matches a date by its day, 05, and leaves the month and the year open.
  await phone.press(/^\w+ 05, \d+$/);
  // Other apps can open the statement through a content address, which Android uses to share files
  // between apps.
  await expect.poll(() => phone.handedOver).toEqual([expect.stringMatching(/^content:.*pdf$/)]);
  // The order counts: the app's own copy in its documents comes first, the one in the downloads
  // second. A third file would fail.
  expect([...storage.files.keys()]).toEqual([
    expect.stringMatching(/documents/),
    expect.stringMatching(/Download/),
  ]);
});
