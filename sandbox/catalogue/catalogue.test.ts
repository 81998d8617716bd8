/*
 * Checks the sample catalogue, partly by reading it directly and partly through the sandbox's HTTP
 * calls, as the app would. Expected values come from the catalogue itself where possible, so the
 * tests depend on a few named products and on the data being the same at each start.
 */
import { expect, test } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { call } from '../http/call';
import { openSession } from '../http/sessions';
import { parsePictureName } from '../pictures/productPicture';
import { select } from '../search/search';
import { catalogue } from './catalogue';

const sandbox = testSandbox();

test('every variant has codes of its own, and pictures except for two products', () => {
  // More editions mean more products and more chances for two codes to clash. The copy leaves the
  // sandbox's own world unchanged.
  const world = { ...sandbox().world, editions: 6 };
  const { products, find } = catalogue(world);
  expect(products.length).toBeGreaterThan(1000);
  const lost = products.filter(({ id, variants }) =>
    variants.some(({ sku, upc, pictures }) => {
      // If two products share a code, the later one replaces the earlier in the lookup. The
      // earlier then gets a foreign id back and ends up in `lost`. The last code is the barcode
      // without its check digit.
      const codes = [id, sku, upc, upc.slice(0, -1)];
      const found = codes.every((code) => find(code)?.product.id === id);
      return !found || !pictures.length || !pictures.every(parsePictureName);
    }),
  );
  // The match is exact: another broken product fails the test, and so does giving these two their
  // pictures.
  expect(lost.map(({ title }) => title)).toEqual([
    'Batterby Spike Volleyball',
    'Batterby Practice Baseball',
  ]);
});

test('any code of a product returns its details, with the master variant first', async () => {
  const { id, variants } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  // Asks with the SKU of the fourth variant, to show that the answer still has the product's id as
  // its key and starts with the first variant.
  const answer = await call(sandbox(), `products/${variants[3]?.sku}/detail`);
  const details = await answer.json();
  expect(details).toMatchObject({ key: id, primarySku: id, attributes: { isNew: ['false'] } });
  expect(details.variants[0]).toMatchObject({
    isMasterVariant: true,
    newAttributes: { color: ['Forest'], size: ['2 Person'], productBadge: ['best-seller'] },
  });
});

test('employees pay their own price on the product page', async () => {
  const { id, variants } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const priceFor = async (customerId: string) => {
    const shopper = { userType: 'Customer', customerId, customerKey: 'key' } as const;
    const session = openSession(sandbox().world, shopper);
    const answer = await call(sandbox(), `products/${id}/detail`, { session });
    return (await answer.json()).variants[0].price;
  };
  // Both shoppers ask for the same variant, so only the account can explain the different price.
  expect(await priceFor('emery.ellis')).toBe(variants[0]?.prices.employee);
  expect(await priceFor('nora.newell')).toBe(variants[0]?.prices.sale);
});

test('reviews can be paged, filtered by stars, and sorted', async () => {
  // With more than 40 reviews, a page of 10 from offset 5 can be full even after the filter by
  // stars.
  const { id } = catalogue(sandbox().world).products.find((one) => one.reviewCount > 40) ?? {};
  const read = async (query: string) =>
    (await call(sandbox(), `products/${id}/reviews?${query}`)).json();
  const { reviews, total } = await read('Offset=5&Limit=10&Sort=upVotes:desc&RatingFilter=5,4');
  const votes = reviews.map(({ upVotes }: { upVotes: number }) => upVotes);
  expect(votes).toHaveLength(10);
  // Sorts a copy, as `sort` works in place: sorting `votes` itself would compare the list with
  // itself and always pass.
  expect(votes).toEqual([...votes].sort((a: number, b: number) => b - a));
  // `total` counts the matches and not the page, so the filter must make it smaller than the total
  // without a filter.
  expect(total).toBeLessThan((await read('Limit=1')).total);
});

test('questions can be upvoted, even those about the gift card', async () => {
  const { questions } = await (await call(sandbox(), 'products/GiftCard/questions')).json();
  const voteFor = async (id: number) =>
    (await call(sandbox(), `products/questions/${id}/upvote`, { method: 'POST' })).status;
  expect(await voteFor(questions[0].id)).toBe(200);
  // Relies on the id after the first question's being unused.
  expect(await voteFor(questions[0].id + 1)).toBe(404);
});

interface Entry {
  name: string;
  link?: { category: string; refinements?: Record<string, string>; onSale?: boolean };
  categories: Entry[];
}

test('every menu entry is listed once and leads to products', async () => {
  const details: { key: string; path: string; depth: number }[] = await (
    await call(sandbox(), 'categories/details')
  ).json();
  const { siteMenu } = await (await call(sandbox(), 'categories/menus')).json();
  // Flattens the tree, with each entry before its children, so the checks below reach every level.
  const entries = (all: Entry[]): Entry[] =>
    all.flatMap((one) => [one, ...entries(one.categories)]);

  // A set drops equal names, so a smaller set means that two children of the same entry share a
  // name. The same name under different parents is fine.
  const repeated = entries(siteMenu).filter(
    ({ categories }) => new Set(categories.map(({ name }) => name)).size < categories.length,
  );
  expect(repeated).toEqual([]);
  const found = entries(siteMenu).flatMap(({ name, link }) => {
    if (!link) return [];
    const { path, depth } = details.find(({ key }) => key === link.category) ?? {};
    // The category's depth is part of the facet's name: an entry at depth 2 filters on
    // `categoryHierarchy.categories2`.
    const facetFilters = [
      `categoryHierarchy.categories${depth}:${path}`,
      ...Object.entries(link.refinements ?? {}).map(([key, value]) => `attributes.${key}:${value}`),
      ...(link.onSale ? ['pricing.groups.default.onSale:true'] : []),
    ];
    const hits = select(sandbox().world, { indexName: 'commercetools_products', facetFilters });
    return [{ name, hits: hits.length }];
  });
  // Without this, an empty menu would pass the next check.
  expect(found.length).toBeGreaterThan(50);
  expect(found.filter(({ hits }) => !hits)).toEqual([]);
});
