import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { PickedImage } from '@/platform/imagePicker';
import type { ReviewsQuery } from './api';
import type { ReviewDetailsModel, ReviewsSummaryModel } from './models';
import { getReviews, getReviewsSummary, paginateReviews, postProductReview } from './operations';

/** A photo or a video that goes with the review being written. */
export type ReviewMedium = { id: string; caption: string } & (
  | { mediaType: 'photo'; photoData: PickedImage; videoUrl: null }
  | { mediaType: 'video'; photoData: null; videoUrl: string }
);

type Failures = Record<string, HttpErrorResponseModel>;

interface ReviewsState {
  /** By product, all loaded pages in one. */
  reviewDetailEntities: Record<string, ReviewDetailsModel>;
  reviewSummaryEntities: Record<string, ReviewsSummaryModel>;
  /** What was asked of a product last, and so its order and the stars to read reviews of. */
  reviewQueries: Record<string, ReviewsQuery>;
  /** Why a product's first page, its next one or its summary could not be loaded the last time. */
  failedDetails: Failures;
  failedPagination: Failures;
  failedSummary: Failures;
  /** The products whose first page, next one or summary is loading. */
  isPendingDetails: string[];
  isPaginatingDetails: string[];
  isPendingSummary: string[];
  isPendingSubmitReview: boolean;
  error: HttpErrorResponseModel | null;

  // The one review that is being written.
  reviewMedia: ReviewMedium[];
  productReviewTitle: string;
  productReviewText: string;
  /** 0 means that none is chosen. */
  starRating: number;
}

const initialState: ReviewsState = {
  reviewDetailEntities: {},
  reviewSummaryEntities: {},
  reviewQueries: {},
  failedDetails: {},
  failedPagination: {},
  failedSummary: {},
  isPendingDetails: [],
  isPaginatingDetails: [],
  isPendingSummary: [],
  isPendingSubmitReview: false,
  error: null,
  reviewMedia: [],
  productReviewTitle: '',
  productReviewText: '',
  starRating: 0,
};

const WRITTEN = ['reviewMedia', 'productReviewTitle', 'productReviewText', 'starRating'] as const;

type State = Draft<ReviewsState>;

const forget = (state: State) => resetFields<State>(state, initialState as State, WRITTEN);

type LoadMark = 'isPendingDetails' | 'isPaginatingDetails' | 'isPendingSummary';
type FailureTable = 'failedDetails' | 'failedPagination' | 'failedSummary';

function begin(state: State, id: string, loading: LoadMark, failed: FailureTable) {
  if (!state[loading].includes(id)) state[loading].push(id);
  delete state[failed][id];
}

function end(state: State, id: string, loading: LoadMark) {
  state[loading] = state[loading].filter((one) => one !== id);
}

/** Whether the shopper has chosen no other order or stars since. */
const isLast = ({ reviewQueries }: State, query: ReviewsQuery) =>
  own(original(reviewQueries), query.productId) === query;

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
    builder.addCase(shopperChanged, forget);

    on(getReviews, { error: 'error' })
      .pending((state, query) => {
        state.reviewQueries[query.productId] = query;
        begin(state, query.productId, 'isPendingDetails', 'failedDetails');
      })
      .fulfilled((state, page, query) => {
        if (isLast(state, query)) state.reviewDetailEntities[query.productId] = page;
      })
      .rejected((state, failure, query) => {
        if (failure && isLast(state, query)) state.failedDetails[query.productId] = failure;
      })
      .settled((state, query) => {
        if (isLast(state, query)) end(state, query.productId, 'isPendingDetails');
      });

    on(paginateReviews, { error: 'error' })
      .pending((state, { productId }) =>
        begin(state, productId, 'isPaginatingDetails', 'failedPagination'),
      )
      .fulfilled(({ reviewDetailEntities }, page, { productId }) => {
        const shown = own(reviewDetailEntities, productId)?.reviews ?? [];
        reviewDetailEntities[productId] = { ...page, reviews: [...shown, ...page.reviews] };
      })
      .rejected(({ failedPagination }, failure, { productId }) => {
        if (failure) failedPagination[productId] = failure;
      })
      .settled((state, { productId }) => end(state, productId, 'isPaginatingDetails'));

    on(getReviewsSummary, { error: 'error' })
      .pending((state, productId) => begin(state, productId, 'isPendingSummary', 'failedSummary'))
      .fulfilled(({ reviewSummaryEntities }, summary, productId) => {
        reviewSummaryEntities[productId] = summary;
      })
      .rejected(({ failedSummary }, failure, productId) => {
        if (failure) failedSummary[productId] = failure;
      })
      .settled((state, productId) => end(state, productId, 'isPendingSummary'));

    on(postProductReview, { pending: 'isPendingSubmitReview', error: 'error' });
  }),
});

export const {
  addMediaToReview,
  removeMediaFromReview,
  clearReviewState,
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
