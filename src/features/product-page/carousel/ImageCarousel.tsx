import type { ImageSourcePropType } from 'react-native';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { CarouselImages } from './CarouselImages';
import { GiftCardDesign } from './GiftCardDesign';
import { useOpenGallery } from './useOpenGallery';

interface ImageCarouselProps {
  navFrom?: string;
  /** By default, the width of the window. */
  width?: number;
  standIn?: ImageSourcePropType;
}

/** The pictures of the product. Pressing one opens it in full screen. */
export function ImageCarousel({ navFrom, width, standIn }: ImageCarouselProps) {
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const images = useProductIdSelector(selectCarouselImages);
  const openGallery = useOpenGallery(images, navFrom);
  if (isGiftCard) return <GiftCardDesign />;
  return <CarouselImages images={images} onPress={openGallery} standIn={standIn} width={width} />;
}
