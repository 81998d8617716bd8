import {
  dictionary,
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

/** The site where a review was first posted. */
export const SyndicationReviewModel = record({ sourceName: '', siteURL: '', logoUrl: '' });
export type SyndicationReviewModel = RecordOf<typeof SyndicationReviewModel>;

const ReviewMediaModel = record({
  photo: list(record({ normalUrl: '', caption: '' })),
  video: list(record({ url: '', caption: '' })),
});

export const ReviewModel = record({
  id: 0,
  rating: 0,
  title: '',
  text: '',
  upVotes: 0,
  downVotes: 0,
  syndication: nested(SyndicationReviewModel),
  reviewedDate: nullable(text),
  /** Set if the reviewer has bought the product. */
  purchaseDate: nullable(text),
  nickName: '',
  media: nested(ReviewMediaModel),
});
export type ReviewModel = RecordOf<typeof ReviewModel>;

/** One page of a product's reviews. */
export const ReviewDetailsModel = record({
  reviews: list(ReviewModel),
  offset: 0,
  limit: 0,
  /** The number of all matching reviews. */
  total: 0,
  sort: '',
});
export type ReviewDetailsModel = RecordOf<typeof ReviewDetailsModel>;

export const ReviewsSummaryModel = record({
  averageRating: 0,
  /** The number of reviews by rating, "1" to "5". Ratings without reviews can be missing. */
  ratingBreakdown: dictionary(number),
  ratings: 0,
  reviews: 0,
});
export type ReviewsSummaryModel = RecordOf<typeof ReviewsSummaryModel>;
