import { weakMapMemoize } from '@reduxjs/toolkit';
import { CONTENT_MEDIA_BASEURL } from '@/core/config/environment';
import { firstText } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';
import { VariantAttributeKeys } from '../record/variantAttributes';

export interface VariantImage {
  uri: string;
  /** The color or flavor, followed by "__" and the file name. */
  id: string;
  /** The color or flavor that the picture shows. */
  look?: string;
}

export function buildVariantImageId(uri: string, prefix?: string): string {
  const fileName = uri.slice(uri.lastIndexOf('/') + 1);
  return prefix ? `${prefix}__${fileName}` : fileName;
}

const lookOf = ({ newAttributes }: ProductVariant) =>
  firstText(newAttributes, VariantAttributeKeys.FLAVOR) ??
  firstText(newAttributes, VariantAttributeKeys.COLOR);

/**
 * The pictures of the first variant of each color or flavor. Without either, those of all variants.
 */
export const variantImages = weakMapMemoize(({ variants }: ProductModel): VariantImage[] => {
  const looks = new Set<string>();
  const images = new Map<string, VariantImage>();
  variants.forEach((variant, index) => {
    const look = lookOf(variant);
    if (look && looks.has(look)) return;
    if (look) looks.add(look);
    for (const address of variant.images ?? []) {
      const uri = address.split('?', 1)[0] ?? '';
      const id = buildVariantImageId(uri, look || `variant_${index}`);
      if (!images.has(id)) images.set(id, { uri, id, look });
    }
  });
  return [...images.values()];
});

/** Adds the host to a URL that has none. */
export function imageUriCheck(address?: string | null): string {
  if (!address) return '';
  const isComplete = address.includes(CONTENT_MEDIA_BASEURL) || address.includes('http');
  return isComplete ? address : `${CONTENT_MEDIA_BASEURL}${address}`;
}
