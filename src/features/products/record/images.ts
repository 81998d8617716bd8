import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';

const IMAGE_SERVER_PATH = '/is/image/Quorvel/';

export function buildImageUrl(prefix: string, path?: string | null): string {
  if (!path) return prefix;
  return path.startsWith(IMAGE_SERVER_PATH) ? `${IMAGE_SERVER_BASEURL}${path}` : `${prefix}${path}`;
}

/** Gift card designs are in a separate folder on the image server. */
export const getGiftCardImagePrefix = (prefix: string): string =>
  prefix.includes('amplience') ? prefix : `${prefix}${IMAGE_SERVER_PATH}`;
