import type { CoreImageLinkModel } from './models';

/** The address of a picture that a content document names. */
export const makeAmpImageUrl = (image?: CoreImageLinkModel): string =>
  image?.name ? `https://${image.defaultHost}/i/${image.endpoint}/${image.name}` : '';
