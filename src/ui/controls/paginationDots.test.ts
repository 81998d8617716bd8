/*
 * Draws the whole strip as text, one sign per dot, and compares it and the strip's offset with the
 * expected values.
 */
import { expect, test } from 'vitest';
import { DotTypes, getDotStyle, stripOffset } from './paginationDots';

const { ACTIVE, INACTIVE, MEDIUM, SMALL, EMPTY } = DotTypes;
/**
 * Looked up by identity: `getDotStyle` must return these very objects, not copies of them.
 */
const SIGNS = new Map([
  [ACTIVE, '●'],
  [INACTIVE, 'O'],
  [MEDIUM, 'o'],
  [SMALL, '.'],
  [EMPTY, ' '],
]);

test.each([
  [4, 2, 'OO●O', 0],
  [10, 0, '●OOo.     ', 0],
  [10, 2, 'OO●o.     ', 0],
  [10, 3, 'oOO●o.    ', 9],
  [10, 6, '...oOO●o..', 36],
  [5, 4, '.oOO●', 18],
])('the dots for %i pages with page %i active are %s', (maxPage, curPage, expected, offset) => {
  const dots = Array.from({ length: maxPage }, (_, idx) => getDotStyle({ idx, curPage, maxPage }));
  expect(dots.map((style) => SIGNS.get(style)).join('')).toBe(expected);
  expect(stripOffset(curPage)).toBe(offset);
});
