/*
 * Wraps the calls to the reviews API in operations for the store. The ones that load data are
 * `shared`, while votes and reports run with `once`, so a vote that is still in flight isn't sent
 * again. Votes and reports also pass through `rememberAction`, which gets the running call, the
 * review's id and the name of the action.
 */
import { submitOnce } from '@/api/http/submitOnce';
import { reasonOf } from '@/core/errors/reason';
import { notify, operation, type Request } from '@/core/store/operation';
import { type NewReview, type ReviewKey, ReviewsApi, type ReviewsQuery } from './api';
import { rememberAction } from './votes/rememberAction';

/** Loads the first page. */
export const getReviews = operation(
  'reviews',
  (query: ReviewsQuery) => ReviewsApi.getReviews(query),
  { shared: true },
);

/** Loads the next page. */
export const paginateReviews = operation(
  'paginateReviews',
  (query: ReviewsQuery) => ReviewsApi.getReviews(query),
  { shared: true },
);

export const getReviewsSummary = operation(
  'reviewsSummary',
  (productId: string) => ReviewsApi.getReviewsSummary(productId),
  { shared: true },
);

export const voteUpReview = operation(
  'voteUpReview',
  (review: ReviewKey, tools) =>
    rememberAction(ReviewsApi.voteUpReview(review), review.id, 'upVote', tools),
  { once: true },
);

export const voteDownReview = operation(
  'voteDownReview',
  (review: ReviewKey, tools) =>
    rememberAction(ReviewsApi.voteDownReview(review), review.id, 'downVote', tools),
  { once: true },
);

export const flagReview = operation(
  'flagReview',
  async ({ payload: id, onSuccess, onError }: Request<number>, tools) => {
    const result = await rememberAction(ReviewsApi.flagReview(id), id, 'flag', tools);
    // Neither callback runs after another shopper has signed in. The result is returned in any
    // case, so the operation still settles.
    if (!tools.hasLeft()) notify(result.error ? onError : onSuccess);
    return result;
  },
  { once: true },
);

export const postProductReview = operation(
  'postProductReview',
  async (
    { payload, onSuccess, onError }: Request<NewReview, [], [reason: string]>,
    { getState, hasLeft },
  ) => {
    // Must be read before the request: the value is compared with the one after the `await` to
    // find out whether another shopper has taken over.
    const { replacedShoppers } = getState().auth;
    // The last argument recognizes a refusal because the product was already reviewed. It looks
    // for a phrase in the text, so it depends on that wording.
    const result = await submitOnce(
      payload,
      () => ReviewsApi.postProductReview(payload),
      (refusal) => refusal.includes('already reviewed'),
    );
    const { error } = result;
    // After a lost session, the draft is still there and could be sent again. So `onSuccess` is only
    // skipped if another shopper has taken over.
    if (!error && getState().auth.replacedShoppers === replacedShoppers) notify(onSuccess);
    if (error && !hasLeft()) notify(onError, reasonOf(error));
    return result;
  },
);
