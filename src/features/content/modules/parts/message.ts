/*
 * Describes a module's texts, with a default for each field that isn't optional, so
 * `ContentModuleMessage` can compare texts with '' instead of checking for missing ones.
 */
import { optional, type RecordOf, record } from '@/core/records/record';
import { CoreImageLinkModel } from '../../documents/picture';

/**
 * `ContentModuleMessage` compares these exactly, so a position in another spelling or case shows
 * no image.
 */
export const HeadlineImagePosition = {
  ABOVE_SUBHEAD: 'above subhead',
  ABOVE_HEADLINE: 'above headline',
  BELOW_HEADLINE: 'below headline',
};

/** The texts of a campaign or story. */
export const ModuleTextModel = record({
  headline: '',
  /** Shown after the headline, in its own color. */
  headlineSpan: '',
  spanTextColor: '#1d1d1d',
  headline2: '',
  headlineColor: '#1d1d1d',
  subhead: '',
  subheadColor: '#696969',
  bodyCopy: '',
  bodyCopyColor: '#1d1d1d',
  markdown: '',
  mobileAlign: 'center',
  /** From "1" to "6". */
  mobileTextSize: '3',
  colorBlock: 'rgba(255, 255, 255, 0)',
  headlineImage: optional(CoreImageLinkModel),
  headlineImageAlt: '',
  headlineImagePosition: HeadlineImagePosition.ABOVE_HEADLINE,
});
export type ModuleTextModel = RecordOf<typeof ModuleTextModel>;
