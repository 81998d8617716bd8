import { VideoSite } from '@/core/config/environment';

const MARKERS = ['vi/', 'v%3D', 'v=', '/v/', `${VideoSite.shortLinkHost}/`, '/embed/'];
const MARKER = new RegExp(MARKERS.map((marker) => marker.replaceAll('.', '\\.')).join('|'));

/**
 * The id of a video behind its address. An address of the video site in no known form is given
 * back whole: encode the result before it goes into another address.
 */
export function getYouTubeId(address?: string): string | undefined {
  if (!address?.toLowerCase().includes('youtu')) return undefined;
  const [whole, afterMarker] = address.split(MARKER);
  return afterMarker === undefined ? whole : afterMarker.split(/[^\w-]/)[0];
}

export const createYouTubeThumbnailString = (id: string): string =>
  `${VideoSite.thumbnailHost}/vi/${encodeURIComponent(id)}/hqdefault.jpg`;
