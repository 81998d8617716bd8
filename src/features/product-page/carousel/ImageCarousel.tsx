import type { ImageSourcePropType } from 'react-native';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { CarouselImages } from './CarouselImages';
import { GiftCardDesign } from './GiftCardDesign';
import { useOpenGallery } from './useOpenGallery';

interface ImageCarouselProps {
  navFrom?: string;
  /** That of the window, unless given. */
  width?: number;
  standIn?: ImageSourcePropType;
}

/** What the product on the page looks like; each picture opens in full. */
export function ImageCarousel({ navFrom, width, standIn }: ImageCarouselProps) {
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const images = useProductIdSelector(selectCarouselImages);
  const openGallery = useOpenGallery(images, navFrom);
  if (isGiftCard) return <GiftCardDesign />;
  return <CarouselImages images={images} onPress={openGallery} standIn={standIn} width={width} />;
}
