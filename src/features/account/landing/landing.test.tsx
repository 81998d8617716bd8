/*
 * Tests the account tab as customers see it, by drawing `AccountScreen` and looking for its texts
 * and buttons. The tests cover which rows appear for whom, the preview of the last order, the
 * requests that opening the card's page causes, and recovery from a failed load. Some use
 * `drawFor` with a made-up customer, others sign in to the sandbox, whose answers they disturb
 * with `trouble`.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { AccountStackScreens } from '@/core/routes';
import { AccountOrdersScreen } from '@/features/orders/history/AccountOrdersScreen';
import { OrdersResponseModel } from '@/features/orders/models';
import { getOnlineOrders } from '@/features/orders/operations';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { AccountScreen } from './AccountScreen';

shortenWaits();
const sandbox = testSandbox();

const EMPLOYEE = { employeeNumber: '7', employeeStore: '098' };
/**
 * The buttons in the order on the screen. "Manage Account" and "My Wallet" are missing because
 * they are headings, not buttons.
 */
const ALL = [
  'Purchase History',
  'Saved Items',
  'Personal Info',
  'Shipping Addresses',
  'Saved Payments',
  'Saved Gift Cards',
  'My Offers',
  'Registry',
  'Returns & Exchanges',
  'Customer Support',
  'Sign Out',
];
const without = (...names: string[]) => ALL.filter((name) => !names.includes(name));
/**
 * Inserts a row behind a named one: `after('Shipping Addresses', 'Employee Info')` gives "Shipping
 * Addresses", "Employee Info", "Saved Payments" and so on. If the name isn't in the list, nothing
 * is added.
 */
const after = (name: string, added: string) =>
  ALL.flatMap((one) => (one === name ? [one, added] : one));

/** The store and the legal pages. */
const BESIDE_ROWS = /^(Change|Privacy Policy|Terms|California|Accessibility)/;

// Each case has a name for the test's title, the customer's fields, changes to the remote config,
// and the expected rows.
test.each([
  ['a customer', {}, {}, ALL],
  ['an employee', EMPLOYEE, {}, without('My Offers')],
  [
    'an employee with the employee page',
    EMPLOYEE,
    { employeeAccountRowEnabled: true },
    after('Shipping Addresses', 'Employee Info').filter((name) => name !== 'My Offers'),
  ],
  [
    'a card holder',
    { hasQuorvelVisa: true, hasLinkedAccount: true },
    {},
    after('Shipping Addresses', 'QUORVEL® VISA®'),
  ],
  ['a card holder without a linked card', { hasQuorvelVisa: true }, {}, ALL],
  [
    'a customer when optional features are off',
    {},
    {
      accountOffersEnabled: false,
      accountRegistryEnabled: false,
      returnsOrExchangesEnabled: false,
    },
    without('My Offers', 'Registry', 'Returns & Exchanges'),
  ],
])('shows the right rows to %s', async (_, customer, config, rows) => {
  await drawFor(customer, <AccountScreen />, async (store) => {
    // The case's flags are spread over the defaults, so each case states only what differs.
    store.dispatch(setConfig({ ...RemoteConfigDefaults, ...config }));
  });
  const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
  // Drops buttons without text, such as those with only an icon, and those that aren't account
  // rows. `toEqual` then compares the order as well as the names.
  expect(shown.filter((name) => name && !BESIDE_ROWS.test(name))).toEqual(rows);
});

test.each([
  ['was just placed', [{ status: null }], 'Status: Ordered'],
  ['was shipped', [{ status: 'Shipped' }, { status: 'Processing' }], 'Status: Shipped'],
  ['has no shipments yet', [], 'Status: Ordered'],
])('shows the status of the last order when it %s', async (_, shipmentSummaries, status) => {
  // Q6 is there to check that the preview shows the first order in the list. In the case with two
  // shipments, the status of the first one is expected.
  const orders = [{ number: 'Q7', orderTotal: 1234.5, shipmentSummaries }, { number: 'Q6' }];
  await drawFor({}, <AccountScreen />, async (store) => {
    // Dispatches the fulfilled action itself, so these orders reach the store without a request.
    store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  });
  const order = screen.getByRole('button', { name: /^#Q/ });
  // `textContent` joins neighbouring texts without a space, so a new order reads "#Q7 Status:
  // OrderedOrdered: $1,234.50".
  expect(order.textContent).toBe(`#Q7 ${status}Ordered: $1,234.50`);
});

test('loads the cards and bank accounts when the card’s page is opened', async () => {
  watchLogs();
  const holder = { hasQuorvelVisa: true, hasLinkedAccount: true };
  const { asked, rest } = await drawFor(holder, <AccountScreen />);
  // Drawing the screen sends requests too. Only those after this count come from the press.
  const before = asked().length;
  fireEvent.click(screen.getByRole('button', { name: 'QUORVEL® VISA®' }));
  expect(asked().slice(before)).toEqual(['getCardAccountsForCustomer', 'getFundingAccounts']);
  await rest();
});

test('shows an error instead of hiding the card when the account fails to load', async () => {
  watchLogs();
  const { store, rest } = testApp();
  // Fails often enough that a repeated request doesn't succeed before `clearTrouble`.
  sandbox().trouble({ path: '/v5/account', status: 500, times: 99 });
  await signIn();
  drawScreens(store, { Account: AccountScreen });
  await act(rest);
  // `queryByText` returns null for a missing text, where `getByText` would throw. That is why the
  // bare `getByText` at the end is a check in itself.
  expect(screen.queryByText('QUORVEL® VISA®')).toBeNull();
  sandbox().clearTrouble();
  fireEvent.click(screen.getByText('Try Again'));
  await act(rest);
  screen.getByText('QUORVEL® VISA®');
});

test('opens the purchase history with the known orders if there are no new ones', async () => {
  const { store, rest } = testApp();
  await signIn();
  // Lets the sandbox's orders load first. The empty answer set up below then applies to the
  // request that the press causes.
  await rest();
  drawScreens(store, {
    Account: AccountScreen,
    [AccountStackScreens.PAST_ORDERS]: AccountOrdersScreen,
  });
  sandbox().trouble({ path: '/v5/orders', empty: true });
  fireEvent.click(screen.getByRole('button', { name: 'Purchase History' }));
  await act(rest);
  expect(screen.queryByText('No Orders Yet')).toBeNull();
  screen.getByText(/^Order #Q1000241/);
});
