/*
 * Checks how a refund is split between payments and when the shopper may choose a card. Both
 * tables build their payments with the same helper.
 */
import { expect, test } from 'vitest';
import { AvailableItemsToReturnModel } from '../../models';
import { hasCardChoice, sharesOf } from './shares';

/**
 * Goes through the model, so the tests need to give just the method and the amount.
 */
const paymentsOf = (...payments: [paymentMethod: string, amount: number | null][]) =>
  AvailableItemsToReturnModel({
    payments: payments.map(([paymentMethod, amount]) => ({ paymentMethod, amount })),
  }).payments;

// The shares are expected in the order of the payments, not in the order they are filled. In the
// first case the Visa gets its 200 first, which leaves 49.99 for the gift card listed before it.
test.each<[string, Parameters<typeof paymentsOf>, number, number[]]>([
  [
    'refunds the rest to the gift card',
    [
      ['Gift Card', 60],
      ['Visa', 200],
    ],
    249.99,
    [49.99, 200],
  ],
  [
    'splits the refund between two cards',
    [
      ['Mastercard', 100],
      ['Visa', 437.03],
    ],
    537.03,
    [100, 437.03],
  ],
  [
    'refunds no more than is due',
    [
      ['Mastercard', 100],
      ['Visa', 437.03],
    ],
    171.76,
    [100, 71.76],
  ],
  [
    'never charges a gift card',
    [
      ['gift_certificate', 60],
      ['Visa', 90],
      ['Visa', 90],
    ],
    100,
    [0, 90, 10],
  ],
  [
    'refunds nothing to a payment of 0',
    [
      ['Visa', null],
      ['Visa', 90],
    ],
    90,
    [0, 90],
  ],
])('%s', (_, payments, refund, shares) => {
  // toEqual compares numbers exactly, so a remainder such as 171.76 - 100 must come out as 71.76
  // with no floating-point tail.
  expect(sharesOf(paymentsOf(...payments), refund).map(({ amount }) => amount)).toEqual(shares);
});

// The empty list needs its own case: it contains no gift card, yet there is no card to choose
// either.
test.each<[boolean, Parameters<typeof paymentsOf>]>([
  [
    true,
    [
      ['Visa', 20],
      ['Mastercard', 30],
    ],
  ],
  [
    false,
    [
      ['GIFT_CERTIFICATE', 20],
      ['Visa', 30],
    ],
  ],
  [false, []],
])('the shopper can choose between card and gift card: %s', (hasChoice, payments) => {
  expect(hasCardChoice(paymentsOf(...payments))).toBe(hasChoice);
});
