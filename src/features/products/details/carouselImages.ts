import { createSelector } from '@reduxjs/toolkit';
import { Dimensions } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { VariantAttributeKeys } from '../record/variantAttributes';
import { selectProduct, selectVariant } from './chosenVariant';
import { imageUriCheck, type VariantImage, variantImages } from './images';

export interface CarouselImage {
  alt: string;
  id: string;
  uri: string;
  /** The URL without a size. */
  baseUri: string;
}

const { COLOR, FLAVOR } = VariantAttributeKeys;

/** The color or flavor that the shopper has chosen. */
function selectChosenLook(state: RootState, productId: string): string | undefined {
  const chosen = selectVariant(state, productId);
  return own(chosen, FLAVOR)?.slice(FLAVOR.length) || own(chosen, COLOR)?.slice(COLOR.length);
}

export const carouselImage = ({ uri, id }: VariantImage): CarouselImage => ({
  alt: '',
  id,
  uri: imageUriCheck(ImageUtility.getImageSize(uri, 2 * Dimensions.get('window').width)),
  baseUri: uri,
});

/**
 * The pictures of the chosen color or flavor; all pictures if none is chosen or it has none. They
 * aren't part of the product details, because those would then change with each color.
 */
export const selectCarouselImages = createSelector(
  selectProduct,
  selectChosenLook,
  (product, chosenLook): CarouselImage[] => {
    const images = product ? variantImages(product) : [];
    const ofLook = images.filter(({ look }) => look && look === chosenLook);
    return (ofLook.length ? ofLook : images).map(carouselImage);
  },
);
