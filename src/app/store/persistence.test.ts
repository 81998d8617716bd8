/*
 * Writes a stored state to the phone, starts a store with the real reducers and persistence
 * settings, and checks what comes back. `storeOnPhone` imitates the format of redux-persist, and
 * `start` restores, saves and returns the state. The tests cover which fields survive, how the
 * version matters, and what happens to damaged or older records.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type Persistor, persistReducer, persistStore } from 'redux-persist';
import { beforeEach, expect, test } from 'vitest';
import type { RootState } from '@/core/store/state';
import {
  BonusMenuItemModel,
  CategoriesModel,
  CategoryDetailModel,
} from '@/features/search/categories/models';
import { StoreHoursContentModel } from '@/features/stores/models';
import { KeyValueStore } from '@/platform/keyValueStore';
import { persistence } from './persistence';
import { initialStateOf, rootReducer } from './slices';

/**
 * redux-persist puts "persist:" before the key from its settings.
 */
const ENTRY = 'persist:root';

/** Starts the app with the stored state, saves the state and returns it. */
async function start(): Promise<RootState> {
  const store = configureStore({
    reducer: persistReducer<RootState>(persistence, rootReducer),
    // The actions of redux-persist carry functions, which the check for serializable values would
    // report.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  await new Promise<void>((resolve) => {
    // The callback runs once the state has been restored. `flush` then writes it at once, so that
    // the next start or a direct read finds the complete entry.
    const persistor: Persistor = persistStore(store, null, () => {
      persistor.flush().then(resolve);
    });
  });
  return store.getState();
}

/** Each slice is stored as a separate JSON string. */
const storeOnPhone = (slices: object, version?: number) =>
  KeyValueStore.setItem(
    ENTRY,
    JSON.stringify(
      Object.fromEntries(
        Object.entries({ ...slices, _persist: { version, rehydrated: true } }).map(
          ([key, slice]) => [key, JSON.stringify(slice)],
        ),
      ),
    ),
  );

beforeEach(() => KeyValueStore.clear());

test('restores saved data after a restart, but no errors, pending states or outdated data', async () => {
  const failed = { error: { status: 500 }, isPending: true };
  const untouched = {
    notificationSignUps: { signedUpSkus: ['s1'] },
    notice: { dismissedNotice: 'Closed on Monday' },
    recentSearches: { searches: ['tent'] },
    turnToInteractions: { entities: { r1: ['upvote'] } },
  };
  const stored = {
    ...untouched,
    activityLog: { customerId: 'c1', activityLog: { c1: { catalog: { tents: 2 } } } },
    cart: { chosenPaymentMethod: 'PAYPAL', itemIds: ['i1'], isPendingAction: ['getCart'] },
    categoryDetails: { ...failed, lastFetched: 1767225600 },
    orders: { orderCurbsideVehicle: { Q1: { color: 'Red', type: 'SUV' } }, onlineTotal: 3 },
    recentlyViewedProducts: { ...failed, entities: { p1: {} }, productIds: ['p1'] },
    stores: {
      ...failed,
      selectedStoreId: '101',
      sameDayEntities: { 101: {} },
      storeHours: { 101: {} },
    },
    auth: { isCustomer: true },
  };
  await storeOnPhone(stored, 2);
  // The first start restores the prepared state and saves it again. The second reads that result,
  // so a field lost or damaged while saving would show as well.
  await start();
  const state = await start();

  expect(state).toMatchObject(untouched);
  expect(state.activityLog).toEqual({
    customerId: null,
    activityLog: { c1: { catalog: { tents: 2 } } },
  });
  // Comparing with the whole initial state proves that the item IDs and the pending action are
  // gone, and not just that the payment method was kept.
  expect(state.cart).toEqual({ ...initialStateOf('cart'), chosenPaymentMethod: 'PAYPAL' });
  expect(state.categoryDetails).toMatchObject({
    error: null,
    isPending: false,
    lastFetched: 1767225600,
  });
  expect(state.orders).toEqual({
    ...initialStateOf('orders'),
    orderCurbsideVehicle: { Q1: { color: 'Red', type: 'SUV' } },
  });
  // The IDs survive without the products, whose data may be outdated and can be loaded again.
  expect(state.recentlyViewedProducts).toMatchObject({
    entities: {},
    productIds: ['p1'],
    error: null,
  });
  // The empty record for store 101 comes back with the model's default fields, while
  // `sameDayEntities` isn't kept.
  expect(state.stores).toEqual({
    ...initialStateOf('stores'),
    selectedStoreId: '101',
    storeHours: { 101: StoreHoursContentModel() },
  });
  expect(state.auth.isCustomer).toBe(false);

  const saved = JSON.parse((await KeyValueStore.getItem(ENTRY)) ?? '');
  // Fourteen slices, plus the `_persist` entry that redux-persist adds.
  expect(Object.keys(saved)).toHaveLength(14 + 1);
});

test('restores no pending states of requests that ended with the app', async () => {
  const former = Object.entries(rootReducer(undefined, { type: 'start' })).map(([key, slice]) => {
    // Finds the marks by name in every slice, so that a pending field added later is covered
    // without changing this test.
    const marks = Object.keys(slice).filter((name) => /pending/i.test(name));
    return [key, { ...slice, ...Object.fromEntries(marks.map((name) => [name, true])) }];
  });
  await storeOnPhone(Object.fromEntries(former), 2);
  expect(await start()).toMatchObject(rootReducer(undefined, { type: 'start' }));
});

// Store hours from a state without a version or of version 1 are dropped, while the selected store
// is kept. From version 2 on, they are restored through the model.
test.each([
  [undefined, {}],
  [1, {}],
  [2, { 101: StoreHoursContentModel() }],
])('from a state of version %s restores the store hours %j', async (version, storeHours) => {
  await storeOnPhone({ stores: { storeHours: { 101: {} }, selectedStoreId: '101' } }, version);
  expect((await start()).stores).toEqual({
    ...initialStateOf('stores'),
    storeHours,
    selectedStoreId: '101',
  });
});

// The entry is JSON whose values are JSON strings themselves, so it can be damaged on both levels:
// `'7'` is valid JSON but no slice, and `{"ids":null}` is a slice with an unusable field.
test.each([
  ['null', 'null'],
  ['incomplete JSON', '{"stores":"{\\"ids\\":['],
  ['slices of the wrong type', JSON.stringify({ stores: '7', cart: 'null', notice: '"text"' })],
  [
    'fields of the wrong type',
    JSON.stringify({ stores: '{"ids":null,"entities":[]}', recentSearches: '{"searches":{}}' }),
  ],
])('uses the initial state instead of %s', async (_, stored) => {
  await KeyValueStore.setItem(ENTRY, stored);
  const { stores, cart, notice, recentSearches } = await start();
  expect({ stores, cart, notice, recentSearches }).toEqual({
    stores: initialStateOf('stores'),
    cart: initialStateOf('cart'),
    notice: initialStateOf('notice'),
    recentSearches: initialStateOf('recentSearches'),
  });
});

test('restores as much as possible of records from older versions', async () => {
  const menu = { id: 'm1', name: 'Camping', hideInApp: null };
  await storeOnPhone(
    {
      categories: { categories: [menu, null], additionalCategories: [{ menuItemName: 'Sale' }] },
      categoryDetails: { primaryEntities: { tents: { key: 'tents' }, hats: null } },
      stores: { entities: { 101: { id: 101, name: null } } },
    },
    2,
  );
  const { categories, categoryDetails, stores } = await start();
  // The null record is left out, and the valid one beside it is completed by its model instead of
  // being lost with it.
  expect(categories.categories).toEqual([CategoriesModel(menu)]);
  expect(categories.additionalCategories).toEqual([BonusMenuItemModel({ menuItemName: 'Sale' })]);
  expect(categoryDetails.primaryEntities).toEqual({ tents: CategoryDetailModel({ key: 'tents' }) });
  // The number 101 becomes the string "101", and the null name an empty one.
  expect(stores.entities['101']).toMatchObject({ id: '101', name: '' });
});
