/*
 * Checks the requests, selectors and votes through the store and a sandbox server, without any
 * screens. Tests load the tent's reviews with `open`, dispatch thunks and wait for `app.rest()`
 * before they read the selectors. `trouble` changes how matching requests are answered. Its
 * promise is awaited where one request must be under way before the next is sent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { changeShopper } from '@/core/store/shopperChange';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import {
  filterReviews,
  loadNextPage,
  loadReviews,
  retryReviews,
  sortReviews,
} from './list/requests';
import { ReviewsSummaryModel } from './models';
import { flagReview, getReviewsSummary, voteDownReview, voteUpReview } from './operations';
import {
  selectHasNextPage,
  selectProductReviewStarFilterValues,
  selectReviewSort,
  selectReviewsArray,
  selectReviewsBreakdown,
  selectReviewsFailure,
} from './selectors';
import { selectHasTakenAction } from './votes/slice';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
let tent: string;

beforeEach(() => {
  app = testApp();
  tent = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent').id;
});

/**
 * Applies a selector to the state of this moment, so it has to be called again after each
 * dispatch.
 */
const read = <T>(selector: (state: ReturnType<typeof app.store.getState>, id: string) => T) =>
  selector(app.store.getState(), tent);
const stars = () => [...new Set(read(selectReviewsArray).map(({ rating }) => rating))];
const path = () => `/v5/products/${tent}/reviews`;

async function open() {
  app.store.dispatch(loadReviews(tent));
  await app.rest();
}

test('loads each page once, with the order and ratings that were chosen last', async () => {
  await open();
  expect(read(selectReviewsArray)).toHaveLength(24);
  // Both are sent before a response can arrive, so the filter has to take the new order from the
  // stored query, not from the loaded page.
  app.store.dispatch(sortReviews(tent, 'upVotes:desc'));
  app.store.dispatch(filterReviews(tent, ['5', '4']));
  await app.rest();
  while (read(selectHasNextPage)) {
    app.store.dispatch(loadNextPage(tent));
    // This call must not send anything. A page that is loaded twice would show up as duplicate ids
    // below.
    app.store.dispatch(loadNextPage(tent));
    await app.rest();
  }
  const ids = read(selectReviewsArray).map(({ id }) => id);
  expect(ids.length).toBeGreaterThan(24);
  expect(new Set(ids).size).toBe(ids.length);
  expect(stars().sort()).toEqual([4, 5]);
  const votes = read(selectReviewsArray).map(({ upVotes }) => upVotes);
  // The sorted copy is equal only if the votes never rise from one review to the next, also where
  // two pages meet.
  expect(votes).toEqual([...votes].sort((a, b) => b - a));
});

test.each([
  ['arrives late', { overtaken: true }],
  ['fails late', { status: 500, delay: 200 }],
])('shows the last choice even if the response to an earlier one %s', async (_, trouble) => {
  await open();
  // Resolves once the request for 5 is under way, so the choice of 4 is made while the earlier one
  // is still open.
  const hasArrived = sandbox().trouble({ path: path(), ...trouble });
  app.store.dispatch(filterReviews(tent, ['5']));
  await hasArrived;
  app.store.dispatch(filterReviews(tent, ['4']));
  await app.rest();
  expect([read(selectReviewsFailure), stars()]).toEqual(['', [4]]);
});

test('shows an error, not the results of an earlier choice, when the last one fails', async () => {
  await open();
  const hasArrived = sandbox().trouble({ path: path(), delay: 200 });
  app.store.dispatch(filterReviews(tent, ['5']));
  await hasArrived;
  // Set up after the first request has arrived, so that the failure hits the second one.
  sandbox().trouble({ path: path(), status: 500 });
  app.store.dispatch(filterReviews(tent, ['4']));
  await app.rest();
  expect(read(selectReviewsFailure)).not.toBe('');
});

test('ignores the next page of an earlier choice, and loads that of the current one', async () => {
  await open();
  const hasArrived = sandbox().trouble({ path: path(), delay: 300 });
  app.store.dispatch(loadNextPage(tent));
  await hasArrived;
  app.store.dispatch(filterReviews(tent, ['5']));
  await expect.poll(() => read(selectReviewsArray).length).toBe(24);
  app.store.dispatch(loadNextPage(tent));
  await app.rest();
  // Two pages of 24, all rated 5. The delayed page belongs to the unfiltered list and must not be
  // added.
  expect([read(selectReviewsArray).length, stars()]).toEqual([48, [5]]);
});

test('shows an error, not the previous list, after an empty response', async () => {
  await open();
  sandbox().trouble({ path: path(), empty: true });
  app.store.dispatch(filterReviews(tent, ['4']));
  await app.rest();
  expect(read(selectReviewsFailure)).not.toBe('');
  // The unfiltered reviews must be gone, or they would pass for the result of the filter. The
  // retry then brings the reviews rated 4 from the stored query.
  expect(stars()).toEqual([]);
  app.store.dispatch(retryReviews(tent));
  await app.rest();
  expect([read(selectReviewsFailure), stars()]).toEqual(['', [4]]);
});

test('repeats the choice that couldn’t be loaded', async () => {
  await open();
  app.store.dispatch(filterReviews(tent, ['5']));
  await app.rest();
  sandbox().trouble({ path: path(), status: 500 });
  app.store.dispatch(sortReviews(tent, 'rating:asc'));
  await app.rest();
  expect(read(selectReviewsFailure)).not.toBe('');
  app.store.dispatch(retryReviews(tent));
  await app.rest();
  // The failed order was kept in the query together with the earlier filter, so the retry brings
  // back both.
  expect([read(selectReviewsFailure), read(selectReviewSort)]).toEqual(['', 'rating:asc']);
  expect([read(selectProductReviewStarFilterValues), stars()]).toEqual([['5'], [5]]);
});

test('shows the reviews from the last visit if they can’t be reloaded', async () => {
  await open();
  // Two failures cover the page and the summary that `open` requests. The 24 reviews from before
  // remain, and as long as there are reviews no error is shown.
  sandbox().trouble({ path: `${path()}*`, status: 500, times: 2 });
  await open();
  expect([read(selectReviewsFailure), read(selectReviewsArray).length]).toEqual(['', 24]);
});

test('filters each product separately, and clears the filter on the next visit', async () => {
  await open();
  app.store.dispatch(filterReviews(tent, ['5']));
  await app.rest();
  // Each product has its own query, so loading another one leaves the tent's filter alone. Only
  // loading the tent again clears it.
  app.store.dispatch(loadReviews('other'));
  expect(selectProductReviewStarFilterValues(app.store.getState(), 'other')).toEqual([]);
  expect(read(selectProductReviewStarFilterValues)).toEqual(['5']);
  await open();
  expect(read(selectProductReviewStarFilterValues)).toEqual([]);
});

test.each([
  ['accepted', {}],
  ['refused', { status: 500, times: 9 }],
  ['lost', { drop: 'answer' as const, times: 9 }],
])('remembers a vote or report that was %s', async (_, trouble) => {
  await open();
  const id = read(selectReviewsArray)[0]?.id ?? 0;
  const taken = () =>
    (['upVote', 'downVote', 'flag'] as const).filter((action) =>
      selectHasTakenAction(app.store.getState(), { id, action }),
    );
  // Nine is more than the three requests below, which leaves room for repeated attempts.
  sandbox().trouble({ path: '/v5/products/*', method: 'POST', ...trouble });
  await app.store.dispatch(voteUpReview({ productId: tent, id }));
  expect(taken()).toEqual(['upVote']);
  await app.store.dispatch(flagReview({ payload: id }));
  await app.store.dispatch(voteDownReview({ productId: tent, id }));
  // The down vote has replaced the up vote, while the report stands beside it. This holds even if
  // the server refused or its answer was lost.
  expect(taken()).toEqual(['downVote', 'flag']);
});

test('doesn’t send a vote again that is still in flight', async () => {
  await open();
  const { id = 0, upVotes = 0 } = read(selectReviewsArray)[0] ?? {};
  app.store.dispatch(voteUpReview({ productId: tent, id }));
  app.store.dispatch(voteUpReview({ productId: tent, id }));
  await app.rest();
  // Loads the reviews again, so that the count comes from the server: one more vote, not two.
  await open();
  expect(read(selectReviewsArray)[0]?.upVotes).toBe(upVotes + 1);
});

test('skips the callbacks of a report if another shopper has signed in', async () => {
  await open();
  const id = read(selectReviewsArray)[0]?.id ?? 0;
  sandbox().trouble({ path: '/v5/products/*/flag', status: 401 });
  const onError = vi.fn();
  app.store.dispatch(flagReview({ payload: id, onError }));
  // The shopper changes while the report is in flight. Its failure must not reach the callback,
  // and the new shopper must not appear to have reported the review.
  changeShopper();
  await app.rest();
  expect(onError).not.toHaveBeenCalled();
  expect(selectHasTakenAction(app.store.getState(), { id, action: 'flag' })).toBe(false);
});

// Widths are shares of `ratings`, so 5 of 8 gives 62.5%. A count of 0 comes back as null, just
// like a missing one, and a total of 0 gives 0% for each row.
test.each([
  [8, { 5: 5, 4: 3 }, ['5 62.5%', '3 37.5%', 'null 0%', 'null 0%', 'null 0%']],
  [8, { 5: 1, 1: 7, 2: 0 }, ['1 12.5%', 'null 0%', 'null 0%', 'null 0%', '7 87.5%']],
  [0, { 5: 5 }, ['5 0%', 'null 0%', 'null 0%', 'null 0%', 'null 0%']],
])('with %s ratings, %o, returns the rows %o', (ratings, ratingBreakdown, rows) => {
  const summary = ReviewsSummaryModel({ ratings, ratingBreakdown });
  // Puts the summary into the store without a request. The third argument is the one the operation
  // was called with, here the product's id.
  app.store.dispatch(getReviewsSummary.fulfilled(summary, '', tent, {}));
  expect(read(selectReviewsBreakdown).map(({ count, width }) => `${count} ${width}`)).toEqual(rows);
});
