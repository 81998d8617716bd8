/*
 * Tests the flow as a sequence of pure moves, without rendering the steps. A test starts with some
 * items, applies moves that stand for the shopper's answers, and checks the resulting place,
 * refund, lines or progress. Two products cover the two kinds of item: one with sizes, which can
 * be exchanged, and one without, which can only be replaced. The cases also pin down what going
 * back keeps and what it clears.
 */
import { describe, expect, test } from 'vitest';
import { ReturnItem } from '../models';
import {
  advance,
  chooseExchange,
  chooseWish,
  type Flow,
  goBack,
  groupsOf,
  linesOf,
  progressOf,
  refundOf,
  saveDetails,
  startFlow,
  summaryOf,
} from './flow';

/** A product with several sizes. */
const shoes = ReturnItem({
  partNumber: 'shoes-9',
  bean: 'shoes',
  quantity: 3,
  definingAttributes: [{ name: 'Size', value: '9' }],
  unitPrice: 83.33,
  unitTax: 0.01,
});
/**
 * In floating point 0.1 + 0.2 gives 0.30000000000000004, so price plus tax isn't exactly 0.30
 * unless it is rounded.
 */
const ball = ReturnItem({ partNumber: 'ball', quantity: 1, unitPrice: 0.1, unitTax: 0.2 });

type Move = (flow: Flow) => Flow;

/**
 * Answers the quantity step, after which the flow has one piece per unit. The comment is always
 * empty here; a test that needs one calls saveDetails itself.
 */
const details = (quantity: number, reason = 'other'): Move => {
  const given = { quantity, reason, note: '' };
  return (flow) => saveDetails(flow, given);
};
/**
 * Used at the return option step and also at the exchange step, where it stands for taking a
 * refund after all.
 */
const money: Move = (flow) => chooseWish(flow, 'RETURN');
const again: Move = (flow) => chooseWish(flow, 'REPLACEMENT');
const exchange: Move = (flow) => chooseWish(flow, 'EXCHANGE');
/**
 * Takes the sku first and returns the move, so that it fits into a list of moves.
 */
const take =
  (sku: string): Move =>
  (flow) =>
    chooseExchange(flow, sku);

/**
 * Applies the moves from left to right, each to the result of the one before, so a list must
 * follow the order in which the steps appear.
 */
const walk = (items: ReturnItem[], moves: Move[]): Flow =>
  moves.reduce((flow, move) => move(flow), startFlow(items));

/** The current step, item index and piece index. */
const placeOf = ({ step, itemIndex, pieceIndex }: Flow) => `${step} ${itemIndex}.${pieceIndex}`;

// The last column is the place after the moves, with indexes that count from 0. Once the last
// piece is answered the step becomes the summary but the indexes stay, so two refunded shoes end
// at "summary 0.1". An exchange passes through the product step before the address, and a
// replacement skips it.
test.each<[string, ReturnItem[], Move[], string]>([
  ['starts with the first item', [shoes, ball], [], 'quantity 0.0'],
  ['asks about each piece', [shoes], [details(2)], 'return option 0.0'],
  ['then asks about the next piece', [shoes], [details(2), money], 'return option 0.1'],
  ['then asks about the next item', [shoes, ball], [details(1), money], 'quantity 1.0'],
  ['ends with the summary', [shoes], [details(2), money, money], 'summary 0.1'],
  [
    'lets the shopper choose another variant',
    [shoes],
    [details(1), exchange],
    'exchange product 0.0',
  ],
  [
    'shows the address for an exchange',
    [shoes],
    [details(1), exchange, take('8')],
    'fulfillment method 0.0',
  ],
  [
    'shows the address at once for an identical replacement',
    [ball],
    [details(1), again],
    'fulfillment method 0.0',
  ],
  ['continues after an exchange', [ball, shoes], [details(1), again, advance], 'quantity 1.0'],
  [
    'allows a refund if no other variant is available',
    [shoes],
    [details(2), exchange, money],
    'return option 0.1',
  ],
  ['treats a quantity of 0 as one piece', [ball], [details(0), money], 'summary 0.0'],
])('%s', (_, items, moves, place) => {
  expect(placeOf(walk(items, moves))).toBe(place);
});

describe('going back', () => {
  // The last column lists the place after each single step back, not just the final one.
  test.each<[string, ReturnItem[], Move[], string[]]>([
    ['stays at the first item', [shoes], [], ['quantity 0.0']],
    [
      'goes through each refund',
      [shoes, ball],
      [details(2), money, money],
      ['return option 0.1', 'return option 0.0', 'quantity 0.0'],
    ],
    [
      'goes through the steps of an exchange',
      [shoes, ball],
      [details(1), exchange, take('8'), advance],
      ['fulfillment method 0.0', 'exchange product 0.0', 'return option 0.0', 'quantity 0.0'],
    ],
    [
      'goes through the steps of a replacement',
      [ball, shoes],
      [details(1), again, advance, details(1), money],
      ['return option 1.0', 'quantity 1.0', 'fulfillment method 0.0', 'return option 0.0'],
    ],
  ])('%s', (_, items, moves, places) => {
    // Each pass goes back once from the result of the previous pass, so a wrong place early in the
    // list fails there.
    let flow = walk(items, moves);
    for (const place of places) {
      flow = goBack(flow);
      expect(placeOf(flow)).toBe(place);
    }
  });

  // The exchange cancels the refund of 83.33 + 0.01. Going back from the address to the product
  // step removes the new variant, and the 83.34 are due again.
  test('removes a chosen exchange', () => {
    const flow = walk([shoes], [details(1), exchange, take('8')]);
    expect(refundOf(flow)).toBe(0);
    expect(refundOf(goBack(flow))).toBe(83.34);
  });

  test('to an earlier item clears the answers about it and all later pieces', () => {
    const flow = walk([shoes, ball], [details(2), money, money, details(1), money]);
    // Five steps back lead from the summary over "return option 1.0", "quantity 1.0", "return
    // option 0.1" and "return option 0.0" to "quantity 0.0". There the quantity is changed from 2
    // to 1.
    const back = [goBack, goBack, goBack, goBack, goBack];
    const changed = [...back, details(1)].reduce((at, move) => move(at), flow);
    expect(placeOf(changed)).toBe('return option 0.0');
    // The first item has one unanswered piece for the new quantity, and the second has none until
    // its own details are confirmed again.
    expect(changed.items.map(({ pieces }) => pieces)).toEqual([[{}], []]);
    // The details of the later item survive, so its form can start with the earlier answers.
    expect(changed.items[1]?.details).toEqual({ quantity: 1, reason: 'other', note: '' });
  });
});

// Neighbouring pieces with the same answer share a line, so three refunds become one line of 3. An
// exchange between two refunds keeps them apart and gives three lines. A replacement is sent as an
// EXCHANGE whose new sku is the item's own. Pieces of different items don't share a line.
test.each<
  [string, ReturnItem[], Move[], number, [type: string, newSku: string | null, n: number][]]
>([
  ['identical refunds', [shoes], [details(3), money, money, money], 250.02, [['RETURN', null, 3]]],
  [
    'an exchange at the end',
    [shoes],
    [details(3), money, money, exchange, take('8')],
    166.68,
    [
      ['RETURN', null, 2],
      ['EXCHANGE', '8', 1],
    ],
  ],
  [
    'an exchange between refunds',
    [shoes],
    [details(3), money, exchange, take('8'), advance, money],
    166.68,
    [
      ['RETURN', null, 1],
      ['EXCHANGE', '8', 1],
      ['RETURN', null, 1],
    ],
  ],
  [
    'exchanges for different sizes',
    [shoes],
    [details(2), exchange, take('8'), advance, exchange, take('10')],
    0,
    [
      ['EXCHANGE', '8', 1],
      ['EXCHANGE', '10', 1],
    ],
  ],
  ['an identical replacement', [ball], [details(1), again], 0, [['EXCHANGE', 'ball', 1]]],
  [
    'two items',
    [ball, shoes],
    [details(1), money, details(1), money],
    83.64,
    [
      ['RETURN', null, 1],
      ['RETURN', null, 1],
    ],
  ],
])('%s: calculates the refund and the lines of the return', (_, items, moves, refund, lines) => {
  const flow = walk(items, moves);
  // toBe compares exactly, so a floating point remainder in the sum, such as 3 times 83.34 for
  // 250.02, would fail the test.
  expect(refundOf(flow)).toBe(refund);
  expect(linesOf(flow).map(({ type, newSku, quantity }) => [type, newSku, quantity])).toEqual(
    lines,
  );
  // Groups and lines must correspond one to one.
  expect(groupsOf(flow)).toHaveLength(lines.length);
});

test('the summary adds a piece to the first row of the same kind', () => {
  // Four pieces are answered in turn: a refund, an exchange for size 8, which needs advance to get
  // past the address, and two more refunds.
  const moves = [details(4), money, exchange, take('8'), advance, money, money];
  const flow = walk([ReturnItem({ ...shoes, quantity: 4 })], moves);
  expect(summaryOf(flow).map(({ wish, quantity }) => [wish, quantity])).toEqual([
    ['RETURN', 2],
    ['EXCHANGE', 1],
    ['RETURN', 1],
  ]);
});

test('adds the reason and the comment to each line', () => {
  // A reason and a comment that differ from those of the details helper, to show that both reach
  // the line unchanged.
  const given = { quantity: 1, reason: 'too_small', note: 'Pinches' };
  const flow = walk([shoes], [(at) => saveDetails(at, given), money]);
  expect(linesOf(flow)).toEqual([
    {
      type: 'RETURN',
      sku: 'shoes-9',
      newSku: null,
      reasonCode: 'too_small',
      note: 'Pinches',
      quantity: 1,
      isDefective: false,
    },
  ]);
});

test('the progress bar advances with each item, the summary and the refund', () => {
  // One refunded ball puts the flow at the quantity step of the second of four items.
  const second = walk([ball, ball, ball, ball], [details(1), money]);
  expect(progressOf(second)).toBeCloseTo(0.3);
  // The spread changes nothing but the step, so the item index is still 1; the summary and the
  // refund have fixed values that don't depend on it.
  expect(progressOf({ ...second, step: 'summary' })).toBe(0.8);
  expect(progressOf({ ...second, step: 'refund' })).toBe(0.9);
});
