import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { getGiftCards } from '../gift-cards/operations';
import { RewardsSheetWindow } from './RewardsSheetWindow';

const sandbox = testSandbox();
const Wallet = () => <RewardsSheetWindow onClose={() => {}} />;

/** Opens the sheet of a customer after the cards and offers have loaded or failed. */
async function open() {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  store.dispatch(getGiftCards());
  await rest();
  drawScreens(store, { Wallet });
  return rest;
}

test('shows an error, not "none", when cards and offers fail to load, and can load them again', async () => {
  watchLogs();
  for (const path of ['/v5/wallet/giftCards', '/v5/offers']) {
    sandbox().trouble({ path, status: 500, times: 9 });
  }
  const rest = await open();
  sandbox().clearTrouble();
  for (const [tab, none, some] of [
    ['My Cards', 'No Cards', 'Scan to Pay'],
    ['Offers', 'No Offers', /off your next trip/i],
  ] as const) {
    fireEvent.click(screen.getByRole('tab', { name: tab }));
    expect(screen.queryByText(none)).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
    await act(rest);
    expect(screen.getByText(some)).toBeTruthy();
  }
});

test('keeps the place of a card whose barcode can’t be drawn', async () => {
  const card = { balance: 5, isPrimary: false, isDigitalRewardsCard: false };
  const numbers = ['é', '', '6006490000000000017'];
  const body = numbers.map((number, id) => ({ ...card, id: `${id}`, number }));
  sandbox().trouble({ path: '/v5/wallet/giftCards', status: 200, body, times: 9 });
  await open();
  expect(screen.getAllByText('Gift Card Balance')).toHaveLength(3);
  expect(screen.getAllByLabelText('Barcode')).toHaveLength(1);
});
