/*
 * Walks through the return screens as a shopper would, from the item list through the questions to
 * the confirmation, against a sandbox server. The helpers open the list, tap by visible name and
 * let the app come to rest before the next step. Tests check the screen and, where a return is
 * sent, also the returns that the server holds. They rely on the order starting with exactly two
 * returns, which the setup before each test restores.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { ExchangesStackScreens } from '@/core/routes';
import { getStores } from '@/features/stores/operations';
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

/** Contains products of every kind, some of which were already returned. */
const ORDER = 'Q1000196';
const SNEAKERS = /Court Royal Sneakers/;
const RIFLE = /Air Rifle/;
const LANTERN = /Hearth Lantern/;

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

/**
 * Reads the server's side, not the app's, so it shows what was really recorded. An unknown order
 * gives an empty list.
 */
const returnsOf = (number: string) =>
  orders(sandbox().world).find((order) => order.number === number)?.returns ?? [];

beforeEach(async () => {
  app = testApp();
  // Keeps the first two returns, so a newly sent one is at index 2 and makes the length 3. The cut
  // is made in place, so it works only because returnsOf hands out the sandbox's own array.
  returnsOf(ORDER).splice(2);
  await signIn();
  await app.rest();
});

/**
 * Requests the returnable items, as the page that opens the list does. `asked` is the order that
 * was requested.
 */
async function open(orderNumber = ORDER, { asked = orderNumber, hasError = false } = {}) {
  const payload = { orderNumber: asked, email: CUSTOMERS.cardHolder };
  // Not awaited, so the screens are first drawn while the request is pending.
  app.store.dispatch(getAvailableItemsToReturn({ payload }));
  const screens = {
    [ExchangesStackScreens.ITEM_LIST]: ExchangesItemListScreen,
    [ExchangesStackScreens.ITEM_DETAILS]: ExchangesItemDetailsScreen,
    [ExchangesStackScreens.CONFIRMATION]: ExchangesConfirmationScreen,
  };
  drawScreens(app.store, screens, { orderNumber, hasError });
  await act(app.rest);
}

/**
 * The lantern is listed twice, once returnable and once as "Processing Return". The first match is
 * the returnable one, because eligible items are drawn first.
 */
const pick = (name: RegExp) =>
  fireEvent.click(screen.getAllByRole('checkbox', { name })[0] as HTMLElement);
const choose = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));
/** Presses the button on the newest page, which comes last in the document. */
async function press(name: string) {
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as HTMLElement);
  await act(app.rest);
}
const isOff = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

async function giveReason(reason: string) {
  // Once a reason is chosen, the button is found by that reason instead, so /^Arrived/ lets a test
  // change its answer after "Arrived Damaged or Defective".
  if (!screen.queryByRole('dialog'))
    fireEvent.click(screen.getByRole('button', { name: /^Select a reason|^Arrived/ }));
  // The label includes the unselected state, so giving the reason that is already chosen would
  // throw.
  fireEvent.click(screen.getByLabelText(`${reason} option is not selected`));
  await act(app.rest);
}

test('shows which products can be returned, and why the others can’t', async () => {
  await open();
  // Joins all the text of a row with whether it can be tapped. A row with a reason, such as
  // "Returned", must end in false.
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

// In the first case the request itself succeeds and only the route says it failed, so loaded items
// must stay hidden. In the second the store holds items for another order number than the
// screen's.
test.each([
  ['that failed to load', ORDER, { hasError: true }],
  ['that wasn’t requested', 'Q1000218', { asked: ORDER }],
])('shows no items of another order for an order %s', async (_, orderNumber, params) => {
  await open(orderNumber, params);
  expect(screen.getByText(/there was an issue getting/)).toBeDefined();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('shows when the store that takes the items back is open', async () => {
  await app.store.dispatch(getStores());
  await open('Q1000229');
  // The hours are expected directly after the store's name. Only the dash is checked, not the
  // times.
  expect(screen.getByText('Westmarsh').nextSibling?.textContent).toMatch(/ - /);
});

test('asks about the items in the order in which they were tapped', async () => {
  await open();
  // Taps toggle. The sneakers go on, off and on again, which moves them from first to last:
  // lantern, rifle, sneakers.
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

test('requires a comment for some reasons', async () => {
  await open();
  pick(LANTERN);
  await press('Continue');
  // The first press opened the questions; this one tries to go on without a reason.
  await press('Continue');
  expect(screen.getByText('Reason is required')).toBeDefined();
  await giveReason('Arrived Damaged or Defective');
  expect(screen.queryByText('Reason is required')).toBeNull();
  // A single space must count as no comment.
  fireEvent.change(screen.getByLabelText('Comment'), { target: { value: ' ' } });
  await press('Continue');
  expect(screen.getByText('Comment is required')).toBeDefined();
  // This reason needs no comment, so the message goes away and the blank comment no longer blocks
  // Continue.
  await giveReason('Too Small');
  expect(screen.queryByText('Comment is required')).toBeNull();
  await press('Continue');
  expect(screen.getByText('What would you like to do?')).toBeDefined();
});

test('discards the answers only after the shopper has confirmed it', async () => {
  // Replaces the system dialog, so the test has to call the handlers of its buttons itself.
  const alert = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  await open();
  pick(LANTERN);
  await press('Continue');
  await giveReason('Other');
  await press('Continue');
  await press('Close');
  // The third argument holds the buttons, leaving first and staying second. The defaults let a
  // missing alert fail at the title check instead of in the destructuring.
  const [title, , [leave, stay] = []] = alert.mock.lastCall ?? [];
  expect(title).toBe('Cancel your return?');
  act(() => stay?.onPress?.());
  expect(screen.getByText('What would you like to do?')).toBeDefined();
  act(() => leave?.onPress?.());
  expect(navigation.getCurrentRoute()?.name).toBe(ExchangesStackScreens.ITEM_LIST);
});

/** Answers all questions about the lantern up to the refund method. */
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

/**
 * Tests spread their own fault over this, so it hits the submission and not the requests before
 * it.
 */
const SUBMIT = { path: `/v5/orders/${ORDER}/returns`, method: 'POST' };

test('refunds to the card, and sends only one return after two taps', async () => {
  await askForMoney();
  expect(screen.getByText('$31.39')).toBeDefined();
  choose(/Visa/);
  // Goes back and forth without choosing the card again, so the return must still be submittable
  // afterwards.
  await press('Previous');
  await press('Continue');
  // The delay keeps the first submission pending while the second tap arrives.
  sandbox().trouble({ ...SUBMIT, delay: 50 });
  const submit = screen.getByRole('button', { name: 'Submit' });
  // Both taps fall within one act, before React has drawn the result of the first. A disabled
  // button couldn't stop the second; the condition of submitReturns has to.
  act(() => {
    submit.click();
    submit.click();
  });
  await act(app.rest);
  expect(screen.getByText('Your return is confirmed')).toBeDefined();
  expect(app.started.filter((name) => name === 'submitReturns')).toHaveLength(1);
  expect(returnsOf(ORDER)[2]?.items).toEqual([{ sku: '2924154', quantity: 1 }]);
});

// In both cases the server records the return but the app gets no usable answer. It has to find
// out by reading the order's returns again.
test.each([
  ['is lost', { drop: 'answer' as const }],
  ['has no body', { empty: true }],
])('confirms a return when the response %s', async (_, trouble) => {
  await askForMoney();
  choose(/Gift Card/);
  sandbox().trouble({ ...SUBMIT, ...trouble });
  await press('Submit');
  expect(screen.getByText('Your return is confirmed')).toBeDefined();
  // Two from the setup plus one: the return was neither lost nor sent twice.
  expect(returnsOf(ORDER)).toHaveLength(3);
});

// The server's message is shown if there is one. The other two failures bring none and fall back
// to the generic text.
test.each([
  ['is refused', { status: 400, body: { message: 'Not today' } }, 'Not today'],
  ['doesn’t reach the server', { drop: 'request' as const }, UIMessages.GENERIC_ERROR],
  ['causes a server error', { status: 500 }, UIMessages.GENERIC_ERROR],
])('can send a return again that %s', async (_, trouble, message) => {
  await askForMoney();
  choose(/Visa/);
  sandbox().trouble({ ...SUBMIT, ...trouble });
  await press('Submit');
  expect(screen.getByRole('alert').textContent).toBe(message);
  // Nothing was recorded, so sending again can't create a duplicate.
  expect(returnsOf(ORDER)).toHaveLength(2);
  await press('Previous');
  // Leaving the page must also drop the old error, or it would greet the shopper on return.
  expect(screen.queryByRole('alert')).toBeNull();
  await press('Continue');
  await press('Submit');
  expect(returnsOf(ORDER)).toHaveLength(3);
});

/** Answers the questions about the sneakers up to the choice of another size. */
async function askForExchange(orderNumber = ORDER) {
  await open(orderNumber);
  pick(/Sneakers/);
  await press('Continue');
  await giveReason('Too Small');
  await press('Continue');
  choose(/exchange/);
  // Lets the product load, since the sizes on the next page come from it.
  await act(app.rest);
  await press('Continue');
}

test('sends another size and refunds nothing for it', async () => {
  await askForExchange();
  fireEvent.click(screen.getByRole('button', { name: /^8/ }));
  await press('Continue');
  expect(screen.getByText('Size: 8')).toBeDefined();
  expect(screen.getByText(/418 Larkspur Lane/)).toBeDefined();
});

test('keeps the chosen size when the product was requested twice', async () => {
  const path = '/v5/products/*/detail';
  // The first answer comes almost at once and the second much later, after the size has been
  // chosen. That late answer must not reset the choice.
  for (const delay of [1, 300]) sandbox().trouble({ path, delay });
  await open();
  pick(SNEAKERS);
  await press('Continue');
  await giveReason('Too Small');
  await press('Continue');
  choose(/exchange/);
  choose(/exchange/);
  // Clicked directly, because press waits for the app to rest, and the slow answer would then
  // arrive before a size is picked.
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.click(await screen.findByRole('button', { name: /^8/ }));
  // Now the late answer comes in, with size 8 already chosen.
  await act(app.rest);
  await press('Continue');
  expect(screen.getByText('Size: 8')).toBeDefined();
});

test('offers a refund when no other size is available', async () => {
  await askForExchange('Q1000187');
  expect(screen.getByText('No variations are currently available')).toBeDefined();
  // With nothing to swap for, the refund button is the way forward.
  expect(isOff('Replace')).toBe(true);
  await press('I want a refund instead');
  expect(screen.getByText('Refund Amount').nextSibling?.textContent).toBe('$42.92');
});

test('can reload a product that failed to load', async () => {
  sandbox().trouble({ path: '/v5/products/*/detail', status: 500 });
  await askForExchange();
  // Without the product there is no size to choose, so the shopper can't go on until the reload
  // succeeds.
  expect(isOff('Continue')).toBe(true);
  await press('Try Again');
  expect(screen.getByText('Select your exchange')).toBeDefined();
});
