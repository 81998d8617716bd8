/*
 * Tests the payment screen against the sandbox bank. The tests change the bank's data directly,
 * sign in, draw the screen and then read what the shopper would see. The order matters: what the
 * bank holds when data is loaded decides what the screen offers, and a later change shows whether
 * submitting notices it. Several tests use two cards to prove that one card's payment or error
 * doesn't appear on the other's page.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { testApp } from '@/testing/app';
import { PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { KeptPage } from '@/ui/screens/KeptPage';
import { bank } from '../../../../sandbox/bank/bank';
import { getFundingAccounts, getPendingPayments, makePayment } from '../operations';
import { VisaPaymentModalScreen } from './VisaPaymentModalScreen';

const sandbox = testSandbox();

test('says that the payment is scheduled when the page is opened again', async () => {
  const { store, rest } = testApp();
  await signIn();
  // Paid before the screen is drawn, so the card's payment is already in the store when the first
  // step is chosen.
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-3307' });
  await act(rest);
  screen.getByRole('heading', { name: 'Payment Scheduled' });
  screen.getByText(/January 15, 2099/);
});

test('shows the day of this card’s payment after another card was paid', async () => {
  const payment = { amount: 20, effectiveDate: '2099-02-20', fundingAccountIdentifier: 'fa-1' };
  // Changes the sandbox's own card object. If there were no such card, the change would go to the
  // spare object and the date below would not be found.
  Object.assign(bank(sandbox().world)[0]?.cards[1] ?? {}, { payment });
  const { store, rest } = testApp();
  await signIn();
  // This card's payment is loaded first and the other card is paid afterwards. A screen that
  // showed the latest payment of any card would say January 15 instead of February 20.
  await dispatch(getPendingPayments({ payload: 'card-8852' }));
  await dispatch(makePayment({ payload: PAYMENT }));
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-8852' });
  await act(rest);
  screen.getByText(/February 20, 2099/);
});

/**
 * Does nothing until LockablePage is mounted, whose effect replaces it with the real setter. Tests
 * can then hide and show the page from outside.
 */
let setIsLocked = (_: boolean) => {};

function LockablePage() {
  const [isLocked, setState] = useState(false);
  useEffect(() => {
    setIsLocked = setState;
  }, []);
  return (
    <KeptPage isHidden={isLocked}>
      <VisaPaymentModalScreen />
    </KeptPage>
  );
}

test('still shows that a payment failed after the wallet was locked meanwhile', async () => {
  const { store, rest } = testApp();
  await signIn();
  drawScreens(store, { Pay: LockablePage }, { cardId: 'card-3307' });
  await act(rest);
  act(() => setIsLocked(true));
  // Set after the page was drawn and hidden, so that the payment fails while the shopper can't see
  // it.
  sandbox().trouble({ path: '/v5/*/payments', method: 'POST', status: 400 });
  await act(async () => {
    await dispatch(makePayment({ payload: { ...PAYMENT, amount: 36 } }));
  });
  act(() => setIsLocked(false));
  await act(rest);
  screen.getByText(/Something went wrong/);
});

test('shows no error about another card', async () => {
  const { store, rest } = testApp();
  await signIn();
  // With a scheduled payment the screen would open at the confirmation, where the missing error
  // would prove nothing.
  Object.assign(bank(sandbox().world)[0]?.cards[1] ?? {}, { payment: undefined });
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-8852' });
  await act(rest);
  sandbox().trouble({ path: '/v5/*/payments', method: 'POST', status: 400 });
  await act(() => dispatch(makePayment({ payload: { ...PAYMENT, amount: 36 } })));
  await act(rest);
  // `queryByText` returns null if nothing matches, whereas `getByText` would throw.
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
});

test('the back key leaves a payment that was hidden when the wallet locked', async () => {
  const { store, rest } = testApp();
  await signIn();
  // The wallet comes first and Pay is opened from it, so that going back has a screen to return
  // to.
  drawScreens(store, { Wallet: () => null, Pay: LockablePage });
  act(() => navigation.navigate('Pay', { cardId: 'card-3307' }));
  await act(rest);
  act(() => setIsLocked(true));
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Wallet');
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Opens the review of a payment for a card with this balance. */
async function review(amount: string, balance: number) {
  // This is the bank's own object, not a copy, so tests can change the balance after the review is
  // open.
  const card = bank(sandbox().world)[0]?.cards[0];
  if (!card) throw new Error('The sandbox has no card');
  // Done before anything is loaded. Without a scheduled payment the flow starts at its first step,
  // and the offered amounts follow from this balance.
  Object.assign(card, { payment: undefined, balance });
  const { store, rest } = testApp();
  await signIn();
  await dispatch(getCardAccountsForCustomer());
  await dispatch(getFundingAccounts());
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-3307' });
  await act(rest);
  // Follows the order of the steps: amount, day, account. Continue has to be pressed after each
  // choice before the next radio button is shown.
  for (const choice of [new RegExp(amount), /Today/, /Ridgeport/]) {
    fireEvent.click(screen.getByRole('radio', { name: choice }));
    press('Continue');
  }
  return { card, rest };
}

test.each(['Total Card Balance', 'Last Statement Balance'])(
  'pays the %s only up to the balance that the card has now',
  async (amount) => {
    const { card, rest } = await review(amount, 412.36);
    // Changed after the amount was offered. Submit loads the account again and finds 120.5, so the
    // amount is capped there and the shopper is asked.
    card.balance = 120.5;
    press('Submit');
    await act(rest);
    screen.getByText(/You would now pay \$120.50/);
    // Declining sends nothing and leaves the review open, so that it can be submitted again below.
    press('No');

    // The amount is now capped at 0, for which `paymentOf` returns undefined. The shopper
    // therefore gets a message instead of a question.
    card.balance = 0;
    press('Submit');
    await act(rest);
    screen.getByText(/Your balance has changed/);
    expect(card.payment).toBeUndefined();
  },
);

test('explains why a minimum payment above the balance can’t be paid in full', async () => {
  const { rest } = await review('Minimum payment', 20);
  press('Submit');
  await act(rest);
  // The balance stays at 20 throughout, and the minimum is above it from the start. The `^` makes
  // sure that this reason opens the question, not "Something has changed."
  screen.getByText(/^The amount you chose is more than the card’s balance. You would now pay \$20/);
});
