/*
 * Drives the creation form through a rendered navigator, from the first step to the registry that
 * ends up in a sandboxed server, and checks the default Christmas date separately. Each test
 * starts with a fresh app, a signed-in shopper and a saved address, and most of the work is done
 * by shared helpers that open, fill in and finish the form. Created registries are looked up in
 * the sandbox's world, not on the screen. Troubles set on the sandbox delay, drop or fail chosen
 * requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addAddress, getAddresses } from '@/api/addresses/operations';
import { selectAddressIds } from '@/api/addresses/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { dayAsSent, formatToLongDate, getFormattedDate } from '@/core/dates/format';
import { RegistryStackScreens, RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { registries } from '../../../../sandbox/registries/registries';
import { selectAccountRegistries } from '../selectors';
import { CreateRegistryScreen } from './CreateRegistryScreen';
import { getDefaultChristmasDate } from './newRegistry';

const sandbox = testSandbox();
/**
 * Replaced before each test, and once more within the test about reloading addresses. The helpers
 * read it when they're called, so they work with the current app.
 */
let app: ReturnType<typeof testApp>;

/**
 * The wedding test expects these values in the service's format: `stateCode` arrives as
 * `stateProvince`, and the phone number "+15552343322" as "5552343322".
 */
const LANE = {
  firstName: 'Riley',
  lastName: 'Rowan',
  phoneNumber: '+15552343322',
  address1: '12 Larch Lane',
  address2: '',
  city: 'Millbrook',
  stateCode: 'WI',
  postalCode: '53086',
};

beforeEach(async () => {
  // Has to come before the app is built, so that the app doesn't start with the session of the
  // previous test.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
  await app.store.dispatch(getAddresses());
  // Adds the address only if the account has none. A second copy would make `findByLabelText`
  // fail, because it accepts exactly one match.
  if (selectAddressIds(app.store.getState()).length === 0) {
    await app.store.dispatch(addAddress(LANE));
    await app.rest();
  }
});
// Two tests replace the clock. Without this, their date would leak into the tests that follow.
afterEach(() => void vi.useRealTimers());

/**
 * Takes the last match because earlier steps stay mounted and may contain the same text. Throws if
 * there is no match at all.
 */
const press = (text: string | RegExp) => fireEvent.click(screen.getAllByText(text).at(-1) as Node);
/**
 * Replaces the whole value instead of typing at its end, so filling in '' clears the field.
 */
const fill = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });

function show(registryType: string) {
  drawScreens(app.store, {
    // An empty screen below the form, where the shopper lands after finishing, cancelling or going
    // back from the first step.
    [RegistryStackScreens.REGISTRY_LANDING]: () => null,
    [RegistryStackScreens.CREATE_REGISTRY]: CreateRegistryScreen,
    [RegistryStackScreens.REGISTRY_ADD_ADDRESS]: () => null,
    [RootStackScreens.AUTHORIZE]: () => null,
  });
  act(() => navigation.navigate(RegistryStackScreens.CREATE_REGISTRY, { registryType }));
}
async function open(registryType: string) {
  show(registryType);
  await screen.findByText("Let's Get Started");
}

const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
/** Buttons are enabled once the form has been checked. */
async function enabled(name: string) {
  await waitFor(() => expect(isDisabled(name)).toBe(false));
  // A button accepts a press only after its effects have run.
  await act(async () => {});
}

/** Waits for an error, and until the form checks again what is typed. */
async function refused(error: string | RegExp) {
  await screen.findByText(error);
  await waitFor(() => expect(isDisabled('Next')).toBe(true));
}

/** Fills in the first step for a baby, but doesn't continue. */
async function fillFirstStep() {
  await open('Baby');
  fill(screen.getByLabelText('First Name'), 'Rileigh');
  press('Event Date');
  // Moving on by a month first makes the 14th a future date, whatever day the test runs on.
  fireEvent.click(await screen.findByLabelText('Next month'));
  press('14');
  press('Confirm Date');
}

/**
 * Completes all steps after the first one. `meanwhile` runs when the server has created the registry,
 * and then the responses are released that the test has held back.
 */
async function finish(name: string, meanwhile = () => {}) {
  fireEvent.click(await screen.findByLabelText(/^12 Larch Lane/));
  await enabled('Continue');
  press('Continue');
  fill(await screen.findByPlaceholderText(/^(Registry|Wishlist) Name$/), name);
  fill(screen.getByPlaceholderText('our-big-day'), name.toLowerCase());
  await enabled('Create');
  press('Create');
  // The second press comes before the first has been answered. Tests that destructure or count the
  // result of `made` would notice a duplicate registry.
  press('Create');
  // Waits for the server's copy, not for the app's reaction, so `meanwhile` can act while the app
  // still lacks an answer that was held back. Clearing the trouble any earlier would close that
  // gap.
  await waitFor(() => expect(made(name)).not.toEqual([]));
  act(meanwhile);
  sandbox().clearTrouble();
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.name).toBe(RegistryStackScreens.REGISTRY_LANDING),
  );
  return made(name);
}
/**
 * Returns a list, so that both a missing registry and a duplicate can be seen. Names have to
 * differ between tests that share a world.
 */
const made = (name: string) =>
  [...registries(sandbox().world).values()].filter((one) => one.name === name);

test('creates a wedding registry once, with the chosen date and either both names or none', async () => {
  await open('Wedding');
  const owner = screen.getByLabelText('First Name');
  fill(owner, ' ');
  press('Next');
  await refused('First name is required');
  fill(owner, 'Riley');
  await enabled('Next');
  press('Next');
  await screen.findByText('Event date is required');
  press('Event Date');
  fireEvent.click(await screen.findByLabelText('Next month'));
  press('14');
  press('Confirm Date');
  const now = new Date();
  // `Date` carries a month of 12 over into the next year: in December 2026, this gives January 14,
  // 2027, just as the calendar does.
  const day = new Date(now.getFullYear(), now.getMonth() + 1, 14);
  expect(screen.getByText(formatToLongDate(day))).toBeTruthy();

  const coRegistrant = screen.getByLabelText('Co-Registrant First Name');
  const halfNamed = /^Both first and last names are required/;
  fill(coRegistrant, 'Jules');
  press('Next');
  await refused(halfNamed);
  // Clearing the half-filled name makes the form valid again, as a co-registrant is optional. Only
  // one name without the other is refused.
  fill(coRegistrant, '');
  await enabled('Next');
  fill(coRegistrant, 'Jules');
  press('Next');
  await refused(halfNamed);
  fill(screen.getByLabelText('Co-Registrant Last Name'), 'Jardine');
  await enabled('Next');
  press('Next');

  const [made, another] = await finish('Ours');
  expect(another).toBeUndefined();
  expect(made).toMatchObject({
    registryType: 'Wedding',
    eventDate: `${dayAsSent(day)}T00:00:00.000Z`,
    coRegistrant: { firstName: 'Jules', lastName: 'Jardine' },
    shippingAddress: { stateProvince: 'WI', postalCode: '53086', phone: '5552343322' },
    privacy: 'public',
    textNotificationsEnabled: true,
  });
  // `newRegistryOf` adds this setting for holiday registries only, although the last step passes
  // it for each type.
  expect(made).not.toHaveProperty('hidePurchaseDetails');
});

test('asks for another event date if the chosen one passes before the registry is created', async () => {
  const tonight = new Date(new Date().setHours(23, 58));
  // Replaces `Date` alone. The real timers keep running, and `waitFor` and the `find` queries
  // depend on them.
  vi.useFakeTimers({ now: tonight, toFake: ['Date'] });
  await open('Baby');
  press('Event Date');
  fireEvent.click(await screen.findByLabelText(getFormattedDate(tonight, 'dddd, MMMM D, YYYY')));
  press('Confirm Date');
  press('Next');
  fireEvent.click(await screen.findByLabelText(/^12 Larch Lane/));
  await enabled('Continue');
  press('Continue');
  fill(await screen.findByPlaceholderText('Registry Name'), 'Overnight');
  fill(screen.getByPlaceholderText('our-big-day'), 'overnight');
  await enabled('Create');
  // Adds four minutes to 23:58, which makes it 00:02 on the following day. The chosen date was
  // valid in the first step and has passed by the time Create is pressed.
  vi.setSystemTime(tonight.getTime() + 240_000);
  press('Create');
  const next = await screen.findByRole('button', { name: 'Next' });
  // Returning to the app updates the form's day at once. Otherwise, it does so at the next full minute.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  screen.getByText(/^This event date has passed/);
  // Pressing Next with the outdated date must not lead on: the button is still there afterwards,
  // and the server has no registry.
  fireEvent.click(next);
  await act(app.rest);
  screen.getByRole('button', { name: 'Next' });
  expect(made('Overnight')).toEqual([]);

  press(formatToLongDate(tonight));
  fireEvent.click(await screen.findByLabelText('Next month'));
  press('14');
  press('Confirm Date');
  press('Next');
  expect(await finish('Overnight')).toHaveLength(1);
});

test('creates a wishlist for one person, with Christmas as its date by default', async () => {
  await open('Holiday');
  expect(await screen.findByText(/^December 25, /)).toBeTruthy();
  expect(screen.queryByText(/co-registrant/i)).toBeNull();
  press('Next');
  // Holds back the answer to the creation until `finish` clears the trouble, which leaves time to
  // open another page in between.
  sandbox().trouble({ path: '/v5/registry', method: 'POST', overtaken: true });
  // The form closes even if the shopper is on another page by then.
  const [made] = await finish('Wishes', () =>
    navigation.navigate(RegistryStackScreens.REGISTRY_ADD_ADDRESS),
  );
  expect(made).toMatchObject({ holidaySubType: 'everyone', hidePurchaseDetails: false });
  expect(made).not.toHaveProperty('coRegistrant');
});

test('deletes a registry again if "Cancel" is pressed while it is being created', async () => {
  // The registry is created, but the app doesn't get the answer, so it can't tell from this
  // request whether there is something to delete.
  sandbox().trouble({ path: '/v5/registry', method: 'POST', drop: 'answer' });
  // The app then checks whether the registry was created.
  sandbox().trouble({ path: '/v5/registry', method: 'GET', overtaken: true });
  await open('Holiday');
  press('Next');
  await finish('Unwanted', () => press('Cancel'));
  await act(app.rest);
  // Shows that the creation had really begun. Otherwise, an empty result would also fit a form
  // that was cancelled before sending anything.
  expect(app.started).toContain('createRegistry');
  expect(made('Unwanted')).toEqual([]);
  expect(selectAccountRegistries(app.store.getState()).map(({ name }) => name)).not.toContain(
    'Unwanted',
  );
});

test('asks a guest to sign in first, and then fills in their name', async () => {
  await app.store.dispatch(authLogoutCustomer());
  // Uses `show` instead of `open`, which would wait for the form's heading while the guest sees
  // the sign-in page.
  show('Baby');
  await screen.findByText('Sign in');

  await act(async () => void (await signIn('riley.rowan@quorvel.example')));
  act(navigation.goBack);
  const firstName = await screen.findByLabelText('First Name');
  expect((firstName as HTMLInputElement).value).toBe('Riley');
  expect(screen.getByText('Baby')).toBeTruthy();
});

test('the back key leads to the previous step, and keeps what was typed', async () => {
  await fillFirstStep();
  press('Next');
  // All steps stay mounted, but only the current one has buttons.
  await screen.findByRole('button', { name: 'Continue' });
  act(() => navigation.goBack());
  await screen.findByRole('button', { name: 'Next' });
  expect(screen.getByDisplayValue('Rileigh')).toBeTruthy();
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(RegistryStackScreens.REGISTRY_LANDING);
});

test('keeps each step of the form for the same customer after a lost session', async () => {
  async function loseSession() {
    // Fails the refresh three times, after which the app gives up the session and asks the shopper
    // to sign in.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
    await act(authenticateUser);
    await screen.findByText('Sign in');
    await act(async () => void (await signIn('riley.rowan@quorvel.example')));
    act(navigation.goBack);
    expect(screen.queryByText('Sign in')).toBeNull();
  }
  await fillFirstStep();
  await loseSession();
  press('Next');
  await screen.findByLabelText(/^12 Larch Lane/);

  // The session is lost a second time on the shipping step. The first name typed before both
  // losses still has to reach the server.
  await loseSession();
  const [made] = await finish('Later');
  expect(made).toMatchObject({ registryType: 'Baby', registrant: { firstName: 'Rileigh' } });
});

test('can reload addresses that failed to load', async () => {
  // The app from the setup has already loaded the addresses. A new one has to load them itself and
  // so runs into the failure set below.
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
  sandbox().trouble({ path: '/v5/account/addresses', method: 'GET', status: 500 });
  await open('Holiday');
  press('Next');
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByLabelText(/^12 Larch Lane/);
  expect(screen.queryByText('Try Again')).toBeNull();
});

// Months count from 0, so 11 is December. At 00:01 on December 25, 2026, that day's midnight has
// already passed, and the result moves to 2027.
test.each([
  [new Date(2026, 11, 24, 23, 59), 2026],
  [new Date(2026, 11, 25, 0, 1), 2027],
  [new Date(2027, 0, 1), 2027],
])('on %s, the next Christmas is in %i', (now, year) => {
  vi.useFakeTimers({ now, toFake: ['Date'] });
  expect(getDefaultChristmasDate()).toEqual(new Date(year, 11, 25));
});
