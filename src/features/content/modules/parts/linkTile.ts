import { nested, optional, type RecordOf, record } from '@/core/records/record';
import { HideOnAppModel } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';
import { LinkModel } from '../../links/link';

/** A small image with a link, in a scroller or story. */
export const ScrollerLinkModel = record({
  image: optional(CoreImageLinkModel),
  label: '',
  textColor: '#1d1d1d',
  link: optional(LinkModel),
  /** Shown on the lower part of the image. */
  bannerText: '',
  bannerTextColor: '#fff',
  bannerBgColor: '#da1a32',
  hideOnApp: nested(HideOnAppModel),
});
export type ScrollerLinkModel = RecordOf<typeof ScrollerLinkModel>;
