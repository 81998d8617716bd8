/*
 * Feeds category details into a store with only their reducer, and checks what the selectors
 * return for known, unknown and inherited keys.
 */
import { expect, test } from 'vitest';
import { testStore } from '@/testing/store';
import { CategoryDetailModel } from './models';
import { getCategoryDetails } from './operations';
import { selectCategoryDetail, selectIsShootingCategory } from './selectors';
import { categoryDetailsReducer } from './slice';

test('returns the search filter of a category, preferring the main hierarchy', () => {
  const { store, select } = testStore({ categoryDetails: categoryDetailsReducer });
  // "tents" occurs twice. The path under "All" must win, and its depth of 2 appears in the
  // expected filter as `categories2`.
  const details = [
    { key: 'scopes', path: 'Brands > Shooting', depth: 1 },
    { key: 'tents', path: 'Camping', depth: 1 },
    { key: 'tents', path: 'All > Camping', depth: 2 },
  ].map((detail) => CategoryDetailModel(detail));
  store.dispatch(getCategoryDetails.fulfilled(details, '', undefined, {}));

  const entry = (key?: string) => select((state) => selectCategoryDetail(state, key));
  expect(entry('tents')).toBe('categoryHierarchy.categories2:All > Camping');
  // Keys are found regardless of upper and lower case.
  expect(entry('Tents')).toBe(entry('tents'));
  // Every plain object inherits `constructor`, so a simple lookup would return a function instead
  // of undefined.
  expect([entry('unknown'), entry('constructor'), entry('')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // "Shooting" is the second part of this path, so it counts below the top level too.
  expect(select((state) => selectIsShootingCategory(state, 'scopes'))).toBe(true);
  expect(select((state) => selectIsShootingCategory(state, 'constructor'))).toBe(false);
});
