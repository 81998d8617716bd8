import { StringUtility } from '@/core/text/StringUtility';

/** The still picture of a video behind a link. */
export const videoPicture = (link: string): string =>
  StringUtility.createYouTubeThumbnailString(StringUtility.getYouTubeId(link) ?? '');
