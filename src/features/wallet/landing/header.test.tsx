/*
 * Renders WalletHeaderBlock with a prepared store and checks the text and the buttons that a
 * customer gets. drawHeader takes the customer, the real-time flag and the state of the wallet,
 * and fills the store by dispatching the results of the operations directly. The cases vary in
 * whether a card is held or linked, whether real-time rewards are on, whether the wallet is locked
 * and whether the points failed to load.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { AppAnalytics } from '@/core/reports/analytics';
import { CardAccountRewardsModel } from '@/features/card/rewards/models';
import { getCardAccountRewards } from '@/features/card/rewards/operations';
import { drawFor } from '@/testing/customer';
import { WalletCardIdContext } from '../card-choice/WalletCardIdContext';
import { GiftCardModel } from '../gift-cards/models';
import { getGiftCards } from '../gift-cards/operations';
import { WalletContext } from '../session/WalletContext';
import { WalletHeaderBlock } from './WalletHeaderBlock';

/**
 * The balances differ so that the tests can tell what is counted: the digital rewards card alone
 * gives "$25.00", whereas both cards together would give $65.00.
 */
const cards = [
  GiftCardModel({ id: '1', number: '1', balance: 25, isDigitalRewardsCard: true }),
  GiftCardModel({ id: '2', number: '2', balance: 40 }),
];

interface Wallet {
  walletIsLocked?: boolean;
  /** Whether loading the points fails. */
  isMissed?: boolean;
}

/**
 * Sets the lock through WalletContext and the chosen card through WalletCardIdContext. The id
 * 'card' must be the same as in the rewards actions below, which load the points for that card.
 */
const drawHeader = (
  customer: Partial<AccountModel>,
  realTimeRewardsEnabled: boolean,
  { walletIsLocked = false, isMissed = false }: Wallet = {},
) =>
  drawFor(
    customer,
    <WalletContext value={{ walletIsLocked, showPrompt: false, dismissPrompt: () => {} }}>
      <WalletCardIdContext value={{ cardId: 'card', setCardId: () => {} }}>
        <WalletHeaderBlock />
      </WalletCardIdContext>
    </WalletContext>,
    async ({ dispatch }) => {
      // 3,000 earned and 750 pending make 3,750 points. Out of 5,000 that leaves 1,250 for the
      // next reward, and the cases below expect these numbers.
      const rewards = CardAccountRewardsModel({
        currentRewardsBalance: 3000,
        pendingRewardsBalance: 750,
      });
      // Spreading the defaults gives a complete config in which only the real-time flag depends on
      // the test.
      dispatch(setConfig({ ...RemoteConfigDefaults, realTimeRewardsEnabled }));
      dispatch(getGiftCards.fulfilled(cards, '', undefined, {}));
      // The request is marked as pending before it ends, which is the order in which a real load
      // reaches the store. It ends with the points or, if `isMissed` is set, with an error and no
      // points.
      dispatch(getCardAccountRewards.pending('', 'card'));
      dispatch(
        isMissed
          ? getCardAccountRewards.rejected(null, '', 'card', HttpErrorResponseModel(), {})
          : getCardAccountRewards.fulfilled(rewards, '', 'card', {}),
      );
    },
  );

/**
 * Holds the card without having linked it, so the points appear as a plain number even with
 * real-time rewards on.
 */
const HOLDER = { hasQuorvelVisa: true };
const LINKED = { ...HOLDER, hasLinkedAccount: true };
/**
 * `queryByRole` gives null for a missing button instead of throwing, so the tests can check that
 * it is absent.
 */
const scanButton = () => screen.queryByRole('button', { name: 'Scan In-Store' });

test('shows a card holder the value of the rewards, without gift cards', async () => {
  await drawHeader(HOLDER, true);
  screen.getByText('$25.00');
  expect(scanButton()).toBeNull();
});

test('shows no balance to customers without the card', async () => {
  await drawHeader({}, false);
  expect(screen.queryByText('Rewards Balance')).toBeNull();
  expect(scanButton()).toBeNull();
});

// The patterns match the text of the whole page, run together without separators. A `$` at the end
// also proves that nothing follows the points. The case with real-time rewards off does without
// it, because the header then has the scan button as well. In the locked case "$25.00" still
// appears, so the lock hides the points but not the rewards balance.
test.each<[string, Partial<AccountModel>, boolean, Wallet, RegExp]>([
  [
    'in dollars and as a bar',
    LINKED,
    true,
    {},
    /\$25Rewards Pending5,000Earned3,000Pending750Next Reward1,250$/,
  ],
  ['as a number if no card is linked', HOLDER, true, {}, /3750Your Points$/],
  [
    'as the number missing for the next reward',
    LINKED,
    false,
    {},
    /1250Points away from \$25 in Rewards/,
  ],
  [
    'only after signing in if the wallet is locked',
    LINKED,
    true,
    { walletIsLocked: true },
    /\$25.00Sign in to see your points balance$/,
  ],
])('shows points %s', async (_, customer, isRealTime, wallet, texts) => {
  await drawHeader(customer, isRealTime, wallet);
  expect(document.body.textContent).toMatch(texts);
});

// The "Close" button serves as the sign that the explanation is open, since it is there only while
// the explanation is shown.
test('opens and closes the explanation of the points', async () => {
  await drawHeader(LINKED, true);
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  const isExplained = () => screen.queryByRole('button', { name: 'Close' }) !== null;
  expect(isExplained()).toBe(false);
  press('About earned and pending points');
  expect(isExplained()).toBe(true);
  press('Close');
  expect(isExplained()).toBe(false);
});

// The "--" has to reach the row as the placeholder; otherwise an amount with a dollar sign would
// be shown for points that never arrived. "Try Again" must then send the request once more.
test('shows an error, not 0 points, when loading fails, and can load them again', async () => {
  const { rest, asked } = await drawHeader(LINKED, true, { isMissed: true });
  expect(document.body.textContent).not.toMatch(/\$0|2,500/);
  expect(document.body.textContent).toContain('--Rewards Pending');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  await act(rest);
  expect(asked()).toContain('getCardAccountRewards');
});

// Both prepared cards are counted, the rewards card as well as the other one. The spy has to be in
// place before the press, because the event is logged in the press handler.
test('opens the barcodes of all cards from the header if real-time rewards are off', async () => {
  const logged = vi.spyOn(AppAnalytics, 'logEvent');
  await drawHeader(LINKED, false);
  fireEvent.click(screen.getByRole('button', { name: 'Scan In-Store' }));
  await screen.findByRole('button', { name: 'Close Wallet Rewards Sheet' });
  expect(logged).toHaveBeenCalledWith({ event: 'wallet_display_barcode', number_of_cards: 2 });
});
