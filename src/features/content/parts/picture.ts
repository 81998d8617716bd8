import { optional, type RecordOf, record } from '@/core/records/record';

/** A picture in the content service's media store. */
export const CoreImageLinkModel = record({ defaultHost: '', endpoint: '', name: '' });
export type CoreImageLinkModel = RecordOf<typeof CoreImageLinkModel>;

/** A picture as its editors have cut it; the app draws it whole. */
export const DiImageModel = record({ image: optional(CoreImageLinkModel) });

/** The address of a picture that a content document names. */
export const makeAmpImageUrl = (image?: CoreImageLinkModel): string =>
  image?.name ? `https://${image.defaultHost}/i/${image.endpoint}/${image.name}` : '';

const isPicture = (value: object): value is CoreImageLinkModel =>
  'defaultHost' in value && 'endpoint' in value;

/** The addresses of all pictures in a record. */
export function picturesIn(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  if (isPicture(value)) return [makeAmpImageUrl(value)].filter(Boolean);
  return Object.values(value).flatMap(picturesIn);
}
