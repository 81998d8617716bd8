/*
 * Pins how filters from links, attributes and price ranges become search filters, and how applied
 * filters are read back from a response. Inputs and expected results are mostly literals, and
 * `toEqual` compares order too, so moving a group or an entry within one fails a test. A group is
 * a list of "key:value" alternatives, while price limits are separate strings built with `atLeast`
 * and `atMost`.
 */
import { describe, expect, test, vi } from 'vitest';
import { attributesToFacetFilters, refinementsToFacetFilters } from './attributes';
import { _toggleFacetFilter, processFacetFilters, toFacetFilters } from './facetFilters';
import {
  parseSearchPopularFilterQuery as popularFilters,
  transformFilters,
} from './popularFilters';
import { _toggleNumericFilter, atLeast, atMost, priceRangeConditions } from './priceConditions';
import { escapeFacetFilters, readSearchParams } from './searchParams';

test('converts the refinements of links to groups of alternatives', () => {
  // "Red%20Hawks" is decoded, but "100% Cotton" has to survive as it is, although
  // `decodeURIComponent` throws on its bare "%". The number 5 yields no group.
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

test('leaves out the sort order, and a sale filter that is off', () => {
  const pair = (attributeName: string, attributeValue: string) => ({
    attributeName,
    attributeValue,
  });
  // "Color" becomes lower-case here, whereas the refinements above keep its capital. "Product
  // Type" maps to a key without the "attributes." prefix.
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
  test('start with the category and end with the sale filter', () => {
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

  test('only use the attributes if there are any, even an empty list', () => {
    // The spy has to be in place before the call, or a warning would go unrecorded. An empty array
    // is truthy, so `attributes: []` still wins over `facetFilters`.
    vi.spyOn(console, 'warn');
    expect(
      toFacetFilters({ attributes: [], facetFilters: [['brand:Tarnfell']] }).facetFilters,
    ).toEqual([]);
    expect(console.warn).not.toHaveBeenCalled();
  });

  test('leave out filters without a value', () => {
    // "Tarnfell|" splits into a name and an empty text. Only the name is kept, and `team` leaves
    // no group behind.
    expect(toFacetFilters({ refinements: { brand: 'Tarnfell|', team: '' } }).facetFilters).toEqual([
      ['brand:Tarnfell'],
    ]);
  });

  test('convert price limits to numeric filters without duplicates, and drop invalid prices', () => {
    // Only the first entry of a group is read as a limit, so 10 counts and 20 doesn't. The limit
    // from "pmax:25" is the same string as `atMost(25)`, so the set holds it once. "25 OR 1" isn't
    // a number and is dropped. "brand:Upmin" stays because the whole key is compared, not a part
    // of the text.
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

test('removes a filter regardless of case, and adds a new one to the group of its attribute', () => {
  const applied = [['categoryHierarchy.categories0:All'], ['brand:Tarnfell']];
  // Removing the last entry of a group removes the group as well, so no empty list remains.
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

// An end of 0 counts as a limit only if the start is 0 too: 50 to 0 gives one condition, 0 to 0
// gives two.
test.each([
  ['no limits', { start: 0, end: 0 }, [atLeast(0), atMost(0)]],
  ['a closed range', { start: 25, end: 50 }, [atLeast(25), atMost(50)]],
  ['an open range', { start: 500 }, [atLeast(500)]],
  ['no upper limit', { start: 50, end: 0 }, [atLeast(50)]],
])('price conditions: %s', (_, range, conditions) => {
  expect(priceRangeConditions(range)).toEqual(conditions);
});

test('replaces the whole price range with a fixed one, and clears it when it is chosen again', () => {
  const low = [atLeast(0), atMost(25)];
  // Shares its upper limit with `low` but not the lower one. A partial match must replace the
  // range, not clear it.
  const custom = [atLeast(10), atMost(25)];
  expect(_toggleNumericFilter([], low)).toEqual(low);
  expect(_toggleNumericFilter(custom, low)).toEqual(low);
  expect(_toggleNumericFilter(low, low)).toEqual([]);
});

test('escapes texts and filters in the query for popular filters', () => {
  expect(popularFilters('tent')).toBe('type:query AND key:"tent"');
  // The input is 19, a quote, a space and a backslash. Backslashes are doubled before quotes are
  // escaped; the other way round, those added for the quote would be doubled too.
  expect(popularFilters('19" \\')).toBe('type:query AND key:"19\\" \\\\"');
  // The category value keeps its second colon, and only the first brand is used. The last key
  // contains spaces, so the group is left out instead of adding its own condition to the
  // expression.
  expect(
    transformFilters([
      ['categoryHierarchy.categories1:All > Sale: Tents'],
      ['brand:Tarnfell', 'brand:Oakhollow'],
      ['attributes.a OR type:x'],
    ]),
  ).toBe('type:category AND key:"All > Sale: Tents" AND refinements.brand:"Tarnfell"');
});

test('reads the applied filters from the response unchanged', () => {
  const chosen = [['attributes.baseballBatDropWeight:-10'], ['attributes.material:100% Cotton']];
  // `URLSearchParams` encodes the lists once. `encode` can add a second round before that.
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
  // In the source, "\\-" stands for one backslash and a minus.
  expect(escapeFacetFilters(chosen)[0]).toEqual(['attributes.baseballBatDropWeight:\\-10']);
  // The plain text has to be parsed before any further decoding is tried, because decoding "100%
  // Cotton" again would throw.
  expect(readSearchParams(echoed(String))).toEqual(params);
  // Here the first parse fails, as the text still starts with "%5B", and the decoded text is
  // parsed instead.
  expect(readSearchParams(echoed(encodeURIComponent))).toEqual(params);
  expect(readSearchParams('')).toEqual({
    facetFilters: [],
    numericFilters: [],
    page: 0,
    query: '',
  });
});

test('splits values joined by "|" into alternatives', () => {
  // "new" has no colon, so its values default to an empty text and it is returned as it is.
  expect(processFacetFilters(['size:M', 'brand:A|B', 'new'])).toEqual([
    'size:M',
    ['brand:A', 'brand:B'],
    'new',
  ]);
  expect(processFacetFilters()).toEqual([]);
});
