/*
 * Sends the requests for product reviews: reading a page of them and their summary, voting,
 * flagging and submitting. Reads pass through `modelOf` together with the model class for the
 * answer, whereas the writes go through `answerOf`. Most paths are built by `under` from the
 * product id, but flagging and submitting take theirs from `API_PATHS`.
 */
import { apiUrl, HttpRequestUtility } from '@/api/http/request';
import { answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { ReviewDetailsModel, ReviewsSummaryModel } from './models';

/**
 * Everything except `productId` is sent as a query parameter under exactly these names, so their
 * capitals matter.
 */
export interface ReviewsQuery {
  productId: string;
  Offset: number;
  Limit: number;
  Sort?: string;
  /** Star ratings, joined with commas. Empty for all ratings. */
  RatingFilter?: string;
}

export interface ReviewKey {
  productId: string;
  id: number;
}

export interface ReviewerDetails {
  nickName: string;
  firstName: string;
  lastName: string;
  emailAddress: string;
}

export interface ReviewMediaToSend {
  photo: { caption: string; b64data: string }[];
  video: { caption: string; url: string }[];
}

interface ProductReviewFormDetails {
  title: string | null;
  text: string;
  rating: number;
  user: ReviewerDetails;
  media: ReviewMediaToSend;
}

export interface NewReview {
  productId: string;
  productReviewFormDetails: ProductReviewFormDetails;
}

/** In milliseconds. Uploading five photos can take long on a slow connection. */
const LONGEST_UPLOAD = 180_000;

/**
 * Joins the products path, the product id and the parts with slashes. The id and each part go
 * through `segment` first; the products path is used as it is.
 */
const under = (productId: string, ...parts: (string | number)[]) =>
  [API_PATHS.products, ...[productId, ...parts].map(segment)].join('/');

/**
 * Votes and flags carry all they need in the path, so they are posted without a body.
 */
const command = (path: string) => answerOf(HttpRequestUtility.post(apiUrl(path)));

export const ReviewsApi = {
  // Taking `productId` out of the rest keeps it in the path and out of the query.
  getReviews: ({ productId, ...query }: ReviewsQuery) =>
    modelOf(mobileApi.get(under(productId, API_PATHS.reviews), query), ReviewDetailsModel),

  getReviewsSummary: (productId: string) =>
    modelOf(mobileApi.get(under(productId, API_PATHS.reviewsSummary)), ReviewsSummaryModel),

  voteUpReview: ({ productId, id }: ReviewKey) =>
    command(under(productId, API_PATHS.reviews, id, API_PATHS.voteUp)),

  voteDownReview: ({ productId, id }: ReviewKey) =>
    command(under(productId, API_PATHS.reviews, id, API_PATHS.voteDown)),

  flagReview: (reviewId: number) => command(API_PATHS.flag(reviewId)),

  postProductReview: ({ productId, productReviewFormDetails }: NewReview) => {
    // Picks the five fields by name, so that extra properties on the form object don't reach the
    // request body.
    const { title, text, rating, user, media } = productReviewFormDetails;
    return answerOf(
      mobileApi.post(
        API_PATHS.submitReview(productId),
        { title, text, rating, user, media },
        { timeout: LONGEST_UPLOAD },
      ),
    );
  },
};
