/*
 * Tests the landing and search screens together with the store, against a sandbox that stands in
 * for the service. Each test signs a customer in through `open`, which also creates the store and
 * draws the screens. Failures and delays are set up with `trouble` just before the request they
 * should hit. After that the tests act through the visible texts and buttons, and look into the
 * store or the sandbox only where the screen can't prove the point.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { RegistryStackScreens } from '@/core/routes';
import { shopperForgotten } from '@/core/store/shopper';
import { clearContent } from '@/features/content/documents/slice';
import { SystemAlert } from '@/platform/alerts';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { registries } from '../../../../sandbox/registries/registries';
import { RegistrySearchScreen } from '../search/RegistrySearchScreen';
import { RegistryLandingScreen } from './RegistryLandingScreen';

const sandbox = testSandbox();
/**
 * Replaced by each call of `open`, so read it only after that.
 */
let app: ReturnType<typeof testApp>;

/**
 * Removes the previous session before the new store is created, so that no test starts as the
 * customer of another one.
 */
async function open(customer: string, screenName: string = RegistryStackScreens.REGISTRY_LANDING) {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn(`${customer}@quorvel.example`);
  await app.rest();
  drawScreens(app.store, {
    [RegistryStackScreens.REGISTRY_LANDING]: RegistryLandingScreen,
    [RegistryStackScreens.REGISTRY_SEARCH]: RegistrySearchScreen,
    // Draws nothing; the route only has to exist.
    [RegistryStackScreens.REGISTRY_DETAILS]: () => null,
  });
  act(() => navigation.navigate(screenName));
  // Waits a second time, now for the requests that the opened screen has started.
  await act(app.rest);
}
beforeEach(() => void vi.restoreAllMocks());

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(label), { target: { value } });
/**
 * Doesn't wait for the results, so that a test can do something while the search is running.
 */
function search(firstName: string, lastName: string) {
  type('First name', firstName);
  type('Last name', lastName);
  fireEvent.click(screen.getByRole('button', { name: 'Search' }));
}

test('shows an error, not an empty list, when loading fails, and can load it again', async () => {
  // Has to be set before `open`, because the screen loads the registries as soon as it is mounted.
  sandbox().trouble({ path: '/v5/registry', method: 'GET', status: 500, times: 9 });
  await open('nora.newell');
  const again = await screen.findByText('Try Again');
  // After a failure it isn't known whether the shopper has registries, so the screen mustn't claim
  // that there are none.
  expect(screen.queryByText('No Registries Yet')).toBeNull();
  sandbox().clearTrouble();
  fireEvent.click(again);
  await screen.findByText('No Registries Yet');
});

test('deletes a registry after a confirmation, and keeps it when that fails', async () => {
  await open('riley.rowan');
  // Keeps the alert from doing anything, so that the test can press its buttons itself.
  const ask = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  // Meant for the first removal only: the second one below has to succeed without `clearTrouble`.
  sandbox().trouble({ path: '/v5/registry/rowan-cabin', method: 'DELETE', status: 500 });
  const remove = () => {
    fireEvent.click(screen.getByLabelText('Delete A Roof over the Cabin'));
    // The third argument of the alert is the list of buttons, and the last of them confirms the
    // deletion.
    act(() => void ask.mock.lastCall?.[2]?.at(-1)?.onPress?.());
  };
  remove();
  await act(app.rest);
  expect(screen.getByText('A Roof over the Cabin')).toBeTruthy();
  remove();
  await waitFor(() => expect(screen.queryByText('A Roof over the Cabin')).toBeNull());
  // The screen alone could hide a registry that still exists, so this checks the sandbox's data
  // too.
  expect(registries(sandbox().world).has('rowan-cabin')).toBe(false);
});

test('shows only a loading indicator until the page for shoppers without registries has loaded', async () => {
  await open('nora.newell');
  // `open` has already loaded the page. Without its content, the screen has to wait for it again.
  act(() => void app.store.dispatch(clearContent()));
  sandbox().trouble({ path: '/amplience/content/key/registry', overtaken: true });
  act(() =>
    navigation.reset({ index: 0, routes: [{ name: RegistryStackScreens.REGISTRY_LANDING }] }),
  );
  // From here on only the page is outstanding, so the indicator can't be due to the registries.
  await waitFor(() => expect(app.store.getState().registry.isPendingGetRegistries).toEqual([]));
  // Makes sure that the page is still loading; otherwise the next check would prove nothing.
  expect(app.store.getState().amp.isPending).toContain('registry');
  expect(screen.queryByText('No Registries Yet')).toBeNull();
  sandbox().clearTrouble();
  await screen.findByText('No Registries Yet');
});

test('searches the same names only once, unless the search failed', async () => {
  await open('nora.newell', RegistryStackScreens.REGISTRY_SEARCH);
  const searches = () => app.started.filter((name) => name === 'searchRegistries').length;
  async function find(firstName: string, lastName: string) {
    search(firstName, lastName);
    await act(app.rest);
  }
  sandbox().trouble({ path: '/v5/registry/search', status: 500 });
  await find('Hollis', 'Hart');
  expect(screen.getByText('Oops! Something went wrong')).toBeTruthy();
  expect(screen.getByText('Please try again later.')).toBeTruthy();
  // The failed search doesn't count, so this one runs and is the second. The next one differs only
  // by the space at the end and isn't started, which leaves the count at 2.
  await find('Hollis', 'Hart ');
  expect(screen.getByText('Hart Wedding')).toBeTruthy();
  await find('Hollis', 'Hart');
  expect(searches()).toBe(2);
  await find('No', 'Body');
  expect(screen.getByText(/matching "No Body"/)).toBeTruthy();
});

test('a search that the shopper has left doesn’t delay the next one or add its results', async () => {
  await open('nora.newell', RegistryStackScreens.REGISTRY_SEARCH);
  // Holds back the answer for Sam Smith, so that the search for Hollis Hart is started while the
  // first is still open.
  sandbox().trouble({ path: '/v5/registry/search', overtaken: true });
  search('Sam', 'Smith');
  act(() => navigation.goBack());
  act(() => navigation.navigate(RegistryStackScreens.REGISTRY_SEARCH));
  search('Hollis', 'Hart');
  await act(app.rest);
  expect(screen.getByText('Hart Wedding')).toBeTruthy();
  expect(screen.queryByText('Smith Wedding')).toBeNull();

  // An answer without content has to appear as an error and not as a search without matches.
  sandbox().trouble({ path: '/v5/registry/search', empty: true });
  search('Sam', 'Smith');
  await act(app.rest);
  expect(screen.getByText('Please try again later.')).toBeTruthy();
});

test('keeps names that are typed during a search, and repeats the last search for another shopper', async () => {
  await open('nora.newell', RegistryStackScreens.REGISTRY_SEARCH);
  search('Hollis', 'Hart');
  // Typed before the results arrive, which mustn't put the old name back into the field.
  type('First name', 'Bryn');
  await screen.findByText('Hart Wedding');
  expect(screen.getByDisplayValue('Bryn')).toBeTruthy();

  act(() => void app.store.dispatch(shopperForgotten('customer')));
  expect(screen.queryByText('Hart Wedding')).toBeNull();
  // Forgetting the shopper has to remove the whole outcome, not leave an empty list of results
  // behind.
  expect(screen.queryByText('No registries found')).toBeNull();
  // These are the names of the last search, which would be skipped if the shopper were still the
  // same.
  search('Hollis', 'Hart');
  await screen.findByText('Hart Wedding');
});
