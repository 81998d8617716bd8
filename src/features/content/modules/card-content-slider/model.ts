import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../../parts/background';

const TextCardModel = record({
  subhead: '',
  subheadColor: optional<string>(),
  headline: '',
  headlineColor: optional<string>(),
  bodyCopy: '',
  bodyCopyColor: optional<string>(),
});
export type TextCardModel = RecordOf<typeof TextCardModel>;

export const CardContentSliderModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  cards: list(TextCardModel),
});
export type CardContentSliderModel = RecordOf<typeof CardContentSliderModel>;
