import { list, nested, oneOf, optional, type RecordOf, record, text } from '@/core/records/record';
import { AccountRecommenderTypes, RecommenderTypes } from '@/features/search/recommenders/types';
import { baseModule } from '../../documents/base';

/** A row that follows what the shopper's account knows. */
const RecommenderAccountModel = record({
  recommenderType: optional(oneOf(Object.values(AccountRecommenderTypes))),
  /** Draws nothing for those of whom nothing is known. */
  noFallback: false,
  /** Leagues; with none, all of the shopper's teams count. */
  teamAffinities: list(text),
  title: '',
});

export const AlgoliaRecommenderModel = record({
  ...baseModule,
  limit: 10,
  recommenderType: RecommenderTypes.TRENDING as RecommenderTypes,
  /** The lowest score that counts. */
  threshold: 20,
  title: '',
  objectIds: list(text),
  filterString: '',
  account: nested(RecommenderAccountModel),
});
export type AlgoliaRecommenderModel = RecordOf<typeof AlgoliaRecommenderModel>;
