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

/**
 * Moves the images before `picture` to the end. Cards load their pictures from another server, so only
 * the file names are the same.
 */
function startingWith(picture: ImageSourcePropType | undefined, images: CarouselImage[]) {
  const uri = typeof picture === 'object' && 'uri' in picture ? picture.uri : undefined;
  const file = buildVariantImageId(uri?.split('?', 1)[0] ?? '');
  const first = images.findIndex(({ baseUri }) => buildVariantImageId(baseUri) === file);
  return first > 0 ? [...images.slice(first), ...images.slice(0, first)] : images;
}

/** The pictures of the product. Pressing one opens it in full screen. */
export function ImageCarousel({ navFrom, width, standIn }: ImageCarouselProps) {
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const images = startingWith(standIn, useProductIdSelector(selectCarouselImages));
  const openGallery = useOpenGallery(images, navFrom);
  if (isGiftCard) return <GiftCardDesign />;
  return <CarouselImages images={images} onPress={openGallery} standIn={standIn} width={width} />;
}
