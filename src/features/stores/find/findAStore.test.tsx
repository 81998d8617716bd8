/*
 * Drives the store finder through its real screen, navigator and reducers, and checks both what is
 * shown and what ends up in the state. Each test starts with three stores and one product already
 * loaded, opens the screen on top of two plain pages, and acts through the roles and labels of its
 * controls. Dispatching fulfilled actions by hand fills the state without a request; the sandbox
 * answers the requests that the screen itself makes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer } from '@/features/products/state/slice';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { StoreModel } from '../models';
import { getGeolocation, getStores, setSelectedStoreId } from '../operations';
import { storesReducer } from '../slice';
import { FindAStoreScreen } from './FindAStoreScreen';
import type { FindAStoreParams } from './findAStoreParams';
import { FeaturesWithFindAStore } from './findAStoreParams';

const sandbox = testSandbox();
const Stack = createStackNavigator();
/**
 * A store is chosen by its `id`, but stock refers to its `key`, so the two differ here and a
 * mix-up would fail the tests.
 */
const stores = [
  StoreModel({ id: '012', key: '012-ash', name: 'Ash' }),
  StoreModel({ id: '023', key: '023-birch', name: 'Birch', city: 'Riverside' }),
  StoreModel({ id: '034', key: '034-cedar', name: 'Cedar' }),
];

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({
    stores: storesReducer,
    products: productsReducer,
    // A fixed cart without lines; no test here changes it.
    cart: () => ({ itemEntities: {} }),
  });
  app.store.dispatch(getStores.fulfilled(stores, '', undefined, {}));
  // Birch has none in stock, so it is the one store that can't be chosen for the product.
  const storeAvailability = [
    { store: '012-ash', availableQuantity: 1 },
    { store: '023-birch', availableQuantity: 0 },
    { store: '034-cedar', availableQuantity: 2 },
  ];
  const tent = product({}, [variant('tent', {}, { storeAvailability })]);
  // Files the product as the answer to a request for P1, the id that the tests hand to the screen.
  app.store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
});

const Page = () => <Text>The page before</Text>;

function open(params: FindAStoreParams) {
  // Two pages lie below the finder, so that closing once leaves two of them and closing twice by
  // mistake would leave one.
  const routes = [{ name: 'Page' }, { name: 'Page' }, { name: 'Find a Store', params }];
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ index: 2, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen component={Page} name="Page" />
          <Stack.Screen component={FindAStoreScreen} name="Find a Store" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}
/**
 * Cuts each label at its first comma, which leaves "select Birch" without the address. The pattern
 * is case-sensitive and skips "Set as my store". `getAllByRole` throws if there is no row, so this
 * can't be used to expect an empty list.
 */
const rows = () =>
  screen
    .getAllByRole('button', { name: /^select/ })
    .map((row) => row.getAttribute('aria-label')?.split(',')[0]);
/** The label of a store's button also contains the address. */
const button = (name: string) => screen.getByRole('button', { name: RegExp(`^${name}(,|$)`) });
const press = (name: string) => fireEvent.click(button(name));
const isDisabled = (name: string) => button(name).getAttribute('aria-disabled') === 'true';

/**
 * The search box exists only on the finder, so its absence means that the screen has closed.
 */
const hasClosed = () => screen.queryByRole('searchbox') === null;

test('finds a store by its city, and makes it the shopper’s store', async () => {
  open({ isChangeMyStore: true });
  // The typo is intended to match: the search is fuzzy and also covers the city, and only Birch is
  // in Riverside.
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'rivrside' } });
  expect(rows()).toEqual(['select Birch']);
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: '54901' } });
  // Testing Library collapses white space before matching, so the line break in the message counts
  // as a space.
  expect(screen.getByText('No stores match "54901". Search by name or city.')).toBeTruthy();
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'rivrside' } });
  // The suggested store is Ash, the first one, which this search hides. The button stays disabled
  // until a listed row is tapped.
  expect(isDisabled('Set as my store')).toBe(true);
  press('select Birch');
  press('Set as my store');
  expect(hasClosed()).toBe(true);
  expect(app.store.getState().stores.selectedStoreId).toBe('023');
  // Setting the shopper's own store also requests its hours, which arrive after the screen has
  // closed, hence the polling.
  await expect.poll(() => app.store.getState().stores.storeHours['023']).toBeDefined();
});

test('keeps the tapped store when the list is reloaded and another one is suggested', () => {
  open({ isChangeMyStore: true });
  press('select Cedar');
  const row = button('select Cedar');
  // Both changes would move the suggestion from Ash to Birch if nothing had been tapped. The tap
  // on Cedar froze the suggestion at Ash, and Cedar is still listed, so the choice survives.
  act(() => {
    app.store.dispatch(setSelectedStoreId('023'));
    app.store.dispatch(getStores.fulfilled([...stores], '', undefined, {}));
  });
  press('select Ash');
  press('select Cedar');
  // The list hasn't been replaced, so it hasn't scrolled under the shopper's finger.
  expect(button('select Cedar')).toBe(row);
  press('Set as my store');
  expect(app.store.getState().stores.selectedStoreId).toBe('034');
});

test('suggests another store if the tapped one is no longer listed', () => {
  open({ isChangeMyStore: true });
  press('select Cedar');
  // Leaves only Ash and Birch. The tapped id 034 is no longer listed, so the choice falls back to
  // the suggestion, here the top store 012.
  act(() => void app.store.dispatch(getStores.fulfilled(stores.slice(0, 2), '', undefined, {})));
  press('Set as my store');
  expect(app.store.getState().stores.selectedStoreId).toBe('012');
});

test.each(['Close', 'Set as my store'])('two quick taps on "%s" close one page', (name) => {
  open({ isChangeMyStore: true });
  const control = screen.getByRole('button', { name });
  // Both clicks share one `act`, so React doesn't render in between and the second one still
  // reaches the mounted control.
  act(() => {
    control.click();
    control.click();
  });
  expect(hasClosed()).toBe(true);
  expect(screen.getAllByText('The page before')).toHaveLength(2);
});

test('offers stores that have a product in stock, and doesn’t change the shopper’s own store', () => {
  app.store.dispatch(setSelectedStoreId('012'));
  const context = FeaturesWithFindAStore.ProductDetail;
  open({ productId: 'P1', initiallySelectedStoreId: '012', context });
  // Without `isChangeMyStore`, a row is enabled only if the product can be picked up there.
  expect(isDisabled('select Birch')).toBe(true);
  fireEvent.click(screen.getByRole('switch'));
  expect(rows()).toEqual(['select Ash', 'select Cedar']);

  // Going to Cedar and back to Ash ends at the initial store, which counts as no change, so the
  // button offers "Cancel" again.
  press('select Cedar');
  press('select Ash');
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeTruthy();
  press('select Cedar');
  press('Set Pick Up Store');
  expect(hasClosed()).toBe(true);
  // The choice is saved for P1 alone; the next line checks that the shopper's own store is still
  // Ash.
  expect(app.store.getState().products.alternativeSelectedStores).toEqual({ P1: '034' });
  expect(app.store.getState().stores.selectedStoreId).toBe('012');
});

test('"Cancel" changes neither the product’s store nor the shopper’s own', () => {
  // Differs from the initial store 012, so the last expectation would notice if cancelling saved
  // the initial store as the shopper's own.
  app.store.dispatch(setSelectedStoreId('023'));
  const context = FeaturesWithFindAStore.ProductDetail;
  open({ productId: 'P1', initiallySelectedStoreId: '012', context });
  press('Cancel');
  expect(hasClosed()).toBe(true);
  expect(app.store.getState().products.alternativeSelectedStores).toEqual({});
  expect(app.store.getState().stores.selectedStoreId).toBe('023');
});

test('offers another try when the stores can’t be loaded', async () => {
  // Empties the list filled by `beforeEach`, since the error box appears only if no stores are
  // held.
  app.store.dispatch(getStores.fulfilled([], '', undefined, {}));
  sandbox().trouble({ path: '/v5/stores', status: 500 });
  await app.store.dispatch(getStores());
  await app.store.dispatch(getGeolocation());
  open({ isChangeMyStore: true });
  // A failed load must not be presented as a successful one that found nothing.
  expect(screen.queryByText('No stores were found.')).toBeNull();
  fireEvent.click(screen.getByText('Try Again'));
  expect(await screen.findByRole('button', { name: /^select Ridgeport/ })).toBeTruthy();
  // No row has been tapped: a store becomes the selected one after the stores have loaded,
  // possibly later than the rows appear.
  await expect.poll(() => app.store.getState().stores.selectedStoreId).toBe('098');
});
