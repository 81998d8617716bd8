/*
 * Opens the modal from a small wallet page and checks three things: where the shopper ends up,
 * which toasts appear and whether the offer is still made. The setup signs in a customer without
 * digital rewards and waits for the offer, so each test starts with the modal open. The sandbox
 * then answers the preference request normally, with trouble or late.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import { KeyValueStore } from '@/platform/keyValueStore';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../../sandbox/accounts';
import { useWalletActivateRewardsButton } from './useWalletActivateRewardsButton';
import { WalletRewardsModal } from './WalletRewardsModal';

shortenWaits();
const PREFERENCES = '/v5/quorvel-cards/rewards/giftcards/preferences';
const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

/**
 * Shows the hook's result as text, so that a test can tell whether the offer survives after the
 * modal has closed.
 */
const Wallet = () => (
  <Text>
    {useWalletActivateRewardsButton().showActivateRewardsButton ? 'Offered' : 'Not offered'}
  </Text>
);

const Elsewhere = () => <Text>Elsewhere</Text>;

beforeEach(async () => {
  watchLogs();
  // The test that declines leaves 'false' in storage, which would hide the offer from the tests
  // after it.
  await KeyValueStore.clear();
  app = await newGuest(sandbox().world);
  const account = accounts(sandbox().world).get('casey.cardwell');
  // Set before signing in, so that the account the app loads doesn't have digital rewards yet.
  // Otherwise the hook would make no offer and the setup would wait for it in vain.
  if (account) account.record.eGiftCardRewardsEnabled = false;
  await signIn();
  await app.rest();
  drawScreens(app.store, { Wallet, Modal: WalletRewardsModal, Elsewhere });
  await screen.findByText('Offered');
  act(() => navigation.navigate('Modal'));
  await act(app.rest);
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isOpen = () => navigation.getCurrentRoute()?.name === 'Modal';
const toasts = () => app.store.getState().toasts.toasts.map(({ message }) => message);

/**
 * A refusal arrives with HTTP status 200. Just the body says that it failed, and its description
 * is what the toast must show.
 */
const refused = { status: 'FAILURE', reasonDescription: 'Not for this card.' };
test.each([
  ['succeeds', undefined, [], 'Not offered'],
  ['is refused', { status: 200, body: refused }, ['Not for this card.'], 'Offered'],
  ['fails', { status: 500, times: 4 }, [UIMessages.GENERIC_ERROR], 'Offered'],
])(
  'closes the page and reports the result when the request for digital rewards %s',
  async (_, trouble, told, offer) => {
    // The row that succeeds has no trouble, so its request gets the sandbox's normal answer.
    if (trouble) sandbox().trouble({ path: PREFERENCES, ...trouble });
    press('Yes, I want digital rewards');
    await waitFor(() => expect(isOpen()).toBe(false));
    await act(app.rest);
    expect(toasts()).toEqual(told);
    // Waits for the text, because the wallet page reads storage asynchronously when it is shown
    // again.
    expect(await screen.findByText(offer)).toBeTruthy();
  },
);

test('a response that arrives after the shopper has left closes no other page', async () => {
  // The delay keeps the response away until the modal is closed and another page is open.
  sandbox().trouble({ path: PREFERENCES, delay: 50 });
  press('Yes, I want digital rewards');
  press('Close');
  act(() => navigation.navigate('Elsewhere'));
  await act(app.rest);
  expect(navigation.getCurrentRoute()?.name).toBe('Elsewhere');
  // Leaving with the close button isn't declining, so nothing may be stored.
  expect(await KeyValueStore.getItem(AsyncStorageKeys.SHOW_ACTIVATE_REWARDS_BUTTON)).toBeNull();
});

test('doesn’t ask again after the shopper has declined', async () => {
  press('no thanks');
  expect(await screen.findByText('Not offered')).toBeTruthy();
});
