/*
 * Runs the tracker's two screens against a sandbox server and checks what the shopper sees as well
 * as what the server has stored. A test usually sets the order's pickup in the sandbox, draws the
 * screens, and then presses buttons while chosen requests fail, stall or lose their answers. The
 * sandbox's objects are changed directly, so the app learns of such a change only when it next
 * reads the order or the account. Pickup type 1 is in-store and 2 is curbside; customer status 1
 * is on the way and 2 is arrived.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { selectToast } from '@/core/messages/toasts';
import { OrderTrackerStackScreens } from '@/core/routes';
import { getStores } from '@/features/stores/operations';
import { installPageFocus } from '@/platform/interaction/pageFocus';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { accounts } from '../../../../sandbox/accounts';
import { orders } from '../../../../sandbox/orders/orders';
import { OrderDetailsModel } from '../models';
import { getOrder, setOrderPickupStatus } from '../operations';
import { BOPISLandingScreen } from './BOPISLandingScreen';
import { VehicleDescriptionScreen } from './vehicle/VehicleDescriptionScreen';

const CUSTOMER = 'casey.cardwell';
/** Ready for pickup at an open store. */
const ORDER = 'Q1000229';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

// Sign-in and the list of stores come first, so that each test starts with a customer and known
// stores.
beforeEach(async () => {
  app = testApp();
  await signIn();
  await app.store.dispatch(getStores());
  await app.rest();
});

afterEach(() => {
  // Only the test of the regular reload fakes timers, but they are restored here so that a failed
  // expectation can't leave them faked for the next test.
  vi.useRealTimers();
});

/** The order in the sandbox. */
const known = () => orders(sandbox().world).find(({ number }) => number === ORDER);

/**
 * The pickup is replaced as a whole before anything is drawn, so the first load already returns
 * it. Both screens are registered because the curbside button navigates from one to the other.
 */
async function openTracker(pickup: object) {
  Object.assign(known() ?? {}, { pickup });
  drawScreens(
    app.store,
    {
      [OrderTrackerStackScreens.BOPIS_LANDING]: BOPISLandingScreen,
      [OrderTrackerStackScreens.VEHICLE_DESCRIPTION]: VehicleDescriptionScreen,
    },
    { orderNumber: ORDER },
  );
  await act(app.rest);
}

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await act(app.rest);
}

test('closes the vehicle page only when the store knows the car and that the shopper is coming', async () => {
  await openTracker({ type: 2 });
  const start = screen.getByRole('button', { name: "I'm on my way" });
  // Two clicks with no wait between them, like an impatient double tap. Two routes are right: the
  // tracker and one vehicle page.
  fireEvent.click(start);
  fireEvent.click(start);
  expect(navigation.getRootState()?.routes).toHaveLength(2);
  await press('Van');
  await press('Red');

  // Saving takes two requests, and each round makes a different one fail. Either failure must keep
  // the page open and show one message, or the shopper would leave believing that the store knows
  // everything.
  for (const path of ['curbside-vehicle', 'customer-pickup-status']) {
    sandbox().trouble({ path: `/v5/orders/${ORDER}/${path}`, status: 500 });
    await press('Continue');
    expect(screen.getByRole('heading', { name: 'Vehicle Description' })).toBeTruthy();
    expect(app.store.getState().toasts.toasts).toHaveLength(1);
    // Without this, the second round would count the first round's message too.
    app.store.dispatch({ type: 'toasts/clearAllToasts' });
  }
  await press('Continue');
  await waitFor(() => expect(screen.queryByText('Vehicle Description')).toBeNull());
  expect(screen.getByRole('button', { name: "I'm Here" })).toBeTruthy();
  const vehicle = { type: 'Van', color: 'Red' };
  expect(known()?.pickup).toMatchObject({ customerStatus: 1, vehicle });
  const { record } = accounts(sandbox().world).get(CUSTOMER) ?? {};
  // The switch for keeping the car was never touched, yet the car is in the account as well as in
  // the order.
  expect(record?.curbsideVehicle).toEqual(vehicle);
});

test('doesn’t save the car in the account of a customer who signs in meanwhile', async () => {
  await openTracker({ type: 2 });
  await press("I'm on my way");
  await press('Van');
  await press('Red');
  // The answer is held back, and `arrival` resolves once the request has reached the server. The
  // other customer therefore signs in between the request and its answer.
  const arrival = sandbox().trouble({
    path: `/v5/orders/${ORDER}/customer-pickup-status`,
    late: 60_000,
  });
  // Not `press`, which would also wait for the app to come to rest while the answer is still held
  // back.
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  await arrival;
  await act(() => signIn(CUSTOMERS.new));
  sandbox().clearTrouble();
  await act(app.rest);
  const { record } = accounts(sandbox().world).get('nora.newell') ?? {};
  expect(record?.curbsideVehicle).toBeFalsy();
});

test('lets the shopper send the car again while the outcome is in doubt', async () => {
  await openTracker({ type: 2 });
  await press("I'm on my way");
  await press('Van');
  await press('Red');
  // A gateway timeout doesn't tell whether the server acted on the request, so sending the same
  // car twice has to be possible.
  sandbox().trouble({ path: `/v5/orders/${ORDER}/curbside-vehicle`, status: 504 });
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  const again = screen.getByRole('button', { name: 'Continue' });
  await waitFor(() => expect(again.getAttribute('aria-disabled')).not.toBe('true'));
  // The button only becomes clickable a moment after it is drawn as enabled.
  await act(async () => {});
  fireEvent.click(again);
  await waitFor(() => expect(screen.queryByText('Vehicle Description')).toBeNull());
});

test('sends the saved car to the store when the shopper switches to curbside pickup on the way', async () => {
  const curbsideVehicle = { type: 'Van', color: 'Red' };
  // The account must hold the car before `getAccountInfo` reads it, or the app would have nothing
  // to preselect.
  Object.assign(accounts(sandbox().world).get(CUSTOMER)?.record ?? {}, { curbsideVehicle });
  await app.store.dispatch(getAccountInfo());
  await openTracker({ type: 1, customerStatus: 1 });
  await press('Switch to Curbside Pickup');
  // Arrival can't be reported until the car is confirmed, even though the shopper is already on
  // the way.
  expect(screen.queryByRole('button', { name: "I'm Here" })).toBeNull();
  await press('Continue');
  expect(known()?.pickup).toMatchObject({ type: 2, vehicle: curbsideVehicle });
  expect(screen.getByRole('button', { name: "I'm Here" })).toBeTruthy();
});

test('ignores a response that is older than the check-in', async () => {
  await openTracker({ type: 1, customerStatus: 1 });
  sandbox().trouble({ path: `/v5/orders/${ORDER}*`, overtaken: true });
  // Deliberately not awaited: this read starts before the check-in but is answered after it. Its
  // answer still says status 1 and must not undo status 2.
  const reading = app.store.dispatch(getOrder({ payload: ORDER }));
  // When this is answered, the earlier request has reached the server too.
  await app.store.dispatch(getStores());
  await app.store.dispatch(setOrderPickupStatus({ orderNumber: ORDER, status: 2 }));
  await act(() => reading);
  expect(screen.getByText('Welcome to Quorvel')).toBeTruthy();
});

test('shows the order again when the customer signs in after a lost session', async () => {
  await openTracker({ type: 1 });
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await act(authenticateUser);
  // Losing the session removes the order while the page stays open. Signing in changes
  // `isSignedOut` in `useOrderPolling`, which loads the order again without any action on the
  // page.
  expect(screen.queryByText('Ready for Pickup')).toBeNull();
  await act(async () => void (await signIn()));
  await act(app.rest);
  expect(screen.getByText('Ready for Pickup')).toBeTruthy();
});

const CHECK_IN = `/v5/orders/${ORDER}/customer-pickup-status`;

test('reports a failed check-in, and accepts one whose response was lost', async () => {
  await openTracker({ type: 1, customerStatus: 1 });
  const toasts = () => app.store.getState().toasts.toasts;
  // The request never reaches the server here, so the shopper stays on the way and gets a message.
  // In the loop below the server does record the arrival, and only the answer is lost or empty, so
  // the app must show the arrival without an error.
  sandbox().trouble({ path: CHECK_IN, drop: 'request' });
  await press("I'm here");
  expect(screen.getByText("We'll see you soon")).toBeTruthy();
  expect(toasts()).toHaveLength(1);

  app.store.dispatch({ type: 'toasts/clearAllToasts' });
  for (const trouble of [{ drop: 'answer' as const }, { empty: true }]) {
    Object.assign(known()?.pickup ?? {}, { customerStatus: 1 });
    await act(() => app.store.dispatch(getOrder({ payload: ORDER })));
    sandbox().trouble({ path: CHECK_IN, ...trouble });
    await press("I'm here");
    expect(screen.getByText('Welcome to Quorvel')).toBeTruthy();
  }
  expect(toasts()).toEqual([]);
});

/** Loads the order again, with these changes to its shipments. */
function read(news: object) {
  // Starts from the order in the app's store and dispatches the finished action directly, with no
  // request. The sandbox's order keeps its old values.
  const order = app.store.getState().orders.orderDetails[ORDER];
  const orderShipments = order?.orderShipments.map((part) => ({ ...part, ...news }));
  const changed = OrderDetailsModel({ ...order, orderShipments });
  return act(async () => {
    app.store.dispatch(getOrder.fulfilled(changed, '', { payload: ORDER }, {}));
  });
}

test('leaves the focus alone when the order moves on after a failed check-in', async () => {
  installPageFocus();
  await openTracker({ type: 1, customerStatus: 1 });
  sandbox().trouble({ path: CHECK_IN, status: 500 });
  await press("I'm here");
  const directions = screen.getByRole('link', { name: 'get directions' });
  // The shopper has moved on to the link since the failure, so the later change of status must not
  // pull the focus away.
  directions.focus();
  await read({ status: 'Picked Up' });
  expect(screen.getByText('Your order has been picked up')).toBeTruthy();
  expect(document.activeElement).toBe(directions);
});

test('offers curbside pickup only if the store supports it and the order isn’t picked up yet', async () => {
  await openTracker({ type: 1 });
  // A function, because the button has to be looked up again after each change. An unsupported
  // store disables it, while a picked-up order removes it.
  const toKerb = () => screen.queryByRole('button', { name: 'Switch to Curbside Pickup' });
  expect(toKerb()?.getAttribute('aria-disabled')).not.toBe('true');
  await read({ curbsideAvailable: false });
  expect(toKerb()?.getAttribute('aria-disabled')).toBe('true');
  await read({ status: 'Picked Up' });
  expect(toKerb()).toBeNull();
});

test('shows no status while the order loads', async () => {
  sandbox().trouble({ path: `/v5/orders/${ORDER}`, late: 60_000 });
  // Not awaited yet, because opening ends only when the late answer arrives. The delay is lifted
  // below, and then this is awaited.
  const opened = openTracker({ type: 2 });
  await waitFor(() => expect(app.store.getState().orders.isPendingOrder).toBe(true));
  expect(screen.queryByText(/Thank you for/)).toBeNull();
  sandbox().clearTrouble();
  await opened;
  expect(screen.getByRole('button', { name: "I'm on my way" })).toBeTruthy();
});

test('shows an error, not a new order, when loading fails', async () => {
  sandbox().trouble({ path: `/v5/orders/${ORDER}`, status: 500 });
  // With no pickup type, a successful retry leads to the question of how to pick up the order.
  await openTracker({});
  expect(screen.queryByText(/^Thank you for/)).toBeNull();
  await press('Try Again');
  expect(screen.getByText('How would you like to pick up your order?')).toBeTruthy();
});

test('reloads the order every minute, and the opening hours if they failed to load', async () => {
  // Only intervals are faked. Timeouts stay real, so that requests and waiting still work.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  sandbox().trouble({ path: '/amplience/content/key/072-hours', status: 500, times: 4 });
  await openTracker({ type: 1 });
  expect(screen.getByText('The store’s hours didn’t load.')).toBeTruthy();
  // `isStoreOpen` is also false when the hours are unknown, so the page must not take that for a
  // closed store.
  expect(screen.queryByText(/closed/)).toBeNull();

  // Changed on the server only, so the new text proves that the interval of 60,000 ms caused a
  // read.
  Object.assign(known()?.pickup ?? {}, { customerStatus: 1 });
  vi.advanceTimersByTime(60_000);
  await act(app.rest);
  expect(screen.getByText("We'll see you soon")).toBeTruthy();
});
