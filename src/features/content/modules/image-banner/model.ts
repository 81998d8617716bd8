/*
 * Describes the data of an image banner, which is inset by default and may have no image at all.
 */
import { optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';

export const ImageBannerModel = record({
  ...baseModule,
  fullWidth: false,
  mobileImage: optional(CoreImageLinkModel),
  imageAltText: '',
});
export type ImageBannerModel = RecordOf<typeof ImageBannerModel>;
