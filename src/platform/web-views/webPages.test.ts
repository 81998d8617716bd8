/*
 * Covers where links lead, on which origins a script runs, and which presses a text reports. The
 * scripts are strings, so the tests turn them into functions and pass in the globals that they
 * expect.
 */
import { expect, it } from 'vitest';
import { destinationOf, onlyOn, TELL_HEIGHT_AND_LINKS } from './webPages';

const ORIGINS = ['https://api.quorvel.test'];

// An origin matches as a whole: another scheme, another port or a longer host fails, and what
// stands before an `@` is only a user name.
it.each([
  ['https://api.quorvel.test/v5/chat?a=1', 'inside'],
  ['http://api.quorvel.test/v5/chat', 'elsewhere'],
  ['https://api.quorvel.test.evil.test/', 'elsewhere'],
  ['https://api.quorvel.test@evil.test/', 'elsewhere'],
  ['https://api.quorvel.test:8443/', 'elsewhere'],
  ['tel:8005550100', 'elsewhere'],
  ['javascript:alert(1)', 'nowhere'],
  ['file:///data/data/com.quorvel.shop/databases', 'nowhere'],
  ['intent://scan/#Intent;scheme=zxing;end', 'nowhere'],
  ['data:text/html,hi', 'nowhere'],
  ['not an address', 'nowhere'],
])('a link to %s leads %s', (address, destination) => {
  expect(destinationOf(address, ORIGINS)).toBe(destination);
});

it.each([
  ['https://api.quorvel.test', 1],
  ['https://evil.test', 0],
])('on %s, a script for our own page runs %i times', (origin, times) => {
  const page = { origin, runs: 0 };
  // The closing brace must stand on a new line, or the comment would swallow it.
  new Function('self', onlyOn(ORIGINS, 'self.runs += 1; // the last line is a comment'))(page);
  expect(page.runs).toBe(times);
});

it('reports links that are pressed, and nothing else that opens a page', () => {
  document.documentElement.innerHTML =
    '<meta http-equiv="refresh" content="0;url=https://evil.test/"><a href="#terms">Terms</a><a href="https://quorvel.test/returns"><b>Returns</b></a>';
  const told: object[] = [];
  const postMessage = (message: string) => told.push(JSON.parse(message));
  new Function('ReactNativeWebView', TELL_HEIGHT_AND_LINKS)({ postMessage });
  document.querySelector('a')?.click();
  // The click lands on `b`, and the link is found among its ancestors.
  document.querySelector('b')?.click();
  expect(told).toEqual([{ link: 'https://quorvel.test/returns' }]);
});
