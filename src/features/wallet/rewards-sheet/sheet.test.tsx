/*
 * Tests the whole sheet against the sandbox: errors and retries, loading without the account, and
 * the order of the cards. Each test first tells the sandbox how to answer, then signs in and draws
 * the sheet, because the sign-in can already request cards and offers. The function returned as
 * "rest" is awaited inside act, so that the resulting updates are drawn before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { getGiftCards } from '../gift-cards/operations';
import { RewardsSheetWindow } from './RewardsSheetWindow';

shortenWaits();
const sandbox = testSandbox();
const Wallet = () => <RewardsSheetWindow onClose={() => {}} />;

/** Opens the sheet of a customer after the requests of the sign-in are done. */
async function open() {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  drawScreens(store, { Wallet });
  await act(rest);
  return { store, rest };
}

/**
 * Each row holds a tab's name, the text for an empty list, and a text that appears once the list
 * has loaded.
 */
const TABS = [
  ['My Cards', 'No Cards', 'Scan to Pay'],
  ['Offers', 'No Offers', /off your next trip/i],
] as const;
const openTab = (name: string) => fireEvent.click(screen.getByRole('tab', { name }));

// A status of 200 without the expected data must count as a failure too, not as an empty list.
test.each([
  ['fail to load', { status: 500 }],
  ['are missing in the response', { status: 200 }],
])(
  'shows an error, not "none", when cards and offers %s, and can load them again',
  async (_, failure) => {
    watchLogs();
    for (const path of ['/v5/wallet/giftCards', '/v5/offers']) {
      sandbox().trouble({ path, method: 'GET', times: 9, ...failure });
    }
    const { rest } = await open();
    // Both tabs are checked before anything is loaded again, so a retry in one can't hide a wrong
    // text in the other.
    for (const [tab, none] of TABS) {
      openTab(tab);
      expect(screen.queryByText(none)).toBeNull();
      screen.getByRole('button', { name: 'Try Again?' });
    }
    sandbox().clearTrouble();
    // The lookup of the button throws if it is gone. The second tab must therefore still show its
    // own error after the first one has loaded again.
    for (const [tab, , some] of TABS) {
      openTab(tab);
      fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
      await act(rest);
      screen.getByText(some);
    }
  },
);

test.each([
  ['is loading', { delay: 1000 }],
  ['has failed to load', { status: 500 }],
])('never says "none" while the account %s, but loads the cards', async (_, trouble) => {
  watchLogs();
  // The high count keeps the trouble in place for the whole test, however often the account is
  // requested.
  sandbox().trouble({ path: '/v5/account', method: 'GET', times: 99, ...trouble });
  // Unlike open(), this doesn't wait for the requests between the sign-in and the drawing, so the
  // sheet can appear while the account is still loading.
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  drawScreens(store, { Wallet });
  for (const [tab, none, some] of TABS) {
    openTab(tab);
    expect(screen.queryByText(none)).toBeNull();
    await screen.findByText(some);
  }
  await act(rest);
});

test('keeps each card in its place while the sheet is open, and adds new ones at the end', async () => {
  // The id, the number and the balance come from one value, so a balance on the screen identifies
  // its card: "$2.00" is card 2.
  const card = (balance: number, isRewards = false) => ({
    id: `${balance}`,
    number: `${balance}`,
    balance,
    isDigitalRewardsCard: isRewards,
  });
  // Removes the previous answer before setting the next, so that a reload gets only the new list.
  const hold = (...body: object[]) => {
    sandbox().clearTrouble();
    sandbox().trouble({ path: '/v5/wallet/giftCards', status: 200, body, times: 9 });
  };
  hold(card(1), card(2));
  const { store, rest } = await open();
  // Returns the balances in the order of the document, which is the order of the cards in the row.
  const shown = () => screen.getAllByText(/^\$\d/).map(({ textContent }) => textContent);
  const reload = () => act(async () => void (await store.dispatch(getGiftCards())));
  expect(shown()).toEqual(['$1.00', '$2.00']);

  hold(card(1), card(2), card(3, true));
  await reload();
  expect(shown()).toEqual(['$1.00', '$2.00', '$3.00']);
  // Card 1 is gone from this answer and card 4 comes first in it. On the screen, card 1 must still
  // keep its place and card 4 must go to the end.
  hold(card(4, true), card(2), card(3, true));
  await reload();
  expect(shown()).toEqual(['$1.00', '$2.00', '$3.00', '$4.00']);
  await act(rest);
});

test('keeps the place of a card whose barcode can’t be drawn', async () => {
  const card = { balance: 5, isPrimary: false, isDigitalRewardsCard: false };
  // Only the last number yields a barcode. The other two, a letter with an accent and an empty
  // text, must still leave a card with its balance, hence three balances but one barcode.
  const numbers = ['é', '', '6006490000000000017'];
  const body = numbers.map((number, id) => ({ ...card, id: `${id}`, number }));
  sandbox().trouble({ path: '/v5/wallet/giftCards', status: 200, body, times: 9 });
  await open();
  expect(screen.getAllByText('Gift Card Balance')).toHaveLength(3);
  expect(screen.getAllByLabelText('Barcode')).toHaveLength(1);
});
