import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule, Meta } from '../../documents/base';
import { CtaModel } from '../../parts/cta';

const request = { recommenderType: '', limit: 0, threshold: 0, filterString: '' };

const TileModel = record({
  tileType: nested(record({ value: '', subtitle: '' })),
  fallbackType: nested(record({ ...request, alternativeTitle: '', ctas: list(CtaModel) })),
});

const RecommenderBlockModel = record({
  _meta: nested(Meta),
  headline: '',
  background: optional<string>(),
  blockType: nested(record({ ...request, tiles: list(TileModel) })),
});
export type RecommenderBlockModel = RecordOf<typeof RecommenderBlockModel>;

export const PersonalizedRecommenderModel = record({
  ...baseModule,
  recommenders: list(RecommenderBlockModel),
});
export type PersonalizedRecommenderModel = RecordOf<typeof PersonalizedRecommenderModel>;
