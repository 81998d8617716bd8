/*
 * Runs the payment screens against the sandbox bank while the clock moves from 23:58 on July 14 to
 * 00:02 on July 15. Each test chooses "Today" before midnight and then checks the date that
 * reaches the bank. The setup signs in and loads the card and its funding accounts into the store
 * before a screen is drawn. Results are read from the sandbox's own card, so they show what was
 * really sent, not what the app displays.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dispatch } from '@/core/store/store';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { bank } from '../../../../sandbox/bank/bank';
import { getFundingAccounts, getPendingPayments } from '../operations';
import { VisaPaymentModalScreen } from '../paying/VisaPaymentModalScreen';
import { WalletEditPaymentScreen } from '../scheduled/WalletEditPaymentScreen';

const sandbox = testSandbox();
const CARD = 'card-3307';
let app: ReturnType<typeof testApp>;

/**
 * Looks the card up anew on each call, so that assertions see the bank's current state.
 */
const card = () => bank(sandbox().world)[0]?.cards[0];
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const choose = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));

/** Starts in the evening of July 14. */
beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(2027, 6, 14, 23, 58));
  // Removes a payment that an earlier test may have scheduled, so that the first test starts
  // without one.
  Object.assign(card() ?? {}, { payment: undefined });
  app = testApp();
  await signIn();
  await dispatch(getCardAccountsForCustomer());
  await dispatch(getFundingAccounts());
  await app.rest();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The parameter hides the testing library's `screen` inside this function. The navigator has to be
 * drawn before `navigate` is called, and the last step waits for the loading that opening the
 * screen starts.
 */
async function open(screen: typeof VisaPaymentModalScreen, params?: object) {
  drawScreens(app.store, { Wallet: () => null, Card: screen });
  act(() => navigation.navigate('Card', { cardId: CARD, ...params }));
  await act(app.rest);
}
/**
 * Only changes what `Date` returns. No timer fires and no event is sent, so a drawn screen isn't
 * told that the day has changed.
 */
const passMidnight = () => vi.setSystemTime(new Date(2027, 6, 15, 0, 2));

test('asks before a payment for "today" is made on the next day', async () => {
  await open(VisaPaymentModalScreen);
  choose(/Minimum payment/);
  press('Continue');
  choose(/Today/);
  press('Continue');
  choose(/Ridgeport/);
  press('Continue');
  screen.getByText('July 14');
  passMidnight();
  press('Submit');
  await act(app.rest);
  // The first "Submit" must not have sent anything, because the shopper has seen July 14 and not
  // July 15.
  expect(card()?.payment).toBeUndefined();

  screen.getByText(/^The day you chose has passed. You would now pay .* on July 15 /);
  // The payment screen has a "Submit" button too, so the last one is taken, which belongs to the
  // question.
  fireEvent.click(screen.getAllByRole('button', { name: 'Submit' }).at(-1) as Element);
  await act(app.rest);
  expect(card()?.payment?.effectiveDate).toBe('2027-07-15');
});

test('offers the new day when the shopper returns after midnight', async () => {
  const payment = { amount: 35, effectiveDate: '2027-07-20', fundingAccountIdentifier: 'fa-1' };
  Object.assign(card() ?? {}, { payment });
  // The screen edits a payment from the store, so the one just put into the bank has to be read
  // first.
  await dispatch(getPendingPayments({ payload: CARD }));
  await open(WalletEditPaymentScreen, { editOption: 'date' });
  choose(/Today, Jul 14/);
  passMidnight();
  // Stands for the shopper coming back to the app. Without this event, the screen would have no
  // reason to look at the clock again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  // Throws unless the option is both renamed and still selected: the choice means "today", not
  // July 14.
  screen.getByRole('radio', { name: /Today, Jul 15/, checked: true });
  press('Continue');
  await act(app.rest);
  expect(card()?.payment?.effectiveDate).toBe('2027-07-15');
});

test('asks before a scheduled payment is moved to the next day', async () => {
  const payment = { amount: 35, effectiveDate: '2027-07-20', fundingAccountIdentifier: 'fa-1' };
  Object.assign(card() ?? {}, { payment });
  await dispatch(getPendingPayments({ payload: CARD }));
  await open(WalletEditPaymentScreen, { editOption: 'date' });
  choose(/Today/);
  // Unlike in the test above, no `visibilitychange` follows, so the screen still offers July 14
  // when "Continue" is pressed.
  passMidnight();
  press('Continue');
  await act(app.rest);
  // The bank keeps July 20 until the shopper has confirmed the move to July 15.
  expect(card()?.payment?.effectiveDate).toBe('2027-07-20');
  press('Submit');
  await act(app.rest);
  expect(card()?.payment?.effectiveDate).toBe('2027-07-15');
});
