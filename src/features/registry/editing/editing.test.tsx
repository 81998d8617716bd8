/*
 * Runs the edit screen in a test app against a sandbox server and checks what the server holds
 * after saving. Each test signs in afresh, may alter the server's record directly, opens the
 * screen through `open`, and then works with labels and buttons as a shopper would. The cases
 * cover edits made elsewhere in the meantime, phone numbers, a lost session, an unchanged wishlist
 * and event dates that have passed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { RegistryStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { registries } from '../../../../sandbox/registries/registries';
import type { RegistryWords } from '../../../../sandbox/registries/registry';
import { getRegistryById } from '../loading';
import { RegistryEditDetailsScreen } from './RegistryEditDetailsScreen';

/**
 * A function that is called at each use to get at the sandbox.
 */
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
const WEDDING = 'rowan-wedding';

// The session is shared by the whole module, so it is removed before the new app is built and
// signed in. Otherwise a test could start with what the previous one left.
beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
});

// Also runs after a failed test, so a faked date can't reach the next one.
afterEach(() => void vi.useRealTimers());

/**
 * The registry is loaded first because the screen draws nothing without it. The empty details
 * screen is there so that `goBack` has a page to return to after saving.
 */
async function open(registryId: string) {
  await app.store.dispatch(getRegistryById(registryId));
  drawScreens(app.store, {
    [RegistryStackScreens.REGISTRY_DETAILS]: () => null,
    [RegistryStackScreens.REGISTRY_EDIT_DETAILS]: RegistryEditDetailsScreen,
  });
  act(() => navigation.navigate(RegistryStackScreens.REGISTRY_EDIT_DETAILS, { registryId }));
}

/**
 * Returns the server's own record, not a copy of it: tests read it to check what was saved and
 * change it to imitate edits from elsewhere.
 */
const onServer = (id = WEDDING) => registries(sandbox().world).get(id) as RegistryWords;
const fill = (label: string, value: string) =>
  fireEvent.change(screen.getAllByLabelText(label)[0] as Node, { target: { value } });

test('keeps changes made on the web site while the shopper edits other fields', async () => {
  await open(WEDDING);
  fill('Registry Name', 'Ours');
  // Bypasses the app, so its store is out of date until the registry is loaded again below.
  Object.assign(onServer(), {
    privacy: 'private',
    eventDate: '2027-06-14',
    registryMessage: 'See you there',
    destination: { city: 'Pinecrest', state: 'IL' },
  });
  await act(async () => void (await app.store.dispatch(getRegistryById(WEDDING))));
  // Once the new date is visible, the reload has reached the form. Saving earlier could compare
  // with the old registry.
  await screen.findByText('June 14, 2027');
  expect(screen.getByDisplayValue('See you there')).toBeTruthy();

  fireEvent.click(screen.getByText('Save Changes'));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.name).toBe(RegistryStackScreens.REGISTRY_DETAILS),
  );
  expect(onServer()).toMatchObject({
    name: 'Ours',
    privacy: 'private',
    eventDate: '2027-06-14',
    registryMessage: 'See you there',
    destination: { city: 'Pinecrest', state: 'IL' },
  });
});

// In the first row the number is typed into the form with its country code. In the second it is
// stored that way and only the street changes, but the address is sent as a whole, phone included.
// Both must arrive as 6125550123.
test.each([
  ['an autofilled', '5552343322', 'Phone Number', '+16125550123'],
  ['a stored', '+16125550123', 'Street Address', '14 Larch Lane'],
])('saves %s phone number without its country code', async (_, phone, field, value) => {
  Object.assign(onServer().shippingAddress ?? {}, { phone });
  await open(WEDDING);
  fill(field, value);
  fireEvent.click(screen.getByText('Save Changes'));
  await waitFor(() => expect(onServer().shippingAddress?.phone).toBe('6125550123'));
});

test('keeps the changes if the session is lost, and saves them after the next sign-in', async () => {
  await open(WEDDING);
  fill('Registry Name', 'Ours at last');
  // The failed refreshes turn the shopper into a guest, which removes the registry from the store.
  // The form must go on with the copy that the screen keeps in its state.
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await act(authenticateUser);
  expect(AuthService.isGuest).toBe(true);
  await act(async () => void (await signIn('riley.rowan@quorvel.example')));
  await act(app.rest);
  fireEvent.click(screen.getByText('Save Changes'));
  await waitFor(() => expect(onServer().name).toBe('Ours at last'));
});

test('disables "Save Changes" for an unchanged wishlist that has no recipient yet', async () => {
  // The form shows "Anyone" for the missing value. The same default is used for the comparison, so
  // it doesn't count as a change.
  delete onServer('rowan-wishlist').holidaySubType;
  await open('rowan-wishlist');
  expect(await screen.findByText('Anyone')).toBeTruthy();
  const save = screen.getByRole('button', { name: 'Save Changes' });
  expect(save.getAttribute('aria-disabled')).toBe('true');
});

// The first half leaves the past date alone and changes the name, which must be saved. The second
// half picks a day that is still valid and lets it pass before saving.
test('edits a registry whose event has passed, but doesn’t move it to another past day', async () => {
  const before = onServer('rowan-baby').eventDate;
  await open('rowan-baby');
  fill('Registry Name', 'Still ours');
  fireEvent.click(screen.getByText('Save Changes'));
  await waitFor(() => expect(onServer('rowan-baby').name).toBe('Still ours'));
  await act(app.rest);

  const tonight = new Date(new Date().setHours(23, 58));
  const label = getFormattedDate(tonight, 'dddd, MMMM D, YYYY');
  // Only `Date` is faked. The real timers keep running, as `findBy…` and `waitFor` need them to
  // poll.
  vi.useFakeTimers({ now: tonight, toFake: ['Date'] });
  act(() =>
    navigation.navigate(RegistryStackScreens.REGISTRY_EDIT_DETAILS, { registryId: 'rowan-baby' }),
  );
  fireEvent.click(await screen.findByLabelText(/^Event Date, /));
  await screen.findByText('Select Event Date');
  fireEvent.click(screen.getByLabelText(label));
  fireEvent.click(screen.getByText('Confirm Date'));
  // 240,000 ms are four minutes: 23:58 becomes 00:02 on the next day, so the date that was just
  // confirmed is now in the past.
  vi.setSystemTime(tonight.getTime() + 240_000);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  fireEvent.click(await screen.findByText('Save Changes'));
  await screen.findByText(/^This event date has passed/);
  await act(app.rest);
  expect(onServer('rowan-baby').eventDate).toBe(before);
});

test('sets a new date for a registry whose event has passed', async () => {
  await open('rowan-baby');
  fireEvent.click(await screen.findByLabelText(/^Event Date, /));
  await screen.findByText('Select Event Date');
  // Any day of the next month is in the future, whatever day the test runs on.
  fireEvent.click(screen.getByLabelText('Next month'));
  // Matches the first of the month, as in "Tuesday, June 1, 2027". The space before the 1 rules
  // out 11, 21 and 31.
  const [day] = screen.getAllByRole('button', { name: /day, .* 1, / });
  const chosen = new Date(day?.getAttribute('aria-label') ?? '');
  // Fails as well if the label can't be read as a date, since a comparison with NaN is false.
  expect(chosen.getTime()).toBeGreaterThan(Date.now());
  fireEvent.click(day as Node);
  fireEvent.click(screen.getByText('Confirm Date'));
  fireEvent.click(await screen.findByText('Save Changes'));
  await waitFor(() => expect(onServer('rowan-baby').eventDate).toBe(dayAsSent(chosen)));
});
