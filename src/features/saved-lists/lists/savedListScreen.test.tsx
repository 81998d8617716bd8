/*
 * Tests the tab with the lists for guests and customers, against a sandbox server. `signInWith`
 * fills the customer's lists in the sandbox, `draw` shows the tab and `load` fetches the lists
 * into the store. Pages that the tab can open are replaced by one that prints its params.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { RootStackScreens, SavedListScreens } from '@/core/routes';
import { Share } from '@/platform/share';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { savedLists } from '../../../../sandbox/savedLists';
import { getSavedLists } from '../operations';
import { SavedListScreen } from './SavedListScreen';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

// Only removes the old session. Each test chooses for itself whether to go on as a guest or as a
// customer.
beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
});

const OtherPage = () => <Text>{`Opened ${JSON.stringify(useRoute().params)}`}</Text>;

const draw = () =>
  drawScreens(app.store, {
    [SavedListScreens.SAVED_LIST_LANDING]: SavedListScreen,
    [RootStackScreens.AUTHORIZE]: OtherPage,
    [RootStackScreens.SAVED_LIST_ITEMS]: OtherPage,
  });

const CHAIR = 'Oakhollow Rocker Chair';

/**
 * Signs in a customer with these lists. The keys are the names of the lists, the values the
 * products.
 */
async function signInWith(lists: Record<string, string[]>) {
  // Has to come first, because the customer's id is the key to the lists below.
  await signIn();
  await app.rest();
  // The id is made from the name, so `Porch` becomes "list Porch" and an empty name becomes "list
  // " with a space at the end.
  const all = Object.entries(lists).map(([name, titles]) => {
    const skus = titles.map((title) => catalogue(sandbox().world).named(title).id);
    return { id: `list ${name}`, name, description: '', skus };
  });
  savedLists(sandbox().world)
    .get(AuthService.customerId ?? '')
    ?.splice(0, 9, ...all);
}

const load = () => act(async () => void (await app.store.dispatch(getSavedLists())));

test('explains lists to a guest and opens the sign-in', async () => {
  await authenticateUser();
  draw();
  fireEvent.click(screen.getByText('Sign in'));
  expect((await screen.findByText(/^Opened/)).textContent).toContain('Sign In');
});

test('shows an error, not "no lists", when loading fails, and keeps stored lists', async () => {
  await signInWith({ Porch: [CHAIR] });
  sandbox().trouble({ path: '/v5/wishlist', drop: 'request' });
  // A new app starts with an empty store, so there are no stored lists that could hide the error.
  app = testApp();
  draw();
  await load();
  screen.getByText('There was an issue getting your saved items');
  expect(screen.queryByText('Create a new list')).toBeNull();
  fireEvent.click(screen.getByText('Try Again?'));
  await screen.findByText('Porch');

  // This time `Porch` is already stored, so the same kind of failure must leave it on the screen.
  sandbox().trouble({ path: '/v5/wishlist', status: 500 });
  await load();
  screen.getByText('Porch');
});

test('shows the number of items, and can share only lists that aren’t empty', async () => {
  // Makes sharing fail, to check that the rest of the page still works afterwards.
  const share = vi.spyOn(Share, 'text').mockRejectedValue(new Error('Not today'));
  await signInWith({ '': [CHAIR], Porch: [] });
  draw();
  await load();
  screen.getByText('1 Item');
  screen.getByText('0 Items');
  const buttons = screen.getAllByLabelText(/^Share/);
  // `Porch` is empty and has no share button. The other list has no name, so its label uses the
  // fallback.
  expect(buttons.map((button) => button.getAttribute('aria-label'))).toEqual([
    'Share My Saved Items',
  ]);
  fireEvent.click(buttons[0] as HTMLElement);
  fireEvent.click(await screen.findByText('Share my list'));
  // The space at the end of the id has to arrive as `%20` in the shared link.
  await vi.waitFor(() =>
    expect(share).toHaveBeenCalledWith(expect.stringMatching(/savedlist\/\?id=list%20$/)),
  );

  // Two taps without a pause, of which the second must be ignored. The items are therefore
  // requested once.
  for (const _ of [1, 2]) fireEvent.click(screen.getByText('Porch'));
  await screen.findByText('Opened {"savedListId":"list Porch"}');
  expect(app.started.filter((name) => name === 'getSavedListItems')).toHaveLength(1);
});
