/*
 * Builds four 'image-banner' items: inset, edge to edge, with the picture 'lost', and without any
 * mobileImage.
 */
import { image, item } from '../document';

/**
 * Only the second and third set fullWidth; the others leave it out instead of passing false.
 */
export const imageBanners = [
  item('image-banner', 'image-inset', {
    mobileImage: image('trail-ride'),
    imageAltText: 'A bike in the woods',
  }),
  item('image-banner', 'image-edge-to-edge', {
    mobileImage: image('court-night'),
    imageAltText: 'A basketball hoop',
    fullWidth: true,
  }),
  item('image-banner', 'image-lost', { mobileImage: image('lost'), fullWidth: true }),
  item('image-banner', 'image-missing', { imageAltText: 'Nothing' }),
];
