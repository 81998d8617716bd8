/*
 * Draws the rating summary, the breakdown chart and the button to write a review. `Summary`
 * chooses between the ratings, an error and nothing by what the store holds for the product in the
 * context. It only dispatches a load when the shopper retries. `openFilter` is handed down to the
 * chart, so a press there opens the same sheet as the Filter button.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductReviewStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { startProductReviewEvent } from '../events';
import {
  selectRatingSummary,
  selectReviewsFailure,
  selectReviewsSummary,
  selectReviewsSummaryFailure,
} from '../selectors';
import { ReviewBreakdownChart } from './ReviewBreakdownChart';
import { retryReviews } from './requests';
import { StarRatingSummary } from './StarRatingSummary';

/** The product's ratings, with a button to write a review. */
export function ProductReviewHeader({ openFilter }: { openFilter: () => void }) {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const productId = use(ProductIdContext);

  function writeReview() {
    // Ask the lock before anything else. If it refuses, the tap is neither logged nor followed by
    // a navigation, so the event count matches the screens opened.
    if (!navigateLock()) return;
    startProductReviewEvent('PDP');
    // The review form is nested inside another navigator, so its name and params go in the second
    // argument.
    navigation.navigate(RootStackScreens.PRODUCT_REVIEW, {
      screen: ProductReviewStackScreens.PRODUCT_REVIEW_MAIN,
      params: { productId },
    });
  }
  return (
    <View style={styles.block}>
      <Summary openFilter={openFilter} />
      <GlobalButton onPress={writeReview} title="Write a review" />
    </View>
  );
}

/** The ratings, or an error if they couldn't be loaded. */
function Summary({ openFilter }: { openFilter: () => void }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const rating = useProductIdSelector(selectRatingSummary);
  const hasSummary = useProductIdSelector(selectReviewsSummary) !== null;
  const failure = useProductIdSelector(selectReviewsSummaryFailure);
  // An empty message means no failure. This is therefore also true for a product that has no
  // reviews at all.
  const hasReviews = useProductIdSelector(selectReviewsFailure) === '';

  // A loaded summary is shown even if the reviews themselves failed.
  if (hasSummary) {
    return (
      <>
        <StarRatingSummary {...rating} />
        <ReviewBreakdownChart onPress={openFilter} />
      </>
    );
  }
  // If the reviews failed to load too, the error is shown in their place.
  return (
    hasReviews && <ErrorBox message={failure} onPress={() => dispatch(retryReviews(productId))} />
  );
}

/**
 * `gap` only separates children that are drawn, so the button gets no extra space above it when
 * the summary is left out.
 */
const styles = StyleSheet.create({
  block: {
    gap: Spacing.X6,
    paddingTop: Spacing.X8,
    paddingBottom: Spacing.X6,
    paddingHorizontal: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
});
