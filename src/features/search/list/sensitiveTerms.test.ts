/*
 * Checks that the fuzzy match ignores case and accepts "air", but rejects unrelated words and the
 * phrase "hunting rifle".
 */
import { expect, test } from 'vitest';
import { matchesSensitiveTerms } from './sensitiveTerms';

test.each([
  ['rifle', true],
  ['RIFLES', true],
  ['air', true],
  ['shoe', false],
  ['tent', false],
  ['hunting rifle', false],
])('"%s" is about firearms: %s', (query, expected) => {
  expect(matchesSensitiveTerms(query)).toBe(expected);
});
