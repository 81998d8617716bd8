import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { withOne, without } from '@/core/records/ids';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { PickedImage } from '@/platform/imagePicker';
import type { ReviewsQuery } from './api';
import type { ReviewDetailsModel, ReviewsSummaryModel } from './models';
import { getReviews, getReviewsSummary, paginateReviews, postProductReview } from './operations';

/** A photo or video that is attached to the review being written. */
export type ReviewMedium = { id: string; caption: string } & (
  | { mediaType: 'photo'; photoData: PickedImage; videoUrl: null }
  | { mediaType: 'video'; photoData: null; videoUrl: string }
);

type Failures = Record<string, HttpErrorResponseModel>;

interface ReviewsState {
  /** All loaded pages by product id, merged into one. */
  reviewDetailEntities: Record<string, ReviewDetailsModel>;
  reviewSummaryEntities: Record<string, ReviewsSummaryModel>;
  /** The last request for each product, which includes the sort order and the ratings to show. */
  reviewQueries: Record<string, ReviewsQuery>;
  /** The request for the next page while it is in flight. */
  nextPageQueries: Record<string, ReviewsQuery>;
  /**
   * The errors of each product's last requests for the first page, the next page and the summary.
   */
  failedDetails: Failures;
  failedPagination: Failures;
  failedSummary: Failures;
  /** The ids of products whose first page or summary is loading. */
  isPendingDetails: string[];
  isPendingSummary: string[];
  error: HttpErrorResponseModel | null;

  // The review that the shopper is writing. There is only one at a time.
  reviewMedia: ReviewMedium[];
  productReviewTitle: string;
  productReviewText: string;
  /** 0 if no rating is chosen. */
  starRating: number;
  /** Whether the review is being sent. */
  isPendingSubmitReview: boolean;
}

/** The review that the shopper is writing. */
export type ReviewDraft = Pick<
  ReviewsState,
  'reviewMedia' | 'productReviewTitle' | 'productReviewText' | 'starRating'
>;

const initialState: ReviewsState = {
  reviewDetailEntities: {},
  reviewSummaryEntities: {},
  reviewQueries: {},
  nextPageQueries: {},
  failedDetails: {},
  failedPagination: {},
  failedSummary: {},
  isPendingDetails: [],
  isPendingSummary: [],
  error: null,
  reviewMedia: [],
  productReviewTitle: '',
  productReviewText: '',
  starRating: 0,
  isPendingSubmitReview: false,
};

const WRITTEN = [
  'reviewMedia',
  'productReviewTitle',
  'productReviewText',
  'starRating',
  'isPendingSubmitReview',
] as const;

type State = Draft<ReviewsState>;

const forget = (state: State) => resetFields<State>(state, initialState as State, WRITTEN);

/** Whether this is still the last request for the product. */
const isLast = (queries: State['reviewQueries'], query: ReviewsQuery) =>
  own(original(queries), query.productId) === query;

/** Whether two requests have the same sort order and filter. */
const isAlike = (one: ReviewsQuery, other: ReviewsQuery) =>
  one.Sort === other.Sort && one.RatingFilter === other.RatingFilter;

const slice = createSlice({
  name: 'reviews',
  initialState,
  reducers: {
    addMediaToReview(state, { payload }: PayloadAction<ReviewMedium>) {
      state.reviewMedia.push(payload);
    },
    removeMediaFromReview(state, { payload }: PayloadAction<string>) {
      state.reviewMedia = state.reviewMedia.filter(({ id }) => id !== payload);
    },
    clearReviewState: forget,
    /** Doesn't replace a review that the shopper has begun meanwhile. */
    restoreReview(state, { payload }: PayloadAction<ReviewDraft>) {
      const { reviewMedia, productReviewTitle, productReviewText, starRating } = state;
      const hasBegun = reviewMedia.length || productReviewTitle || productReviewText || starRating;
      if (!hasBegun) Object.assign(state, payload);
    },
    setProductReviewTitle(state, { payload }: PayloadAction<string>) {
      state.productReviewTitle = payload;
    },
    setProductReviewText(state, { payload }: PayloadAction<string>) {
      state.productReviewText = payload;
    },
    setStarRating(state, { payload }: PayloadAction<number>) {
      state.starRating = payload;
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { drafts: forget });

    on(getReviews, { error: 'error' })
      .pending((state, query) => {
        const { productId } = query;
        const before = own(state.reviewQueries, productId);
        if (before && !isAlike(before, query)) delete state.reviewDetailEntities[productId];
        state.reviewQueries[productId] = query;
        delete state.nextPageQueries[productId];
        delete state.failedDetails[productId];
        delete state.failedPagination[productId];
        state.isPendingDetails = withOne(state.isPendingDetails, productId);
      })
      .fulfilled(({ reviewQueries, reviewDetailEntities }, page, query) => {
        if (isLast(reviewQueries, query)) reviewDetailEntities[query.productId] = page;
      })
      .rejected(({ reviewQueries, failedDetails }, failure, query) => {
        if (failure && isLast(reviewQueries, query)) failedDetails[query.productId] = failure;
      })
      .settled((state, query) => {
        if (!isLast(state.reviewQueries, query)) return;
        state.isPendingDetails = without(state.isPendingDetails, query.productId);
      });

    on(paginateReviews, { error: 'error' })
      .pending(({ nextPageQueries, failedPagination }, query) => {
        nextPageQueries[query.productId] = query;
        delete failedPagination[query.productId];
      })
      .fulfilled(({ nextPageQueries, reviewDetailEntities }, page, query) => {
        const shown = own(reviewDetailEntities, query.productId);
        if (!shown || !isLast(nextPageQueries, query)) return;
        const reviews = [...shown.reviews, ...page.reviews];
        reviewDetailEntities[query.productId] = { ...page, reviews };
      })
      .rejected(({ nextPageQueries, failedPagination }, failure, query) => {
        if (failure && isLast(nextPageQueries, query)) failedPagination[query.productId] = failure;
      })
      .settled(({ nextPageQueries }, query) => {
        if (isLast(nextPageQueries, query)) delete nextPageQueries[query.productId];
      });

    on(getReviewsSummary, { error: 'error' })
      .pending((state, productId) => {
        state.isPendingSummary = withOne(state.isPendingSummary, productId);
        delete state.failedSummary[productId];
      })
      .fulfilled(({ reviewSummaryEntities }, summary, productId) => {
        reviewSummaryEntities[productId] = summary;
      })
      .rejected(({ failedSummary }, failure, productId) => {
        if (failure) failedSummary[productId] = failure;
      })
      .settled((state, productId) => {
        state.isPendingSummary = without(state.isPendingSummary, productId);
      });

    on(postProductReview, { pending: 'isPendingSubmitReview', error: 'error' });
  }),
});

export const {
  addMediaToReview,
  removeMediaFromReview,
  clearReviewState,
  restoreReview,
  setProductReviewTitle,
  setProductReviewText,
  setStarRating,
} = slice.actions;
export const reviewsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    reviews: ReviewsState;
  }
}
