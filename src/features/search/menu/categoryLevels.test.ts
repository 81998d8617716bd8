/*
 * Checks that a visible subcategory, a refinement or an external link is each enough to make a
 * category valid, while a name or a hidden subcategory isn't.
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
])('the category %j has something to open: %s', (category, isValid) => {
  expect(isValidCategory(CategoriesModel(category))).toBe(isValid);
});
