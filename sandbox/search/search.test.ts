/*
 * Runs searches through the real Algolia client, built with the app's own id, key and options, and
 * checks what comes back for products, suggestions, popular filters and recommendations. One
 * helper asks a single index and hands back its result, while batches, lookups by id and
 * recommendations call the client directly. Expected ids come from the catalogue of the sandbox's
 * world, so the two have to agree.
 */
import { algoliasearch } from 'algoliasearch';
import { describe, expect, test } from 'vitest';
import { EnvironmentConfig, searchClientOptions } from '@/core/config/environment';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../catalogue/catalogue';

const sandbox = testSandbox();

const PRODUCTS = 'commercetools_products_staging';

const client = algoliasearch(
  EnvironmentConfig.ALGOLIA_APP_ID,
  EnvironmentConfig.ALGOLIA_PUBLIC_API_KEY,
  searchClientOptions,
);

interface Hit {
  objectID: string;
  title: string;
  brand: string;
  attributes: Record<string, string[]>;
  pricing: { groups: { default: { minSale: number } } };
}

/**
 * Takes the parameters as a plain object, so that tests can also send malformed filters. A missing
 * result fails the test, which spares callers a check for undefined.
 */
async function find(request: object, indexName = PRODUCTS) {
  const { results } = await client.searchForHits<Hit>({ requests: [{ indexName, ...request }] });
  return results[0] ?? expect.fail('No result');
}

describe('filters', () => {
  const dropWeights = async (filter: string) => {
    const { hits } = await find({ facetFilters: [['productType:Baseball Bats'], [filter]] });
    return new Set(hits.flatMap(({ attributes }) => attributes.baseballBatDropWeight));
  };

  test('a minus excludes a value, and an escaped minus is part of the value', async () => {
    // Unescaped, the minus negates the filter: it asks for bats without the value 10, so those
    // with the value -10 pass along with the others.
    expect(await dropWeights('attributes.baseballBatDropWeight:-10')).toEqual(
      new Set(['-8', '-3', '-10']),
    );
    // The two backslashes in the source send one, which makes -10 the literal value to look for.
    expect(await dropWeights('attributes.baseballBatDropWeight:\\-10')).toEqual(new Set(['-10']));
  });

  test('products match at least one filter of every group', async () => {
    // The inner list is an OR and the outer one an AND: (tarnfell or Oakhollow) and Tents. The
    // lower-case brand shows that case is ignored.
    const { hits } = await find({
      facetFilters: [['brand:tarnfell', 'brand:Oakhollow'], ['productType:Tents']],
    });
    expect(new Set(hits.map(({ brand }) => brand))).toEqual(new Set(['Tarnfell', 'Oakhollow']));
    expect(hits.every(({ title }) => title.includes('Tent'))).toBe(true);
  });

  test.each([
    ['searchable:1 AND (inStock:true OR variants.attributes.comingSoon:true)', 'Quillfoot Gable'],
    ['NOT attributes.isEvent:true AND NOT searchable:0', 'Kayak Lesson'],
    ['searchable:1 AND brand:"Pebble & Pine" OR brand:Tarnfell', 'Frostmere'],
  ])('%s excludes %s', async (filters, left) => {
    // The unfiltered list is a control: a title that the catalogue never had would otherwise pass
    // as excluded.
    const all = await find({ hitsPerPage: 1000 });
    const some = await find({ hitsPerPage: 1000, filters });
    expect(some.hits.length).toBeGreaterThan(10);
    expect(all.hits.some(({ title }) => title.includes(left))).toBe(true);
    expect(some.hits.some(({ title }) => title.includes(left))).toBe(false);
  });

  test.each([
    [{ filters: 'brand:Pebble & Pine' }],
    [{ filters: 'type:query AND key:"tent' }],
    [{ numericFilters: ['pricing.groups.default.minSale>=cheap'] }],
  ])('refuses %o', async (request) => {
    // The rows hold a value with spaces but no quotes, a quote that is never closed, and a price
    // limit that isn't a number. Each must be an error, not an empty list.
    await expect(find(request)).rejects.toThrow();
  });
});

test('counts only include filtered products, and the response repeats the parameters', async () => {
  const facetFilters = [['brand:Tarnfell'], ['attributes.insulation:100% Goose Down']];
  const { facets, nbHits, params } = await find({
    query: '',
    page: 0,
    facets: ['*'],
    facetFilters,
  });
  // With the brand filtered to Tarnfell, its count must equal the number of hits. The exact
  // comparison rules out other brands, even with a count of zero.
  expect(facets?.brand).toEqual({ Tarnfell: nbHits });
  // Decoding the echo shows that the percent sign and the spaces in the insulation value survive,
  // and that page 0 isn't dropped as falsy.
  const echoed = new URLSearchParams(params);
  expect(JSON.parse(echoed.get('facetFilters') ?? '')).toEqual(facetFilters);
  expect(echoed.get('page')).toBe('0');
});

test('the end of the index name sets the order, and pages continue without gaps', async () => {
  const prices = async (page: number) =>
    (await find({ page, hitsPerPage: 50 }, `${PRODUCTS}_price_asc`)).hits.map(
      ({ pricing }) => pricing.groups.default.minSale,
    );
  const listed = [...(await prices(0)), ...(await prices(1))];
  expect(listed).toHaveLength(100);
  // Sorts a copy, because sorting in place would compare the list with itself.
  expect(listed).toEqual([...listed].sort((a, b) => a - b));
});

test('a single request without an index name fails the whole batch', async () => {
  // The cast lets the incomplete second request past the type checker. The first one is valid, so
  // a rejection means that no partial results are returned.
  const requests = [{ indexName: PRODUCTS }, {}] as { indexName: string }[];
  await expect(client.search({ requests })).rejects.toThrow('requests');
});

// Patterns ending in $ test the last word of a title, so "bike" must not bring up a helmet. Some
// rows expect another word than the query's, such as Jacket for "coat", and "runing" is misspelt
// on purpose.
test.each([
  ['shoes', /Shoes|Sneakers|Sandals|Boots/],
  ["men's red shoes", /Sneakers/],
  ['size 10 hiking boots', /Hiking Boots$/],
  ['runing shoes', /Running Shoes$/],
  ['bike', /Bike$/],
  ['bike helmet', /Helmet$/],
  ['4 person tent', /Tent$/],
  ['fishing pole', /Combo$/],
  ['lantern', /Lantern$/],
  ['winter coat', /Jacket$/],
  ['baseball bat', /Bat$/],
  ['cheap yoga mats', /Mat$/],
])('searching for "%s" finds only matching products', async (query, expected) => {
  const { hits } = await find({ query, hitsPerPage: 5 });
  expect(hits.length).toBeGreaterThan(1);
  expect(hits.filter(({ title }) => !expected.test(title))).toEqual([]);
});

test('searching for "skis" lists skis before ski goggles', async () => {
  const { hits } = await find({ query: 'skis' });
  const kinds = hits.map(({ title }) => title.split(' ').pop());
  expect(kinds).toEqual(['Skis', 'Skis', 'Goggles', 'Goggles']);
});

test('a search has suggestions and popular filters', async () => {
  const category = 'All > Camping & Hiking > Tents';
  const { results } = await client.searchForHits<{ query: string; attributeValue: string }>({
    requests: [
      { indexName: `${PRODUCTS}_query_suggestions`, query: 'ten' },
      { indexName: 'Top Refinements Staging', filters: 'type:query AND key:"tents"' },
      { indexName: 'Top Refinements Staging', filters: `type:category AND key:"${category}"` },
    ],
  });
  const [suggested, forQuery, forCategory] = results.map(({ hits }) => hits);
  expect(suggested?.map(({ query }) => query)).toContain('tents');
  expect(forQuery?.map(({ attributeValue }) => attributeValue)).toContain('Tarnfell');
  expect(forCategory?.length).toBeGreaterThan(0);
});

test('finds products by id, SKU and barcode', async () => {
  const { id, variants } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const { sku, upc = '' } = variants[2] ?? {};
  for (const query of [id, sku, upc, upc.slice(0, -1)]) {
    expect((await find({ query })).hits.map(({ objectID }) => objectID)).toEqual([id]);
  }
  const { results } = await client.getObjects<Hit>({
    requests: [id, 'nothing'].map((objectID) => ({ indexName: PRODUCTS, objectID })),
  });
  // Objects keep the positions of their requests, so the unknown id leaves a gap instead of
  // shortening the list.
  expect(results.map((hit) => hit?.objectID)).toEqual([id, undefined]);
});

test('recommends similar products, but not the product itself', async () => {
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const recommender = client.initRecommend({ options: searchClientOptions });
  const { results } = await recommender.getRecommendations({
    requests: [
      {
        indexName: PRODUCTS,
        model: 'related-products',
        objectID: id,
        threshold: 20,
        maxRecommendations: 4,
      },
      { indexName: 'commercetools_products', model: 'trending-items', threshold: 20 },
    ],
  });
  // The client types recommended hits differently, hence the cast. The first request is capped at
  // four, while the second sets no maximum.
  const [related, trending] = results.map(({ hits }) => hits.map((hit) => hit as unknown as Hit));
  expect(related).toHaveLength(4);
  expect(related?.some(({ objectID }) => objectID === id)).toBe(false);
  expect(related?.[0]?.title).toContain('Tent');
  expect(trending?.length).toBeGreaterThan(10);
});
