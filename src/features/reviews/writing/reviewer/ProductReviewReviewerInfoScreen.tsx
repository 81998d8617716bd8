import { CommonActions, useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { useIsGuest } from '@/api/auth/selectors';
import { clearSeenFailure, failureToast, successToast } from '@/core/messages/toasts';
import { ProductReviewStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { useParams } from '@/ui/screens/useParams';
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

declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO]: {
      productId: string;
      rating: number;
    };
  }
}

const NOBODY: ReviewerDetails = { firstName: '', lastName: '', emailAddress: '', nickName: '' };

/** The last step of a review. Asks for the reviewer's details and sends the review. */
export function ProductReviewReviewerInfoScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { productId, rating } =
    useParams<typeof ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO>();
  const whenBack = useWhenBack();
  // Both forms share the typed values, so that a lost session or a sign-in doesn't clear them.
  const form = useForm({ defaultValues: NOBODY });

  /** Replaces the whole stack, so that the shopper can't return to a review that was sent. */
  function thank() {
    const routes = [{ name: ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION }];
    navigation.dispatch(CommonActions.reset({ index: 0, routes }));
  }
  const isFlowOpen = () => navigation.getParent()?.isFocused() ?? true;

  function send(user: ReviewerDetails) {
    const state = getState();
    // The return key of the keyboard works even while the button is disabled.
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
    // The return key doesn't clear the last error as the button does.
    dispatch(clearSeenFailure());
    const productReviewFormDetails = { title, text, rating, user, media };
    dispatch(
      postProductReview({
        payload: { productId, productReviewFormDetails },
        onSuccess() {
          dispatch(clearReviewState());
          if (isFlowOpen()) return thank();
          // Don't close the page that the shopper has opened in the meantime.
          dispatch(successToast('Thank you for your review'));
          whenBack(thank)();
        },
        onError: (reason) => dispatch(failureToast(reason.replace('User', 'You'))),
      }),
    );
  }
  const Form = isGuest ? GuestReviewerInfoForm : VerifiedReviewerInfoForm;
  return <Form form={form} onSubmit={send} />;
}
