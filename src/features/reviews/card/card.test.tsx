/*
 * Tests voting, flagging and the text of a review card against the sandbox. `onServer` reads the
 * first review of one tent, and `draw` shows a card with that same id, so that taps act on a
 * review the sandbox holds. Awaiting `app.rest` lets running requests finish, so the counts can be
 * checked both before and after the answer.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { drawBlock } from '@/testing/productPage';
import { product } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { opinions } from '../../../../sandbox/catalogue/opinions';
import { ReviewModel } from '../models';
import { setTurnToInteraction } from '../votes/slice';
import { ProductReviewCard } from './ProductReviewCard';

const sandbox = testSandbox();

function onServer() {
  const tent = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const [review] = opinions(sandbox().world)(tent).reviews;
  return { productId: tent.id, id: review?.id ?? 0, upVotes: review?.upVotes ?? 0 };
}

/**
 * Fields that a test leaves out get the defaults of the model, so `draw({})` starts with both
 * counts at 0.
 */
function draw(fields: object) {
  const { productId, id } = onServer();
  const review = ReviewModel({ id, ...fields });
  return drawBlock(product({}, [], { id: productId }), <ProductReviewCard review={review} />);
}
const vote = (way: 'up' | 'down') => screen.getByLabelText(new RegExp(`^thumb ${way} review`));
const counts = () => [vote('up').textContent, vote('down').textContent];

test('counts two quick taps as one vote, and replaces it if the shopper votes the other way', async () => {
  const { upVotes } = onServer();
  const app = draw({ upVotes: 3, downVotes: 1 });
  fireEvent.click(vote('up'));
  // This tap and the next come while the first request is running, so both are ignored: 3 becomes
  // 4, and 1 stays.
  fireEvent.click(vote('up'));
  fireEvent.click(vote('down'));
  expect(counts()).toEqual(['4', '1']);
  await act(app.rest);
  // The up vote is recorded by now, so this tap does nothing. The next one moves the vote: 4
  // becomes 3, and 1 becomes 2.
  fireEvent.click(vote('up'));
  fireEvent.click(vote('down'));
  expect(counts()).toEqual(['3', '2']);
  await act(app.rest);
  expect(onServer().upVotes).toBe(upVotes + 1);
});

test('doesn’t show a negative count if the previous vote was lost', async () => {
  const app = draw({});
  act(() => {
    // The store now has an up vote that the card's count of 0 doesn't include. Taking it back
    // would give -1 without the lower limit.
    app.store.dispatch(setTurnToInteraction({ id: onServer().id, action: 'upVote' }));
  });
  fireEvent.click(vote('down'));
  await act(app.rest);
  expect(counts()).toEqual(['0', '1']);
});

test('shows an error when reporting a review fails, and doesn’t try again', async () => {
  sandbox().trouble({ path: '/v5/products/*/flag', status: 500 });
  const app = draw({});
  fireEvent.click(screen.getByText('Flag'));
  fireEvent.click(screen.getByText('Flag'));
  await act(app.rest);
  expect(app.started).toEqual(['flagReview']);
  expect(selectToast(app.store.getState())?.message).toBe('Error flagging review');
  expect(screen.getByText('Flagged')).toBeTruthy();
});

/**
 * This is late evening on March 5 at four hours behind UTC, but already 02:00 on March 6 in UTC,
 * which is the day the test expects.
 */
const purchaseDate = '2024-03-05T22:00:00-04:00';

// The "00" in the expected texts is the two vote counts, both zero.
test.each([
  [{ nickName: 'Ana' }, 'Ana00Flag'],
  [{ purchaseDate }, 'VERIFIED PURCHASEPurchased Mar 6, 202400Flag'],
  [{ title: 'Dry', reviewedDate: '2024-04-01' }, 'DryReviewed Apr 1, 202400Flag'],
  [{ syndication: { sourceName: 'Maker' } }, '00FlagOriginally posted at'],
  [{ syndication: { logoUrl: 'https://maker.example/logo' } }, '00Flag'],
])('shows %o as “%s”', (fields, text) => {
  expect(draw(fields).text()).toContain(text);
  expect(screen.queryAllByLabelText(/^(Photo|Video)/)).toEqual([]);
});
