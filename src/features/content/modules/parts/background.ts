import { optional, type RecordOf, record } from '@/core/records/record';
import { CoreImageLinkModel } from '../../documents/picture';

export const ModuleBackgroundModel = record({
  /** The space above and below the module, as text. */
  modulePadding: '20',
  moduleBackgroundColor: 'rgba(255, 255, 255, 0)',
  mobileBackgroundImage: optional(CoreImageLinkModel),
});
export type ModuleBackgroundModel = RecordOf<typeof ModuleBackgroundModel>;
