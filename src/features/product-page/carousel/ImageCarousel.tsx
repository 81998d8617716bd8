import type { ImageSourcePropType } from 'react-native';
import {
  type CarouselImage,
  selectCarouselImages,
} from '@/features/products/details/carouselImages';
import { buildVariantImageId } from '@/features/products/details/images';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { CarouselImages } from './CarouselImages';
import { GiftCardDesign } from './GiftCardDesign';
import { useOpenGallery } from './useOpenGallery';

interface ImageCarouselProps {
  navFrom?: string;
  /** By default, the width of the window. */
  width?: number;
  /** The picture on the card that was tapped. It comes first if the carousel has it. */
  standIn?: ImageSourcePropType;
}

/** Cards load their pictures from another server, so only the file names are the same. */
function fileOf(picture?: ImageSourcePropType): string {
  const uri = typeof picture === 'object' && 'uri' in picture ? picture.uri : undefined;
  return buildVariantImageId(uri?.split('?', 1)[0] ?? '');
}

/** Moves the pictures before `file` to the end. */
function startingWith(file: string, images: CarouselImage[]): CarouselImage[] {
  const first = images.findIndex(({ baseUri }) => buildVariantImageId(baseUri) === file);
  return first > 0 ? [...images.slice(first), ...images.slice(0, first)] : images;
}

/** The pictures of the product. Pressing one opens it in full screen. */
export function ImageCarousel({ navFrom, width, standIn }: ImageCarouselProps) {
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const file = fileOf(standIn);
  const images = startingWith(file, useProductIdSelector(selectCarouselImages));
  const openGallery = useOpenGallery(images, navFrom);
  if (isGiftCard) return <GiftCardDesign />;
  return (
    <CarouselImages
      images={images}
      // Start again if the product is opened from another card.
      key={file}
      onPress={openGallery}
      standIn={standIn}
      width={width}
    />
  );
}
