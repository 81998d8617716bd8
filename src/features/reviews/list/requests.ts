/*
 * Turns the shopper's choices into thunks that request reviews. A new order or filter starts again
 * at offset 0 and takes the other choice from the store, so sorting keeps the filter and filtering
 * keeps the order. Paging sends the current choices with a higher offset. The thunks return
 * nothing, so callers follow the outcome through the selectors.
 */
import type { AppDispatch, RootState } from '@/core/store/state';
import type { ReviewsQuery } from '../api';
import { getReviews, getReviewsSummary, paginateReviews } from '../operations';
import {
  selectHasNextPage,
  selectIsPaginatingReviews,
  selectProductReviewStarFilterValues,
  selectReviewSort,
  selectReviews,
  selectReviewsFailure,
  selectReviewsQuery,
  selectReviewsSummaryFailure,
} from '../selectors';

// Requests for the list of reviews.

const PAGE = 24;

type Load = (dispatch: AppDispatch, getState: () => RootState) => void;

const firstPage = (productId: string, choice?: Pick<ReviewsQuery, 'Sort' | 'RatingFilter'>) =>
  getReviews({ productId, Offset: 0, Limit: PAGE, ...choice });

/** Loads all reviews in the default order. */
export const loadReviews =
  (productId: string): Load =>
  (dispatch) => {
    // Passes no choice, so the query has no `RatingFilter` and the filter of the last visit is
    // cleared.
    dispatch(firstPage(productId));
    dispatch(getReviewsSummary(productId));
  };

export const sortReviews =
  (productId: string, sort: string): Load =>
  (dispatch, getState) => {
    const stars = selectProductReviewStarFilterValues(getState(), productId);
    dispatch(firstPage(productId, { Sort: sort, RatingFilter: stars.join(',') }));
  };

export const filterReviews =
  (productId: string, stars: string[]): Load =>
  (dispatch, getState) => {
    const sort = selectReviewSort(getState(), productId);
    dispatch(firstPage(productId, { Sort: sort, RatingFilter: stars.join(',') }));
  };

/** Loads the next page, unless it is already loading or there is none. */
export const loadNextPage =
  (productId: string): Load =>
  (dispatch, getState) => {
    const state = getState();
    // Without a first page `selectHasNextPage` is false, so nothing is sent. The second check
    // keeps repeated calls, as from scrolling, from requesting the same offset twice.
    if (!selectHasNextPage(state, productId) || selectIsPaginatingReviews(state, productId)) return;
    // Continues from the offset of the page loaded last, so pages start at 0, 24, 48 and so on.
    dispatch(
      paginateReviews({
        productId,
        Offset: (selectReviews(state, productId)?.offset ?? 0) + PAGE,
        Limit: PAGE,
        Sort: selectReviewSort(state, productId),
        RatingFilter: selectProductReviewStarFilterValues(state, productId).join(','),
      }),
    );
  };

/** Repeats the requests that have failed. */
export const retryReviews =
  (productId: string): Load =>
  (dispatch, getState) => {
    const state = getState();
    const query = selectReviewsQuery(state, productId);
    // The stored query still has the order and ratings of the failed request, so the retry repeats
    // that choice. Without a query there is nothing to send.
    if (query && selectReviewsFailure(state, productId)) dispatch(getReviews(query));
    if (selectReviewsSummaryFailure(state, productId)) dispatch(getReviewsSummary(productId));
  };
