import { optional, type RecordOf, record } from '@/core/records/record';
import { CoreImageLinkModel } from '../../documents/picture';
import { LinkModel } from '../../links/link';

/** The image of a banner, campaign or story. */
export const ModuleImageModel = record({
  moduleImage: optional(CoreImageLinkModel),
  /** "top" or "bottom" of the module. */
  mobilePosition: 'top',
  /** Uses CSS syntax. */
  imagePadding: '12px',
  imageAlt: '',
  imageIsLink: false,
  imageLink: optional(LinkModel),
});
export type ModuleImageModel = RecordOf<typeof ModuleImageModel>;
