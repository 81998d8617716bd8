/*
 * Tests the card settings through drawn screens: the tests press rows and switches, then check the
 * next screen, the toasts or the system alert. Each test starts with a new app and a signed-in
 * session. The sandbox's trouble makes chosen paths answer with another status, and the moment it
 * is set matters, since that decides which request meets it.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { AccountStackScreens, RootStackScreens } from '@/core/routes';
import { dispatch } from '@/core/store/store';
import { SystemAlert } from '@/platform/alerts';
import { Linking } from '@/platform/linking';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { getCardAccountsForCustomer } from '../accounts/operations';
import { AccountVisaCardSelectionScreen } from './AccountVisaCardSelectionScreen';
import { AccountVisaSettingsScreen } from './AccountVisaSettingsScreen';
import { VisaSecuritySettingsScreen } from './VisaSecuritySettingsScreen';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

/**
 * Reads app at the time of the call, so it sees the store of the current test.
 */
const toasts = () => app.store.getState().toasts.toasts.map(({ message }) => message);
/**
 * Prints the route's params as JSON in place of the real support pages, so a test can check which
 * card was passed on.
 */
const Support = () => <Text>{`Support ${JSON.stringify(useRoute().params)}`}</Text>;

beforeEach(async () => {
  app = testApp();
  await signIn();
  await app.rest();
});

// A test below moves the clock with setSystemTime; without this the changed time would carry over
// into later tests.
afterEach(() => void vi.useRealTimers());

test('can reload a card that failed to load, and doesn’t use the other card instead', async () => {
  // Only one card's details fail, so the selection screen has one card to show and one to report.
  // The failure has to be used up by the first load, because the retry below expects to succeed.
  sandbox().trouble({ path: '/v5/quorvel-cards/card-8852/details', status: 500 });
  await dispatch(getCardAccountsForCustomer());
  await app.rest();
  drawScreens(app.store, {
    Settings: AccountVisaSettingsScreen,
    [AccountStackScreens.VISA_CARD_SELECTION]: AccountVisaCardSelectionScreen,
    [RootStackScreens.VISA_SUPPORT]: Support,
  });
  fireEvent.click(screen.getByText('Lock My Card'));
  fireEvent.click(await screen.findByText('Try Again'));
  await act(app.rest);
  fireEvent.click(screen.getByText('QUORVEL® VISA® •••• 8852'));
  const support = await screen.findByText(/^Support/);
  // Matches id and label as one piece of JSON, so the check holds however deeply the params are
  // nested and fails if another card was opened.
  expect(support.textContent).toContain('"cardId":"card-8852","cardLabel":"•••• 8852"');
});

test('asks which card to lock if none has loaded and the list of cards hasn’t changed', async () => {
  // Two failing detail requests leave the card ids known while no card has loaded.
  sandbox().trouble({ path: '/v5/*/details', status: 500, times: 2 });
  await dispatch(getCardAccountsForCustomer());
  await app.rest();
  drawScreens(app.store, {
    Settings: AccountVisaSettingsScreen,
    [AccountStackScreens.VISA_CARD_SELECTION]: AccountVisaCardSelectionScreen,
  });
  // Set after the first load, so it applies to the list request that follows the press. A 204
  // answer has no content and brings no new list, yet the missing details still have to be loaded.
  sandbox().trouble({ path: '/v5/quorvel-cards', status: 204 });
  fireEvent.click(screen.getByText('Lock My Card'));
  await screen.findByText('QUORVEL® VISA® •••• 8852');
});

// Both rows go through openForSomeCard with a different purpose, so the same failure and retry are
// checked for each.
test.each(['Lock My Card', 'Manage Authorized Users'])(
  'says when the cards fail to load for "%s", and can try again',
  async (row) => {
    drawScreens(app.store, {
      Settings: AccountVisaSettingsScreen,
      [AccountStackScreens.VISA_CARD_SELECTION]: AccountVisaCardSelectionScreen,
    });
    // Lets the loading that starts with the drawing finish, so that the failure set next is left
    // for the request from the press.
    await act(app.rest);
    sandbox().trouble({ path: '/v5/quorvel-cards', status: 500 });
    fireEvent.click(screen.getByText(row));
    await vi.waitFor(() => expect(toasts()).toEqual([UIMessages.GENERIC_ERROR]));

    // A failure that has just appeared stays until the shopper has read it.
    vi.setSystemTime(Date.now() + 1000);
    // With the clock one second on, this press both loads the cards and clears the earlier error.
    fireEvent.click(screen.getByText(row));
    await screen.findByText('QUORVEL® VISA® •••• 8852');
    expect(toasts()).toEqual([]);
  },
);

test('confirms a change to enhanced security', async () => {
  drawScreens(app.store, {
    Security: VisaSecuritySettingsScreen,
    // The change sends the customer back to the wallet tab, so a main route has to exist; it draws
    // nothing because only the toast is checked.
    [RootStackScreens.MAIN]: () => null,
  });
  fireEvent.click(screen.getByRole('switch'));
  await act(app.rest);
  expect(toasts()).toEqual(['Wallet Security Updated']);
});

test('shows an error when no browser can open the bank’s page', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Both the check and the opening itself fail, so the alert is expected whichever of the two
  // openLink relies on.
  vi.spyOn(Linking, 'canOpen').mockResolvedValue(false);
  vi.spyOn(Linking, 'open').mockRejectedValue(new Error('no browser'));
  const show = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  drawScreens(app.store, { Settings: AccountVisaSettingsScreen });
  await act(app.rest);
  fireEvent.click(screen.getByText('Account Settings'));
  await vi.waitFor(() => expect(show).toHaveBeenCalledWith('Cannot open webpage'));
});
