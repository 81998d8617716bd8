import type { AlgoliaRecommenderModel } from './model';

export const AlgoliaRecommenderModule = (_: { module: AlgoliaRecommenderModel }) => null;
