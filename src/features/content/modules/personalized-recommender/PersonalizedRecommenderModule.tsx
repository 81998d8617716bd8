import type { PersonalizedRecommenderModel } from './model';

export const PersonalizedRecommenderModule = (_: { module: PersonalizedRecommenderModel }) => null;
