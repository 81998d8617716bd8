/*
 * Drives a card's payment and AutoPay pages in a browser against a sandbox bank, and compares what
 * the page says with what the bank has stored. The hook below leaves each test on the same card's
 * page, where the steps of a flow begin. Small helpers act on visible controls, because hidden
 * steps stay in the page and would match too. Tests that break the network set up the trouble just
 * before "Submit" and watch the requests from there, so that they can tell a repeated tap from a
 * repeated payment.
 */
import type { Page } from '@playwright/test';
import { bank } from '../sandbox/bank/bank';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, openAs, skipOnboarding, test } from './app';

const CARD = 'card-3307';

// Fixes the day boundary of the browser, whatever zone the machine runs in. Expected dates are
// therefore worked out inside the page, not in the test process.
test.use({ timezoneId: 'America/Los_Angeles' });

// The customer's state is prepared before `goto`, so the first load already has it. "No Thanks"
// has to be tapped before the card: its click waits for that offer, and the hook fails if the
// offer doesn't come.
test.beforeEach(async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await tap(page, 'No Thanks');
  await tap(page, 'quorvel® visa® •••• 3307');
});

/** The card as stored by the bank. */
const storedCard = ({ world }: Sandbox) => bank(world)[0]?.cards.find(({ id }) => id === CARD);

// All steps of a flow are on the page at once, but only the current one is visible.
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * The click waits for the button to appear, so steps can follow one another without waits between
 * them. Two visible buttons of the same name make it fail instead of picking one.
 */
const tap = (page: Page, name: string) => button(page, name).click();
/**
 * A string matches part of the label here, regardless of case, unlike in `button`.
 */
const choose = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true }).click();
/**
 * The match is exact, so "Amount" and "Amount:" are different controls: the colon is used while a
 * payment or AutoPay is being set up, the plain form on a scheduled payment.
 */
const edit = (page: Page, what: string) =>
  page.getByLabel(`Edit ${what}`, { exact: true }).filter({ visible: true }).click();

/** Starts a payment of the smallest amount, up to the choice of the day. */
async function startPayment(page: Page) {
  await tap(page, 'Make a Payment');
  await choose(page, /Minimum payment/);
  await tap(page, 'Continue');
}

/** Returns a list that receives the method of each further request for payments. */
function watchPayments(page: Page): string[] {
  // The caller gets this very array and the listener keeps filling it, so it must be read after
  // the steps of interest. Requests sent before the call are missing from it.
  const sent: string[] = [];
  page.on('request', (request) => {
    // Reads of the payments go to the same address and are recorded too, which is why callers
    // filter for POST.
    if (request.url().endsWith('/payments')) sent.push(request.method());
  });
  return sent;
}

/** Opens the card's scheduled payment from the wallet. */
async function openScheduled(page: Page, row: string | RegExp) {
  // Starting from the tab makes this work after a flow has been closed as well as after a reload.
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await tap(page, 'quorvel® visa® •••• 3307');
  // The exact name makes this a check as well: it fails unless one single item is scheduled, be it
  // a payment or AutoPay.
  await tap(page, 'Scheduled Payments (1)');
  await page.getByRole('button', { name: row }).filter({ visible: true }).click();
}

/**
 * Needs the choice of the payment method on screen, and leaves the new account selected there,
 * without continuing.
 */
async function addBankAccount(page: Page) {
  await choose(page, /add payment method/);
  await choose(page, /Savings/);
  await page.getByLabel('Routing Number').fill('021000021');
  // Without `exact`, this would also match "Confirm Account Number".
  await page.getByLabel('Account Number', { exact: true }).fill('55501234');
  await page.getByLabel('Confirm Account Number').fill('55501234');
  await tap(page, 'Save');
  // The saved account is recognised by its last four digits: 55501234 is listed with 1234.
  await choose(page, /1234/);
}

test('a payment whose response is lost is made only once, and can be changed and cancelled', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await startPayment(page);
  await choose(page, /Select a Payment Date/);
  // A day in the next month lies ahead whatever today's date is; the 15th of this month may have
  // passed.
  await tap(page, 'Next month');
  // The spaces and the comma keep the pattern from matching a 15 inside a longer number.
  await page.getByRole('button', { name: / 15, / }).click();
  await tap(page, 'Select Date');
  await addBankAccount(page);
  // The second tap lands where "Submit" appears.
  await button(page, 'Continue').dblclick();
  // Finding this control shows that the second tap did not submit: the details are still open for
  // editing.
  await edit(page, 'Amount:');
  await choose(page, /Custom Amount/);
  await page.getByRole('textbox', { name: 'Payment Amount' }).fill('50.25');
  await tap(page, 'Continue');
  await expect(page.getByText('$50.25')).toBeVisible();
  // Escape must ask before it throws the entries away, and "Stay Here" must keep them for the
  // submission below.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay Here' }).click();

  const sent = watchPayments(page);
  // The bank does make the payment, but its response is lost. The delay keeps the request pending
  // while the second click, Escape and the back button try to disturb it.
  sandbox.trouble({ path: '/v5/*/payments', method: 'POST', delay: 3000, drop: 'answer' });
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await page.keyboard.press('Escape');
  await page.getByLabel('go back to previous screen').click();
  await expect(page.getByText('Payment Scheduled')).toBeVisible();
  // Emptied in place because the array belongs to the fixture; the lost response is expected to
  // leave errors in it.
  consoleErrors.length = 0;
  expect(sent.filter((method) => method === 'POST')).toHaveLength(1);
  // Without a stored payment both values are undefined, so the expectations fail with a readable
  // message instead of a TypeError here.
  const { amount, effectiveDate } = storedCard(sandbox)?.payment ?? {};
  expect(amount).toBe(50.25);
  expect(effectiveDate).toMatch(/-15$/);
  // The second tap lands on the tabs.
  await button(page, 'Close').dblclick();
  await expect(page.getByRole('tab', { name: 'Wallet', selected: true })).toBeVisible();

  await openScheduled(page, /50\.25/);
  await edit(page, 'Payment Date');
  await choose(page, /Today/);
  await tap(page, 'Continue');
  await expect(page.getByText('Payment Updated')).toBeVisible();
  // The Swedish format is year-month-day, as the bank stores it, in the page's own zone.
  // `toISOString` would give the UTC day: at 17:00 in a Los Angeles winter that is already
  // tomorrow.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  // Only the date was edited, so the amount has to survive the update.
  expect(storedCard(sandbox)?.payment).toMatchObject({ amount: 50.25, effectiveDate: today });

  await tap(page, 'Cancel Payment');
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Successfully canceled payment')).toBeVisible();
  expect(storedCard(sandbox)?.payment).toBeUndefined();
});

test('a payment for "Today" is made on the new day if the page stays open over midnight', async ({
  page,
  sandbox,
}) => {
  // Installed before the flow starts, so that the dates and timers it uses follow the clock that
  // is moved below.
  await page.clock.install();
  await startPayment(page);
  await choose(page, /Today/);
  // `setHours(24, …)` moves the date to the coming local midnight and returns it in milliseconds.
  // At 23:00 the difference is 3,600,000.
  const untilMidnight = await page.evaluate(() => new Date().setHours(24, 0, 0, 0) - Date.now());
  await page.clock.fastForward(untilMidnight);
  // Read after the jump, so both strings name the new day: one as the page shows it, one as the
  // bank stores it.
  const [day, sent] = await page.evaluate(() => [
    new Date().toLocaleDateString('en-US', { dateStyle: 'medium' }),
    new Date().toLocaleDateString('sv'),
  ]);
  // "Today" was chosen before midnight, yet its label has to move on to the new date.
  await expect(page.getByText(`Today, ${day}`)).toBeVisible();
  await tap(page, 'Continue');
  await choose(page, /Ridgeport/);
  await tap(page, 'Continue');
  await tap(page, 'Submit');
  await expect(page.getByText('Payment Scheduled')).toBeVisible();
  expect(storedCard(sandbox)?.payment?.effectiveDate).toBe(sent);
});

test('a payment that the bank makes late is sent only once, and shown wherever the shopper is', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await startPayment(page);
  await choose(page, /Today/);
  await tap(page, 'Continue');
  await choose(page, /Ridgeport/);
  await tap(page, 'Continue');

  // Installed late, because only the waiting below needs a clock that can be hurried.
  await page.clock.install();
  const waitFor = (text: string) =>
    expect(async () => {
      // Each attempt moves the page one second ahead and then looks for 50 ms, so minutes of the
      // app's waiting pass in a few real seconds.
      await page.clock.runFor(1000);
      await expect(page.getByText(text).filter({ visible: true })).toBeVisible({ timeout: 50 });
    }).toPass({ intervals: [0] });
  const sent = watchPayments(page);
  // The lateness far exceeds the test's own running time, so the payment stays unconfirmed until
  // the trouble is cleared.
  sandbox.trouble({ path: '/v5/*/payments', method: 'POST', late: 600_000 });
  await tap(page, 'Submit');
  await waitFor('We could not confirm your payment.');
  // This second "Submit" has to resume the check on the first payment. The old alert must go
  // meanwhile, or the next wait would find the earlier message at once.
  await tap(page, 'Submit');
  await expect(page.getByRole('alert')).toBeHidden();
  await waitFor('We could not confirm your payment.');
  await page.getByLabel('go back to previous screen').filter({ visible: true }).click();
  await tap(page, 'Scheduled Payments');
  await waitFor('We’ll keep checking.');
  sandbox.clearTrouble();
  // The news has to arrive on this page too, although the payment was submitted from another one.
  await waitFor('Your bill payment of $35.00 is scheduled.');
  await expect(page.getByRole('button', { name: /One-time Payment/ })).toBeVisible();
  expect(sent.filter((method) => method === 'POST')).toHaveLength(1);
  consoleErrors.length = 0;
});

test('a payment that another phone has changed is shown again before it is cancelled', async ({
  page,
  sandbox,
  browser,
}) => {
  // The date is far enough ahead to count as a coming payment whenever the test runs.
  const payment = { amount: 35, effectiveDate: '2099-01-15', fundingAccountIdentifier: 'fa-1' };
  // Changes the bank's own card object. The page loaded that card before the payment existed,
  // hence the reload.
  Object.assign(storedCard(sandbox) ?? {}, { payment });
  await page.reload();
  await openScheduled(page, /35/);

  // A new context shares no storage or session with the first page, so it acts as a second device.
  const other = await (await browser.newContext()).newPage();
  await openAs('casey.cardwell', other, sandbox);
  await openScheduled(other, /35/);
  await edit(other, 'Amount');
  await choose(other, /Custom Amount/);
  await other.getByRole('textbox', { name: 'Payment Amount' }).fill('400');
  await tap(other, 'Continue');
  await expect(other.getByText('Payment Updated')).toBeVisible();

  await tap(page, 'Cancel Payment');
  // The first page still believes in $35, so this "Yes" must not cancel: the app has to show the
  // new amount and ask again.
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText(/It is now \$400\.00/)).toBeVisible();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(page.getByText('$400.00').filter({ visible: true })).toBeVisible();
  expect(storedCard(sandbox)?.payment?.amount).toBe(400);
});

// Follows one enrollment through the bank's states: PENDING_ENROLLMENT, ENROLLED, ON_HOLD,
// NOT_ENROLLED. Each part relies on the state that the one before has left.
test('AutoPay is set up, changed, skipped once and cancelled', async ({ page, sandbox }) => {
  // Waits for the terms that belong to the request, so a flow that shows the wrong ones fails
  // before anything is sent.
  async function submit(disclosure: string) {
    await expect(page.getByText(disclosure)).toBeVisible();
    await tap(page, 'Submit');
  }
  async function accept() {
    await page.getByRole('checkbox').click();
    await tap(page, 'Continue');
  }
  await tap(page, 'Setup AutoPay');
  await choose(page, /whole balance/);
  await tap(page, 'Continue');
  await addBankAccount(page);
  await tap(page, 'Continue');
  await accept();
  await submit('Enrollment Timing:');
  await expect(page.getByText('Your AutoPay Enrollment Request is being processed')).toBeVisible();
  await tap(page, 'Close');
  // A function, so that each expectation reads the bank's present state and not an earlier object.
  const autoPay = () => storedCard(sandbox)?.autoPay;
  expect(autoPay()).toMatchObject({ status: 'PENDING_ENROLLMENT', paymentType: 'FULL_BALANCE' });

  await openScheduled(page, /^AutoPay/);
  await tap(page, 'Manage AutoPay');
  await edit(page, 'Amount:');
  await choose(page, /same amount each month/);
  await page.getByLabel('Monthly Autopay Amount').fill('75');
  await tap(page, 'Continue');
  await tap(page, 'Update');
  await accept();
  await submit('Change Amount Timing:');
  await expect(page.getByText('Successfully updated your AutoPay settings')).toBeVisible();
  expect(autoPay()).toMatchObject({ status: 'ENROLLED', paymentType: 'SET_AMOUNT', amount: 75 });

  await openScheduled(page, /^AutoPay/);
  await tap(page, 'Skip Next AutoPayment');
  await submit('Only the next payment will be skipped.');
  await expect(page.getByText('submitted your Skip Next AutoPayment Request')).toBeVisible();
  expect(autoPay()?.status).toBe('ON_HOLD');

  await openScheduled(page, /^AutoPay/);
  await tap(page, 'Cancel AutoPay');
  await submit('Your change takes effect on the next due date.');
  await expect(page.getByText('submitted your Cancel AutoPay Request')).toBeVisible();
  expect(autoPay()?.status).toBe('NOT_ENROLLED');
});
