import { createSelector } from '@reduxjs/toolkit';
import { Dimensions } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { VariantAttributeKeys } from '../record/variantAttributes';
import { selectProduct, selectVariant } from './chosenVariant';
import { imageUriCheck, lookOfImage, type VariantImage, variantImages } from './images';

export interface CarouselImage {
  alt: string;
  id: string;
  uri: string;
  /** The address without a size. */
  baseUri: string;
}

const { COLOR, FLAVOR } = VariantAttributeKeys;

/** The colour or flavour that the shopper has chosen. */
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
 * The pictures of the chosen look; all of them when it has none, or none is chosen. They are no part
 * of the details, which would otherwise change with every colour.
 */
export const selectCarouselImages = createSelector(
  selectProduct,
  selectChosenLook,
  (product, chosenLook): CarouselImage[] => {
    const images = product ? variantImages(product) : [];
    const ofLook = images.filter((image) => lookOfImage(image) === chosenLook);
    return (ofLook.length ? ofLook : images).map(carouselImage);
  },
);
