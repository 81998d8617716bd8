import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { updateAuth } from '@/api/auth/slice';
import { CardAccountRewardsModel } from '@/features/card/rewards/models';
import { getCardAccountRewards } from '@/features/card/rewards/operations';
import { drawFor } from '@/testing/customer';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletCardIdContextProvider } from '../card-choice/WalletCardIdContextProvider';
import { WalletContext } from '../session/WalletContext';
import { WalletDigitalRewardsStatusBlock } from './WalletDigitalRewardsStatusBlock';
import { WalletGiftcardStatusBlock } from './WalletGiftcardStatusBlock';
import { WalletVisaStatusBlock } from './WalletVisaStatusBlock';

const sandbox = testSandbox();

const Card = () => (
  <WalletCardIdContextProvider>
    <WalletVisaStatusBlock />
  </WalletCardIdContextProvider>
);

const linked = { hasQuorvelVisa: true, hasLinkedAccount: true };

const drawWallet = (customer: Partial<AccountModel>, walletIsLocked: boolean) =>
  drawFor(
    customer,
    <WalletContext value={{ walletIsLocked, showPrompt: false, dismissPrompt: () => {} }}>
      <WalletVisaStatusBlock />
      <WalletDigitalRewardsStatusBlock />
    </WalletContext>,
    async ({ dispatch }) => {
      dispatch(getCardAccountRewards.pending('', ''));
      dispatch(getCardAccountRewards.fulfilled(CardAccountRewardsModel(), '', '', {}));
    },
  );

test.each([
  {
    who: 'has no card linked',
    customer: {},
    isLocked: false,
    sees: ['Connect', '● Off', 'Connect your card to update Reward status.'],
    misses: ['Turn On', 'Update Settings', 'Card Balance'],
  },
  {
    who: 'gets the rewards by mail',
    customer: linked,
    isLocked: false,
    sees: ['Card Balance', '● Off', 'Turn On', 'Update Settings'],
    misses: ['Connect', 'Sign In'],
  },
  {
    who: 'has locked the wallet',
    customer: linked,
    isLocked: true,
    sees: ['Sign In', 'Sign in to manage your card.'],
    misses: ['Card Balance', 'Turn On', 'Update Settings'],
  },
])('who $who sees what can be done about it', async ({ customer, isLocked, sees, misses }) => {
  await drawWallet(customer, isLocked);
  for (const text of sees) expect(screen.queryByText(text), text).not.toBeNull();
  for (const text of misses) expect(screen.queryByText(text), text).toBeNull();
});

test('cards that are on their way are not taken for none', async () => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  drawScreens(store, { Wallet: WalletGiftcardStatusBlock });
  expect(screen.getAllByLabelText('Loading')).toHaveLength(2);
  await act(rest);
  expect(screen.getByText('$75.50')).toBeTruthy();
});

test('between a sign-out and the session of a guest no gift cards are asked for', async () => {
  const { store, started } = await newGuest(sandbox().world);
  store.dispatch(updateAuth(null));
  drawScreens(store, { Wallet: WalletGiftcardStatusBlock });
  expect(started).not.toContain('getGiftCards');
});

test('a card that the bank does not know of is not waited for', async () => {
  await drawWallet(linked, false);
  expect(screen.getAllByText('--')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'quorvel® visa®' })).toBeNull();
});

test('a card whose details did not come can be asked for again', async () => {
  watchLogs();
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  sandbox().trouble({ path: '/v5/quorvel-cards/*/details', status: 500, times: 2 });
  drawScreens(store, { Card });
  await act(rest);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await act(rest);
  expect(screen.getByText('$412.36')).toBeTruthy();
});
