/*
 * Stores the loaded products of the recommenders, with one map for each type. The handlers are
 * registered in a loop over `RECOMMENDERS`, so every `entities` name there must be a key of
 * `initialState`.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import type { ProductSearchRecord } from '../query/models';
import { RECOMMENDERS } from './recommenders';

/**
 * Products by recommender id. An id is missing until its first response. If that is an error, its
 * list is empty.
 */
type Recommendations = Record<string, ProductSearchRecord[]>;

const initialState = {
  searchEntities: {} as Recommendations,
  trendingEntities: {} as Recommendations,
  complementaryEntities: {} as Recommendations,
  alternativeEntities: {} as Recommendations,
};

const slice = createSlice({
  name: 'algoliaRecommenderProducts',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    for (const { load, entities } of Object.values(RECOMMENDERS)) {
      on(load)
        .fulfilled((state, products, { recommenderId = '' }) => {
          state[entities][recommenderId] = products;
        })
        .rejected((state, _, { recommenderId = '' }) => {
          // Writes only if there is no list yet. The empty list also ends the pending state in
          // `useRecommender`, which waits for any list.
          state[entities][recommenderId] ??= [];
        });
    }
  }),
});

export const algoliaRecommenderProductsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    /**
     * Must match the key under which the reducer is mounted, as selectors read the state through
     * it.
     */
    algoliaRecommenderProducts: typeof initialState;
  }
}
