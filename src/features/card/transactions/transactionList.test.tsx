/*
 * Checks what the two transaction screens show when a request fails, and that the shopper can
 * repeat it. Each test opens a screen over transactions that are already in the store, lets a
 * request go wrong, presses the button on the screen and waits for the result.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletTransactionsScreen } from './list/WalletTransactionsScreen';
import { getCardAccountTransactions } from './operations';
import { WalletTransactionsSearchScreen } from './search/WalletTransactionsSearchScreen';

const sandbox = testSandbox();
const cardId = 'card-3307';
const FAILURE = 'Your transactions didn’t load.';

/** Opens the screen when the latest transactions have loaded. Its first request fails. */
async function open(Card: () => ReactElement) {
  const { store, rest } = testApp();
  await signIn();
  await rest();
  // Loads before the trouble is set up, so the store already holds a list when the screen's own
  // request fails.
  await store.dispatch(getCardAccountTransactions({ cardId }));
  sandbox().trouble({ path: `/v5/quorvel-cards/${cardId}/transactions`, status: 500 });
  drawScreens(store, { Card }, { cardId });
  // Waits inside act, so that React has drawn the failure before a test looks for it.
  await act(rest);
  return rest;
}

test('says when new transactions didn’t load, and keeps the old ones', async () => {
  const rest = await open(WalletTransactionsScreen);
  screen.getByText('MILLBROOK COFFEE HOUSE');
  screen.getByText(FAILURE);

  fireEvent.click(screen.getByText('Try Again'));
  await act(rest);
  screen.getByText('MILLBROOK COFFEE HOUSE');
  expect(screen.queryByText(FAILURE)).toBeNull();
});

test('offers to load older transactions again, without an error above the latest ones', async () => {
  const rest = await open(WalletTransactionsSearchScreen);
  // The message for a failed list must not appear, because the latest transactions are there. Only
  // the button for older ones shows that something is left to load.
  expect(screen.queryByText(FAILURE)).toBeNull();
  fireEvent.click(screen.getByText('Show older transactions'));
  await act(rest);
  expect(screen.queryByText('Show older transactions')).toBeNull();
});

test('offers to load the transactions of another period again after an empty response', async () => {
  const rest = await open(WalletTransactionsSearchScreen);
  sandbox().clearTrouble();
  sandbox().trouble({ path: `/v5/quorvel-cards/${cardId}/transactions`, empty: true });
  // The new start date makes the slice drop the stored list at once. With an empty response
  // nothing replaces it, so the error is expected although transactions were loaded before.
  await act(() => dispatch(getCardAccountTransactions({ cardId, startDate: '2020-01-01' })));
  screen.getByText(FAILURE);
  fireEvent.click(screen.getByText('Try Again'));
  await act(rest);
  screen.getByText('MILLBROOK COFFEE HOUSE');
  expect(screen.queryByText(FAILURE)).toBeNull();
});
