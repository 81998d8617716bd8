/*
 * Checks the landing pages against a store filled by hand and against a sandbox whose requests can
 * be made to fail. The first test covers which cards offer removal and when merging is offered.
 * The second follows a failed load through its retries to an empty wallet, then a failed reload
 * with a card already stored.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { AppStore } from '@/core/store/store';
import { drawFor } from '@/testing/customer';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { GiftCardModel } from '../models';
import { getGiftCards } from '../operations';
import { RewardsCardsScreenView } from '../rewards/RewardsCardsScreenView';
import { GiftCardsLandingScreen } from './GiftCardsLandingScreen';

const sandbox = testSandbox();

/**
 * The id doubles as the card number, and `rest` comes last so that a case can override the balance
 * of 25.
 */
const gift = (id: string, rest = {}) => GiftCardModel({ id, number: id, balance: 25, ...rest });
const spent = { balance: 0 };
const rewards = { isDigitalRewardsCard: true };

/**
 * Dispatches the success action directly, which fills the store without a request.
 */
const hold = (store: AppStore, cards: GiftCardModel[]) =>
  store.dispatch(getGiftCards.fulfilled(cards, '', undefined, {}));

// The last two columns are the number of "Remove" buttons and whether "merge" is offered. In the
// second case the balances are 25, 0 and 0: two cards can be removed, and one card with money is
// too few to merge.
test.each([
  ['two gift cards with a balance', [gift('1'), gift('2')], 0, true],
  ['only one with a balance', [gift('1'), gift('2', spent), gift('3', spent)], 2, false],
  [
    'rewards, which can’t be removed when empty',
    [gift('1'), gift('2', { ...spent, ...rewards })],
    0,
    false,
  ],
])('%s: offers to remove and merge the right cards', async (_, cards, removable, canMerge) => {
  await drawFor({}, <GiftCardsLandingScreen />, async (store) => hold(store, cards));
  screen.getByText(`Gift Cards (${cards.length})`);
  expect(screen.queryAllByRole('button', { name: 'Remove' })).toHaveLength(removable);
  expect(screen.queryByRole('button', { name: 'merge' }) !== null).toBe(canMerge);
});

test.each([
  [GiftCardsLandingScreen, 'No Gift Cards Available'],
  [RewardsCardsScreenView, 'No Rewards Card Found'],
])(
  'shows an error, not an empty wallet, when loading fails, and keeps stored cards',
  async (Page, none) => {
    const failWith = (failure: object) =>
      sandbox().trouble({ path: '/v5/wallet/giftCards', ...failure });
    const { store, rest } = await newGuest(sandbox().world);
    await signIn(CUSTOMERS.new);
    await rest();
    failWith({ status: 500 });
    drawScreens(store, { Page });
    await act(rest);
    // The first round starts from the 500 and sets up a troubled 200, which must count as a
    // failure too. The second round checks that and retries with no new trouble, so the empty view
    // may appear only after the loop.
    for (const next of [{ status: 200 }, undefined]) {
      expect(screen.queryByText(none)).toBeNull();
      if (next) failWith(next);
      fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
      await act(rest);
    }
    screen.getByText(none);

    // A rewards card, because the same steps run on both pages and each has to show it.
    act(() => void hold(store, [gift('1', rewards)]));
    failWith({ status: 500 });
    // Not awaited yet, so the next check sees the balance while the reload is still running. The
    // one after it sees the balance once the reload has failed.
    const reload = store.dispatch(getGiftCards());
    screen.getByText('$25.00');
    await act(() => reload);
    screen.getByText('$25.00');
    screen.getByRole('button', { name: 'Try Again' });
  },
);
