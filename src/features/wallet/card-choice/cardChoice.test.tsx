/*
 * Runs the toggle and the context provider in a small app with two screens and a signed-in guest,
 * and checks which card is shown and which operations start. Each test calls `open`, which clears
 * the record of started operations, draws the screens and waits until the app is at rest. What
 * `app.started` holds afterwards was therefore started by the drawn screens. The sandbox can make
 * single paths fail or answer differently.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { use } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletCardBlockToggle } from './WalletCardBlockToggle';
import { WalletCardIdContext } from './WalletCardIdContext';
import { WalletCardIdContextProvider } from './WalletCardIdContextProvider';

const MINUTE = 60_000;
/**
 * What is loaded for the selected card. The tests compare whole arrays, so the order counts.
 */
const OF_THE_CARD = ['getCardAccountRewards', 'getCardAccountDetails'];
const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

/**
 * Prints the id from the context, so that it can be checked apart from the label on the button.
 */
function Header() {
  const { cardId, setCardId } = use(WalletCardIdContext);
  return (
    <>
      <WalletCardBlockToggle onSelectCardId={setCardId} selectedCardId={cardId} />
      <Text>{`Shown: ${cardId}`}</Text>
    </>
  );
}
const Wallet = () => (
  <WalletCardIdContextProvider>
    <Header />
  </WalletCardIdContextProvider>
);
/**
 * Somewhere to go, so that a test can leave the wallet and come back.
 */
const Elsewhere = () => <Text>Elsewhere</Text>;

beforeEach(async () => {
  app = await newGuest(sandbox().world);
  await signIn();
  await app.rest();
});
// Runs after failed tests too, so a fake clock or a replaced function can't reach the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function open() {
  // Drops what signing in has started.
  app.started.length = 0;
  drawScreens(app.store, { Wallet, Elsewhere });
  await act(app.rest);
}
const toggle = () => screen.getByRole('button', { name: 'toggle between visas' });
/**
 * Dispatches the finished account response directly, without a request.
 */
function setLinked(hasLinkedAccount: boolean): void {
  const customer = AccountModel({ hasLinkedAccount });
  act(() => {
    app.store.dispatch(getAccountInfo.fulfilled(customer, '', undefined, {}));
  });
}

test('shows the first card until the shopper chooses another', async () => {
  await open();
  expect(toggle().textContent).toContain('••3307');
  expect(app.started.filter((name) => name === 'getCardAccountsForCustomer')).toHaveLength(1);

  // From here on, only what the choice starts is recorded. The list of cards must not be loaded
  // again.
  app.started.length = 0;
  fireEvent.click(toggle());
  fireEvent.click(await screen.findByRole('button', { name: /^•••• 8852/ }));
  await act(app.rest);
  expect(toggle().textContent).toContain('••8852');
  expect(screen.queryByRole('button', { name: /^•••• 3307/ })).toBeNull();
  expect(app.started).toEqual(OF_THE_CARD);
});

test('can choose the other card if the bank refuses the first one', async () => {
  watchLogs();
  // Refused many times over, so that repeated requests can't load the card after all.
  sandbox().trouble({ path: '/v5/quorvel-cards/card-3307/*', status: 403, times: 99 });
  await open();
  fireEvent.click(toggle());
  fireEvent.click(await screen.findByRole('button', { name: /^•••• 8852/ }));
  await act(app.rest);
  expect(toggle().textContent).toContain('••8852');
  // The first card never loaded, so once 8852 is selected there is no other card to offer.
  expect(toggle()).toHaveProperty('disabled', true);
});

test('shows the newly linked card after another one was unlinked', async () => {
  await open();
  // The second card, so that the one linked later differs from the one selected at first.
  const [, second] = app.store.getState().bankAccounts.cardAccounts;
  setLinked(false);
  // The id is empty again. The query trims the text, so the space after the colon is gone.
  expect(screen.getByText('Shown:')).toBeTruthy();
  sandbox().trouble({ path: '/v5/quorvel-cards', status: 200, body: { cardIds: [second] } });
  setLinked(true);
  expect(await screen.findByText(`Shown: ${second}`)).toBeTruthy();
  await act(app.rest);
});

test('doesn’t retry at once when the list of cards fails to load', async () => {
  watchLogs();
  sandbox().trouble({ path: '/v5/quorvel-cards', status: 500, times: 9 });
  await open();
  // Another try would add a second entry, and enough failures are prepared for it to fail as well.
  expect(app.started).toEqual(['getCardAccountsForCustomer']);
});

test('loads nothing while the wallet is disabled', async () => {
  // Set before the screens are drawn, so the provider never sees an enabled wallet.
  app.store.dispatch(setConfig({ ...RemoteConfigDefaults, hasWalletEnabled: false }));
  await open();
  expect(app.started).toEqual([]);
});

test('reloads the data only when it is old', async () => {
  // Only the date is faked. Real timers keep running, so the waits in the test can still finish.
  vi.useFakeTimers({ toFake: ['Date'] });
  await open();
  // The clock is not set back between the rounds, so the second visit comes 0.9 + 6 = 6.9 minutes
  // after opening. The first finds the data recent enough and loads nothing.
  for (const [minutes, expected] of [
    [0.9, []],
    [6, OF_THE_CARD],
  ] as const) {
    app.started.length = 0;
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    act(() => navigation.navigate('Elsewhere'));
    act(() => navigation.goBack());
    await act(app.rest);
    expect(app.started).toEqual(expected);
  }
});
