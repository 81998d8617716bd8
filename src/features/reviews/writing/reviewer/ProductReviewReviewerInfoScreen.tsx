import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useIsGuest } from '@/api/auth/selectors';
import { ProductReviewStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { clearSeenFailure, failureToast, successToast } from '@/core/toasts/slice';
import { useWhenBack } from '@/ui/screens/useWhenBack';
import type { ReviewerDetails } from '../../api';
import { submitProductReviewEvent } from '../../events';
import { postProductReview } from '../../operations';
import {
  selectFormattedProductReviewMedia,
  selectIsPendingReviewSubmit,
  selectProductReviewText,
  selectProductReviewTitle,
} from '../../selectors';
import { clearReviewState } from '../../slice';
import { GuestReviewerInfoForm } from './GuestReviewerInfoForm';
import { VerifiedReviewerInfoForm } from './VerifiedReviewerInfoForm';

interface ReviewToSend {
  productId: string;
  rating: number;
}

/** The last step of a review: who it is from. */
export function ProductReviewReviewerInfoScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { productId, rating } =
    useRoute<RouteProp<{ Reviewer: ReviewToSend }, 'Reviewer'>>().params;
  const whenBack = useWhenBack();

  /** There is no way back to what is sent, also for a writer who has gone back to the form. */
  function thank() {
    const routes = [{ name: ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION }];
    navigation.reset({ index: 0, routes } as never);
  }
  const isFlowOpen = () => navigation.getParent()?.isFocused() ?? true;

  function send(user: ReviewerDetails) {
    const state = getState();
    // The keyboard's own key is never disabled.
    if (selectIsPendingReviewSubmit(state)) return;
    const title = selectProductReviewTitle(state);
    const text = selectProductReviewText(state);
    const media = selectFormattedProductReviewMedia(state);
    const { photo, video } = media;
    submitProductReviewEvent(
      photo.length > 0,
      video.length > 0,
      title !== '',
      user.nickName !== '',
    );
    // The keyboard's own key is no button.
    dispatch(clearSeenFailure());
    const productReviewFormDetails = { title, text, rating, user, media };
    dispatch(
      postProductReview({
        payload: { productId, productReviewFormDetails },
        onSuccess() {
          dispatch(clearReviewState());
          if (isFlowOpen()) return thank();
          // The page that the shopper is on by now stays open.
          dispatch(successToast('Thank you for your review'));
          whenBack(thank)();
        },
        onError: (reason) => dispatch(failureToast(reason.replace('User', 'You'))),
      }),
    );
  }
  const Form = isGuest ? GuestReviewerInfoForm : VerifiedReviewerInfoForm;
  return <Form onSubmit={send} />;
}
