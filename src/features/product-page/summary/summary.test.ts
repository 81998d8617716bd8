import { expect, test } from 'vitest';
import { PAGE_AT_TOP, scrolledTo } from './summaryBar';

test.each([
  ['past the top', [200, 401], true],
  ['just to the edge', [200, 400], false],
  ['back up near the top', [500, 499], false],
  ['back up further down', [751, 750], true],
  ['up and down again', [500, 499, 500], true],
  ['to the same place', [500, 500], true],
])('after scrolling %s (%j) the summary bar is shown: %s', (_, offsets, isShown) => {
  const end = offsets.reduce((last, offset) => scrolledTo(offset, last, 800), PAGE_AT_TOP);
  expect(end.isSummaryShown).toBe(isShown);
});
