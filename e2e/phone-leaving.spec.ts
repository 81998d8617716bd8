/*
 * Checks what happens when a shopper leaves the app or returns to it in the middle of something:
 * signing in with Google, a fingerprint check or a chat. The tests move the app to the front and
 * back by hand, and hold or count the sandbox's answers to fix the order of events. Several of
 * them expect that something did not happen, so they first wait for a later page to be complete
 * before they read a count.
 */
import { setImmediate as nextTask } from 'node:timers/promises';
import { accounts, PASSWORD } from '../sandbox/accounts';
import type { Sandbox } from '../sandbox/server';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';
const EMAIL = `${CUSTOMER}@quorvel.example`;

/** Opens Google's page. Returns a function that chooses an account there. */
async function openGoogle(phone: Phone) {
  // Forgets the page of an earlier opening, or else the poll below would accept the old address at
  // once.
  phone.browser.page = '';
  await phone.press('Continue with Google');
  await expect.poll(() => phone.browser.page).toContain('/google/sign-in');
  const { searchParams } = new URL(phone.browser.page);
  // The answer carries the state and goes to the address that this opening asked for, even if the
  // page was opened again since.
  return (code: string) => {
    const answer = new URLSearchParams({ code, state: searchParams.get('state') ?? '' });
    phone.browser.returnTo(`${searchParams.get('redirect_uri')}?${answer}`);
  };
}

/** Returns a function that tells how many requests to this path have been answered since. */
function countAnswers(sandbox: Sandbox, path: string) {
  let answers = 0;
  // Passes the answer on unchanged, as only the count is wanted.
  function rewrite(answer: unknown) {
    answers += 1;
    return answer;
  }
  sandbox.trouble({ path, times: 9, rewrite });
  return () => answers;
}

async function submitPassword(phone: Phone) {
  await phone.fill('Email input', EMAIL);
  await phone.fill('Password input', PASSWORD);
  await phone.press('Sign In');
}

/** Switches to the app while another one is open, which stays open behind it. */
async function lookAtApp(phone: Phone) {
  phone.setAppInFront(true);
  // Lets callbacks that are already queued run, so the app can react to being in front before the
  // test goes on.
  await nextTask();
}

test.describe('a shopper looks at the app while Google’s page is open', () => {
  test('and is signed in once the page is done', async ({ sandbox, start }) => {
    const phone = start(storageOf(sandbox));
    await phone.press('Account');
    const choose = await openGoogle(phone);
    await lookAtApp(phone);
    phone.setAppInFront(false);
    choose('zoe');
    await phone.see('Hi Zoë');
  });

  test('and opens the page once more', async ({ sandbox, start }) => {
    const phone = start(storageOf(sandbox));
    await phone.press('Account');
    const answers = countAnswers(sandbox, '/google/token');
    await openGoogle(phone);
    await lookAtApp(phone);
    const choose = await openGoogle(phone);
    choose('zoe');
    await phone.see('Hi Zoë');
    // The page was opened twice, but only the one choice may be exchanged for a token.
    expect(answers()).toBe(1);
  });

  test('and signs in with a password instead', async ({ sandbox, start }) => {
    const phone = start(storageOf(sandbox));
    await phone.press('Account');
    const choose = await openGoogle(phone);
    await lookAtApp(phone);
    await phone.press('Sign In');
    await submitPassword(phone);
    await phone.see('Hi Casey');
    // Counting starts after the sign-in with the password, so only a token request caused by the
    // late choice could raise it.
    const answers = countAnswers(sandbox, '/google/token');
    phone.setAppInFront(false);
    choose('zoe');
    // Loading a page that needs the account shows that Casey is still the customer. It also gives
    // a wrong token request time to be sent before the count is read.
    await phone.press('Shipping Addresses');
    await phone.see(/\b\d{5}\b/);
    expect(answers()).toBe(0);
  });
});

test('a late response from Google doesn’t replace a customer who is signing in with a password', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox));
  await phone.press('Account');
  await phone.press('Sign In');
  const choose = await openGoogle(phone);
  // Holds back the answer. Awaiting the promise before the password is typed makes sure that the
  // exchange with Google is already under way.
  const asked = sandbox.trouble({ path: '/google/token', late: 60_000 });
  choose('zoe');
  await asked;
  const signingIn = sandbox.trouble({ path: '/v5/auth/login', delay: 1000 });
  await submitPassword(phone);
  await signingIn;
  // Google answers a second before the password is accepted.
  sandbox.clearTrouble();
  // A sign-in at the shop with Google's token would be the next step after Google's answer, so
  // none may be counted from here on.
  const signIns = countAnswers(sandbox, '/v5/auth/third-party');
  await phone.see('Hi Casey');
  await phone.press('Shipping Addresses');
  await phone.see(/\b\d{5}\b/);
  expect(signIns()).toBe(0);
});

test('the fingerprint check waits for a shopper who leaves before it begins', async ({
  sandbox,
  start,
}) => {
  const customer = accounts(sandbox.world).get(CUSTOMER);
  if (customer) customer.record.enhancedSecurityStatus = 1;
  const storage = storageOf(sandbox, CUSTOMER);
  // Both the account's status and the stored password have to be in place before the app starts.
  storage.secrets.set('QUORVEL_CREDENTIALS', JSON.stringify({ email: EMAIL, password: PASSWORD }));
  const phone = start(storage);
  await phone.press('Wallet');
  phone.setAppInFront(false);
  await phone.see('Sign in to manage your card.');
  // No question may be asked while the app is behind another one, and exactly one after the
  // return.
  expect(phone.fingerprint.questions).toBe(0);
  phone.setAppInFront(true);
  await expect.poll(() => phone.fingerprint.questions).toBe(1);
  phone.fingerprint.confirm();
  await phone.see('Payment Due');
});

test.describe('Android ends the process that draws web pages', () => {
  test('and the chat loads again when the shopper returns, but not if it crashes each time', async ({
    sandbox,
    start,
  }) => {
    const phone = start(storageOf(sandbox));
    await phone.press('Account');
    await phone.press('Start Chat');
    await phone.see('RNCWebView');
    // While the chat deletes what earlier shoppers have stored.
    phone.webView.endProcess();
    await expect.poll(phone.webView.isDrawn).toBe(true);
    // The view was drawn anew after the crash, so its own page has to run again before the chat's
    // address is opened.
    phone.webView.runOwnPage();
    await expect.poll(phone.webView.address).toMatch(/\/chat/);
    phone.webView.load();

    // Two rounds show that a crash behind another app doesn't use up the reloads, as long as the
    // chat loads in between.
    for (const _ of ['first', 'second']) {
      phone.setAppInFront(false);
      phone.webView.endProcess();
      await nextTask();
      expect(phone.webView.isDrawn()).toBe(false);
      phone.setAppInFront(true);
      await expect.poll(phone.webView.isDrawn).toBe(true);
      phone.webView.load();
      await expect.poll(phone.webView.isVisible).toBe(true);
    }

    // This time the app is in front and the chat has just loaded again, so the shopper gets an
    // error and a button instead of one more reload.
    phone.webView.endProcess();
    await phone.see('Error loading chat');
    await phone.press('Try Again');
    await expect.poll(phone.webView.isDrawn).toBe(true);
  });

  test('and the chat loads again with a new session if the old one has expired', async ({
    sandbox,
    start,
  }) => {
    // Each renewed session expires at once, so the one that the chat began with is out of date
    // when the shopper returns.
    const rewrite = (answer: unknown) => Object.assign(Object(answer), { timeToLive: 0 });
    sandbox.trouble({ path: '/v5/auth/refresh', times: 99, rewrite });
    const phone = start(storageOf(sandbox, CUSTOMER));
    await phone.press('Account');
    await phone.press('Customer Support');
    await phone.press('Continue');
    await phone.see('RNCWebView');
    phone.webView.runOwnPage();
    await expect.poll(phone.webView.address).toMatch(/for-user/);
    phone.webView.load();
    const headers = phone.webView.headers();
    phone.setAppInFront(false);
    phone.webView.endProcess();
    phone.setAppInFront(true);
    await expect.poll(phone.webView.isDrawn).toBe(true);
    // Equal headers would mean that the chat was loaded again with the old session.
    expect(phone.webView.headers()).not.toEqual(headers);
    expect(phone.webView.address()).toMatch(/for-user/);
  });
});
