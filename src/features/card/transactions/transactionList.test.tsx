import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletTransactionsScreen } from './list/WalletTransactionsScreen';
import { getCardAccountTransactions } from './operations';

const sandbox = testSandbox();
const cardId = 'card-3307';
const FAILURE = 'Your transactions didn’t load.';

test('says when new transactions didn’t load, and keeps the old ones', async () => {
  const { store, rest } = testApp();
  await signIn();
  await rest();
  await store.dispatch(getCardAccountTransactions({ cardId }));
  sandbox().trouble({ path: `/v5/quorvel-cards/${cardId}/transactions`, status: 500 });
  drawScreens(store, { Card: WalletTransactionsScreen }, { cardId });
  await act(rest);
  screen.getByText('MILLBROOK COFFEE HOUSE');
  screen.getByText(FAILURE);

  fireEvent.click(screen.getByText('Try Again'));
  await act(rest);
  screen.getByText('MILLBROOK COFFEE HOUSE');
  expect(screen.queryByText(FAILURE)).toBeNull();
});
