import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { ProductSearchRecord } from '../query/models';
import {
  getAlgoliaAlternativeRecommenderProducts,
  getAlgoliaComplementaryRecommenderProducts,
  getAlgoliaSearchRecommenderProducts,
  getAlgoliaTrendingRecommenderProducts,
} from './operations';

/** By recommender id. */
type Recommendations = Record<string, ProductSearchRecord[]>;

interface AlgoliaRecommenderProductsState {
  error: HttpErrorResponseModel | null;
  /** Of the searching and the trending recommenders. */
  isPending: boolean;
  isPendingAlternativeRecommenderProducts: boolean;
  isPendingComplementaryRecommenderProducts: boolean;
  searchEntities: Recommendations;
  trendingEntities: Recommendations;
  complementaryEntities: Recommendations;
  alternativeEntities: Recommendations;
}

const initialState: AlgoliaRecommenderProductsState = {
  error: null,
  isPending: false,
  isPendingAlternativeRecommenderProducts: false,
  isPendingComplementaryRecommenderProducts: false,
  searchEntities: {},
  trendingEntities: {},
  complementaryEntities: {},
  alternativeEntities: {},
};

const slice = createSlice({
  name: 'algoliaRecommenderProducts',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getAlgoliaSearchRecommenderProducts, { pending: 'isPending', error: 'error' })
      .fulfilled((state, { hits }, { recommenderId = '' }) => {
        state.searchEntities[recommenderId] = hits;
      })
      .rejected((state) => {
        state.searchEntities = {};
      });
    on(getAlgoliaTrendingRecommenderProducts, { pending: 'isPending', error: 'error' }).fulfilled(
      (state, products, { recommenderId = '' }) => {
        state.trendingEntities[recommenderId] = products;
      },
    );
    on(getAlgoliaComplementaryRecommenderProducts, {
      pending: 'isPendingComplementaryRecommenderProducts',
      error: 'error',
    }).fulfilled((state, products, { recommenderId = '' }) => {
      state.complementaryEntities[recommenderId] = products;
    });
    on(getAlgoliaAlternativeRecommenderProducts, {
      pending: 'isPendingAlternativeRecommenderProducts',
      error: 'error',
    }).fulfilled((state, products, { recommenderId = '' }) => {
      state.alternativeEntities[recommenderId] = products;
    });
  }),
});

export const algoliaRecommenderProductsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    algoliaRecommenderProducts: AlgoliaRecommenderProductsState;
  }
}
