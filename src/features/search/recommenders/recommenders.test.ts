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
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  app = testStore({ algoliaRecommenderProducts: algoliaRecommenderProductsReducer });
});
const kept = () => app.store.getState().algoliaRecommenderProducts;

test('each recommender keeps its products under its own id', async () => {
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

  const found = await AlgoliaRecommenderApi.getAlgoliaProductsByIds([another, 'gone', id]);
  expect(found.map(({ objectID }) => objectID)).toEqual([another, id]);
});

test('a trend that fails is an empty row, a search that fails an error', async () => {
  const { dispatch } = app.store;
  sandbox().trouble({ path: '/algolia/*', status: 500, times: 2 });
  await dispatch(getAlgoliaTrendingRecommenderProducts({ recommenderId: 'savedList' }));
  expect(kept()).toMatchObject({ trendingEntities: { savedList: [] }, error: null });
  await dispatch(getAlgoliaSearchRecommenderProducts({}));
  expect(kept()).toMatchObject({ searchEntities: {}, isPending: false });
  expect(kept().error).not.toBeNull();
});
