import { optional, type RecordOf, record } from '@/core/records/record';
import { CoreImageLinkModel } from './picture';

export const HeadlineImagePosition = {
  ABOVE_SUBHEAD: 'above subhead',
  ABOVE_HEADLINE: 'above headline',
  BELOW_HEADLINE: 'below headline',
};

/** The texts of a campaign or story. */
export const ModuleTextModel = record({
  headline: '',
  /** Goes on after the headline, in its own colour. */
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
  /** A step from 1 to 6, as text. */
  mobileTextSize: '3',
  colorBlock: 'rgba(255, 255, 255, 0)',
  headlineImage: optional(CoreImageLinkModel),
  headlineImageAlt: '',
  headlineImagePosition: HeadlineImagePosition.ABOVE_HEADLINE,
});
export type ModuleTextModel = RecordOf<typeof ModuleTextModel>;
