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

test('what fails is an empty row, and a search takes the other searches along', async () => {
  const { dispatch } = app.store;
  await dispatch(getAlgoliaSearchRecommenderProducts({ recommenderId: 'tents', limit: 1 }));
  await dispatch(getAlgoliaComplementaryRecommenderProducts({ recommenderId: 'held' }));
  sandbox().trouble({ path: '/algolia/*', status: 500, times: 4 });
  await dispatch(getAlgoliaTrendingRecommenderProducts({ recommenderId: 'savedList' }));
  await dispatch(getAlgoliaComplementaryRecommenderProducts({ recommenderId: 'new' }));
  await dispatch(getAlgoliaComplementaryRecommenderProducts({ recommenderId: 'held' }));
  expect(kept().searchEntities.tents).toHaveLength(1);
  await dispatch(getAlgoliaSearchRecommenderProducts({ recommenderId: 'boats' }));
  expect(kept()).toMatchObject({
    trendingEntities: { savedList: [] },
    complementaryEntities: { new: [], held: { length: 10 } },
    searchEntities: { tents: [], boats: [] },
  });
});
