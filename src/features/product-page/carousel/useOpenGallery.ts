/*
 * Turns the id of a pressed picture into a visit to the full screen gallery. The gallery gets the
 * list from `selectValidCarouselImages`, and the route depends on whether the shopper came from an
 * exchange.
 */
import { useNavigation } from '@react-navigation/native';
import { CartStackScreens, ExchangesStackScreens, ExploreStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { selectValidCarouselImages } from '../video/media';

/** Returns a function that opens the pictures in full screen, starting with the given one. */
export function useOpenGallery(
  carouselImages: CarouselImage[],
  navFrom?: string,
): (id: string) => void {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const images = useParametricSelector(selectValidCarouselImages, carouselImages);
  const gallery =
    navFrom === 'exchange'
      ? ExchangesStackScreens.PRODUCT_CAROUSEL
      : ExploreStackScreens.PRODUCT_CAROUSEL;

  return (id) => {
    // Must come first: if the lock refuses, for example on a second quick tap, nothing is opened.
    if (!navigateLock()) return;
    // Searched in the filtered list that is passed along, because positions in the carousel shift
    // when videos are left out.
    const indexOfImageToDisplay = images.findIndex((image) => image.id === id);
    const params = { images, indexOfImageToDisplay };
    openPage(navigation, gallery, params, { nameInCart: CartStackScreens.PRODUCT_IMAGE_GALLERY });
  };
}
