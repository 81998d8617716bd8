import { list, nested, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';
import { ModuleTextModel } from '../parts/message';
import { ModuleImageModel } from '../parts/moduleImage';

export const CampaignModuleModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  message: nested(ModuleTextModel),
  image: nested(ModuleImageModel),
  showAsLinks: false,
  ctas: list(CtaModel),
});
export type CampaignModuleModel = RecordOf<typeof CampaignModuleModel>;
