import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel, DiImageModel } from '../../documents/picture';
import { LinkModel } from '../../links/link';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';

const ContentSliderSlideModel = record({
  headline: '',
  headlineColor: '#1d1d1d',
  diImage: nested(DiImageModel),
  imageAlt: '',
  /** Shown on top of the image, behind the texts. */
  colorOverlay: 'rgba(0, 0, 0, 0)',
  imageLink: optional(LinkModel),
  ctas: list(CtaModel),
  headlineImage: optional(CoreImageLinkModel),
  headlineImageAlt: '',
});
export type ContentSliderSlideModel = RecordOf<typeof ContentSliderSlideModel>;

export const ContentSliderModel = record({
  ...baseModule,
  showAsLinks: false,
  /** Shows the texts below the images instead of on top of them. */
  showTextBelow: false,
  background: nested(ModuleBackgroundModel),
  headline: '',
  headlineColor: 'rgb(0, 0, 0)',
  /** From "1" to "6". */
  headlineSizeMobile: '3',
  slides: list(ContentSliderSlideModel),
});
export type ContentSliderModel = RecordOf<typeof ContentSliderModel>;
