/*
 * Decides which parts of the Redux state survive a restart and how they return to the store. On
 * saving, `persistTransforms` runs a slice through its function in `SAVED` and resets its request
 * fields. On loading, redux-persist applies the migration first, and then `mergeRestored` checks
 * the stored slices field by field and lays them over the current state. The keys of `SAVED` drive
 * the whitelists, the transform and the merge, so a slice that isn't listed there is neither
 * stored nor restored.
 */
import {
  createMigrate,
  createTransform,
  type PersistConfig,
  type PersistedState,
} from 'redux-persist';
import { dictionary, type Field, list, nullable, record } from '@/core/records/record';
import type { RootState } from '@/core/store/state';
import {
  BonusMenuItemModel,
  CategoriesModel,
  CategoryDetailModel,
} from '@/features/search/categories/models';
import { StoreDetailsModel, StoreHoursContentModel, StoreModel } from '@/features/stores/models';
import { KeyValueStore } from '@/platform/keyValueStore';
import { initialStateOf } from './slices';

type Saved = Partial<RootState>;
type Save = { [Key in keyof RootState]?: (slice: RootState[Key]) => RootState[Key] };

/** The slices that are saved. Each function removes what shouldn't be stored. */
const SAVED: Save = {
  recentlyViewedProducts: (slice) => ({ ...slice, entities: {} }),
  notificationSignUps: (slice) => slice,
  storeById: (slice) => slice,
  stores: (slice) => ({ ...slice, sameDayEntities: {} }),
  settings: (slice) => slice,
  categories: (slice) => slice,
  categoryDetails: (slice) => slice,
  // Starts from the initial state, so a field added to this slice later isn't saved until it is
  // named here. Functions that spread `slice` save new fields at once.
  orders: ({ orderCurbsideVehicle }) => ({ ...initialStateOf('orders'), orderCurbsideVehicle }),
  notice: (slice) => slice,
  rewardsPrompt: (slice) => slice,
  recentSearches: (slice) => slice,
  cart: ({ chosenPaymentMethod }) => ({ ...initialStateOf('cart'), chosenPaymentMethod }),
  turnToInteractions: (slice) => slice,
  activityLog: (slice) => ({ ...slice, customerId: null }),
};
const SAVED_KEYS = Object.keys(SAVED) as (keyof RootState)[];

/**
 * Replaces the errors and pending states in `slice` with those in `current`, because requests don't
 * survive a restart.
 */
function withRequestsOf<Slice extends object>(current: Slice, slice: Slice): Slice {
  // Tests just the start of the name, so a field called `pendingIds` would count too and lose its
  // stored value.
  const isOfRequests = ([name]: [string, unknown]) => /^(error|isPending|pending)/.test(name);
  return { ...slice, ...Object.fromEntries(Object.entries(current).filter(isOfRequests)) };
}

export const persistTransforms = createTransform(
  (slice, name) => {
    const key = name as keyof RootState;
    const save = SAVED[key] as (slice: unknown) => object;
    return withRequestsOf<object>(initialStateOf(key), save(slice));
  },
  (slice) => slice,
  { whitelist: SAVED_KEYS },
);

/** Version 1 stored opening hours in another format. */
const withoutStoreHours = (state: PersistedState) => {
  // `stores` may be undefined here. Spreading it then adds nothing, and `restoredSlice` fills the
  // other fields with initial values.
  const { stores } = state as unknown as Saved;
  return { ...state, stores: { ...stores, storeHours: {} } } as PersistedState;
};

type Entries = {
  [Key in keyof RootState]?: { [Name in keyof RootState[Key]]?: Field<RootState[Key][Name]> };
};

/**
 * Server records in these fields are parsed like responses, because older versions stored them in
 * other formats.
 */
const ENTRIES: Entries = {
  categories: {
    categories: list(CategoriesModel),
    additionalCategories: list(BonusMenuItemModel),
  },
  categoryDetails: {
    primaryEntities: dictionary(CategoryDetailModel),
    secondaryEntities: dictionary(CategoryDetailModel),
  },
  storeById: { storeDetails: nullable(StoreDetailsModel) },
  stores: {
    entities: dictionary(StoreModel),
    storeHours: dictionary(StoreHoursContentModel),
  },
};

const isNone = (value: unknown) => value === undefined || value === null;
const typeName = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Uses the initial value if the stored one is missing or has another type, as from an older
 * version.
 */
const sameTypeAs = (initial: unknown): Field<unknown> => ({
  // With an initial `[]`, a stored `{}` gives `[]`, because 'list' differs from 'object'. An
  // initial null says nothing about the type, so any stored value except null and undefined is
  // then kept.
  read: (value) =>
    !isNone(value) && (isNone(initial) || typeName(value) === typeName(initial)) ? value : initial,
});

function restoredSlice(key: keyof RootState, stored: unknown) {
  const fields = Object.entries(initialStateOf(key)).map(([name, initial]) => [
    name,
    sameTypeAs(initial),
  ]);
  // `ENTRIES` is spread last, so its parsers replace the plain type check of the same field.
  return record({ ...Object.fromEntries(fields), ...ENTRIES[key] })(stored);
}

function mergeRestored(restored: Saved | undefined, _original: RootState, current: RootState) {
  const merged = { ...current };
  for (const key of SAVED_KEYS) {
    const slice = restored?.[key];
    if (!slice) continue;
    const currentSlice: object = current[key];
    Object.assign(merged, { [key]: withRequestsOf(currentSlice, restoredSlice(key, slice)) });
  }
  return merged;
}

/**
 * State stored as version 1 runs migration 2, and state stored as version 2 runs none. A new
 * format therefore needs a higher `version` together with a migration of that number.
 */
export const persistence: PersistConfig<RootState> = {
  key: 'root',
  storage: KeyValueStore,
  version: 2,
  whitelist: SAVED_KEYS,
  transforms: [persistTransforms],
  migrate: createMigrate({ 2: withoutStoreHours }, { debug: false }),
  stateReconciler: mergeRestored as PersistConfig<RootState>['stateReconciler'],
};
