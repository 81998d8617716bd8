/*
 * Draws the status blocks and checks what the shopper sees. Some tests set the customer and the
 * lock directly through drawWallet, while others use a sandbox and let its requests run with rest.
 * The order of signing in, resting, causing trouble and drawing decides which request is still
 * open or fails, so the steps of a test can't be swapped freely.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { updateAuth } from '@/api/auth/actions';
import { CardAccountRewardsModel } from '@/features/card/rewards/models';
import { getCardAccountRewards } from '@/features/card/rewards/operations';
import { drawFor } from '@/testing/customer';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletCardIdContextProvider } from '../card-choice/WalletCardIdContextProvider';
import { addGiftCard } from '../gift-cards/operations';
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
      // Runs the rewards request through its start and end by hand, with a default model as the
      // answer, so that the rewards block shows its texts and not a loading indicator.
      dispatch(getCardAccountRewards.pending('', ''));
      dispatch(getCardAccountRewards.fulfilled(CardAccountRewardsModel(), '', '', {}));
    },
  );

// The rows differ in link and lock only: unlinked gives Connect, linked gives the values with Turn
// On, and locked hides both the values and the rewards actions though the card is linked.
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
])(
  'shows the right actions to a customer who $who',
  async ({ customer, isLocked, sees, misses }) => {
    await drawWallet(customer, isLocked);
    for (const text of sees) expect(screen.queryByText(text), text).not.toBeNull();
    for (const text of misses) expect(screen.queryByText(text), text).toBeNull();
  },
);

test('shows a loading indicator, not "0 cards", while the cards load', async () => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  drawScreens(store, { Wallet: WalletGiftcardStatusBlock });
  // Nothing has rested since the block was drawn, so the gift cards are still loading and the
  // count and the total each show a placeholder, which makes two.
  expect(screen.getAllByLabelText('Loading')).toHaveLength(2);
  await act(rest);
  expect(screen.getByText('$75.50')).toBeTruthy();
});

test('still shows the cards after another one was refused', async () => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  drawScreens(store, { Wallet: WalletGiftcardStatusBlock });
  await act(rest);
  // This card is refused, and the refusal must not count as a failed load, which would replace the
  // values with the retry text.
  await act(() => store.dispatch(addGiftCard({ number: '6006490000000000041', pin: '0000' })));
  expect(screen.getByText('$75.50')).toBeTruthy();
});

test('requests no gift cards between a sign-out and the new guest session', async () => {
  const { store, started } = await newGuest(sandbox().world);
  // No rest follows, so the block is drawn in the gap before a new guest session is ready.
  store.dispatch(updateAuth(null));
  drawScreens(store, { Wallet: WalletGiftcardStatusBlock });
  expect(started).not.toContain('getGiftCards');
});

test('stops waiting for a card that the bank doesn’t know', async () => {
  await drawWallet(linked, false);
  // One is the payment due date and the other the balance. Without a card id the title row isn't a
  // button either.
  expect(screen.getAllByText('--')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'quorvel® visa®' })).toBeNull();
});

test('can reload the list of cards when it failed to load', async () => {
  watchLogs();
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  // Set after the sign-in has settled, so it hits the list request made for the block. No card id
  // is known then, and Retry goes through list.load.
  sandbox().trouble({ path: '/v5/quorvel-cards', status: 500 });
  drawScreens(store, { Card });
  await act(rest);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await act(rest);
  expect(screen.getByText('$412.36')).toBeTruthy();
});

test('can reload card details that failed to load', async () => {
  watchLogs();
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  // The list loads here and only the details fail, so the card id is known and Retry goes through
  // details.load.
  sandbox().trouble({ path: '/v5/quorvel-cards/*/details', status: 500, times: 2 });
  drawScreens(store, { Card });
  await act(rest);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await act(rest);
  expect(screen.getByText('$412.36')).toBeTruthy();
});
