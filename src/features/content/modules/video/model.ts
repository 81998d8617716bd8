/*
 * Describes a video with its optional placeholder image and text.
 */
import { optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';
import { ModuleTextModel } from '../parts/message';

/**
 * An empty `videoURL` makes the component draw nothing, not even the message. Whether an image
 * exists decides if a press is needed.
 */
export const VideoModuleModel = record({
  ...baseModule,
  videoURL: '',
  videoPlaceholderImage: optional(CoreImageLinkModel),
  message: optional(ModuleTextModel),
});
export type VideoModuleModel = RecordOf<typeof VideoModuleModel>;
