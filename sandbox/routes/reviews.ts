/*
 * Serves a product's reviews and takes votes, spam flags and new submissions. `reviewsOf` resolves
 * the product from the path and asks `opinions` for its reviews. Votes and spam removal edit those
 * objects and arrays in place, so they last only while `opinions` hands out the same ones. New
 * reviews go to `heldReviews` instead and don't show up in the lists served here.
 */
import { own } from '@/core/records/own';
import { catalogue } from '../catalogue/catalogue';
import { isAbout, opinions } from '../catalogue/opinions';
import { isAdvert, type Review } from '../catalogue/reviews';
import { bodyOf, listOf, nullable, number, object, shape, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { perWorld } from '../world';
import { productOf } from './products';

/**
 * The refusal in `create-review` spells this number out, so both must change together.
 */
const MOST_PHOTOS = 5;

interface HeldReview {
  productId: string;
  text: string;
  user: { emailAddress: string };
  media: { photo: object[] };
}

/** New reviews that wait for an editor's approval. */
export const heldReviews = perWorld((): HeldReview[] => []);

const reviewedProduct = (c: RequestContext) => productOf(c, c.req.param('product') ?? '');
const reviewsOf = (c: RequestContext) => opinions(c.var.world)(reviewedProduct(c)).reviews;

/**
 * `sorted` subtracts the results, so each reader has to return a number. The keys are the names
 * that clients may send before the colon in `Sort`.
 */
const SORTS: Partial<Record<string, (review: Review) => number>> = {
  dateCreated: ({ reviewedDate }) => Date.parse(reviewedDate),
  rating: ({ rating }) => rating,
  upVotes: ({ upVotes }) => upVotes,
};

function sorted(reviews: Review[], sort: string): Review[] {
  // Only "asc" sorts upwards; a missing or other direction sorts downwards. For "rating", ratings
  // 3 and 5 compare as -1 * (3 - 5) = 2, so the 5 comes first.
  const [name = '', direction] = sort.split(':');
  const field = own(SORTS, name) ?? refuse(400, `Unknown sort "${sort}"`);
  const sign = direction === 'asc' ? 1 : -1;
  // Sorting works in place, so a copy keeps the caller's array in its order.
  return [...reviews].sort((a, b) => sign * (field(a) - field(b)));
}

const vote = (count: (review: Review) => void) => (c: RequestContext) => {
  // Path parameters are text, so the numeric id is converted before the comparison.
  const review = reviewsOf(c).find(({ id }) => String(id) === c.req.param('review'));
  count(review ?? refuse(404, 'This review is gone.'));
  return c.json({});
};

/** Removes a flagged review if it is spam. */
function moderate(c: RequestContext, id: number) {
  // The flag route carries no product, so the product is derived from the review's id.
  const product = catalogue(c.var.world).products.find((one) => isAbout(one, id));
  const reviews = product ? opinions(c.var.world)(product).reviews : [];
  const at = reviews.findIndex((review) => review.id === id);
  // For an unknown id, `at` is -1 and the lookup gives undefined, which is refused here. Otherwise
  // `splice(-1, 1)` would remove the last review.
  const flagged = reviews[at] ?? refuse(404, 'This review is gone.');
  if (isAdvert(flagged)) reviews.splice(at, 1);
}

export const reviewRoutes = routes()
  .get('/products/:product/reviews', (c) => {
    const { Offset = '0', Limit = '10', Sort, RatingFilter = '' } = c.req.query();
    const [offset, limit, sort] = [Number(Offset), Number(Limit), Sort || 'dateCreated:desc'];
    // Splitting an empty filter gives one empty string, which `Number` would turn into 0 and so
    // hide every review. "4,5" becomes [4, 5], and no stars at all means no filter.
    const stars = RatingFilter.split(',').filter(Boolean).map(Number);
    const wanted = reviewsOf(c).filter(({ rating }) => !stars.length || stars.includes(rating));
    const reviews = sorted(wanted, sort).slice(offset, offset + limit);
    // `total` counts the reviews after the star filter but before paging, so clients can tell
    // whether more pages follow.
    return c.json(withMedia(c, { reviews, offset, limit, total: wanted.length, sort }));
  })
  .get('/products/:product/reviews-summary', (c) => {
    const reviews = reviewsOf(c);
    const ratingBreakdown: Record<string, number> = {};
    // Ratings of 5, 5 and 4 give { 4: 1, 5: 2 }. Stars that nobody gave have no key.
    for (const { rating } of reviews) ratingBreakdown[rating] = (ratingBreakdown[rating] ?? 0) + 1;
    return c.json({
      averageRating: reviews.length ? reviewedProduct(c).rating : 0,
      ratingBreakdown,
      ratings: reviews.length,
      reviews: reviews.length,
    });
  })
  .post(
    '/products/:product/reviews/:review/voteup',
    vote((review) => review.upVotes++),
  )
  .post(
    '/products/:product/reviews/:review/votedown',
    vote((review) => review.downVotes++),
  )
  .post('/products/:review/flag', (c) => {
    // The path parameter is a review id here. Text that isn't a number becomes NaN, which equals
    // no id and so ends in a 404.
    moderate(c, Number(c.req.param('review')));
    return c.json({});
  })
  .post('/products/:product/create-review', async (c) => {
    const { id: productId } = reviewedProduct(c);
    const review = await bodyOf(c, {
      title: nullable(text),
      text,
      rating: number,
      user: shape({ nickName: text, firstName: text, lastName: text, emailAddress: text }),
      media: shape({ photo: listOf(object), video: listOf(object) }),
    });
    if (review.rating < 1 || review.rating > 5) refuse(400, 'Please choose one to five stars.');
    if (!review.text.trim()) refuse(400, 'Please write a review.');
    if (review.media.photo.length > MOST_PHOTOS) refuse(400, 'Please add at most five photos.');
    const held = heldReviews(c.var.world);
    // One customer, known by email address, can have one held review per product.
    const isSecond = held.some(
      (one) => one.productId === productId && one.user.emailAddress === review.user.emailAddress,
    );
    if (isSecond) refuse(400, 'User already reviewed this product.');
    // The spread also keeps the title, rating and videos, which `HeldReview` doesn't declare.
    held.push({ ...review, productId });
    return c.json({ status: 'Waits for approval' }, 201);
  });
