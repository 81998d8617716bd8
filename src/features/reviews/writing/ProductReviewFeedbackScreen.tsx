/*
 * Lets the shopper fill in a review and checks it before going on to the reviewer's details. The
 * rating, title, text and media live in the store, which is how the separate text page and the
 * sheets work on the same draft. Submitting here sends nothing: it validates the rating and the
 * text, then navigates. Closing the form asks for confirmation first, unless the review is being
 * sent.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { ProductReviewStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingProductDetails } from '@/features/products/details/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputBottomLine } from '@/ui/inputs/InputBottomLine';
import { InputText } from '@/ui/inputs/InputText';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import {
  selectIsPendingReviewSubmit,
  selectProductDetailsForProductReview,
  selectProductReviewStarRating,
  selectProductReviewText,
  selectProductReviewTitle,
} from '../selectors';
import { setProductReviewTitle, setStarRating } from '../slice';
import { CancelReviewSheet } from './CancelReviewSheet';
import { AddReviewMediaSheet } from './media/AddReviewMediaSheet';
import { AttachedMediaPreview } from './media/AttachedMediaPreview';
import { useInterruptedReview } from './media/reviewPhoto';
import { isTooShort, REVIEW_TOO_SHORT } from './reviewText';
import { StarRatingPressable } from './StarRatingPressable';

/**
 * Names the text field for screen readers and also fills it while the text is empty. The written
 * text itself is announced as the field's value.
 */
const TEXT_LABEL = 'Tell Us What You Think';

/**
 * Adds this route to the shared map of params, so that useParams can find the types by the route's
 * name.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductReviewStackScreens.PRODUCT_REVIEW_MAIN]: {
      productId: string;
      /** The rating until the shopper chooses another one. */
      defaultRating?: number | null;
    };
  }
}

/** The form for a rating, a text, photos and videos. Keeps the draft if the shopper leaves. */
export function ProductReviewFeedbackScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { productId, defaultRating } =
    useParams<typeof ProductReviewStackScreens.PRODUCT_REVIEW_MAIN>();
  // The fallback of 0 covers a default that is null as well as one that is left out. 0 means that
  // no rating is chosen, and submit refuses it.
  const rating = useParametricSelector(selectProductReviewStarRating, defaultRating ?? 0);
  const text = useAppSelector(selectProductReviewText);
  const isLoading = useParametricSelector(selectIsPendingProductDetails, productId);
  // The loader has to stand in for the form until the draft is back. ReviewTitle hands the stored
  // title to useForm as a default value, which counts only at mounting, so a field mounted earlier
  // would go on showing the old title.
  const isRestoring = useInterruptedReview(productId);
  // While the review is being sent, the close icon goes straight back without the cancel sheet.
  // The draft isn't cleared on that path.
  const isSending = useAppSelector(selectIsPendingReviewSubmit);
  // Holds the one open sheet, or undefined if there is none, so the two can't be open together.
  // The sheets are rendered outside the choice between loader and form, so a loader doesn't close
  // them.
  const [sheet, setSheet] = useState<'cancel' | 'media'>();
  const closeSheet = () => setSheet(undefined);

  // Checks the rating before the text and stops at the first problem, so the shopper sees one
  // toast at a time.
  function submit() {
    if (!rating) return dispatch(failureToast('Please select an overall rating'));
    // The text page makes the same check before it stores a text, but the shopper may never have
    // opened that page.
    if (isTooShort(text)) return dispatch(failureToast(REVIEW_TOO_SHORT));
    // The rating travels as a param because a default rating is never written to the store here:
    // setStarRating runs only when the shopper taps a star. The title, text and media are already
    // in the store.
    navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO, {
      productId,
      rating,
    });
  }

  return (
    <View style={styles.page}>
      <PageHeader
        backIconVariant="close"
        onGoBackFunction={() => (isSending ? navigation.goBack() : setSheet('cancel'))}
        overrideBackFunction
        title="Leave a Review"
      />
      {isLoading || isRestoring || isSending ? (
        <FullScreenActivityIndicator />
      ) : (
        <KeyboardAwareScrollView>
          <FormSection title="Share Your Experience">
            <View style={styles.form}>
              <ReviewedProduct productId={productId} />
              <StarRatingPressable
                onPress={(stars) => dispatch(setStarRating(stars))}
                rating={rating}
                subtitle="Overall Rating"
              />
              <ReviewTitle />
              <Tappable
                accessibilityLabel={TEXT_LABEL}
                accessibilityRole="button"
                aria-valuetext={text}
                onPress={() =>
                  navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_TEXT_AREA)
                }
              >
                <Text maxFontSizeMultiplier={1.5} style={styles.text}>
                  {text || TEXT_LABEL}
                </Text>
                <InputBottomLine isFocused={false} />
              </Tappable>
              <AttachedMediaPreview onPress={() => setSheet('media')} />
              <GlobalButton onPress={submit} title="Submit Review" />
              <Text maxFontSizeMultiplier={1.5} style={styles.terms}>
                {'All reviews are subject to our '}
                <Text
                  onPress={() =>
                    navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_TERMS)
                  }
                  role="link"
                  style={styles.link}
                >
                  terms of use
                </Text>
              </Text>
            </View>
          </FormSection>
        </KeyboardAwareScrollView>
      )}
      {sheet === 'cancel' && <CancelReviewSheet onClose={closeSheet} />}
      {sheet === 'media' && <AddReviewMediaSheet onClose={closeSheet} productId={productId} />}
    </View>
  );
}

function ReviewedProduct({ productId }: { productId: string }) {
  // The square picture takes 80% of the window's width, so a window of 400 gives 320 by 320.
  const { width } = useWindowDimensions();
  const { title, imageUrl } = useParametricSelector(
    selectProductDetailsForProductReview,
    productId,
  );
  return (
    <>
      <AspectRatioImage
        aspectRatio={1}
        imageAlt={title}
        imageUrl={imageUrl}
        style={[styles.picture, { width: 0.8 * width }]}
      />
      <Text maxFontSizeMultiplier={1.5} style={styles.product}>
        {title}
      </Text>
    </>
  );
}

/** Stores the title while the shopper is typing, like the rest of the draft. */
function ReviewTitle() {
  const dispatch = useAppDispatch();
  const reviewTitle = useAppSelector(selectProductReviewTitle);
  // The stored title is just the starting value. From then on the form owns the field and the
  // effect below copies each change to the store.
  const { control, formState, subscribe } = useForm({ defaultValues: { reviewTitle } });
  // The function that subscribe returns goes back to React as the cleanup, which ends the
  // subscription when the field unmounts.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        // An emptied field stores an empty title, which is allowed because the title is optional.
        callback: ({ values }) => void dispatch(setProductReviewTitle(values.reviewTitle)),
      }),
    [dispatch, subscribe],
  );
  return (
    <InputText
      control={control}
      errors={formState.errors}
      maxLength={150}
      name="reviewTitle"
      placeholderLabel="Add a Title"
      placeholderLabelDetails={UIMessages.OPTIONAL}
      returnKeyType="done"
      showCharacterCount
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  form: { gap: Spacing.X6, paddingBottom: Spacing.X8 },
  picture: { alignSelf: 'center' },
  product: { ...HeadingTextStyles.title4, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, paddingVertical: Spacing.X2, color: Colors.GRAY_500 },
  terms: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
  link: { color: Colors.BRAND_PRIMARY },
});
