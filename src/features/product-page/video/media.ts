/*
 * Tells from the text of an address what kind of video it is, and derives the addresses of its
 * preview and captions. YouTube is tested first, so such a link yields an id even if it also
 * contains ".mp4". The `createSelector` results stay the same object while the argument is
 * unchanged, which spares components needless renders.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { getYouTubeId } from '@/core/text/video';
import type { CarouselImage } from '@/features/products/details/carouselImages';

/**
 * Matches youtube.com as well as youtu.be, wherever the letters stand in the address.
 */
const isYouTube = (address: string) => address.includes('youtu');

export const selectProductVideoDetails = createSelector(
  (_: RootState, address?: string) => address,
  (address): { videoUrl?: string; videoType: 'youtube' | 'other' | null } => {
    if (!address) return { videoType: null };
    return isYouTube(address)
      ? { videoUrl: getYouTubeId(address), videoType: 'youtube' }
      : { videoUrl: address, videoType: 'other' };
  },
);

const isVideo = (address: string) => isYouTube(address) || address.includes('.mp4');

export const selectIsVideoUri = (_: RootState, address: string): boolean => isVideo(address);

/** The preview image of a video. */
export function selectCreateVideoThumbnail(state: RootState, { uri }: { uri: string }): string {
  if (!uri.includes('video')) return '';
  const [address = ''] = uri.split('.mp4', 1);
  return `${selectQuorvelImagePrefix(state)}${address.slice(address.lastIndexOf('/') + 1)}`;
}

/**
 * Each replacement changes the first match, and leaves an address without that ending or folder as
 * it is.
 */
export const selectCreateVideoCaptions = (_: RootState, { uri }: { uri: string }): string =>
  uri.includes('video')
    ? uri.replace('.mp4', '-VC.vtt').replace('ecomm/videos/horizontal', 'ecom/vtt')
    : '';

/** Only the images, without videos. */
export const selectValidCarouselImages = createSelector(
  (_: RootState, images: CarouselImage[]) => images,
  (images) => images.filter(({ uri }) => !isVideo(uri)),
);
