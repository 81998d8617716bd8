/*
 * Drives the save buttons and the list creation form through the real store, with a sandbox server
 * whose data the tests read and change directly. A test usually signs in, loads a product with
 * `choose`, draws a control with `draw`, clicks it and then checks the screen or the server's
 * lists. Failures are registered with `trouble` before the request that should meet them.
 * `app.rest` is awaited where pending work has to finish before the next step.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { RootStackScreens } from '@/core/routes';
import { CartAddToSavedListButton } from '@/features/cart/lines/CartAddToSavedListButton';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { savedLists } from '../../../../sandbox/savedLists';
import { CreateSavedListScreen } from '../naming/CreateSavedListScreen';
import { ProductSavedListButton } from './ProductSavedListButton';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  // The session is kept outside `app`, so a new app alone wouldn't end it. Without this, a
  // customer signed in by one test could still be signed in for the next.
  await AuthService.deleteAuth();
  app = testApp();
});

/**
 * Reads the server's data, not the store, so that expectations prove what was really saved. A
 * customer without an entry gets an empty array.
 */
const listsOnServer = () => savedLists(sandbox().world).get(AuthService.customerId ?? '') ?? [];
/** Two different products of the catalog, which serve as two sizes of one product here. */
const medium = 'Tarnfell Cairn 65 Backpack';
const large = 'Oakhollow Rocker Chair';
/**
 * Looks up the SKU at the time of the call, because the catalog belongs to the sandbox's current
 * world.
 */
const skuOf = (title: string) => catalogue(sandbox().world).named(title).id;

/**
 * Prints the route's parameters as JSON, so that a test can find the screen to return to and the
 * reason for signing in as plain substrings.
 */
const SignIn = () => <Text>{`Sign in: ${JSON.stringify(useRoute().params)}`}</Text>;

/**
 * `Page` holds the part under test. It is also the screen that the creation form is expected to
 * return to.
 */
const draw = (part: ReactNode) =>
  drawScreens(app.store, {
    Page: () => part,
    [RootStackScreens.AUTHORIZE]: SignIn,
    [RootStackScreens.CREATE_SAVED_LIST]: CreateSavedListScreen,
  });

/** Loads a product in two sizes. Returns its id. */
function choose(size?: string) {
  const bag = product({ size: ['M', 'L'] }, [
    variant(skuOf(medium), { size: 'M' }),
    variant(skuOf(large), { size: 'L' }),
  ]);
  // Without a size this is undefined and no variant is selected. `choose(large)` selects the SKU
  // of the chair, which is size L.
  const variantId = size && skuOf(size);
  const loaded = { payload: { id: bag.id, variantId, selectVariantId: true } };
  // Dispatches the finished action directly, so no product request is made. `act` is needed
  // because `choose` is also called while a button is on screen.
  act(() => void app.store.dispatch(getProduct.fulfilled(bag, '', loaded, {})));
  return bag.id;
}

const saveForLater = (productId: string) => {
  const kind = {
    spokenName: 'Chair',
    isGiftCard: false,
    isFreeGiftItem: false,
    isGone: false,
    isService: false,
  };
  // The SKU is fixed to size M, whatever size is selected for the product. The cart test below
  // depends on this difference.
  const line = { itemId: 'line', productId, sku: skuOf(medium), ...kind };
  return <CartAddToSavedListButton line={line} />;
};

// Each purpose is a fragment from one line of the message. JSON escapes a line break, so a
// fragment that spans two lines wouldn't be found.
test.each([
  ['product', /save to your list/i, 'Product', 'save items to lists', ProductSavedListButton],
  [
    'cart',
    /save for later/i,
    'Cart',
    'save items for later',
    ({ productId }) => saveForLater(productId),
  ],
] as [string, RegExp, string, string, (props: { productId: string }) => ReactNode][])(
  'asks a guest to sign in first, and then returns to the %s',
  async (_, button, screenName, purpose, Control) => {
    // Nobody signs in here, so this gives the app a guest session. The next test covers having no
    // session at all.
    await authenticateUser();
    draw(<Control productId={choose(large)} />);
    fireEvent.click(screen.getByText(button));
    const opened = (await screen.findByText(/^Sign in/)).textContent;
    expect(opened).toContain(`"onCompleteScreen":"${screenName}"`);
    expect(opened).toContain(purpose);
  },
);

test('asks the shopper to sign in after the session was lost, instead of showing an empty choice', async () => {
  app.store.dispatch(updateAuth(null));
  draw(<ProductSavedListButton productId={choose(large)} />);
  fireEvent.click(screen.getByText(/save to your list/i));
  expect(await screen.findByText(/^Sign in/)).toBeTruthy();
});

test('asks for a size if none is selected yet', async () => {
  await signIn();
  // With no size selected, the id to save is empty. The press must then lead to the toast and
  // leave the sheet closed.
  draw(<ProductSavedListButton productId={choose()} />);
  fireEvent.click(screen.getByText(/save to your list/i));
  expect(selectToast(app.store.getState())?.message).toMatch(/size/i);
  expect(screen.queryByText('Select a list')).toBeNull();
});

test('shows which lists contain the product, even if they were never opened', async () => {
  await signIn();
  // Changes the last list on the server only, so the app can't know about it until it loads the
  // items.
  listsOnServer().at(-1)?.skus.push(skuOf(large));
  await app.rest();
  draw(<ProductSavedListButton productId={choose(large)} />);
  fireEvent.click(await screen.findByText('Saved to your list'));
  await screen.findByText('Select a list');
  // The buttons follow the order of the lists: the first list doesn't have the product, the last
  // one does.
  expect(screen.getAllByText(/^Add(ed)?$/).map((one) => one.textContent)).toEqual(['Add', 'Added']);
});

test('reloads lists that failed to load when the next product opens', async () => {
  // Must come before signing in, so that the loading that follows fails. Drawing the button then
  // dispatches `getMissingSavedListItems`, which requests lists with an error again.
  sandbox().trouble({ path: '/v5/wishlist', status: 500 });
  await signIn();
  await app.rest();
  // Nothing is added to a list here, so the test relies on the sandbox's lists already containing
  // size M.
  draw(<ProductSavedListButton productId={choose(medium)} />);
  await screen.findByText('Saved to your list');
});

test('fills the heart if any size is saved, or only for the selected size once there is one', async () => {
  await signIn();
  // Leaves size M as the only saved size. The heart is then filled without a selection, empty for
  // L and filled again for M.
  for (const list of listsOnServer()) {
    list.skus = list.skus.filter((sku) => sku !== skuOf(large));
  }
  await app.rest();
  draw(<ProductSavedListButton productId={choose()} />);
  await act(app.rest);
  screen.getByText('Saved to your list');
  choose(large);
  screen.getByText('Save to your list');
  choose(medium);
  screen.getByText('Saved to your list');
});

test('saves the size of the cart line, not the one selected on the product page', async () => {
  await signIn();
  await app.rest();
  // Size L is selected on the product page while the cart line has size M, so saving the wrong one
  // would show in the last expectation.
  draw(saveForLater(choose(large)));
  await act(app.rest);
  fireEvent.click(screen.getByText('Save For Later'));
  await screen.findByText('Select a list');
  await act(app.rest);
  // Takes the button of the second list. If there are fewer than two, the click lands on the body,
  // nothing is saved and the expectation fails.
  const [, gifts = document.body] = screen.getAllByText(/^Add(ed)?$/);
  fireEvent.click(gifts);
  await act(app.rest);
  expect(listsOnServer()[1]?.skus.at(-1)).toBe(skuOf(medium));
});

test('requires a name for a new list, and keeps the typed text when creating it fails', async () => {
  await signIn();
  await app.rest();
  draw(null);
  act(() => navigation.navigate(RootStackScreens.CREATE_SAVED_LIST));
  const field = await screen.findByLabelText('List Name');
  const submit = () => fireEvent.click(screen.getByText('Continue'));
  // Spaces alone count as no name, so this must fail in the form.
  fireEvent.change(field, { target: { value: '  ' } });
  submit();
  await screen.findByText('Name is required');

  // Limited to POST, so that only creating a list fails and loading the lists still works.
  sandbox().trouble({ path: '/v5/wishlist', method: 'POST', status: 500 });
  fireEvent.change(field, { target: { value: 'Cabin ' } });
  submit();
  await waitFor(() =>
    expect(selectToast(app.store.getState())?.message).toBe('Error creating saved list'),
  );
  expect(field).toHaveProperty('value', 'Cabin ');

  await act(app.rest);
  submit();
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Page'));
  // The name reaches the server as it was typed, including the space at the end.
  expect(listsOnServer().at(-1)?.name).toBe('Cabin ');
});

test('closes the choice of lists when the customer’s session ends', async () => {
  await signIn();
  const productId = choose(large);
  draw(<ProductSavedListButton productId={productId} />);
  await act(app.rest);
  // Matches both "Save to your list" and "Saved to your list", since it doesn't matter here
  // whether the product is already in a list.
  fireEvent.click(screen.getByText(/^Save/));
  await waitFor(() => expect(screen.queryByText('Select a list')).not.toBeNull());
  // Registered only once the sheet is open, so that the session ends while the shopper is
  // choosing.
  sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  await act(async () => void (await authenticateUser()));
  expect(screen.queryByText('Select a list')).toBeNull();
  await act(app.rest);
});

test('closes the form of a list that is created while the session ends, so that it isn’t created twice', async () => {
  await signIn();
  draw(null);
  act(() => navigation.navigate(RootStackScreens.CREATE_SAVED_LIST));
  fireEvent.change(screen.getByLabelText('List Name'), { target: { value: 'Lake' } });
  const isCreated = () => listsOnServer().some(({ name }) => name === 'Lake');
  sandbox().trouble({ path: '/v5/wishlist', method: 'POST', overtaken: true });
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  fireEvent.click(screen.getByText('Continue'));
  // The list must exist on the server before the session ends. Otherwise the test would cover a
  // creation that never happened.
  await waitFor(() => expect(isCreated()).toBe(true));
  await act(authenticateUser);
  // Proves that the session really changed, without which the last expectation would say little.
  expect(AuthService.isGuest).toBe(true);
  sandbox().clearTrouble();
  // If the form stayed open, a second press of "Continue" could create "Lake" again.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Page'));
});
