import { createYouTubeThumbnailString, getYouTubeId } from '@/core/text/video';

/** The id of a reviewer's video; empty when their link leads to none. */
export function videoIdOf(link: string): string {
  const id = getYouTubeId(link) ?? '';
  return /^[\w-]+$/.test(id) ? id : '';
}

/** Its still picture. */
export const videoPicture = (link: string): string => createYouTubeThumbnailString(videoIdOf(link));
