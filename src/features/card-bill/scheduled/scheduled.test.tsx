/*
 * Runs the scheduled payment screens and operations against a sandbox bank whose requests can be
 * made to fail, get lost or come late. Most checks compare two sides: what the app shows, from its
 * store or on screen, and what the bank holds. Each test starts signed in, with one payment at the
 * bank that the app has already loaded. Changes made directly to the bank's card stand for another
 * phone, as the app hears of them only with its next read.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { selectToast } from '@/core/messages/toasts';
import { dispatch } from '@/core/store/store';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { makeLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { ignoreOpenQuestions } from '@/ui/sheets/confirm';
import { bank, NO_AUTO_PAY } from '../../../../sandbox/bank/bank';
import { cancelPendingPayment, changePayment, getPendingPayments } from '../operations';
import { selectChangeAPaymentError, selectPendingPaymentDetails } from '../selectors';
import { WalletEditPaymentScreen } from './WalletEditPaymentScreen';
import { WalletPaymentDetailsScreen } from './WalletPaymentDetailsScreen';
import { WalletScheduledPaymentsScreen } from './WalletScheduledPaymentsScreen';

shortenWaits();
const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
/**
 * Differs from PAYMENT only in its date, so a test can tell from the date alone whether the change
 * took effect.
 */
const change = { ...PAYMENT, effectiveDate: '2099-01-20' };
let app: ReturnType<typeof testApp>;

/**
 * A function, so that it looks up the bank's card in the current sandbox world at each call
 * instead of holding on to an old one.
 */
const card = () => bank(sandbox().world)[0]?.cards[0];
/**
 * The app's view of the payment, in contrast to card(), which gives the bank's. It is null once
 * the app knows that nothing is scheduled.
 */
const shown = () => selectPendingPaymentDetails(app.store.getState(), CARD);

// The order counts: the app and the session come first, then the payment is put into the bank, and
// only then is it loaded. Otherwise the store would start without it.
beforeEach(async () => {
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
  await dispatch(getPendingPayments({ payload: CARD }));
});

test('shows a changed payment before the bank lists it', async () => {
  // The list keeps failing, so January 20 can't have come from a reload; it must stem from the
  // accepted change itself.
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 9 });
  await dispatch(changePayment({ payload: change })).unwrap();
  await app.rest();
  expect(shown()).toMatchObject({
    paymentDate: 'January 20',
    paymentAccountLabel: 'Ridgeport Savings Bank ••6630',
    updatable: true,
  });
});

test.each([
  ['answer', 0, '2099-01-20', ''],
  ['request', 0, '2099-01-15', 'connection'],
  ['answer', 4, '2099-01-20', ''],
] as const)(
  'checks the result when the %s of a change is lost; after %i more failures: %s, %s',
  async (...lost) => {
    const [drop, times, day, told] = lost;
    // If the answer is dropped, the bank has already made the change and holds the 20th. If the
    // request is dropped, it still holds the 15th and the shopper is told about the connection.
    sandbox().trouble({ path: PATH, method: 'PUT', drop });
    // With 4, the reads that check the result fail as well at first, and the app has to keep
    // trying until one succeeds.
    if (times) sandbox().trouble({ path: PATH, method: 'GET', status: 500, times });
    await dispatch(changePayment({ payload: change }));
    await app.rest();
    expect(selectChangeAPaymentError(app.store.getState(), CARD) ?? '').toContain(told);
    expect(card()?.payment?.effectiveDate).toBe(day);
    // The app must end up with the bank's date in each case, whichever message was lost.
    expect(shown()?.paymentDate).toBe(getFormattedDate(day, 'MMMM D'));
  },
);

test('recognizes a changed payment that the bank has moved to a business day', async () => {
  sandbox().trouble({ path: PATH, method: 'PUT', drop: 'answer' });
  // The bank lists the 22nd although the 20th was asked for. An exact comparison of dates would
  // take this for a different payment and the change for a failed one.
  const move = ([payment]: object[]) => [{ ...payment, effectiveDate: '2099-01-22' }];
  sandbox().trouble({ path: PATH, method: 'GET', rewrite: move as () => unknown, times: 9 });
  await dispatch(changePayment({ payload: change })).unwrap();
  await app.rest();
  expect(shown()?.paymentDate).toBe('January 22');
});

test('reports an error when the payment to cancel was already made', async () => {
  // Removes the payment at the bank only. The store still has it, so the cancellation starts from
  // an outdated view.
  Object.assign(card() ?? {}, { payment: undefined });
  await expect(dispatch(cancelPendingPayment({ payload: CARD })).unwrap()).rejects.toBeDefined();
  await app.rest();
  expect(shown()).toBeNull();
});

test('finds out that a payment was canceled when the response is lost', async () => {
  sandbox().trouble({ path: PATH, method: 'DELETE', drop: 'answer' });
  // `unwrap` would throw if the lost answer counted as a failure, so this line also checks that
  // the cancellation resolves as done.
  await dispatch(cancelPendingPayment({ payload: CARD })).unwrap();
  expect(shown()).toBeNull();
});

test('doesn’t show a payment as surely scheduled while its cancellation is in doubt', async () => {
  drawScreens(app.store, { Scheduled: WalletScheduledPaymentsScreen }, { cardId: CARD });
  await act(app.rest);
  screen.getByText('$35.00');
  // While the outcome is open, the payment is hidden and the doubt is shown. Trying again reads
  // the list, where the payment still stands, so amount and doubt then appear together. Once the
  // trouble is cleared, the payment goes away.
  makeLate(sandbox(), PATH, 'DELETE');
  const onSuccess = vi.fn();
  dispatch(cancelPendingPayment({ payload: CARD, onSuccess }));
  await screen.findByText(/could not confirm/);
  expect(screen.queryByText('$35.00')).toBeNull();
  press('Try Again');
  await screen.findByText('$35.00');
  screen.getByText(/could not confirm/);
  sandbox().clearTrouble();
  await screen.findByText(/No Scheduled/);
  // The late outcome is reported once, despite the reload in between.
  expect(onSuccess).toHaveBeenCalledOnce();
});

test('shows two equal payments once each, also after one of them was changed', async () => {
  // `flat` joins the bank's list and one more copy into a single list, so [[A], B] becomes [A, B].
  // The copy is added to each read and stays at $35.00.
  const rewrite = (payments: unknown) => [payments, SCHEDULED_PAYMENT].flat();
  sandbox().trouble({ path: PATH, method: 'GET', rewrite, times: 99 });
  await dispatch(getPendingPayments({ payload: CARD }));
  drawScreens(app.store, { Scheduled: WalletScheduledPaymentsScreen }, { cardId: CARD });
  await act(app.rest);
  const amounts = () => screen.getAllByText(/^\$/).map((amount) => amount.textContent);
  expect(amounts()).toEqual(['$35.00', '$35.00']);
  await act(() => dispatch(changePayment({ payload: { ...PAYMENT, amount: 50 } })));
  await act(app.rest);
  // Only the changed payment moves to $50.00. Matching payments by their content alone could
  // change both or merge them into one.
  expect(amounts()).toEqual(['$50.00', '$35.00']);
});

/**
 * Takes the last match in document order if several buttons have the same name.
 */
const press = (name: string) =>
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as HTMLElement);

/** Another phone changes or cancels the payment after this one has shown it. */
async function openBeforeOtherChanges(page: ComponentType, payment?: typeof SCHEDULED_PAYMENT) {
  // The empty Wallet screen lies beneath the page, so there is a screen to return to when the page
  // closes.
  drawScreens(app.store, { Wallet: () => null, Page: page });
  act(() => navigation.navigate('Page', { cardId: CARD, editOption: 'date' }));
  await act(app.rest);
  // Comes after the app has settled, so the page shows the old payment while the bank already has
  // the new one. Without a payment argument, the bank has none left.
  Object.assign(card() ?? {}, { payment });
}

test('asks again before it cancels a payment that another phone has changed', async () => {
  await openBeforeOtherChanges(WalletPaymentDetailsScreen, { ...SCHEDULED_PAYMENT, amount: 400 });
  press('Cancel Payment');
  // The first question still names the old amount, since the page hasn't read the bank again yet.
  screen.getByText(/delete this scheduled payment\?\s+\$35.00 on January 15 from Ridgeport/);
  press('Yes');
  await act(app.rest);
  screen.getByText(/It is now \$400.00 on January 15 from Ridgeport/);
  screen.getByText('$400.00');
  // The first "Yes" only led to the second question. The bank keeps the payment until that one is
  // answered too.
  expect(card()?.payment?.amount).toBe(400);
  press('Yes');
  await act(app.rest);
  expect(card()?.payment).toBeUndefined();
});

test('a new date never brings back the amount from before another phone changed it', async () => {
  await openBeforeOtherChanges(WalletEditPaymentScreen, { ...SCHEDULED_PAYMENT, amount: 400 });
  fireEvent.click(screen.getByRole('radio', { name: /Today/ }));
  press('Continue');
  await act(app.rest);
  screen.getByText(/You would now pay \$400.00/);
  // Before "Submit", the bank still has the other phone's amount and the old date, so nothing was
  // sent while the question was open. Afterwards only the date differs.
  expect(card()?.payment).toMatchObject({ amount: 400, effectiveDate: '2099-01-15' });
  press('Submit');
  await act(app.rest);
  expect(card()?.payment).toMatchObject({ amount: 400, effectiveDate: dayAsSent(new Date()) });
});

// In the first case the bank has no payment left; in the second it is unchanged but can't be read.
// Neither may lead to a cancellation, so the bank must hold at the end just what it held before.
test.each([
  ['says that a payment was canceled elsewhere', undefined, () => {}, 'no longer scheduled'],
  [
    'cancels nothing if it can’t check the payment',
    SCHEDULED_PAYMENT,
    () => sandbox().trouble({ path: PATH, method: 'GET', status: 500 }),
    'Nothing was sent',
  ],
])('%s', async (_, payment, makeTrouble, told) => {
  await openBeforeOtherChanges(WalletPaymentDetailsScreen, payment);
  // Set up only after the page has opened; earlier, the page's own load could use up the failure
  // meant for the check.
  makeTrouble();
  press('Cancel Payment');
  press('Yes');
  await act(app.rest);
  screen.getByText(new RegExp(told));
  expect(card()?.payment).toEqual(payment);
});

/** Another phone turns AutoPay off after this one has shown it. */
async function openAutoPayBeforeItEnds() {
  const autoPay = { ...NO_AUTO_PAY, status: 'ENROLLED', fundingAccountIdentifier: 'fa-1' };
  Object.assign(card() ?? {}, { autoPay });
  const params = { cardId: CARD, isAutoPay: true };
  drawScreens(app.store, { Details: WalletPaymentDetailsScreen }, params);
  await act(app.rest);
  // The page has drawn AutoPay as enrolled by now, so its buttons are still there to press when
  // the bank already has it off.
  Object.assign(card() ?? {}, { autoPay: NO_AUTO_PAY });
}

test.each(['Cancel AutoPay', 'Skip Next AutoPayment'])(
  '%s: shows that another phone has turned AutoPay off',
  async (button) => {
    await openAutoPayBeforeItEnds();
    press(button);
    await act(app.rest);
    screen.getByText(/AutoPay\s+Is Off/);
    expect(screen.queryByRole('button', { name: button })).toBeNull();
    // What the shopper wanted is already the case, so the page shows the new state without an
    // alert or toast.
    expect(screen.queryByRole('alert')).toBeNull();
    expect(selectToast(app.store.getState())).toBeNull();
  },
);

test.each([204, 500])(
  'reports a refused cancellation of AutoPay if the settings then load with status %i',
  async (status) => {
    await openAutoPayBeforeItEnds();
    // Added after the page has loaded, so the buttons come from good settings and only later
    // requests meet the trouble.
    sandbox().trouble({ path: '/v5/*/automatic-payment-configuration', status, times: 9 });
    press('Cancel AutoPay');
    await act(app.rest);
    expect(selectToast(app.store.getState())?.message).toMatch(/^Error accessing/);
  },
);

test('shows the scheduled payment although the AutoPay settings don’t load', async () => {
  const path = `/v5/quorvel-cards/${CARD}/automatic-payment-configuration`;
  // Only the AutoPay settings fail here. The payment is read from another path, so it must appear
  // next to the message about the settings.
  sandbox().trouble({ path, status: 500, times: 9 });
  drawScreens(app.store, { Payments: WalletScheduledPaymentsScreen }, { cardId: CARD });
  await act(app.rest);
  screen.getByText('$35.00');
  screen.getByText('Your AutoPay settings didn’t load.');
});

test('shows "No Scheduled Payments" only once the bank has said so', async () => {
  Object.assign(card() ?? {}, { payment: undefined });
  // The payments load, but the settings fail, so the app can't yet know that nothing is scheduled.
  // After the retry both answers are in, and the notice may appear.
  sandbox().trouble({
    path: `/v5/quorvel-cards/${CARD}/automatic-payment-configuration`,
    status: 500,
  });
  drawScreens(app.store, { Scheduled: WalletScheduledPaymentsScreen }, { cardId: CARD });
  await act(app.rest);
  expect(screen.queryByText(/No Scheduled/)).toBeNull();
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  screen.getByText(/No Scheduled/);
});

test.each([
  [
    'date',
    /Select a Payment Date/,
    'Select Date',
    () => {
      // In the next month the 20th is always still ahead, whatever day the test runs on. The month
      // varies, so the expected date is matched by its ending only.
      press('Next month');
      fireEvent.click(screen.getByRole('button', { name: / 20, / }));
    },
    { effectiveDate: expect.stringMatching(/-20$/) },
  ],
  [
    'amount',
    /Custom Amount/,
    'Continue',
    () => fireEvent.change(screen.getByLabelText('Payment Amount'), { target: { value: '50.25' } }),
    { amount: 50.25 },
  ],
])('keeps the chosen %s if a change fails, for the next try', async (...edit) => {
  // The parts are the option to edit, the radio button for an own entry, the button that submits,
  // the way to make the entry, and what should differ at the bank.
  const [editOption, other, button, choose, changed] = edit;
  await dispatch(getCardAccountsForCustomer());
  drawScreens(app.store, { Wallet: () => null, Edit: WalletEditPaymentScreen });
  act(() => navigation.navigate('Edit', { cardId: CARD, editOption }));
  await act(app.rest);
  fireEvent.click(screen.getByRole('radio', { name: other }));
  choose();
  sandbox().trouble({ path: PATH, method: 'PUT', status: 500 });
  press(button);
  await screen.findByText(/Something went wrong/);
  expect(card()?.payment).toEqual(SCHEDULED_PAYMENT);
  // Presses again without repeating choose(), so this passes only if the form has kept the entry
  // through the failure.
  press(button);
  await vi.waitFor(() => expect(card()?.payment).toEqual({ ...SCHEDULED_PAYMENT, ...changed }));
  await act(app.rest);
});

test('can reload the bank accounts when choosing another one for a payment', async () => {
  // The list of accounts fails at first, and "Try Again" has to load it without leaving the form.
  sandbox().trouble({ path: '/v5/quorvel-cards/funding-accounts', status: 500 });
  const edited = { cardId: CARD, editOption: 'account' };
  drawScreens(app.store, { Edit: WalletEditPaymentScreen }, edited);
  await act(app.rest);
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  screen.getByText('Ridgeport Savings Bank ••6630');
});

test('doesn’t show an error about one card on the page of another', async () => {
  // The refusal belongs to the first card. The page then opens for a different one, where its
  // title must not show up.
  sandbox().trouble({ path: PATH, method: 'DELETE', status: 409, body: { title: 'Too late' } });
  await dispatch(cancelPendingPayment({ payload: CARD }));
  await app.rest();
  drawScreens(app.store, { Details: WalletPaymentDetailsScreen }, { cardId: 'card-8852' });
  await act(app.rest);
  expect(screen.queryByText('Too late')).toBeNull();
});

test('doesn’t show a changed payment after the wallet was locked during the check', async () => {
  await openBeforeOtherChanges(WalletPaymentDetailsScreen, { ...SCHEDULED_PAYMENT, amount: 400 });
  press('Cancel Payment');
  press('Yes');
  // Runs right after "Yes", while the payment is still being checked. The changed amount would
  // normally lead to a second question, but that must not open now, and the cancellation is
  // dropped: the bank keeps its 400.
  ignoreOpenQuestions();
  await act(app.rest);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  screen.getByText(/Nothing was sent/);
  expect(card()?.payment?.amount).toBe(400);
});
