import { optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleTextModel } from '../../module-parts/message';
import { CoreImageLinkModel } from '../../module-parts/picture';

export const VideoModuleModel = record({
  ...baseModule,
  videoURL: '',
  videoPlaceholderImage: optional(CoreImageLinkModel),
  message: optional(ModuleTextModel),
});
export type VideoModuleModel = RecordOf<typeof VideoModuleModel>;
