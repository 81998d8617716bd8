import { describe, expect, test, vi } from 'vitest';
import { attributesToFacetFilters, refinementsToFacetFilters } from './attributes';
import { _toggleFacetFilter, processFacetFilters, toFacetFilters } from './facetFilters';
import {
  parseSearchPopularFilterQuery as popularFilters,
  transformFilters,
} from './popularFilters';
import { _toggleNumericFilter, atLeast, atMost, priceRangeConditions } from './priceConditions';
import { escapeFacetFilters, readSearchParams } from './searchParams';

test('refinements of links become groups of alternatives', () => {
  expect(
    refinementsToFacetFilters({
      brand: 'Tarnfell|Pebble Pine',
      Gender: 'Womens',
      Color: 'Red',
      material: '100% Cotton',
      team: 'Red%20Hawks',
      ignored: 5,
    }),
  ).toEqual([
    ['brand:Tarnfell', 'brand:Pebble Pine'],
    ['attributes.gender:Womens'],
    ['attributes.Color:Red'],
    ['attributes.material:100% Cotton'],
    ['attributes.team:Red Hawks'],
  ]);
});

test('attribute pairs leave out the sort order and a sale that is off', () => {
  const pair = (attributeName: string, attributeValue: string) => ({
    attributeName,
    attributeValue,
  });
  expect(
    attributesToFacetFilters([
      pair('objectID', 'A1|B2'),
      pair('Color', 'Red'),
      pair('srule', 'Newest'),
      pair('onSale', 'false'),
      pair('Product Type', 'Tents'),
    ]),
  ).toEqual([['objectID:A1', 'objectID:B2'], ['attributes.color:Red'], ['productType:Tents']]);
});

describe('the filters of a search', () => {
  test('take the category first and the sale last', () => {
    expect(
      toFacetFilters({
        category: 'categoryHierarchy.categories1:All > Camping',
        facetFilters: [['brand:Tarnfell']],
        onSale: true,
      }).facetFilters,
    ).toEqual([
      ['categoryHierarchy.categories1:All > Camping'],
      ['brand:Tarnfell'],
      ['pricing.groups.default.onSale:true'],
    ]);
  });

  test('prefer attributes, even none, to other filters', () => {
    vi.spyOn(console, 'warn');
    expect(
      toFacetFilters({ attributes: [], facetFilters: [['brand:Tarnfell']] }).facetFilters,
    ).toEqual([]);
    expect(console.warn).not.toHaveBeenCalled();
  });

  test('leave out what has no value', () => {
    expect(toFacetFilters({ refinements: { brand: 'Tarnfell|', team: '' } }).facetFilters).toEqual([
      ['brand:Tarnfell'],
    ]);
  });

  test('turn price limits into conditions, each once, and drop what is no price', () => {
    expect(
      toFacetFilters({
        numericFilters: [atLeast(0), atMost(25)],
        facetFilters: [
          ['attributes.pmin:10', 'attributes.pmin:20'],
          ['attributes.pmax:25'],
          ['attributes.pmax:25 OR 1'],
          ['brand:Upmin'],
        ],
      }),
    ).toEqual({
      facetFilters: [['brand:Upmin']],
      numericFilters: [atLeast(0), atMost(25), atLeast('10')],
    });
  });
});

test('a value is switched off in any letter case and joins the values of its attribute', () => {
  const applied = [['categoryHierarchy.categories0:All'], ['brand:Tarnfell']];
  expect(_toggleFacetFilter(applied, 'brand:TARNFELL')).toEqual([
    ['categoryHierarchy.categories0:All'],
  ]);
  expect(_toggleFacetFilter(applied, 'brand:Oakhollow')[1]).toEqual([
    'brand:Tarnfell',
    'brand:Oakhollow',
  ]);
  expect(_toggleFacetFilter(applied, 'storeAvailability:98')).toEqual([
    ...applied,
    ['storeAvailability:98'],
  ]);
});

test.each([
  ['nothing asked', { start: 0, end: 0 }, [atLeast(0), atMost(0)]],
  ['a closed range', { start: 25, end: 50 }, [atLeast(25), atMost(50)]],
  ['an open range', { start: 500 }, [atLeast(500)]],
  ['no upper bound given', { start: 50, end: 0 }, [atLeast(50)]],
])('price conditions: %s', (_, range, conditions) => {
  expect(priceRangeConditions(range)).toEqual(conditions);
});

test('a fixed price range replaces another whole and is cleared when chosen again', () => {
  const low = [atLeast(0), atMost(25)];
  const custom = [atLeast(10), atMost(25)];
  expect(_toggleNumericFilter([], low)).toEqual(low);
  expect(_toggleNumericFilter(custom, low)).toEqual(low);
  expect(_toggleNumericFilter(low, low)).toEqual([]);
});

test('nothing in a text or a filter can change the popular-filter expression', () => {
  expect(popularFilters('tent')).toBe('type:query AND key:"tent"');
  expect(popularFilters('19" \\')).toBe('type:query AND key:"19\\" \\\\"');
  expect(
    transformFilters([
      ['categoryHierarchy.categories1:All > Sale: Tents'],
      ['brand:Tarnfell', 'brand:Oakhollow'],
      ['attributes.a OR type:x'],
    ]),
  ).toBe('type:category AND key:"All > Sale: Tents" AND refinements.brand:"Tarnfell"');
});

test('the applied filters come back as they were chosen', () => {
  const chosen = [['attributes.baseballBatDropWeight:-10'], ['attributes.material:100% Cotton']];
  const echoed = (encode: (text: string) => string) =>
    new URLSearchParams({
      query: 'bat & ball',
      page: '2',
      facetFilters: encode(JSON.stringify(escapeFacetFilters(chosen))),
      numericFilters: encode(JSON.stringify([atLeast(5)])),
    }).toString();
  const params = {
    facetFilters: chosen,
    numericFilters: [atLeast(5)],
    page: 2,
    query: 'bat & ball',
  };
  expect(escapeFacetFilters(chosen)[0]).toEqual(['attributes.baseballBatDropWeight:\\-10']);
  expect(readSearchParams(echoed(String))).toEqual(params);
  expect(readSearchParams(echoed(encodeURIComponent))).toEqual(params);
  expect(readSearchParams('')).toEqual({
    facetFilters: [],
    numericFilters: [],
    page: 0,
    query: '',
  });
});

test('values that are joined by "|" become alternatives at the same place', () => {
  expect(processFacetFilters(['size:M', 'brand:A|B', 'new'])).toEqual([
    'size:M',
    ['brand:A', 'brand:B'],
    'new',
  ]);
  expect(processFacetFilters()).toEqual([]);
});
