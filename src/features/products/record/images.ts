import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';

const IMAGE_SERVER_PATH = '/is/image/Quorvel/';

export function buildImageUrl(prefix: string, path?: string | null): string {
  if (!path) return prefix;
  return path.startsWith(IMAGE_SERVER_PATH) ? `${IMAGE_SERVER_BASEURL}${path}` : `${prefix}${path}`;
}

/** The designs of gift cards lie in a folder of the image server. */
export const getGiftCardImagePrefix = (prefix: string): string =>
  prefix.includes('amplience') ? prefix : `${prefix}${IMAGE_SERVER_PATH}`;
