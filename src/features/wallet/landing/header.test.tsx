import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { AppAnalytics } from '@/core/reports/analytics';
import { drawFor } from '@/testing/customer';
import { GiftCardModel } from '../gift-cards/models';
import { getGiftCards } from '../gift-cards/operations';
import { WalletHeaderBlock } from './WalletHeaderBlock';

const cards = [
  GiftCardModel({ id: '1', number: '1', balance: 25, isDigitalRewardsCard: true }),
  GiftCardModel({ id: '2', number: '2', balance: 40 }),
];

const drawHeader = (customer: Partial<AccountModel>, realTimeRewardsEnabled: boolean) =>
  drawFor(customer, <WalletHeaderBlock />, async ({ dispatch }) => {
    dispatch(setConfig({ ...RemoteConfigDefaults, realTimeRewardsEnabled }));
    dispatch(getGiftCards.fulfilled(cards, '', undefined, {}));
  });

const scanButton = () => screen.queryByRole('button', { name: 'Scan In-Store' });

test('a card holder sees what the rewards are worth, and no gift card with them', async () => {
  await drawHeader({ hasQuorvelVisa: true }, true);
  screen.getByText('$25.00');
  expect(scanButton()).toBeNull();
});

test('who holds no card is not told of a balance', async () => {
  await drawHeader({}, false);
  expect(screen.queryByText('Rewards Balance')).toBeNull();
  expect(scanButton()).toBeNull();
});

test('without real-time rewards the header leads to the barcodes of all cards', async () => {
  const logged = vi.spyOn(AppAnalytics, 'logEvent');
  await drawHeader({ hasQuorvelVisa: true, hasLinkedAccount: true }, false);
  fireEvent.click(screen.getByRole('button', { name: 'Scan In-Store' }));
  await screen.findByRole('button', { name: 'Close Wallet Rewards Sheet' });
  expect(logged).toHaveBeenCalledWith({ event: 'wallet_display_barcode', number_of_cards: 2 });
});
