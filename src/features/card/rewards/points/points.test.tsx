/*
 * Renders the points cycle of a wallet from a prepared store and checks the text a customer would
 * see. A table row describes a wallet as overrides, drawPoints turns these into dispatched answers
 * and context values, and the test then reads the page. Card details are always loaded, while the
 * rewards are either loaded too or left pending.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { WalletCardIdContext } from '@/features/wallet/card-choice/WalletCardIdContext';
import { WalletContext } from '@/features/wallet/session/WalletContext';
import { drawFor } from '@/testing/customer';
import { CardAccountDetailsModel } from '../../accounts/models';
import { getCardAccountDetails } from '../../accounts/operations';
import { CardAccountRewardsModel } from '../models';
import { getCardAccountRewards } from '../operations';
import { WalletRewardsPointsCycle } from './WalletRewardsPointsCycle';

interface Wallet {
  customer?: Partial<AccountModel>;
  walletIsLocked?: boolean;
  availableRewardsPoints?: number;
  rewards?: Partial<CardAccountRewardsModel>;
}

/** Renders the points of a linked card. Without `rewards` they are still loading. */
async function drawPoints(wallet: Wallet) {
  const { customer, walletIsLocked = false, availableRewardsPoints = 1250, rewards } = wallet;
  const details = CardAccountDetailsModel({ availableRewardsPoints });
  const { store } = await drawFor(
    { hasLinkedAccount: true, ...customer },
    <WalletContext value={{ walletIsLocked, showPrompt: false, dismissPrompt: () => {} }}>
      <WalletCardIdContext value={{ cardId: 'card', setCardId: () => {} }}>
        <WalletRewardsPointsCycle />
      </WalletCardIdContext>
    </WalletContext>,
    async ({ dispatch }) => {
      dispatch(getCardAccountDetails.pending('details', 'card'));
      dispatch(getCardAccountDetails.fulfilled(details, 'details', 'card', {}));
      // Without rewards the setup stops at the card details, and the pending action follows once
      // the page is drawn.
      if (!rewards) return;
      const answer = CardAccountRewardsModel(rewards);
      dispatch(getCardAccountRewards.pending('rewards', 'card'));
      dispatch(getCardAccountRewards.fulfilled(answer, 'rewards', 'card', {}));
    },
  );
  // The store changes outside a user event here, so act makes React finish the update before the
  // text is read.
  if (!rewards) act(() => void store.dispatch(getCardAccountRewards.pending('rewards', 'card')));
  return document.body.textContent;
}

test.each<[string, Wallet]>([
  ['no card is linked', { customer: { hasLinkedAccount: false } }],
  ['the wallet is locked', { walletIsLocked: true }],
  ['the card has no points', { availableRewardsPoints: 0 }],
])('shows no points when %s', async (_, wallet) => {
  // The rewards count as loaded, so the heading can't be absent merely because they are still on
  // their way.
  await drawPoints({ ...wallet, rewards: {} });
  expect(screen.queryByText('Latest Points Activity')).toBeNull();
});

// In the second row, 1000 earned and 250 pending points make 1250, which leaves 1250 of the 2500
// for a reward. In the third, 5000 points are exactly two rewards, so 0 are missing.
test.each<[string, Wallet, string[]]>([
  ['still loading', {}, ['You are ... away from your next Reward.', '... spent this year']],
  [
    'halfway to a reward',
    {
      rewards: {
        currentRewardsBalance: 1000,
        pendingRewardsBalance: 250,
        yearToDateSpend: 3120.55,
      },
    },
    ['You are 1250 points away', '$3,120.55 spent this year', 'Spend $25,000 in '],
  ],
  [
    'exactly enough for rewards',
    { rewards: { currentRewardsBalance: 5000 } },
    ['You are 0 points away from your next Reward. Earn $25 for every 2500 points.'],
  ],
])('shows points that are %s', async (_, wallet, texts) => {
  const page = await drawPoints(wallet);
  for (const text of texts) expect(page).toContain(text);
});
