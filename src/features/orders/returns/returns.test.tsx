import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { ExchangesStackScreens } from '@/core/routes';
import { SystemAlert } from '@/platform/alerts';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { orders } from '../../../../sandbox/orders/orders';
import { ExchangesConfirmationScreen } from './ExchangesConfirmationScreen';
import { ExchangesItemListScreen } from './list/ExchangesItemListScreen';
import type { ReturnItem } from './models';
import { getAvailableItemsToReturn } from './operations';
import { ExchangesItemDetailsScreen } from './wizard/ExchangesItemDetailsScreen';

/** Has something of every kind, some of it sent back already. */
const ORDER = 'Q1000196';
const SNEAKERS = /Court Royal Sneakers/;
const RIFLE = /Air Rifle/;
const LANTERN = /Hearth Lantern/;

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

const returnsOf = (number: string) =>
  orders(sandbox().world).find((order) => order.number === number)?.returns ?? [];

beforeEach(async () => {
  app = testApp();
  returnsOf(ORDER).splice(2);
  await signIn();
  await app.rest();
});

/** Whoever leads to the list asks what is in it; the answer may still be on its way. */
async function open(orderNumber = ORDER, { asked = orderNumber, hasError = false } = {}) {
  const payload = { orderNumber: asked, email: CUSTOMERS.cardHolder };
  app.store.dispatch(getAvailableItemsToReturn({ payload }));
  const screens = {
    [ExchangesStackScreens.ITEM_LIST]: ExchangesItemListScreen,
    [ExchangesStackScreens.ITEM_DETAILS]: ExchangesItemDetailsScreen,
    [ExchangesStackScreens.CONFIRMATION]: ExchangesConfirmationScreen,
  };
  drawScreens(app.store, screens, { orderNumber, hasError });
  await act(app.rest);
}

const pick = (name: RegExp) =>
  fireEvent.click(screen.getAllByRole('checkbox', { name })[0] as HTMLElement);
const choose = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));
/** The newest page stands last. */
async function press(name: string) {
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as HTMLElement);
  await act(app.rest);
}
const isOff = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

async function giveReason(reason: string) {
  if (!screen.queryByRole('dialog'))
    fireEvent.click(screen.getByRole('button', { name: /^Select a reason|^Arrived/ }));
  fireEvent.click(screen.getByLabelText(`${reason} option is not selected`));
  await act(app.rest);
}

test('an order tells what can come back, and why the rest can not', async () => {
  await open();
  const rows = screen.getAllByRole('checkbox').map((row) => {
    const canBeChosen = row.getAttribute('aria-disabled') !== 'true';
    return `${row.textContent}: ${canBeChosen}`;
  });
  expect(rows).toEqual([
    'Quillfoot Court Royal SneakersColor: SnowSize: 6Quantity: 3: true',
    'Farholm Starling Air RifleQuantity: 1: true',
    'Emberkettle Hearth LanternColor: EmberQuantity: 1: true',
    'Quorvel Gift CardNot eligible for return: false',
    'Emberkettle Hearth LanternProcessing Return: false',
    'Oakhollow Rocker ChairReturned: false',
  ]);
  expect(screen.getByText('Order #R48301272')).toBeDefined();
});

test.each([
  ['that could not be read', ORDER, { hasError: true }],
  ['of which nobody has asked', 'Q1000218', { asked: ORDER }],
])('an order %s offers no items of another one', async (_, orderNumber, params) => {
  await open(orderNumber, params);
  expect(screen.getByText(/there was an issue getting/)).toBeDefined();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('items are asked about in the order in which they were tapped', async () => {
  await open();
  for (const item of [SNEAKERS, LANTERN, RIFLE, SNEAKERS, SNEAKERS]) pick(item);
  await press('Continue');
  expect(screen.getByText('item 1 out of 3')).toBeDefined();
  const params = navigation.getCurrentRoute()?.params as { products: ReturnItem[] } | undefined;
  expect(params?.products.map(({ description }) => description)).toEqual([
    'Emberkettle Hearth Lantern',
    'Farholm Starling Air Rifle',
    'Quillfoot Court Royal Sneakers',
  ]);
});

test('a reason may want a comment', async () => {
  await open();
  pick(LANTERN);
  await press('Continue');
  await press('Continue');
  expect(screen.getByText('Reason is required')).toBeDefined();
  await giveReason('Arrived Damaged or Defective');
  expect(screen.queryByText('Reason is required')).toBeNull();
  await press('Continue');
  expect(screen.getByText('Comment is required')).toBeDefined();
  await giveReason('Too Small');
  expect(screen.queryByText('Comment is required')).toBeNull();
  await press('Continue');
  expect(screen.getByText('What would you like to do?')).toBeDefined();
});

test('what was said is lost only to who confirms it', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  await open();
  pick(LANTERN);
  await press('Continue');
  await giveReason('Other');
  await press('Continue');
  await press('Close');
  const [title, , [leave, stay] = []] = alert.mock.lastCall ?? [];
  expect(title).toBe('Cancel your return?');
  act(() => stay?.onPress?.());
  expect(screen.getByText('What would you like to do?')).toBeDefined();
  act(() => leave?.onPress?.());
  expect(navigation.getCurrentRoute()?.name).toBe(ExchangesStackScreens.ITEM_LIST);
});

/** Up to the way in which the money of the lantern comes back. */
async function askForMoney() {
  await open();
  pick(LANTERN);
  await press('Continue');
  await giveReason('Other');
  await press('Continue');
  choose(/refund/);
  await press('Continue');
  await press('Continue');
}

const SUBMIT = { path: `/v5/orders/${ORDER}/returns`, method: 'POST' };

test('a refund goes to the card, however often the button is pressed', async () => {
  await askForMoney();
  expect(screen.getByText('$31.39')).toBeDefined();
  choose(/Visa/);
  await press('Previous');
  await press('Continue');
  sandbox().trouble({ ...SUBMIT, delay: 50 });
  const submit = screen.getByRole('button', { name: 'Submit' });
  act(() => {
    submit.click();
    submit.click();
  });
  await act(app.rest);
  expect(screen.getByText('Your return is confirmed')).toBeDefined();
  expect(app.started.filter((name) => name === 'submitReturns')).toHaveLength(1);
  expect(returnsOf(ORDER)[2]?.items).toEqual([{ sku: '2924154', quantity: 1 }]);
});

test.each([
  ['is lost', { drop: 'answer' as const }],
  ['has no body', { empty: true }],
])('a return counts though its answer %s', async (_, trouble) => {
  await askForMoney();
  choose(/Gift Card/);
  sandbox().trouble({ ...SUBMIT, ...trouble });
  await press('Submit');
  expect(screen.getByText('Your return is confirmed')).toBeDefined();
  expect(returnsOf(ORDER)).toHaveLength(3);
});

test.each([
  ['is refused', { status: 400, body: { message: 'Not today' } }, 'Not today'],
  ['never arrives', { drop: 'request' as const }, UIMessages.GENERIC_ERROR],
  ['meets a fault', { status: 500 }, UIMessages.GENERIC_ERROR],
])('a return that %s can be sent again', async (_, trouble, message) => {
  await askForMoney();
  choose(/Visa/);
  sandbox().trouble({ ...SUBMIT, ...trouble });
  await press('Submit');
  expect(screen.getByRole('alert').textContent).toBe(message);
  expect(returnsOf(ORDER)).toHaveLength(2);
  await press('Previous');
  expect(screen.queryByRole('alert')).toBeNull();
  await press('Continue');
  await press('Submit');
  expect(returnsOf(ORDER)).toHaveLength(3);
});

/** Up to the choice of another pair. */
async function askForExchange(orderNumber = ORDER) {
  await open(orderNumber);
  pick(/Sneakers/);
  await press('Continue');
  await giveReason('Too Small');
  await press('Continue');
  choose(/exchange/);
  await act(app.rest);
  await press('Continue');
}

test('another size is sent for a piece, and nothing is paid back for it', async () => {
  await askForExchange();
  fireEvent.click(screen.getByRole('button', { name: /^8/ }));
  await press('Continue');
  expect(screen.getByText('Size: 8')).toBeDefined();
  expect(screen.getByText(/418 Larkspur Lane/)).toBeDefined();
});

test('a size that was chosen stays, though the product was asked for twice', async () => {
  const path = '/v5/products/*/detail';
  for (const delay of [1, 300]) sandbox().trouble({ path, delay });
  await open();
  pick(SNEAKERS);
  await press('Continue');
  await giveReason('Too Small');
  await press('Continue');
  choose(/exchange/);
  choose(/exchange/);
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.click(await screen.findByRole('button', { name: /^8/ }));
  await act(app.rest);
  await press('Continue');
  expect(screen.getByText('Size: 8')).toBeDefined();
});

test('who can have no other pair gets the money', async () => {
  await askForExchange('Q1000187');
  expect(screen.getByText('No variations are currently available')).toBeDefined();
  expect(isOff('Replace')).toBe(true);
  await press('I want a refund instead');
  expect(screen.getByText('Refund Amount').nextSibling?.textContent).toBe('$42.92');
});

test('a product that does not load can be asked for again', async () => {
  sandbox().trouble({ path: '/v5/products/*/detail', status: 500 });
  await askForExchange();
  expect(isOff('Continue')).toBe(true);
  await press('Try Again');
  expect(screen.getByText('Select your exchange')).toBeDefined();
});
