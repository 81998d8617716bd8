/*
 * Checks who sees the onboarding sheet, that it stays closed once dismissed, and where its button
 * leads. A new store and a navigator with `Home` and two empty card pages are set up before each
 * test. The tests then sign a user in with `become`, deliver an account with `load`, and look at
 * the buttons, the reports or the routes.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { ExploreOnboardingSheet } from './ExploreOnboardingSheet';

const Other = () => null;
const sandbox = testSandbox();
/**
 * Replaced before each test, so the helpers read it when they are called and not earlier.
 */
let app: ReturnType<typeof testApp>;

const become = (userType: 'Guest' | 'Customer') =>
  act(() => {
    app.store.dispatch(updateAuth({ accessToken: 'token', userType }));
  });
/**
 * Goes through pending and fulfilled like a real request. A second call replaces the customer
 * while the same sheet stays drawn.
 */
const load = (customer: Partial<AccountModel>) =>
  act(() => {
    app.store.dispatch(getAccountInfo.pending('', undefined));
    app.store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  });
const connect = () => screen.queryByRole('button', { name: 'Connect my card' });
const apply = () => screen.queryByRole('button', { name: 'Apply for a QUORVEL® VISA®' });
/**
 * As one string, the reports can be searched for an action without knowing their structure.
 */
const actions = () => JSON.stringify(globalThis.__reports);

beforeEach(() => {
  globalThis.__reports = [];
  app = testApp();
  drawScreens(
    app.store,
    {
      Home: ExploreOnboardingSheet,
      [RootStackScreens.VISA]: Other,
      [RootStackScreens.VISA_LINK]: Other,
    },
    { showOnboardingSheet: true },
  );
});

test('waits for the account, and then asks only customers without a linked card', () => {
  become('Guest');
  expect(connect()).toBeNull();
  become('Customer');
  expect(connect()).toBeNull();
  load({ firstName: 'Casey', hasLinkedAccount: true });
  expect(connect()).toBeNull();
  // An account that doesn't mention a linked card counts as having none.
  load({ firstName: 'Nora' });
  expect(screen.getByText('Welcome Nora')).toBeTruthy();
  expect(apply()).not.toBeNull();
  // Shoppers who have the card but haven't linked it aren't invited to apply for it.
  load({ firstName: 'Nora', hasQuorvelVisa: true });
  expect(apply()).toBeNull();
});

test('doesn’t open the sheet again after the shopper has closed it', async () => {
  become('Customer');
  load({ firstName: 'Nora' });
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await expect.poll(connect).toBeNull();
  expect(actions()).toContain('dismiss');
  // Changing the user type back and forth gives the sheet a new reason to open; it must stay
  // closed all the same.
  become('Guest');
  become('Customer');
  expect(connect()).toBeNull();
});

test('opens the card’s page once after two taps, and keeps it open when the content request fails', async () => {
  const path = '/amplience/content/key/visa-landing-page-content';
  sandbox().trouble({ path, status: 500 });
  become('Customer');
  load({ firstName: 'Nora' });
  const button = screen.getByRole('button', { name: 'Apply for a QUORVEL® VISA®' });
  fireEvent.click(button);
  fireEvent.click(button);
  await act(app.rest);
  expect(app.store.getState().amp.hasFailed).toEqual(['visa-landing-page-content']);
  // Comparing the whole list catches both a second card page from the second tap and a return to
  // `Home` after the failed request.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'Home',
    RootStackScreens.VISA,
  ]);
});
