import { list, nested, optional, type RecordOf, record, text } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../parts/background';

const TextCardModel = record({
  subhead: '',
  subheadColor: optional(text),
  headline: '',
  headlineColor: optional(text),
  bodyCopy: '',
  bodyCopyColor: optional(text),
});
export type TextCardModel = RecordOf<typeof TextCardModel>;

export const CardContentSliderModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  cards: list(TextCardModel),
});
export type CardContentSliderModel = RecordOf<typeof CardContentSliderModel>;
