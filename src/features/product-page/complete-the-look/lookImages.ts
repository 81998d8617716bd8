/*
 * Picks the pictures for a product's carousel from the choices made so far and removes repeated
 * ones.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import { type CarouselImage, carouselImage } from '@/features/products/details/carouselImages';
import {
  selectChosenVariant,
  selectProduct,
  selectVariant,
} from '@/features/products/details/chosenVariant';
import { buildVariantAttributeId } from '@/features/products/record/variantAttributes';

/**
 * The pictures of the first variant that matches the shopper's choices; all pictures if none does.
 */
export const selectLookImages = createSelector(
  selectProduct,
  selectVariant,
  selectChosenVariant,
  (product, selection = {}, chosen): CarouselImage[] => {
    const { variants } = product ?? { variants: [] };
    const choices = Object.entries(selection);
    // Without choices `every` would accept the first variant, hence the length check.
    const fitting = variants.find(
      ({ newAttributes }) =>
        choices.length > 0 &&
        choices.every(([key, id]) => buildVariantAttributeId(key, own(newAttributes, key)) === id),
    );
    const { images } = chosen ?? fitting ?? { images: [] };
    // A variant without pictures also falls back to those of all variants.
    const addresses = images.length > 0 ? images : variants.flatMap((variant) => variant.images);
    // Compares addresses without their query: `front?w=9` from two sizes becomes one `front`, at
    // its first position.
    const uris = new Set(addresses.map((address) => address.split('?', 1)[0] ?? ''));
    return [...uris].map((uri) => carouselImage({ uri, id: uri }));
  },
);
