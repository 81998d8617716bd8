import { expect, test } from 'vitest';
import { haversineDistance } from './distance';

test('returns distances in miles, but at least one', () => {
  expect(haversineDistance(44.98, -93.27, 44.98, -93.27)).toBe(1);
  // One degree of latitude.
  expect(haversineDistance(44, -93, 45, -93)).toBeCloseTo(69.09, 1);
  // From Minneapolis to Chicago.
  expect(haversineDistance(44.978, -93.265, 41.878, -87.63)).toBeCloseTo(355, 0);
});
