import { list, optional, type RecordOf, record, text } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../parts/picture';

const TextBlockModel = record({
  subHeadline: '',
  subHeadlineTextAlign: optional(text),
  subHeadlineTextColor: optional(text),
  headline: '',
  headlineTextAlign: optional(text),
  headlineTextColor: optional(text),
  /** "<br/>" begins a new line. */
  body: '',
  bodySpan: '',
  bodyTextAlign: optional(text),
  bodyTextColor: optional(text),
  body2: '',
  bulletPoint: list(text),
  bulletPointColor: optional(text),
  bulletPointTextAlign: optional(text),
});
export type TextBlockModel = RecordOf<typeof TextBlockModel>;

export const AppTextModel = record({
  ...baseModule,
  textModules: list(TextBlockModel),
  image: optional(CoreImageLinkModel),
});
export type AppTextModel = RecordOf<typeof AppTextModel>;

/** What a screen may ask of the texts that it embeds. */
export interface EmbeddedText {
  /** Folds long texts. */
  isReadMore?: boolean;
  /** Goes on after the text, such as the age that a product asks for. */
  ageRestrictionValue?: string | number;
}
