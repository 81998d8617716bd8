import { expect, test } from 'vitest';
import { matchesSensitiveTerms } from './sensitiveTerms';

test.each([
  ['rifle', true],
  ['RIFLES', true],
  ['air', true],
  ['shoe', false],
  ['tent', false],
  ['hunting rifle', false],
])('%s concerns firearms: %s', (query, expected) => {
  expect(matchesSensitiveTerms(query)).toBe(expected);
});
