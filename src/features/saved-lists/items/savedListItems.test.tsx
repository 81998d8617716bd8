/*
 * Tests the page of one list through what a shopper sees and taps, with a sandbox as the server.
 * Before each test the session is deleted, a new app is made and a customer signs in. `open` then
 * writes a list straight into the sandbox, loads it into the store and draws the page. The tests
 * go on from there by tapping, or by changing the sandbox behind the app's back, and check the
 * screen, the store and the sandbox's own lists.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { RootStackScreens } from '@/core/routes';
import { shopperForgotten } from '@/core/store/shopper';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { savedLists } from '../../../../sandbox/savedLists';
import { getSavedListItems, getSavedLists } from '../operations';
import { SavedListItemsScreen } from './SavedListItemsScreen';

const sandbox = testSandbox();
/**
 * Replaced before each test, so helpers have to read it when they run and must not keep a copy.
 */
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  // Comes before the new app, so that the session of the previous test isn't picked up.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn();
  await app.rest();
});

/**
 * Returns the sandbox's own array, so a `splice` on it changes what the server will answer. If the
 * customer has no entry, the result is a fresh array and changes to it are lost.
 */
const listsOnServer = () => savedLists(sandbox().world).get(AuthService.customerId ?? '') ?? [];
/**
 * Prints the route's params, which lets a test check where a tap led by reading the text of the
 * page.
 */
const OtherPage = () => <Text>{`Opened ${JSON.stringify(useRoute().params)}`}</Text>;
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));

/**
 * Also compared by identity in the table test, to tell the rows that end on a product page.
 */
const OPENED = /Opened .*"screen":"Product"/;

/**
 * Opens a list with these products in the same way as the other screens. The last one is shown
 * first.
 */
async function open(...titles: string[]) {
  const skus = titles.map((title) => catalogue(sandbox().world).named(title).id);
  // Replaces up to nine existing lists with this one. It has to change the array in place, because
  // assigning a new one wouldn't reach the sandbox.
  listsOnServer().splice(0, 9, { id: 'l1', name: 'Trip', description: '', skus });
  await app.store.dispatch(getSavedLists());
  // Not awaited, so the page is drawn while its items are still loading, as when a tap on a list
  // opens it.
  app.store.dispatch(getSavedListItems('l1'));
  drawScreens(
    app.store,
    { Items: SavedListItemsScreen, [RootStackScreens.MAIN]: OtherPage },
    { savedListId: 'l1' },
  );
  await act(app.rest);
}

/**
 * The name has to match the key that `open` gives to `drawScreens`.
 */
const ITEMS = { name: 'Items', params: { savedListId: 'l1' } };
const CHAIR = 'Oakhollow Rocker Chair';
const CLUBS = 'Marrowby Back Nine Club Set';

// The columns are the product, its button, the text after opening and a text in the row. An
// undefined button or destination means that there must be none, and an undefined last column
// means that no price may appear.
test.each([
  [CHAIR, 'Add to cart', OPENED, /\$/],
  ['Quillfoot Gable Sneakers', undefined, OPENED, /Out of stock/],
  ['Quorvel First Kayak Lesson', undefined, undefined, /\$/],
  ['Stridemoor Halfpipe Sneakers', 'View Item', OPENED, /\$/],
  ['Farholm Clay Day 12 Gauge Target Loads', 'View Item', /restricted|web ?site/i, undefined],
])('%s has the button "%s" and opens %s', async (title, button, destination, told) => {
  // The same product can be saved more than once.
  await open(title, title);
  // Two saves of the same product count as one item and give one row, which is why the button
  // check below expects a single label.
  screen.getByText('1 Item');
  const labels = screen.getAllByRole('button').map((one) => one.textContent);
  // An undefined button becomes an empty array here, so the check also fails if an unexpected cart
  // or view button turns up.
  expect(labels.filter((label) => /cart|view/i.test(label ?? ''))).toEqual(
    [button].flat().filter(Boolean),
  );
  if (told) expect(screen.getAllByText(told)).not.toEqual([]);
  else expect(screen.queryByText(/\$/)).toBeNull();
  fireEvent.click(screen.getByText(title));
  await act(app.rest);
  if (destination) expect(document.body.textContent).toMatch(destination);
  else expect(document.body.textContent).not.toMatch(/Opened/);
  const { id } = catalogue(sandbox().world).named(title);
  // Only the rows that reach the product page should leave the saved id behind as the chosen
  // variant.
  const saved = destination === OPENED ? id : '';
  expect(selectValidSelectedVariantId(app.store.getState(), id)).toBe(saved);
});

test('shows an error, not an empty list, when loading fails', async () => {
  // The retry further down is expected to succeed, so this failure must affect the first load
  // only.
  sandbox().trouble({ path: '/v5/wishlist/l1', status: 500 });
  await open();
  expect(screen.queryByText('No Saved Items')).toBeNull();
  fireEvent.click(screen.getByText('Try Again?'));
  await act(app.rest);
  screen.getByText('No Saved Items');
  press('SavedList options');
  await screen.findByText('Delete List');
  // The list is empty, so its menu offers deletion but no sharing.
  expect(screen.queryByText('Share List')).toBeNull();
});

test('removes an item after a confirmation', async () => {
  await open(CLUBS, CHAIR);
  // The chair was saved last and is therefore the first row, so index 0 is its menu.
  fireEvent.click(screen.getAllByLabelText(/^SavedList Item options/)[0] as HTMLElement);
  fireEvent.click(await screen.findByText('Delete Item'));
  screen.getByText(`Are you sure you want to delete ${CHAIR}?`);
  fireEvent.click(screen.getByText('Delete'));
  await act(app.rest);
  expect(listsOnServer()[0]?.skus).toHaveLength(1);
  screen.getByText('1 Item');
  screen.getByText(CLUBS);
});

test('closes a list that was deleted on another phone', async () => {
  await open(CHAIR);
  // Puts another page beneath the list, so that there is somewhere to return to when the list
  // closes.
  act(() => navigation.reset({ routes: [{ name: RootStackScreens.MAIN }, ITEMS] }));
  // Empties the sandbox only. The app still holds the list and learns of the loss from the failed
  // deletion.
  listsOnServer().splice(0, 9);
  fireEvent.click(screen.getByLabelText(/^SavedList Item options/));
  fireEvent.click(await screen.findByText('Delete Item'));
  fireEvent.click(screen.getByText('Delete'));
  await act(app.rest);
  expect(navigation.getCurrentRoute()?.name).toBe(RootStackScreens.MAIN);
  expect(app.store.getState().savedList.savedListIds).toEqual([]);
});

test('stays open and loads again after the session was lost', async () => {
  await open(CHAIR);
  act(() => navigation.reset({ routes: [{ name: RootStackScreens.MAIN }, ITEMS] }));
  act(() => {
    for (const step of ['userState', 'customer'] as const) {
      app.store.dispatch(shopperForgotten(step));
    }
  });
  // A page in front, as after a lost session.
  act(() => navigation.navigate(RootStackScreens.MAIN));
  // The lists come back while the list's page is covered. If that page had closed itself, going
  // back couldn't end on `Items`.
  await act(() => app.store.dispatch(getSavedLists()));
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Items');
  // Waits for the chair, because the items have to be fetched again after the shopper's data was
  // dropped.
  await screen.findByText(CHAIR);
});
