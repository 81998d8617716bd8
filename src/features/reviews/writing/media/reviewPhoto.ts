import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { findUnfinished, finish, noteUnfinished } from '@/api/session/unfinished';
import { ProductReviewStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { ImagePicker } from '@/platform/imagePicker';
import { type ReviewDraft, restoreReview } from '../../slice';
import { type PhotoMethod, pickPhoto } from './pickPhoto';

const TASK = 'pick review photo';

interface InterruptedReview {
  productId: string;
  photoMethod: PhotoMethod;
  draft: ReviewDraft;
}

/** The review without its photos, which are too large for the phone's secure storage. */
function draftToStore(): ReviewDraft {
  const { starRating, productReviewTitle, productReviewText, reviewMedia } = getState().reviews;
  const videos = reviewMedia.filter(({ mediaType }) => mediaType === 'video');
  return { starRating, productReviewTitle, productReviewText, reviewMedia: videos };
}

/**
 * Picks a photo for the review (see `pickPhoto`). Android can end the app while the camera or the
 * gallery is open, so the phone stores the review until then.
 */
export async function pickReviewPhoto(productId: string, photoMethod: PhotoMethod) {
  const review: InterruptedReview = { productId, photoMethod, draft: draftToStore() };
  const note = await noteUnfinished(TASK, review);
  const photo = await pickPhoto(photoMethod);
  await finish(note);
  return photo;
}

/**
 * If the app was ended while the shopper was picking a photo for this product's review, restores the
 * review, and shows the photo if the phone still has it. Returns whether this is still going on.
 */
export function useInterruptedReview(productId: string): boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [note, setNote] = useState(() => findUnfinished(TASK));
  const review = note?.details as InterruptedReview | undefined;
  const isInterrupted = review?.productId === productId;

  const restore = useEffectEvent(async () => {
    if (!review) return;
    dispatch(restoreReview(review.draft));
    const photo = await ImagePicker.interrupted().catch(() => null);
    await finish(note);
    setNote(undefined);
    if (!photo) return;
    navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO, {
      productId,
      photoMethod: review.photoMethod,
      photo,
    });
  });
  useEffect(() => {
    if (isInterrupted) restore();
  }, [isInterrupted]);
  return isInterrupted;
}
