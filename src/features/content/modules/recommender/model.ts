import { list, nested, oneOf, optional, type RecordOf, record, text } from '@/core/records/record';
import { AccountRecommenderTypes, RecommenderTypes } from '@/features/search/recommenders/types';
import { baseModule } from '../../documents/base';

/** The settings of a row that depends on the shopper's account. */
const RecommenderAccountModel = record({
  recommenderType: optional(oneOf(Object.values(AccountRecommenderTypes))),
  /** Hides the row from shoppers without matching data in their account. */
  noFallback: false,
  /** The leagues to include. If empty, includes all. */
  teamAffinities: list(text),
  title: '',
});

export const AlgoliaRecommenderModel = record({
  ...baseModule,
  limit: 10,
  recommenderType: RecommenderTypes.TRENDING as RecommenderTypes,
  /** The minimum score of a recommendation. */
  threshold: 20,
  title: '',
  objectIds: list(text),
  filterString: '',
  account: nested(RecommenderAccountModel),
});
export type AlgoliaRecommenderModel = RecordOf<typeof AlgoliaRecommenderModel>;
