/*
 * Describes the documents of the personalized recommender: a module has a list of blocks, and each
 * block has tiles that name the kind of data to show and what replaces it. The records fill in
 * defaults, and the types are derived from them, so a new field is added in one place.
 */
import { list, nested, number, optional, type RecordOf, record, text } from '@/core/records/record';
import { baseModule, Meta } from '../../documents/base';
import { CtaModel } from '../parts/cta';

/**
 * Spread into both the block type and the fallback of a tile, so a change here affects both.
 */
const question = {
  recommenderType: '',
  limit: optional(number),
  threshold: optional(number),
  filterString: '',
};

/** What a block shows about the shopper, and its fallback. */
export const TileModel = record({
  tileType: nested(record({ value: '', subtitle: '' })),
  fallbackType: nested(record({ ...question, alternativeTitle: '', ctas: list(CtaModel) })),
});
export type TileModel = RecordOf<typeof TileModel>;

const RecommenderBlockModel = record({
  _meta: nested(Meta),
  headline: '',
  background: optional(text),
  /** Only the first tile is used. */
  blockType: nested(record({ ...question, tiles: list(TileModel) })),
});
export type RecommenderBlockModel = RecordOf<typeof RecommenderBlockModel>;

export const PersonalizedRecommenderModel = record({
  ...baseModule,
  recommenders: list(RecommenderBlockModel),
});
export type PersonalizedRecommenderModel = RecordOf<typeof PersonalizedRecommenderModel>;
