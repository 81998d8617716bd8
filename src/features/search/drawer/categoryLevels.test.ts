/*
 * Checks that a category leads somewhere through a visible subcategory, a refinement or an
 * external URL, but not through its name alone or a hidden subcategory.
 */
import { expect, test } from 'vitest';
import { CategoriesModel } from '../categories/models';
import { isValidCategory } from './categoryLevels';

test.each([
  [{ categories: [{ name: 'Boots' }] }, true],
  [{ categories: [{ name: 'Boots', hideInApp: true }] }, false],
  [{ link: { refinements: { brand: 'A' } } }, true],
  [{ externalURL: 'https://quorvel.example/journal' }, true],
  [{ name: 'Boots' }, false],
])('whether the category %j leads anywhere: %s', (category, isValid) => {
  expect(isValidCategory(CategoriesModel(category))).toBe(isValid);
});
