import { configureStore } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { otherCustomerSignedIn, shopperChanged } from '@/core/store/shopper';
import { rootReducer } from '../store/slices';
import { clearUserState } from './clearUserState';

/** What belongs to the phone or to everyone: whole slices, and single fields of the others. */
const NOT_PERSONAL = [
  'algoliaRecommenderProducts',
  'amp',
  'auth',
  'categories',
  'categoryDetails',
  'comments',
  'completeTheLook',
  'disableScroll',
  'errors.hasConnectionError',
  'location',
  'menu',
  'notice',
  'notifications',
  'productQuestions',
  'products.attributesByPrice',
  'products.availableVariants',
  'products.costs',
  'products.products',
  'products.selectedFulfillmentMethod',
  'products.selectedVariantImageId',
  'products.selectedVariants',
  'products.selectedVariantsAttributes',
  'products.storesProductIsAvailableAt',
  'products.variantAttributes',
  'remoteConfig',
  'screen',
  'searchProducts',
  'settings',
  'sizeChart',
  'storeById',
  'storeByIdForBOPIS',
  'storeReview',
  'stores',
  'toasts',
  'toggle',
  // Counts by customer id, which no screen shows.
  'activityLog',
];

/** Another value of the same kind. */
function other(value: unknown): unknown {
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'number') return value + 1;
  if (Array.isArray(value)) return [...value, 'Casey'];
  return typeof value === 'object' && value ? { ...value, name: 'Casey' } : 'Casey';
}

type Slices = Record<string, Record<string, unknown>>;

test('the next shopper finds every field as new, unless it is known not to be personal', () => {
  const filled: Slices = {};
  for (const [key, slice] of Object.entries(rootReducer(undefined, { type: 'start' }))) {
    filled[key] = Object.fromEntries(
      Object.entries(slice).map(([field, value]) => [field, other(value)]),
    );
  }
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: filled as object,
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });

  clearUserState(store.dispatch);
  store.dispatch(shopperChanged());
  store.dispatch(otherCustomerSignedIn());

  const state = store.getState() as unknown as Slices;
  const kept = Object.entries(filled).flatMap(([key, slice]) =>
    Object.keys(slice)
      .filter((field) => !field.startsWith('isPending') && state[key]?.[field] === slice[field])
      .map((field) => `${key}.${field}`),
  );
  const isKnown = (name: string) =>
    NOT_PERSONAL.some((known) => name === known || name.startsWith(`${known}.`));
  expect(kept.filter((name) => !isKnown(name))).toEqual([]);
});
