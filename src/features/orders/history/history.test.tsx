import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { ExternalLinks } from '@/core/config/externalLinks';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { AccountStackScreens } from '@/core/routes';
import { InAppBrowser } from '@/platform/browser';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { AccountOrdersScreen } from './AccountOrdersScreen';

const sandbox = testSandbox();
const ONLINE = '/v5/orders';
const INSTORE = '/v5/orders/store-purchases';
const NOT_LOADED = 'We could not load your orders. Please try again later.';

let app: ReturnType<typeof testApp>;
beforeEach(() => {
  app = testApp();
  app.store.dispatch(setConfig({ ...RemoteConfigDefaults, instoreOrderHistoryEnabled: true }));
});

const Page = () => <Text>{`Page of ${JSON.stringify(useRoute().params)}`}</Text>;

async function open(customer = CUSTOMERS.cardHolder, params?: object) {
  await signIn(customer);
  await app.rest();
  const pages = {
    [AccountStackScreens.ORDER_DETAILS]: Page,
    [AccountStackScreens.INSTORE_ORDER_DETAILS]: Page,
  };
  drawScreens(
    app.store,
    { [AccountStackScreens.PAST_ORDERS]: AccountOrdersScreen, ...pages },
    params,
  );
}

const press = (name: string) => fireEvent.click(screen.getByText(name));
const cardsOf = (number: string) => screen.getAllByLabelText(new RegExp(`^order number ${number}`));
const rest = () => act(app.rest);

test('shows a card with its own status for each shipment of an order', async () => {
  await open();
  const texts = cardsOf('Q1000234').map(({ textContent }) => textContent);
  expect(texts).toEqual([
    'Store Pick UpReady for PickupRidgeportTarnfell Ridgeline Tent',
    'Shipping To YouShippedOakhollow Fireside Chair',
  ]);
  const [collected] = cardsOf('Q1000205');
  expect(collected && within(collected).getByText('Picked Up')).toBeDefined();
});

test('shows the total, the first product and the number of other products on a card', async () => {
  const shipmentSummaries = [{ productNames: ['Rocker Chair', 'Tent', 'Lamp'] }];
  const orders = [{ number: 'Q9', orderTotal: 1240.5, shipmentSummaries }];
  sandbox().trouble({ path: ONLINE, status: 200, body: { orders, page: 1, pageCount: 1 } });
  await open();
  expect(screen.getByText('Order #Q9 · $1,240.50')).toBeDefined();
  expect(screen.getByText('Rocker Chair and 2 more')).toBeDefined();
});

test.each([
  ['Ordered', 'new', undefined],
  ['Failed', 'FAILED', undefined],
  ['Failed', 'failed', 'Ordered'],
  ['Canceled', 'failed', 'Canceled'],
])('shows "%s" for an order with the status "%s" (shipment: %s)', async (text, order, status) => {
  const shipmentSummaries = [{ isPickup: true, destination: 'Boone', status }];
  const orders = [{ number: 'Q9', status: order, shipmentSummaries }];
  sandbox().trouble({ path: ONLINE, status: 200, body: { orders, page: 1, pageCount: 1 } });
  await open();
  expect(cardsOf('Q9').map(({ textContent }) => textContent)).toEqual([
    `Store Pick Up${text}Boone`,
  ]);
});

test('offers to load older orders again when that failed', async () => {
  await open();
  sandbox().trouble({ path: ONLINE, status: 500 });
  press('Show older orders');
  await rest();
  expect(screen.getByText(NOT_LOADED)).toBeDefined();
  expect(cardsOf('Q1000241')).toHaveLength(1);

  press('Show older orders');
  await rest();
  expect(screen.queryByText(NOT_LOADED)).toBeNull();
  expect(screen.queryByText('Show older orders')).toBeNull();
  expect(app.store.getState().orders.onlineOrderIds).toContain('Q1000012');
});

test('shows an error, not an empty history, when loading fails, whatever else loads meanwhile', async () => {
  sandbox().trouble({ path: ONLINE, status: 500 });
  await open();
  press('In-Store');
  fireEvent.click(screen.getByLabelText(/^order number 098-20418-7731/));
  await rest();
  act(() => navigation.goBack());
  press('Online');
  expect(screen.getByText(NOT_LOADED)).toBeDefined();
  expect(screen.queryByText('No Orders Yet')).toBeNull();
  press('Try Again');
  await rest();
  expect(cardsOf('Q1000241')).toHaveLength(1);
});

test('loads in-store purchases when their tab is chosen, if it was missing before', async () => {
  app.store.dispatch(setConfig(RemoteConfigDefaults));
  await open();
  act(() => {
    app.store.dispatch(setConfig({ ...RemoteConfigDefaults, instoreOrderHistoryEnabled: true }));
  });
  press('In-Store');
  expect(screen.queryByText(NOT_LOADED)).toBeNull();
  await rest();
  expect(cardsOf('098-20418-7731')).toHaveLength(1);
});

test('shows no error on the list when a receipt fails to load', async () => {
  await open();
  press('In-Store');
  sandbox().trouble({ path: `${INSTORE}/098-20418-7731`, status: 500 });
  fireEvent.click(screen.getByLabelText(/^order number 098-20418-7731/));
  await rest();
  expect(app.store.getState().toasts.toasts).toHaveLength(1);
  expect(screen.queryByText(NOT_LOADED)).toBeNull();
});

test('shows "No Orders Yet" to a customer without orders', async () => {
  await open(CUSTOMERS.new);
  expect(screen.getByText('No Orders Yet')).toBeDefined();
  expect(screen.getByText(/can't I find my purchase/)).toBeDefined();
});

test('says on both tabs when no order can be returned', async () => {
  await open(CUSTOMERS.new, { showOrdersForReturns: true });
  expect(screen.getByText('No Orders For Returns')).toBeDefined();
  press('In-Store');
  expect(screen.getByText('No Orders For Returns')).toBeDefined();
});

test('opens the web site for a return from the history, and sends no event', async () => {
  const opened = vi.spyOn(InAppBrowser, 'open').mockResolvedValue();
  await open();
  globalThis.__reports = [];
  fireEvent.click(screen.getAllByText('Make a Return')[0] as HTMLElement);
  await rest();
  expect(opened.mock.calls.map(([url]) => url)).toEqual([ExternalLinks.quorvelReturns]);
  expect(JSON.stringify(globalThis.__reports)).not.toContain('begin_returns');
});

test.each([
  ['online', 'Q1000241', `${ONLINE}/Q1000241`],
  ['in a store', '098-19870-2210', `${INSTORE}/098-19870-2210`],
])('opens a purchase made %s only after it has loaded', async (_, number, path) => {
  await open();
  if (path.startsWith(INSTORE)) press('In-Store');
  const [card] = cardsOf(number);
  if (!card) throw new Error('The order has no card');

  sandbox().trouble({ path, status: 500 });
  fireEvent.click(card);
  await rest();
  expect(app.store.getState().toasts.toasts).toMatchObject([{ icon: 'alert' }]);

  fireEvent.click(card);
  await rest();
  expect(screen.getByText(`Page of {"orderNumber":"${number}"}`)).toBeDefined();
});

test('opens the order that was tapped last when two are loading', async () => {
  await open();
  sandbox().trouble({ path: `${ONLINE}/Q1000241`, delay: 200 });
  sandbox().trouble({ path: `${ONLINE}/Q1000229`, delay: 400 });
  for (const number of ['Q1000241', 'Q1000229']) fireEvent.click(cardsOf(number)[0] as HTMLElement);
  await rest();
  expect(screen.getByText('Page of {"orderNumber":"Q1000229"}')).toBeDefined();
});
