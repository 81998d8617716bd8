import {
  createMigrate,
  createTransform,
  type PersistConfig,
  type PersistedState,
} from 'redux-persist';
import type { RootState } from '@/core/store/state';
import { KeyValueStore } from '@/platform/keyValueStore';
import { initialStateOf } from './slices';

type Saved = Partial<RootState>;
type Save = { [Key in keyof RootState]?: (slice: RootState[Key]) => RootState[Key] };

const atRest = <Slice extends { error: unknown; isPending: boolean }>(slice: Slice): Slice => ({
  ...slice,
  error: null,
  isPending: false,
});

/** The slices that survive a restart, and what is left out when they are saved. */
const SAVED: Save = {
  recentlyViewedProducts: (slice) => ({ ...atRest(slice), entities: {} }),
  notificationSignUps: (slice) => slice,
  storeById: atRest,
  stores: (slice) => ({ ...atRest(slice), sameDayEntities: {} }),
  settings: (slice) => slice,
  categories: atRest,
  categoryDetails: atRest,
  orders: ({ orderCurbsideVehicle }) => ({ ...initialStateOf('orders'), orderCurbsideVehicle }),
  notice: (slice) => slice,
  rewardsPrompt: (slice) => slice,
  recentSearches: (slice) => slice,
  cart: ({ chosenPaymentMethod }) => ({ ...initialStateOf('cart'), chosenPaymentMethod }),
  turnToInteractions: (slice) => slice,
  activityLog: (slice) => ({ ...slice, customerId: null }),
};
const SAVED_KEYS = Object.keys(SAVED) as (keyof RootState)[];

export const persistTransforms = createTransform(
  (slice, key) => (SAVED[key as keyof RootState] as (slice: unknown) => unknown)(slice),
  (slice) => slice,
  { whitelist: SAVED_KEYS },
);

/** Opening hours were once stored in another form. */
const withoutStoreHours = (state: PersistedState) => {
  const { stores } = state as unknown as Saved;
  return { ...state, stores: { ...stores, storeHours: {} } } as PersistedState;
};

const fits = (initial: unknown, stored: unknown) =>
  initial === null ||
  initial === undefined ||
  (stored !== null &&
    typeof stored === typeof initial &&
    Array.isArray(stored) === Array.isArray(initial));

/** A field that an older version stored in another form, or not at all, has its first value. */
function restoredSlice(initial: object, stored: object): object {
  const fitting = Object.entries(stored).filter(([field, value]) =>
    fits(Reflect.get(initial, field), value),
  );
  return { ...initial, ...Object.fromEntries(fitting) };
}

function mergeRestored(restored: Saved | undefined, _original: RootState, current: RootState) {
  const merged = { ...current };
  for (const key of SAVED_KEYS) {
    const slice = restored?.[key];
    if (slice && typeof slice === 'object') {
      Object.assign(merged, { [key]: restoredSlice(initialStateOf(key), slice) });
    }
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
