/*
 * Runs the filter drawer's selectors on one fixed search. The store holds only a stub of the
 * search state, so no request is sent and the expected values follow from the fixture's numbers.
 */
import { expect, test } from 'vitest';
import { testStore } from '@/testing/store';
import { selectAlgoliaFilterIsRefined, selectAppliedFilterCount } from './appliedFilters';
import {
  createSelectAlgoliaFilterSection,
  selectAlgoliaAttributeKeys,
  selectAlgoliaRefinementsFuseList,
  selectTransformAlgoliaFuseList,
} from './filterSections';

/**
 * With 200 hits a section needs a sum of at least 200 * 0.05 = 10. Gender has 4 + 3 + 2 = 9 and
 * drops out, size has 16 and brand 100. The unknown attribute has 200 but isn't on the whitelist.
 */
const search = {
  totalNumberOfHits: 200,
  facets: {
    'attributes.gender': { Mens: 4, Womens: 3, Kids: 2 },
    'attributes.size': { XL: 6, '10': 5, '8': 5 },
    'attributes.unknown': { any: 200 },
    brand: { Tarnfell: 60, 'Pebble Pine': 40 },
  },
  params: {
    facetFilters: [
      ['categoryHierarchy.categories0:All'],
      ['brand:TARNFELL', 'brand:Oakhollow: Kids'],
      ['storeAvailability:98'],
      ['attributes.activity:Hiking'],
    ],
    numericFilters: ['a', 'b'],
  },
};

const { select } = testStore({
  searchProducts: () => ({ searches: { own: search }, currentId: 'own' }),
});

test('only shows sections for known attributes that apply to enough products, in a fixed order', () => {
  expect(select(selectAlgoliaAttributeKeys)).toEqual(['brand', 'attributes.size']);
});

test('marks applied values regardless of case, and lists numbers first', () => {
  const section = createSelectAlgoliaFilterSection();
  const labels = select((state) => section(state, 'attributes.size')).map(({ label }) => label);
  // Integer-like keys of an object come first and in ascending order, whatever order they were
  // written in.
  expect(labels).toEqual(['8', '10', 'XL']);
  const brands = select((state) => section(state, 'brand'));
  expect(brands.map(({ isRefined }) => isRefined)).toEqual([true, false]);
  expect(select((state) => selectAlgoliaFilterIsRefined(state, 'brand:Tarnfell'))).toBe(false);

  const fuseList = select((state) => selectAlgoliaRefinementsFuseList(state, brands));
  const found = (searchValue: string) =>
    select((state) => selectTransformAlgoliaFuseList(state, { fuseList, searchValue }));
  // The search tolerates small typing errors, here two swapped letters.
  expect(found('pebbel pine').map(({ label }) => label)).toEqual(['Pebble Pine']);
  expect(found('heron')).toEqual([]);
});

test('doesn’t count the category and the store as filters, and counts a price range once', () => {
  // Two brands, one activity and one price range make 4. The two numeric conditions are the ends
  // of that single range.
  expect(select(selectAppliedFilterCount)).toBe(4);
});
