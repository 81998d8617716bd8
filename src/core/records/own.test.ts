/*
 * Checks that a lookup finds only a table's own keys, while inherited names and an undefined key
 * give undefined.
 */
import { expect, test } from 'vitest';
import { own } from './own';

test.each([
  ['tent', 2],
  ['hat', undefined],
  ['constructor', undefined],
  ['toString', undefined],
  ['__proto__', undefined],
  [undefined, undefined],
])('own({ tent: 2 }, %j) returns %j', (key, value) => {
  expect(own({ tent: 2 }, key)).toBe(value);
});
