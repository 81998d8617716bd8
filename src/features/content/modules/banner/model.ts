import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';
import { HeadlineImagePosition } from '../parts/message';
import { ModuleImageModel } from '../parts/moduleImage';

const BannerModuleMessageModel = record({
  headline: '',
  headlineColor: '#1d1d1d',
  bodyCopy: '',
  bodyCopyColor: '#1d1d1d',
  mobileAlign: 'center',
  colorBlock: 'rgba(255, 255, 255, 0)',
  headlineImage: optional(CoreImageLinkModel),
  headlineImageAlt: '',
  headlineImagePosition: HeadlineImagePosition.ABOVE_HEADLINE,
});

export const BannerModuleModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  message: nested(BannerModuleMessageModel),
  image: nested(ModuleImageModel),
  showAsLinks: false,
  ctas: list(CtaModel),
});
export type BannerModuleModel = RecordOf<typeof BannerModuleModel>;
