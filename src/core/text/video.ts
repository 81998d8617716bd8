import { VideoSite } from '@/core/config/environment';

const MARKERS = ['vi/', 'v%3D', 'v=', '/v/', `${VideoSite.shortLinkHost}/`, '/embed/'];
const MARKER = new RegExp(MARKERS.map((marker) => marker.replaceAll('.', '\\.')).join('|'));

/**
 * Returns the id of the video that an address leads to. An address of the video site in an unknown
 * format is returned unchanged, so encode the result before you put it in a URL.
 */
export function getYouTubeId(address?: string): string | undefined {
  if (!address?.toLowerCase().includes('youtu')) return undefined;
  const [whole, afterMarker] = address.split(MARKER);
  return afterMarker === undefined ? whole : afterMarker.split(/[^\w-]/)[0];
}

export const createYouTubeThumbnailString = (id: string): string =>
  `${VideoSite.thumbnailHost}/vi/${encodeURIComponent(id)}/hqdefault.jpg`;
