/*
 * Checks where the marks fall, with none before a first reward or beyond 12,500 points.
 */
import { expect, test } from 'vitest';
import { rewardsBefore } from './rewardsBefore';

test.each([
  [2500, []],
  [5000, [0.5]],
  [12_500, [0.2, 0.4, 0.6, 0.8]],
  [15_000, []],
])('on the way to %i points, marks the rewards at %j of the bar', (goal, shares) => {
  expect(rewardsBefore(goal)).toEqual(shares);
});
