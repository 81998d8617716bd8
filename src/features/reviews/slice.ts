import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { PickedImage } from '@/platform/imagePicker';
import type { ReviewDetailsModel, ReviewsSummaryModel } from './models';
import { getReviews, getReviewsSummary, paginateReviews, postProductReview } from './operations';

/** A photo or a video that goes with the review being written. */
export type ReviewMedium = { id: string; caption: string } & (
  | { mediaType: 'photo'; photoData: PickedImage; videoUrl: null }
  | { mediaType: 'video'; photoData: null; videoUrl: string }
);

interface ReviewsState {
  /** By product, all loaded pages in one. */
  reviewDetailEntities: Record<string, ReviewDetailsModel>;
  reviewSummaryEntities: Record<string, ReviewsSummaryModel>;
  /** Why a product's first page could not be loaded the last time. */
  failedDetails: Record<string, HttpErrorResponseModel>;
  /** The products that are loading, once for each load that runs. */
  isPendingDetails: string[];
  isPaginatingDetails: string[];
  isPendingSummary: string[];
  isPendingSubmitReview: boolean;
  error: HttpErrorResponseModel | null;
  /** The stars to read reviews of, "1" to "5", in the order they were ticked. */
  starFilterValues: string[];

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
  failedDetails: {},
  isPendingDetails: [],
  isPaginatingDetails: [],
  isPendingSummary: [],
  isPendingSubmitReview: false,
  error: null,
  starFilterValues: [],
  reviewMedia: [],
  productReviewTitle: '',
  productReviewText: '',
  starRating: 0,
};

const WRITTEN = ['reviewMedia', 'productReviewTitle', 'productReviewText', 'starRating'] as const;

type State = Draft<ReviewsState>;

const forget = (state: State) => resetFields<State>(state, initialState as State, WRITTEN);

function takeOne(ids: string[], id: string) {
  const place = ids.indexOf(id);
  if (place >= 0) ids.splice(place, 1);
}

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
    setFilterStarRatingValues(state, { payload }: PayloadAction<string[]>) {
      state.starFilterValues = payload;
    },
    clearFilterStarRatingValues(state) {
      state.starFilterValues = [];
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
    builder.addCase(shopperChanged, forget);

    on(getReviews, { error: 'error' })
      .pending(({ isPendingDetails, failedDetails }, { productId }) => {
        isPendingDetails.push(productId);
        delete failedDetails[productId];
      })
      .fulfilled(({ reviewDetailEntities }, page, { productId }) => {
        reviewDetailEntities[productId] = page;
      })
      .rejected(({ failedDetails }, failure, { productId }) => {
        if (failure) failedDetails[productId] = failure;
      })
      .settled(({ isPendingDetails }, { productId }) => takeOne(isPendingDetails, productId));

    on(paginateReviews, { error: 'error' })
      .pending(({ isPaginatingDetails }, { productId }) => void isPaginatingDetails.push(productId))
      .fulfilled(({ reviewDetailEntities }, page, { productId }) => {
        const shown = own(reviewDetailEntities, productId)?.reviews ?? [];
        reviewDetailEntities[productId] = { ...page, reviews: [...shown, ...page.reviews] };
      })
      .settled(({ isPaginatingDetails }, { productId }) => takeOne(isPaginatingDetails, productId));

    on(getReviewsSummary, { error: 'error' })
      .pending(({ isPendingSummary }, productId) => void isPendingSummary.push(productId))
      .fulfilled(({ reviewSummaryEntities }, summary, productId) => {
        reviewSummaryEntities[productId] = summary;
      })
      .settled(({ isPendingSummary }, productId) => takeOne(isPendingSummary, productId));

    on(postProductReview, { pending: 'isPendingSubmitReview', error: 'error' });
  }),
});

export const {
  addMediaToReview,
  removeMediaFromReview,
  clearReviewState,
  setFilterStarRatingValues,
  clearFilterStarRatingValues,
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
