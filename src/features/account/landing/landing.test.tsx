import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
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
const ALL = [
  'Purchase History',
  'Saved Items',
  'Manage Account',
  'Personal Info',
  'Shipping Addresses',
  'My Wallet',
  'Saved Payments',
  'Saved Gift Cards',
  'My Offers',
  'Registry',
  'Returns & Exchanges',
  'Customer Support',
  'Sign Out',
];
const without = (...names: string[]) => ALL.filter((name) => !names.includes(name));
const after = (name: string, added: string) => ALL.toSpliced(ALL.indexOf(name) + 1, 0, added);

/** The store, and what the law has the app say. */
const BESIDE_ROWS = /^(Change|Privacy Policy|Terms|California|Accessibility)/;

test.each([
  ['a customer', {}, {}, ALL],
  ['an employee', EMPLOYEE, {}, without('My Offers')],
  [
    'an employee with a page of their own',
    EMPLOYEE,
    { employeeAccountRowEnabled: true },
    after('Shipping Addresses', 'Employee Info').filter((name) => name !== 'My Offers'),
  ],
  [
    'a holder of the card',
    { hasQuorvelVisa: true, hasLinkedAccount: true },
    {},
    after('My Wallet', 'QUORVEL® VISA®'),
  ],
  ['a holder who has not linked the card', { hasQuorvelVisa: true }, {}, ALL],
  [
    'a customer of a shop without extras',
    {},
    {
      accountOffersEnabled: false,
      accountRegistryEnabled: false,
      returnsOrExchangesEnabled: false,
    },
    without('My Offers', 'Registry', 'Returns & Exchanges'),
  ],
])('%s finds what there is for them', async (_, customer, config, rows) => {
  await drawFor(customer, <AccountScreen />, async (store) => {
    store.dispatch(setConfig({ ...RemoteConfigDefaults, ...config }));
  });
  const shown = screen.getAllByRole('button').map((button) => button.textContent ?? '');
  expect(shown.filter((name) => name && !BESIDE_ROWS.test(name))).toEqual(rows);
});

test.each([
  ['has just been placed', [{ status: null }], 'Status: Ordered'],
  ['is on its way', [{ status: 'Shipped' }, { status: 'Processing' }], 'Status: Shipped'],
  ['has nothing to send', [], 'Status: '],
])('the last order %s', async (_, shipmentSummaries, status) => {
  const orders = [{ number: 'Q7', orderTotal: 1234.5, shipmentSummaries }, { number: 'Q6' }];
  await drawFor({}, <AccountScreen />, async (store) => {
    store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  });
  const order = screen.getByRole('button', { name: /^#Q/ });
  expect(order.textContent).toBe(`#Q7 ${status}Ordered: $1,234.50`);
});

test('the page of the card finds the cards and what pays them', async () => {
  watchLogs();
  const holder = { hasQuorvelVisa: true, hasLinkedAccount: true };
  const { asked, rest } = await drawFor(holder, <AccountScreen />);
  const before = asked().length;
  fireEvent.click(screen.getByRole('button', { name: 'QUORVEL® VISA®' }));
  expect(asked().slice(before)).toEqual(['getCardAccountsForCustomer', 'getFundingAccounts']);
  await rest();
});

test('offers to load the account again, as a cardholder misses the card without it', async () => {
  watchLogs();
  const { store, rest } = testApp();
  sandbox().trouble({ path: '/v5/account', status: 500, times: 99 });
  await signIn();
  drawScreens(store, { Account: AccountScreen });
  await act(rest);
  expect(screen.queryByText('QUORVEL® VISA®')).toBeNull();
  sandbox().clearTrouble();
  fireEvent.click(screen.getByText('Try Again'));
  await act(rest);
  screen.getByText('QUORVEL® VISA®');
});
