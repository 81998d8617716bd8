/*
 * Tests the registry page against a sandbox server, from opening and previewing to editing,
 * deleting and sharing. beforeEach signs a shopper in on a new app, and open loads a registry and
 * navigates to its page as the lists do. Tests change the server's records directly or make chosen
 * requests fail, then check the screen, the route or the server. The app variable is shared, and
 * comeWithoutList replaces it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { RegistryStackScreens } from '@/core/routes';
import { SystemAlert } from '@/platform/alerts';
import { Share } from '@/platform/share';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { registries } from '../../../../sandbox/registries/registries';
import { getAccountRegistries, getRegistryById } from '../loading';
import { selectIsRegistryOwner } from '../selectors';
import { RegistryDetailsScreen } from './RegistryDetailsScreen';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
});

/**
 * Reads the server's own record, so a test can tell a stored change from one that shows just on
 * the screen.
 */
const onServer = (id: string) => registries(sandbox().world).get(id);
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * The options appear after the first press, so the second step waits for its button to be found.
 */
async function choose(option: string) {
  press('Registry options');
  fireEvent.click(await screen.findByRole('button', { name: option }));
}

/** Opens a registry in the same way as the lists. */
async function open(registryId: string) {
  // The landing and edit pages draw nothing. They exist so that the tests can navigate to them and
  // check the route.
  drawScreens(app.store, {
    [RegistryStackScreens.REGISTRY_LANDING]: () => null,
    [RegistryStackScreens.REGISTRY_DETAILS]: RegistryDetailsScreen,
    [RegistryStackScreens.REGISTRY_EDIT_DETAILS]: () => null,
  });
  // The request is dispatched before the navigation because the details page doesn't start it.
  // Without it the page would have no registry to show.
  act(() => {
    app.store.dispatch(getRegistryById(registryId));
    navigation.navigate(RegistryStackScreens.REGISTRY_DETAILS, { registryId, registryName: 'Row' });
  });
  await act(app.rest);
}
const route = () => navigation.getCurrentRoute()?.name;

test('shows the owner the statistics, the gift card and a preview of what guests see', async () => {
  await open('rowan-wedding');
  // StatItem draws the value before its label, so the label's previous sibling holds the number.
  expect(screen.getByText('Days Until Event').previousSibling?.textContent).toBe('60');
  fireEvent.click(screen.getByRole('tab', { name: 'Gift Tracker' }));
  expect(screen.getByText(/^Available: \d+\/\d+\/\d\d$/)).toBeTruthy();

  await choose('Preview as Guest');
  await screen.findByText('Note from Riley & Jules:');
  // The statistics belong to the owner's header alone, so their absence shows that the header was
  // swapped and not merely extended by the note.
  expect(screen.queryByText('Days Until Event')).toBeNull();
  expect(screen.queryByText('View Details')).toBeNull();
  await choose('View as Owner');
  await screen.findByText('Days Until Event');
});

// The first two registries are seen as a guest, and the last two rows check the title and the
// instructions on an empty registry of the shopper's own.
test.each([
  ['registry-quill', 'This Registry is Private'],
  ['registry-birch', 'This Registry is Empty'],
  ['rowan-cabin', 'Your Registry is Empty'],
  ['rowan-cabin', 'How to add Items'],
])('the page of %s says: %s', async (registryId, title) => {
  await open(registryId);
  expect(screen.getByText(title)).toBeTruthy();
  // The controls are left out without items, and a private registry doesn't reach the grid at all.
  expect(screen.queryByText('Sort By')).toBeNull();
});

test('asks the owner of an empty registry for a new date if its event has passed', async () => {
  // Empties the server's record in place before the page loads it.
  Object.assign(onServer('rowan-baby') ?? {}, { lines: [] });
  await open('rowan-baby');
  screen.getByText(/choose a new event date/);
  expect(screen.queryByText('How to add Items')).toBeNull();
});

test('hides all purchases if the owner of a wishlist wants to be surprised', async () => {
  await open('rowan-wishlist');
  // Proves that the owner's header is on the screen. Without this, the absence checks below would
  // also pass on a blank page.
  expect(screen.getByText('Items in Registry')).toBeTruthy();
  expect(screen.queryByText(/purchased/i)).toBeNull();
  expect(screen.queryByLabelText('Change Filter')).toBeNull();
});

/** Signs in again, but the list of the customer's own registries fails to load. */
async function comeWithoutList() {
  await AuthService.deleteAuth();
  // The failure must be in place before the sign-in, so that the new app can't obtain the list
  // first. It is set for several requests, to outlast repeated attempts.
  sandbox().trouble({ path: '/v5/registry', method: 'GET', status: 500, times: 9 });
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
}

test('shows the registries of others even if the list of own registries failed to load', async () => {
  await comeWithoutList();
  await open('registry-hart');
  screen.getByText('Note from Hollis & Noa:');
  // The details rule out that this registry is the shopper's, so the page doesn't wait for the
  // failed list.
  expect(screen.queryByText('Try Again')).toBeNull();
});

test('doesn’t treat the owner as a guest when their list of registries failed to load', async () => {
  await comeWithoutList();
  await open('rowan-wishlist');
  // A guest could buy here. While ownership is unsettled, the page must offer the retry and not
  // the items.
  expect(screen.queryByText('Add to Cart')).toBeNull();
  sandbox().clearTrouble();
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  // The retry loads the list, which settles ownership, and the edit buttons confirm the owner's
  // view.
  expect(screen.getAllByText('Edit Item')).toHaveLength(2);
});

test.each([
  ['refused', { status: 500 }],
  ['empty', { empty: true }],
])(
  'shows an error, not an empty registry, when the response is %s, and can load it again',
  async (_, trouble) => {
    sandbox().trouble({ path: '/v5/registry/registry-birch', ...trouble });
    await open('registry-birch');
    // A response without a registry must not pass for a registry without items, which would hide
    // the failure.
    expect(screen.queryByText('This Registry is Empty')).toBeNull();
    press('Try Again');
    await screen.findByText('This Registry is Empty');
  },
);

test('keeps loading a registry when the one opened before has loaded', async () => {
  // The delay keeps this request running after the other registry has been answered.
  sandbox().trouble({ path: '/v5/registry/registry-hart', delay: 300 });
  const before = app.store.dispatch(getRegistryById('registry-quill'));
  const opened = open('registry-hart');
  // At this point the first request has finished and the second has not. If the end of one cleared
  // the busy state of the other, the page would fall through to its error with the retry button.
  await act(() => before);
  expect(screen.queryByText('Try Again')).toBeNull();
  await opened;
  expect(screen.getByText('Note from Hollis & Noa:')).toBeTruthy();
});

test('makes a registry private once after two quick taps, and reports a refusal', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  await open('rowan-wedding');
  // Makes the first change fail, so the alert is checked before a change that succeeds.
  sandbox().trouble({ path: '/v5/registry/rowan-wedding', method: 'PUT', status: 500 });
  await choose('Make Private');
  await act(app.rest);
  expect(alert).toHaveBeenCalledWith('Error', expect.any(String));

  // Pressed without opening the options again, so they must still be there after the refusal.
  press('Make Private');
  await waitFor(() => expect(onServer('rowan-wedding')?.privacy).toBe('private'));
  await act(app.rest);
  // Stands for the second of two quick taps: once the registry is private, a button in the same
  // place may read Make Public. If no such button is left, the loop does nothing. Either way the
  // server must still say private afterwards.
  for (const again of screen.queryAllByRole('button', { name: 'Make Public' })) {
    fireEvent.click(again);
  }
  await act(app.rest);
  expect(onServer('rowan-wedding')?.privacy).toBe('private');
});

test('lets the owner choose again while it isn’t known whether a registry is private', async () => {
  await open('rowan-baby');
  // A gateway timeout leaves open whether the server made the change, so the shopper must be able
  // to repeat it.
  sandbox().trouble({ path: '/v5/registry/rowan-baby', method: 'PUT', status: 504 });
  await choose('Make Private');
  await waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  const attempts = () => app.started.filter((name) => name === 'editRegistryDetails');
  // waitFor runs its callback again whenever it throws. The press is inside, so a missing button
  // or a tap that starts nothing is tried again until a second attempt is counted.
  await waitFor(() => {
    press('Make Private');
    expect(attempts()).toHaveLength(2);
  });
});

test('deletes a registry after a confirmation, and closes its page even if another one is open', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  // The alert is mocked, so nobody can tap it. This calls the handler of the last button in the
  // newest alert. lastCall is read on each use, so the second confirmation gets its own alert and
  // not the first one.
  const confirm = () => act(() => void alert.mock.lastCall?.[2]?.at(-1)?.onPress?.());
  await open('rowan-baby');
  sandbox().trouble({ path: '/v5/registry/rowan-baby', method: 'DELETE', status: 500 });
  await choose('Delete Registry');
  confirm();
  await act(app.rest);
  // A refused deletion must leave both the page and the server's record as they were.
  expect(route()).toBe(RegistryStackScreens.REGISTRY_DETAILS);
  expect(onServer('rowan-baby')).toBeTruthy();

  await choose('Delete Registry');
  confirm();
  // The owner's details disappear as soon as the deletion is confirmed, before the server's answer
  // has been awaited.
  expect(screen.queryByText('Days Until Event')).toBeNull();
  // Puts another page on top while the deletion runs. Ending on the landing page shows that both
  // pages were closed, not just the topmost.
  act(() => navigation.navigate(RegistryStackScreens.REGISTRY_EDIT_DETAILS));
  await waitFor(() => expect(route()).toBe(RegistryStackScreens.REGISTRY_LANDING));
  expect(onServer('rowan-baby')).toBeUndefined();
});

test('removes a registry that was deleted on another phone', async () => {
  await open('rowan-baby');
  act(navigation.goBack);
  // Deletes the record behind the app's back, after the registry was loaded once, so the reload
  // has to replace what the app already knew.
  registries(sandbox().world).delete('rowan-baby');
  act(() => {
    app.store.dispatch(getRegistryById('rowan-baby'));
    navigation.navigate(RegistryStackScreens.REGISTRY_DETAILS, { registryId: 'rowan-baby' });
  });
  await act(app.rest);
  expect(screen.getByText('The registry was not found')).toBeTruthy();
  // Ownership has to go along with the registry, or the app would still treat the shopper as the
  // owner of something deleted.
  expect(selectIsRegistryOwner(app.store.getState(), 'rowan-baby')).toBe(false);
});

// Each row reloads in its own way: the shopper's own registry through the account's list, the
// friend's by its ID. The reloads are functions because the table is built before beforeEach
// assigns app.
test.each<[string, string, () => Promise<unknown>]>([
  [
    'the shopper’s own registry',
    'rowan-wedding',
    () => app.store.dispatch(getAccountRegistries(undefined)),
  ],
  [
    'a friend’s registry',
    'wishlist-snow',
    () => app.store.dispatch(getRegistryById('wishlist-snow')),
  ],
])('offers nothing to buy on the open page of %s after it was deleted', async (...row) => {
  // The first value serves just the test's title, so it is skipped here.
  const [, registryId, reload] = row;
  await open(registryId);
  registries(sandbox().world).delete(registryId);
  await act(reload);
  expect(screen.queryByText('Add to Cart')).toBeNull();
  // The page falls back to its failure view, and a retry then gives the server's actual reason.
  press('Try Again');
  await screen.findByText('The registry was not found');
});

test('shares a registry’s link', async () => {
  // Replaces the device's share dialog, so the test can check the text that would be passed to it.
  const share = vi.spyOn(Share, 'text').mockResolvedValue();
  await open('registry-hart');
  press('Share registry');
  expect(share).toHaveBeenCalledWith('https://go.quorvel.com/registry-hart');
});
