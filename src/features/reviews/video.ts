import { createYouTubeThumbnailString, getYouTubeId } from '@/core/text/video';

/** The YouTube id in a reviewer's link; empty if there is none. */
export function videoIdOf(link: string): string {
  const id = getYouTubeId(link) ?? '';
  return /^[\w-]+$/.test(id) ? id : '';
}

/** The preview image of a video. */
export const videoPicture = (link: string): string => createYouTubeThumbnailString(videoIdOf(link));
