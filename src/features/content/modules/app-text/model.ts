import { list, optional, type RecordOf, record, text } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';

const TextBlockModel = record({
  subHeadline: '',
  subHeadlineTextAlign: optional(text),
  subHeadlineTextColor: optional(text),
  headline: '',
  headlineTextAlign: optional(text),
  headlineTextColor: optional(text),
  /** Can contain "<br/>" for line breaks. */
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

/** Options for texts within a screen of the app. */
export interface EmbeddedText {
  /** Collapses long texts. */
  isReadMore?: boolean;
  /** Added after the text, such as the minimum age for a product. */
  ageRestrictionValue?: string | number;
}
