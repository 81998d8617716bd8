/*
 * Offers three ways to add media to a review: the camera, the gallery or a video link. A photo is
 * picked while the sheet is still open, then the sheet closes and the photo goes to the preview
 * page as a route parameter. A video has nothing to pick, so its button closes the sheet and opens
 * the link page at once. Nothing is added to the review here; the pages that follow do that.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ProductReviewStackScreens } from '@/core/routes';
import { SystemAlert } from '@/platform/alerts';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { PhotoMethod } from './pickPhoto';
import { pickReviewPhoto } from './reviewPhoto';

interface AddReviewMediaSheetProps {
  /**
   * Stored with the draft while a photo is being picked, and passed on to the preview page. The
   * video page doesn't get it.
   */
  productId: string;
  /**
   * Handed to the sheet. The buttons use the `close` that the sheet gives to `renderComponent`
   * instead.
   */
  onClose: () => void;
}

/** The options to add a photo or video to the review. */
export function AddReviewMediaSheet({ productId, onClose }: AddReviewMediaSheetProps) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // Shared by the three buttons, so that all of them show as loading during a pick. It isn't set
  // back, because the sheet is closed when the pick is over.
  const [isPicking, setIsPicking] = useState(false);

  async function addPhoto(photoMethod: PhotoMethod, close: () => void) {
    setIsPicking(true);
    const photo = await pickReviewPhoto(productId, photoMethod);
    close();
    // `undefined` asks for an error message here, while `null` means that there is nothing more to
    // say, so it ends quietly on the next line.
    if (photo === undefined) SystemAlert.show('ERROR');
    if (!photo) return;
    // `whileOpen` returns a function, hence the call at the end.
    whileOpen(() =>
      navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO, {
        productId,
        photoMethod,
        photo,
      }),
    )();
  }
  function addVideo(close: () => void) {
    close();
    navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_LINK_VIDEO);
  }

  return (
    <BottomSheet
      hasCloseIcon
      onClose={onClose}
      renderComponent={(close) => (
        <SheetBody style={styles.body}>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Enhance your review by adding a photo or video.
          </Text>
          <GlobalButton
            isLoading={isPicking}
            onPress={() => addPhoto('take', close)}
            renderIcon={(color) => <Icons.Camera color={color} />}
            title="Take a Photo"
          />
          <GlobalButton
            isLoading={isPicking}
            onPress={() => addPhoto('select', close)}
            renderIcon={(color) => <Icons.Image color={color} />}
            title="Select a Photo"
            variant="tertiary"
          />
          <GlobalButton
            isLoading={isPicking}
            onPress={() => addVideo(close)}
            renderIcon={(color) => <Icons.YouTube color={color} />}
            title="Link to a YouTube Video"
            variant="tertiary"
          />
        </SheetBody>
      )}
      title="Add a Photo or Video"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
