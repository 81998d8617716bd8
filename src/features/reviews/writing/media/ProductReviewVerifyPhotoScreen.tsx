/*
 * Previews a picked photo, lets the shopper swap it for another one, and hands it to `MediumForm`
 * to be added with a caption. The route brings the first photo; from then on the local state holds
 * the current one. `withCaption` builds the medium from that state, so the photo on screen is the
 * one that gets added.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import type { ProductReviewStackScreens } from '@/core/routes';
import type { PickedImage } from '@/platform/imagePicker';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useParams } from '@/ui/screens/useParams';
import { MediumForm } from './MediumForm';
import { MediumPage } from './MediumPage';
import type { PhotoMethod } from './pickPhoto';
import { pickReviewPhoto } from './reviewPhoto';

const TEXTS = {
  take: { title: 'Take a Photo', other: 'Retake' },
  select: { title: 'Select a Photo', other: 'Select a Different Photo' },
};

/**
 * Adds this route's parameters to the app's shared type, which types the result of `useParams`
 * below. Both the media sheet and the restoring of an interrupted review open this page with all
 * three.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO]: {
      productId: string;
      photoMethod: PhotoMethod;
      photo: PickedImage;
    };
  }
}

/** Shows the photo before it is added to the review. */
export function ProductReviewVerifyPhotoScreen() {
  const { productId, photoMethod, photo } =
    useParams<typeof ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO>();
  // The route's photo is only the starting value; later picks replace it here and leave the route
  // as it is.
  const [photoData, setPhotoData] = useState(photo);
  const [isPicking, setIsPicking] = useState(false);
  const window = useWindowDimensions();
  const { title, other } = TEXTS[photoMethod];
  // A photo of 4000 by 3000 gives 1.33. If both sides are 0, the result is NaN, and 1 makes the
  // frame square.
  const aspectRatio = photoData.width / photoData.height || 1;

  async function pickOther() {
    setIsPicking(true);
    // Both `null` and `undefined` keep the current photo. The pick goes through `pickReviewPhoto`,
    // so the draft is stored during a retake too.
    setPhotoData((await pickReviewPhoto(productId, photoMethod)) ?? photoData);
    setIsPicking(false);
  }
  // In a window of 400 by 800, the frame is 320 wide. A 4:3 photo makes it 240 high, while a 1:3
  // screenshot would need 960 and stops at 480.
  return (
    <MediumPage title={title}>
      <MediumForm
        isPicking={isPicking}
        onPressOther={pickOther}
        otherTitle={other}
        withCaption={(caption) => ({
          mediaType: 'photo',
          id: photoData.fileName,
          caption,
          photoData,
          videoUrl: null,
        })}
      >
        <View
          style={[
            styles.frame,
            // Limit the height of long screenshots, so that the buttons stay in view.
            { width: window.width - 80, maxHeight: 0.6 * window.height, aspectRatio },
          ]}
        >
          {isPicking ? (
            <FullScreenActivityIndicator />
          ) : (
            <Image
              accessibilityLabel="Your photo"
              resizeMode="contain"
              source={{ uri: `${UIMessages.BASE_64_IMAGE_PREFIX}${photoData.base64}` }}
              style={styles.photo}
            />
          )}
        </View>
      </MediumForm>
    </MediumPage>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  photo: { flex: 1 },
});
