/*
 * Runs the recommender operations against a test store and a sandbox that can be told to fail,
 * then checks which products the state holds. The last test calls the API object directly, without
 * the store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { AlgoliaRecommenderApi } from './api';
import {
  getAlgoliaComplementaryRecommenderProducts,
  getAlgoliaSearchRecommenderProducts,
  getAlgoliaTrendingRecommenderProducts,
} from './operations';
import { algoliaRecommenderProductsReducer } from './slice';

const sandbox = testSandbox();

let app: ReturnType<typeof testStore>;
// A new store for each test, so that lists stored by one can't satisfy the next.
beforeEach(() => {
  app = testStore({ algoliaRecommenderProducts: algoliaRecommenderProductsReducer });
});
/**
 * Reads the state anew on each call, because a dispatch replaces it.
 */
const kept = () => app.store.getState().algoliaRecommenderProducts;

test('stores the products of each recommender under its own id', async () => {
  const { dispatch } = app.store;
  await dispatch(
    getAlgoliaSearchRecommenderProducts({
      recommenderId: 'tents',
      filters: 'productType:Tents',
      limit: 3,
    }),
  );
  const tents = kept().searchEntities.tents ?? [];
  expect(tents).toHaveLength(3);

  const [id = '', another = ''] = tents.map(({ objectID }) => objectID);
  await dispatch(getAlgoliaComplementaryRecommenderProducts({ objectID: id, recommenderId: id }));
  const related = kept().complementaryEntities[id]?.map(({ objectID }) => objectID);
  expect(related).toHaveLength(10);
  expect(related).not.toContain(id);

  // "gone" isn't in the index and is skipped. The ids are passed in another order than they were
  // found, which shows that the result follows the request.
  const { data } = await AlgoliaRecommenderApi.getAlgoliaProductsByIds([another, 'gone', id]);
  expect(data?.results.map(({ objectID }) => objectID)).toEqual([another, id]);
});

test.each([
  ['searchEntities', getAlgoliaSearchRecommenderProducts],
  ['trendingEntities', getAlgoliaTrendingRecommenderProducts],
  ['complementaryEntities', getAlgoliaComplementaryRecommenderProducts],
] as const)('keeps the current products in %s when a request fails', async (entities, ask) => {
  const { dispatch } = app.store;
  await dispatch(ask({ recommenderId: 'held', limit: 3 }));
  await dispatch(ask({ recommenderId: 'other', limit: 3 }));
  sandbox().trouble({ path: '/algolia/*', status: 500, times: 2 });
  // "held" already has three products, which a failure must not replace. "new" has no list yet and
  // gets an empty one.
  await dispatch(ask({ recommenderId: 'held' }));
  await dispatch(ask({ recommenderId: 'new' }));
  // The status is fine, but `results` isn't an array. `onlyResult` throws, so this counts as a
  // failure and "other" keeps its products.
  sandbox().trouble({ path: '/algolia/*', status: 200, body: { results: {} } });
  await dispatch(ask({ recommenderId: 'other' }));
  expect(kept()[entities]).toMatchObject({ held: { length: 3 }, other: { length: 3 }, new: [] });
});

test('searches products for employees through the mobile API', async () => {
  const path = '/v5/search/employees';
  const hits = [{ objectID: '1' }, { objectID: '2' }];
  sandbox().trouble({ path, method: 'POST', status: 200, body: { hits, nbHits: 2 } });
  sandbox().trouble({ path, method: 'POST', status: 500 });
  const search = () =>
    AlgoliaRecommenderApi.searchEmployeeProducts({ indexName: 'products', filters: 'brand:A' });
  // Has to be set up before the first search, whose request body is read from the first recorded
  // call.
  const sent = vi.spyOn(XMLHttpRequest.prototype, 'send');
  expect((await search()).data).toMatchObject({ hits, nbHits: 2 });
  expect(JSON.parse(String(sent.mock.calls[0]?.[0]))).toEqual({
    indexName: 'products',
    facets: ['*'],
    filters: 'brand:A',
  });
  // A failure arrives as an `error` in the result, so the promise still resolves.
  expect(await search()).toMatchObject({ error: { status: 500 } });
});
