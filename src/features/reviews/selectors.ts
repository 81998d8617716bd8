/*
 * Reads reviews from the store: each product's pages and summary, the query behind them, what is
 * pending or has failed, and the review being written. Entries are looked up by product id with
 * `own`, and missing ones become null or a default. The chosen order and ratings are derived from
 * the query, so a choice shows while it is loading and survives a failure. Several selectors that
 * build new arrays or objects are memoized, to keep the results stable between renders.
 */
import { createSelector } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { reasonOf } from '@/core/errors/reason';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { imageUriCheck } from '@/features/products/details/images';
import type { ReviewMediaToSend, ReviewsQuery } from './api';
import type { ReviewDetailsModel, ReviewModel, ReviewsSummaryModel } from './models';

/**
 * One shared array, so that a product without a page gives the same reference each time and
 * doesn't cause needless renders.
 */
const NO_REVIEWS: ReviewModel[] = [];
const DEFAULT_SORT = 'dateCreated:desc';
/**
 * Sets the rows of the breakdown and their order, so a rating that the summary lacks still gets a
 * row.
 */
const STARS = ['5', '4', '3', '2', '1'];

// Reviews of a product

export const selectReviews = ({ reviews }: RootState, productId: string) =>
  own<ReviewDetailsModel>(reviews.reviewDetailEntities, productId) ?? null;

export const selectReviewsArray = (state: RootState, productId: string): ReviewModel[] =>
  selectReviews(state, productId)?.reviews ?? NO_REVIEWS;

export function selectHasNextPage(state: RootState, productId: string): boolean {
  // Without a page all three are 0 and the result is false. With a total of 60 and pages of 24,
  // offset 24 gives 60 > 48, so there is another page, while offset 48 gives 60 > 72, so there is
  // none.
  const { total = 0, offset = 0, limit = 0 } = selectReviews(state, productId) ?? {};
  return total > offset + limit;
}

/**
 * Undefined until the product's reviews are requested. It is kept when the request fails, which is
 * what lets `retryReviews` repeat it.
 */
export const selectReviewsQuery = ({ reviews }: RootState, productId: string) =>
  own<ReviewsQuery>(reviews.reviewQueries, productId);

/** The sort order that the shopper has chosen, or the server's default. */
export const selectReviewSort = (state: RootState, productId: string): string =>
  selectReviewsQuery(state, productId)?.Sort ??
  selectReviews(state, productId)?.sort ??
  DEFAULT_SORT;

/** The ratings to show, "1" to "5", in the order in which they were selected. */
export const selectProductReviewStarFilterValues = createSelector(
  (state: RootState, productId: string) => selectReviewsQuery(state, productId)?.RatingFilter,
  (stars) => stars?.split(',').filter(Boolean) ?? [],
);

/** Whether the first page or the summary is loading. */
export const selectReviewsIsPending = ({ reviews }: RootState, productId: string): boolean =>
  reviews.isPendingDetails.includes(productId) || reviews.isPendingSummary.includes(productId);

/**
 * There is no separate flag: a stored query for the next page means that the page is loading.
 */
export const selectIsPaginatingReviews = ({ reviews }: RootState, productId: string): boolean =>
  own(reviews.nextPageQueries, productId) !== undefined;

export const selectReviewsSummary = ({ reviews }: RootState, productId: string) =>
  own<ReviewsSummaryModel>(reviews.reviewSummaryEntities, productId) ?? null;

// Error messages. They are empty if the data is available, for example from an earlier visit.

export const selectReviewsFailure = (state: RootState, productId: string): string =>
  selectReviews(state, productId)
    ? ''
    : reasonOf(own(state.reviews.failedDetails, productId)) || UIMessages.GENERIC_ERROR;

/**
 * Without a summary this is never empty, even before a request has failed, because the generic
 * message steps in. To tell loading from failing, use `selectReviewsIsPending` as well.
 */
export const selectReviewsSummaryFailure = (state: RootState, productId: string): string =>
  selectReviewsSummary(state, productId)
    ? ''
    : reasonOf(own(state.reviews.failedSummary, productId)) || UIMessages.GENERIC_ERROR;

/**
 * Has no generic fallback and ignores the loaded data, unlike the two selectors above: the earlier
 * pages are still there when the next one fails.
 */
export const selectNextPageFailure = ({ reviews }: RootState, productId: string): string =>
  reasonOf(own(reviews.failedPagination, productId));

/** The number of reviews for each rating, the best one first. */
export const selectReviewsBreakdown = createSelector(selectReviewsSummary, (summary) => {
  const total = summary?.ratings ?? 0;
  return STARS.map((key) => {
    // `||` rather than `??`, so that a count of 0 becomes null as well and its line in the chart
    // stays blank.
    const count = own(summary?.ratingBreakdown, key) || null;
    // With 5 of 8 ratings the width is 62.5%. The check of `total` avoids a division by zero,
    // which would give `Infinity%`.
    return {
      key,
      label: `${key} Star`,
      count,
      total,
      width: `${count && total ? (count / total) * 100 : 0}%` as const,
    };
  });
});

/**
 * Both values are 0 without a summary, just as for a product that has no ratings. To tell these
 * apart, check `selectReviewsSummary` for null.
 */
export const selectRatingSummary = createSelector(selectReviewsSummary, (summary) => ({
  rating: summary?.averageRating ?? 0,
  reviewCount: summary?.ratings ?? 0,
}));

/**
 * Compares ids as strings, so "12" finds the review with the number 12. Only the loaded pages are
 * searched, so a review further down gives null.
 */
export const selectProductReviewDetailsById = (
  state: RootState,
  { productId, reviewId }: { productId: string; reviewId: string | number },
): ReviewModel | null =>
  selectReviewsArray(state, productId).find(({ id }) => String(id) === String(reviewId)) ?? null;

// The review that the shopper is writing

export const selectProductReviewMedia = ({ reviews }: RootState) => reviews.reviewMedia;
export const selectProductReviewTitle = ({ reviews }: RootState) => reviews.productReviewTitle;
export const selectProductReviewText = ({ reviews }: RootState) => reviews.productReviewText;
export const selectIsPendingReviewSubmit = ({ reviews }: RootState) =>
  reviews.isPendingSubmitReview;

/**
 * A stored rating of 0 means that none is chosen, and the caller's value is returned instead.
 */
export const selectProductReviewStarRating = ({ reviews }: RootState, unchosen: number): number =>
  reviews.starRating || unchosen;

/** The photos and videos in the server's format. */
export function selectFormattedProductReviewMedia({ reviews }: RootState): ReviewMediaToSend {
  // An item with `photoData` is sent as a photo with its Base64 data inline, and any other as a
  // video by its URL. The order within each kind is kept.
  const sent: ReviewMediaToSend = { photo: [], video: [] };
  for (const { caption, photoData, videoUrl } of reviews.reviewMedia) {
    if (photoData) {
      const b64data = `${UIMessages.BASE_64_IMAGE_PREFIX}${photoData.base64}`;
      sent.photo.push({ caption, b64data });
    } else sent.video.push({ caption, url: videoUrl });
  }
  return sent;
}

/**
 * The title and picture of the reviewed product, from its details or from the shopper's purchases.
 */
export const selectProductDetailsForProductReview = createSelector(
  [
    selectProduct,
    ({ productReviews }: RootState, productId: string) => own(productReviews.entities, productId),
  ],
  (product, purchase): { title?: string; imageUrl?: string } =>
    product?.title
      ? { title: product.title, imageUrl: imageUriCheck(product.variants[0]?.images?.[0]) }
      : { title: purchase?.catalogItem.title, imageUrl: purchase?.catalogItem.imageUrl },
);
