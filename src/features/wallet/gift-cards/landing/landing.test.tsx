import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { AppStore } from '@/core/store/store';
import { drawFor } from '@/testing/customer';
import { GiftCardModel } from '../models';
import { getGiftCards } from '../operations';
import { RewardsCardsScreenView } from '../rewards/RewardsCardsScreenView';
import { GiftCardsLandingScreen } from './GiftCardsLandingScreen';

const gift = (id: string, rest = {}) => GiftCardModel({ id, number: id, balance: 25, ...rest });
const spent = { balance: 0 };
const rewards = { isDigitalRewardsCard: true };

const hold = (store: AppStore, cards: GiftCardModel[]) =>
  store.dispatch(getGiftCards.fulfilled(cards, '', undefined, {}));
const fail = (store: AppStore) =>
  store.dispatch(getGiftCards.rejected(null, '', undefined, HttpErrorResponseModel(), {}));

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
  async (Screen, none) => {
    const { store } = await drawFor({}, <Screen />);
    screen.getByText(none);
    act(() => void fail(store));
    screen.getByRole('button', { name: 'Try Again?' });
    expect(screen.queryByText(none)).toBeNull();

    act(() => void hold(store, [gift('1', rewards)]));
    act(() => void fail(store));
    screen.getByText('$25.00');
    screen.getByText('Try Again?');
    act(() => void store.dispatch(getGiftCards.pending('', undefined)));
    screen.getByText('$25.00');
  },
);
