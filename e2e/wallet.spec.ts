/*
 * Checks when the wallet locks, what a locked wallet hides and how it opens again. The tests sign
 * in through the sandbox, leave the app for a pretended number of minutes, and then answer or
 * cancel the fingerprint dialog. The page's clock is shared state: each absence is added to the
 * ones before it. The last tests cover a customer without the fingerprint lock who has two cards,
 * and the barcode shown at the till.
 */
import type { Page } from '@playwright/test';
import { accounts } from '../sandbox/accounts';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, signIn, skipOnboarding, test } from './app';
import { readBarcode } from './barcode';

// Points are written like the prices beside them, in every country.
test.use({ locale: 'de-DE' });

const CASEY = 'casey.cardwell';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const openWallet = (page: Page) => page.getByRole('tab', { name: 'Wallet' }).click();

/** Signs Casey in with fingerprint sign-in and the wallet's enhanced security turned on. */
async function signInWithFinger(page: Page, { world }: Sandbox) {
  // The sandbox's record is changed before the sign-in, so that the app finds enhanced security
  // already turned on when it loads the account.
  const account = accounts(world).get(CASEY);
  if (account) account.record.enhancedSecurityStatus = 1;
  await skipOnboarding(page);
  await page.goto('/login');
  await page.getByRole('switch').click();
  await signIn(page, CASEY);
  await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();
}

/** Leaves the app and returns with the phone's clock moved by `minutes`, which may be negative. */
async function comeBackAfter(page: Page, minutes: number) {
  // This function runs in the browser and can't see the test's variables, so the minutes are
  // passed to it as an argument.
  await page.evaluate((later) => {
    const show = (value: string) => {
      // Without `configurable`, the second call would throw, because the property could not be
      // defined again.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    show('hidden');
    // Keeps the clock as it is now, which an earlier call may have moved already. Absences of 29,
    // 31 and -10 minutes therefore put the clock 29, then 60, then 50 minutes ahead.
    const now = Date.now;
    // The clock moves between hiding and showing, so the app notes the old time when it leaves and
    // reads the new one when it returns.
    Date.now = () => now() + later * 60_000;
    show('visible');
  }, minutes);
}

test('the wallet locks after a long absence, and one fingerprint unlocks it', async ({
  page,
  sandbox,
}) => {
  await signInWithFinger(page, sandbox);
  await openWallet(page);
  const balance = page.getByText('$412.36').filter({ visible: true });
  const finger = page.getByRole('alertdialog', { name: 'Confirm your fingerprint' });
  await expect(balance).toBeVisible();
  // This is the counterpart to the 31 minutes below: the wallet must stay open after the shorter
  // absence.
  await comeBackAfter(page, 29);
  await expect(balance).toBeVisible();
  // The card's pages lock with the wallet, and are still open after it is unlocked.
  await button(page, 'quorvel® visa® •••• 3307').click();
  const transactions = page.getByText('Recent Transactions');
  await expect(transactions).toBeVisible();

  // The second round turns the clock back, from 60 to 50 minutes ahead. A negative absence must
  // lock the wallet just as a long one does.
  for (const minutes of [31, -10]) {
    await comeBackAfter(page, minutes);
    // The wallet and the card's page are both locked, but the customer must be asked only once.
    await expect(finger).toHaveCount(1);
    await expect(balance).toBeHidden();
    await button(page, 'Touch the sensor').click();
    await expect(balance).toBeVisible();
    await expect(transactions).toBeVisible();
    await expect(finger).toBeHidden();
  }
});

test('a page that was locked is as the customer has left it, and its buttons still work', async ({
  page,
  sandbox,
}) => {
  // Set before the app is opened, so that it applies from the start. The absence of 7 minutes in
  // `lock` is just longer than this.
  sandbox.remoteConfig.enhancedSecurityTimeoutValueInMinutes = 6;
  await signInWithFinger(page, sandbox);
  await openWallet(page);
  await button(page, 'quorvel® visa® •••• 3307').click();
  const seeMore = button(page, 'See More Transactions');
  await seeMore.click();
  await button(page, 'Search Transactions by date').click();
  // Two months have more transactions than fit on the screen.
  for (const _ of ['last month', 'the month before']) await button(page, 'Previous month').click();
  // The spaces and the comma select the first day of a month: "May 1, 2030" matches, but "May 11,
  // 2030" and "May 21, 2030" don't.
  await page.getByRole('button', { name: / 1, / }).click();
  await button(page, 'search').click();
  const dated = page.getByText(/^Transactions from .* 1, /);
  await expect(dated).toBeVisible();
  const field = page.getByRole('searchbox', { name: 'Search Transactions' });
  await field.fill('books');
  await field.press('Enter');
  // Counting starts at zero, so this is the fifth visible match. It has to lie far enough down the
  // list for the list to scroll by 200 pixels.
  const row = page.getByText('NIGHTFERRY BOOKS').filter({ visible: true }).nth(4);
  // A row that isn't rendered has no box and counts as 0.
  const topOfRow = async () => (await row.boundingBox())?.y ?? 0;
  // Scrolling down by 200 moves the row up by the same amount: from 650, for example, to 450.
  const top = (await topOfRow()) - 200;
  await row.hover();
  await page.mouse.wheel(0, 200);
  // The wheel call returns before the scrolling has ended, so the position is polled. The same
  // `top` is compared again after unlocking.
  await expect.poll(topOfRow).toBe(top);

  // Cancelling the dialog leaves the sign-in page open, and Escape closes that page to show the
  // locked one underneath.
  async function lock() {
    await comeBackAfter(page, 7);
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByText('Sign In To Wallet')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('Your wallet is locked').filter({ visible: true })).toBeVisible();
  }
  // Expects the locked page that `lock` ends on, where "Sign In" brings the fingerprint dialog
  // back.
  async function unlock() {
    await button(page, 'Sign In').click();
    await button(page, 'Touch the sensor').click();
  }
  // The listener is added after the transactions have loaded, so the list holds only requests made
  // from here on. It must still be empty once the wallet is locked.
  const aboutCard: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/quorvel-cards/')) aboutCard.push(request.url());
  });
  await lock();
  await expect(row).toBeHidden();
  await expect(field).toBeHidden();
  // The browser's own text search must not find the transactions either. Text that is merely
  // covered by something else could still be found this way.
  expect(await page.evaluate("window.find('NIGHTFERRY')")).toBe(false);
  expect(aboutCard).toEqual([]);
  await unlock();
  await expect(dated).toBeVisible();
  await expect(field).toHaveValue('books');
  // Read once, without polling: the list must already be where it was, not scroll back to its
  // place later.
  expect(await topOfRow()).toBe(top);

  // The customer leaves the search while the wallet is locked.
  await lock();
  // Escape acts on the locked page and closes the search under it. After unlocking, the card's
  // page is in front again and "See More Transactions" can be pressed.
  await page.keyboard.press('Escape');
  await unlock();
  await seeMore.click();
  await expect(page.getByText('Transaction History')).toBeVisible();
});

test('the settings of a card need a fingerprint, but its support page does not', async ({
  page,
  sandbox,
}) => {
  await signInWithFinger(page, sandbox);
  // The fingerprint sign-in isn't kept over a reload, so the card's settings ask for it again.
  await page.reload();
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'QUORVEL® VISA®').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Sign In To Wallet')).toBeVisible();
  // Goes back from the sign-in page to the card's page, which opens without its settings but still
  // offers help.
  await page.goBack();
  await expect(button(page, 'unlink visa')).toHaveCount(0);
  await page.getByText('Get help with your card').click();
  await expect(page.getByText('Online Support Center')).toBeVisible();
  await page.goBack();

  await button(page, 'Sign In').click();
  await button(page, 'Touch the sensor').click();
  await expect(button(page, 'unlink visa')).toBeVisible();
});

test('after a restart the wallet is locked, and a customer who cancels the fingerprint can try again', async ({
  page,
  sandbox,
}) => {
  await signInWithFinger(page, sandbox);
  await page.reload();
  await openWallet(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Sign In To Wallet')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Sign in to manage your card.')).toBeVisible();
  await expect(page.getByText('$412.36')).toBeHidden();

  // Two quick presses must not open two fingerprint dialogs.
  await button(page, 'Sign In').dblclick();
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await button(page, 'Touch the sensor').click();
  await expect(page.getByText('$412.36')).toBeVisible();
});

test('a customer declines enhanced security once, and switches between two cards', async ({
  page,
  sandbox,
}) => {
  // `signInWithFinger` isn't used here, because it turns enhanced security on and the offer to be
  // declined would then have no reason to appear.
  await skipOnboarding(page);
  await comeBackAs(CASEY, page, sandbox);
  await page.goto('/');
  await openWallet(page);
  await button(page, 'No Thanks').click();
  await expect(page.getByText('Enhanced Security')).toHaveCount(0);
  await expect(page.getByText('$412.36')).toBeVisible();
  const toggle = page.getByRole('button', { name: 'toggle between visas' });
  await toggle.click();
  // Playwright presses the middle of a button by default. This presses a point near its left edge
  // instead, and the card must stay the same as before.
  await button(page, 'visa toggle close').click({ position: { x: 5, y: 500 } });
  await expect(toggle).toContainText('••3307');
  await toggle.click();
  // The button's name goes on after the digits, so a pattern is used. Playwright ignores `exact`
  // for patterns.
  await button(page, /^•••• 8852/).click();
  await expect(toggle).toContainText('••8852');
  await expect(page.getByText('$96.20')).toBeVisible();
  await expect(page.getByText('$412.36')).toBeHidden();
});

test.describe('at the till', () => {
  // Phones are at least this sharp. The thinnest bars are 1.5 points wide.
  test.use({ deviceScaleFactor: 2 });

  test('two taps open a barcode that the till can read', async ({ page, sandbox }) => {
    await skipOnboarding(page);
    await comeBackAs('flynn.fuller', page, sandbox);
    await page.goto('/');
    await openWallet(page);
    const hint = page.getByText('Tap to Scan Your Digital Rewards and Gift Cards In-Store');
    await expect(hint).toBeVisible();
    await button(page, 'Show digital rewards barcode').click();
    const barcode = page.getByLabel('Barcode', { exact: true }).first();
    // A failed reading becomes text through `String`, which doesn't match, so the poll tries again
    // instead of ending the test. A good reading has 19 digits: the six given here and 13 more.
    await expect.poll(() => readBarcode(barcode).catch(String)).toMatch(/^600649\d{13}$/);

    await button(page, 'Close Wallet Rewards Sheet').click();
    await expect(barcode).toBeHidden();
    // The hint was visible before the barcode was opened and must not return after it is closed.
    await expect(hint).toBeHidden();
  });
});
