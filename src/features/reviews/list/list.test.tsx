/*
 * Drives the review screen against the sandbox server, from button presses to the rendered result.
 * Each test starts with a new app for the same product, calls `open` and then presses buttons by
 * their text or label. Failures are set up with `trouble` before the request that they should hit,
 * and `act(app.rest)` lets requests and renders settle before anything is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { selectReviewsArray } from '../selectors';
import { ProductReviewScreen } from './ProductReviewScreen';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
let productId: string;

beforeEach(() => {
  app = testApp();
  productId = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent').id;
});

async function open() {
  drawScreens(app.store, { [ExploreStackScreens.REVIEWS]: ProductReviewScreen }, { productId });
  await act(app.rest);
}
/**
 * `getByText` throws unless exactly one element matches, so this can't be used for "Filter" while
 * the sheet is open and has a button with the same text.
 */
async function press(name: string) {
  fireEvent.click(screen.getByText(name));
  await act(app.rest);
}
/** The product's rating, followed by those of the reviews. */
const stars = () =>
  screen
    .queryAllByLabelText(/out of 5 stars/)
    .map((one) => Number.parseFloat(one.getAttribute('aria-label') ?? ''));

test('only shows reviews with the selected ratings', async () => {
  await open();
  await press('Filter');
  fireEvent.click(await screen.findByLabelText(/^5 Star/));
  fireEvent.click(screen.getByLabelText(/^4 Star/));
  fireEvent.click(screen.getByLabelText(/^3 Star/));
  // The second press unticks the 5, which leaves 4 and 3.
  fireEvent.click(screen.getByLabelText(/^5 Star/));
  // The sheet's button comes after the one in the list that opened it, so the last match is the
  // one that applies the ticks.
  fireEvent.click(screen.getAllByRole('button', { name: 'Filter' }).at(-1) as HTMLElement);
  await act(app.rest);
  expect(screen.getAllByText('Filter')[0]?.previousSibling?.textContent).toBe('2');
  // Entry 0 is the product's own rating, so the slice covers the first three reviews.
  expect(stars().slice(1, 4)).not.toContain(5);
});

// The last column is 1 if reviews should still be visible, which is so only when just the summary
// fails.
test.each([
  ['reviews', 'reviews', 0],
  ['summary', 'reviews-summary', 1],
  ['reviews and their summary', 'reviews*', 0],
])(
  'shows an error, not a product without reviews, when the %s can’t be loaded',
  async (_, path, shown) => {
    // The wildcard matches both requests, so it takes two failures to stop them both.
    // `clearTrouble` removes any that are left before the retry.
    sandbox().trouble({ path: `/v5/products/${productId}/${path}`, status: 500, times: 2 });
    await open();
    expect(screen.queryByText('0.0 / 5.0')).toBeNull();
    expect(screen.queryAllByLabelText(/^thumb up review/).length > 0).toBe(shown > 0);
    sandbox().clearTrouble();
    await press('Try Again');
    expect(screen.queryByText('Try Again')).toBeNull();
    expect(screen.getByText(/^\d\.\d \/ 5\.0$/)).toBeTruthy();
    expect(stars().length).toBeGreaterThan(1);
  },
);

test('can still filter reviews by rating when the summary can’t be loaded', async () => {
  sandbox().trouble({ path: `/v5/products/${productId}/reviews-summary`, status: 500 });
  await open();
  await press('Filter');
  fireEvent.click(await screen.findByLabelText(/^4 Star/));
  // Unknown counts must not turn into zeros, since a count of 0 would disable the row.
  expect(screen.queryByText('(0)')).toBeNull();
  fireEvent.click(screen.getAllByRole('button', { name: 'Filter' }).at(-1) as HTMLElement);
  await act(app.rest);
  expect(new Set(stars())).toEqual(new Set([4]));
});

test('can load the next page again after an empty response', async () => {
  await open();
  const count = () => selectReviewsArray(app.store.getState(), productId).length;
  sandbox().trouble({ path: `/v5/products/${productId}/reviews`, empty: true });
  await press('Show more reviews');
  // The empty response adds nothing to the first page of 24. The retry then brings the second
  // page, which makes 48.
  expect(count()).toBe(24);
  await press('Try Again');
  expect(count()).toBe(48);
});
