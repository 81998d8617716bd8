import { optional, type RecordOf, record } from '@/core/records/record';

/** An image in the content service. */
export const CoreImageLinkModel = record({ defaultHost: '', endpoint: '', name: '' });
export type CoreImageLinkModel = RecordOf<typeof CoreImageLinkModel>;

/** An image that was cropped in the content service. The app shows all of it. */
export const DiImageModel = record({ image: optional(CoreImageLinkModel) });

/** Returns the URL of an image from the content service. */
export const makeAmpImageUrl = (image?: CoreImageLinkModel): string =>
  image?.name ? `https://${image.defaultHost}/i/${image.endpoint}/${image.name}` : '';

const isPicture = (value: object): value is CoreImageLinkModel =>
  'defaultHost' in value && 'endpoint' in value;

/** Returns the URLs of all images in a record. */
export function picturesIn(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  if (isPicture(value)) return [makeAmpImageUrl(value)].filter(Boolean);
  return Object.values(value).flatMap(picturesIn);
}
