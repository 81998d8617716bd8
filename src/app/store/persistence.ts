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
import {
  StoreDetailsModel,
  StoreHoursContentModel,
  StoreModel,
} from '@/features/stores/data/models';
import { KeyValueStore } from '@/platform/keyValueStore';
import { initialStateOf } from './slices';

type Saved = Partial<RootState>;
type Save = { [Key in keyof RootState]?: (slice: RootState[Key]) => RootState[Key] };

/** The slices that survive a restart, and what is left out when they are saved. */
const SAVED: Save = {
  recentlyViewedProducts: (slice) => ({ ...slice, entities: {} }),
  notificationSignUps: (slice) => slice,
  storeById: (slice) => slice,
  stores: (slice) => ({ ...slice, sameDayEntities: {} }),
  settings: (slice) => slice,
  categories: (slice) => slice,
  categoryDetails: (slice) => slice,
  orders: ({ orderCurbsideVehicle }) => ({ ...initialStateOf('orders'), orderCurbsideVehicle }),
  notice: (slice) => slice,
  rewardsPrompt: (slice) => slice,
  recentSearches: (slice) => slice,
  cart: ({ chosenPaymentMethod }) => ({ ...initialStateOf('cart'), chosenPaymentMethod }),
  turnToInteractions: (slice) => slice,
  activityLog: (slice) => ({ ...slice, customerId: null }),
};
const SAVED_KEYS = Object.keys(SAVED) as (keyof RootState)[];

/** Requests end with the app that sent them: their marks and errors are those of `present`. */
function withRequestsOf<Slice extends object>(present: Slice, slice: Slice): Slice {
  const isOfRequests = ([name]: [string, unknown]) => /^(error|isPending|pending)/.test(name);
  return { ...slice, ...Object.fromEntries(Object.entries(present).filter(isOfRequests)) };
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

/** Opening hours were once stored in another form. */
const withoutStoreHours = (state: PersistedState) => {
  const { stores } = state as unknown as Saved;
  return { ...state, stores: { ...stores, storeHours: {} } } as PersistedState;
};

type Entries = {
  [Key in keyof RootState]?: { [Name in keyof RootState[Key]]?: Field<RootState[Key][Name]> };
};

/** What slices hold of answers is read as answers are: an older version stored other records. */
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
const formOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** A field that an older version stored in another form, or not at all, has its first value. */
const likeAtFirst = (first: unknown): Field<unknown> => ({
  read: (value) =>
    !isNone(value) && (isNone(first) || formOf(value) === formOf(first)) ? value : first,
});

function restoredSlice(key: keyof RootState, stored: unknown) {
  const fields = Object.entries(initialStateOf(key)).map(([name, first]) => [
    name,
    likeAtFirst(first),
  ]);
  return record({ ...Object.fromEntries(fields), ...ENTRIES[key] })(stored);
}

function mergeRestored(restored: Saved | undefined, _original: RootState, current: RootState) {
  const merged = { ...current };
  for (const key of SAVED_KEYS) {
    const slice = restored?.[key];
    if (!slice) continue;
    const present: object = current[key];
    Object.assign(merged, { [key]: withRequestsOf(present, restoredSlice(key, slice)) });
  }
  return merged;
}

export const persistence: PersistConfig<RootState> = {
  key: 'root',
  storage: KeyValueStore,
  version: 2,
  whitelist: SAVED_KEYS,
  transforms: [persistTransforms],
  migrate: createMigrate({ 2: withoutStoreHours }, { debug: false }),
  stateReconciler: mergeRestored as PersistConfig<RootState>['stateReconciler'],
};
