/*
 * Describes the content of a story by combining the models of the shared module parts.
 */
import { list, nested, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';
import { ScrollerLinkModel } from '../parts/linkTile';
import { ModuleTextModel } from '../parts/message';
import { ModuleImageModel } from '../parts/moduleImage';

/**
 * The component reads `message.colorBlock` without a check, so `message` has to stay nested and
 * not become optional. `showAsLinks` applies to the buttons as a group.
 */
export const StoryModuleModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  message: nested(ModuleTextModel),
  image: nested(ModuleImageModel),
  showAsLinks: false,
  ctas: list(CtaModel),
  links: list(ScrollerLinkModel),
});
export type StoryModuleModel = RecordOf<typeof StoryModuleModel>;
