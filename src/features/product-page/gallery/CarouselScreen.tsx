/*
 * Shows a product's pictures in a window of their own, with a close button over them. The pictures
 * and the one to start with come from the route's params, and swiping and zooming are left to
 * `GallerySwiper`. The explore, cart and exchanges stacks each have a route with these same
 * params.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CartStackScreens, ExchangesStackScreens, ExploreStackScreens } from '@/core/routes';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { useParams } from '@/ui/screens/useParams';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { GallerySwiper } from './GallerySwiper';

interface CarouselParams {
  /**
   * If it is missing, the gallery opens without pictures.
   */
  images?: CarouselImage[];
  /**
   * A position in `images`, counted from zero. The first picture is the default.
   */
  indexOfImageToDisplay?: number;
}

/**
 * Adds the three routes to the shared `RouteParams` interface, which lets `useParams` type the
 * params whichever stack opened the screen.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.PRODUCT_CAROUSEL]: CarouselParams;
    [CartStackScreens.PRODUCT_IMAGE_GALLERY]: CarouselParams;
    [ExchangesStackScreens.PRODUCT_CAROUSEL]: CarouselParams;
  }
}

/** Shows the pictures of a product in full screen. */
export function CarouselScreen() {
  const navigation = useNavigation();
  const { images = [], indexOfImageToDisplay = 0 } = useParams<
    | typeof ExploreStackScreens.PRODUCT_CAROUSEL
    | typeof CartStackScreens.PRODUCT_IMAGE_GALLERY
    | typeof ExchangesStackScreens.PRODUCT_CAROUSEL
  >();
  // Only the close button is moved by the insets, to stay clear of the status bar or a notch. The
  // pictures fill the whole gallery behind it. The button comes after the swiper in the tree, so
  // it is drawn on top.
  const { top, left } = useSafeAreaInsets();
  return (
    <FrontWindow canTurn isSliding onBack={() => navigation.goBack()} title="Product pictures">
      <FocusStatusBar />
      <View style={styles.gallery}>
        <GallerySwiper images={images} initialPage={indexOfImageToDisplay} />
        <View style={[styles.close, { top: top + Spacing.X4, left: left + Spacing.GUTTER }]}>
          <CloseIconButton accessibilityLabel="go back to previous screen" />
        </View>
      </View>
    </FrontWindow>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1, backgroundColor: Colors.WHITE },
  // Keeps the button visible on any picture.
  close: {
    position: 'absolute',
    backgroundColor: Colors.TRANSPARENT_LIGHT_80,
    borderRadius: 12,
  },
});
