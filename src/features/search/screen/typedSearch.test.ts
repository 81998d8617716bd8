/*
 * Tests the timing of searches without drawing a screen, and also the list of recent searches and
 * the recognition of sneaker calendar names. Fake timers let a test stop one millisecond before
 * the pause ends. As requests stay unfinished, the query of the open request tells what was
 * searched for last.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { selectSearch } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { addRecentSearch, recentSearchesReducer, selectRecentSearches } from './recentSearches';
import { fuzzySneakerReleaseSearch, productListFuzzySearch } from './sneakerSearch';
import { searchAfterPause, searchAtOnce, searchTyped } from './typedSearch';

// Requests are never answered here.

const PAUSE = 1100;
let app: ReturnType<typeof testStore>;

beforeEach(() => {
  // Has to come before any typing, so that the pause is set on the fake clock.
  vi.useFakeTimers();
  app = testStore({
    categoryDetails: categoryDetailsReducer,
    recentSearches: recentSearchesReducer,
    searchProducts: searchProductsReducer,
  });
});
afterEach(() => {
  vi.useRealTimers();
});

const type = (text: string) => app.store.dispatch(searchAfterPause(text, PAUSE));
const searched = () => app.select(selectSearch).unfinishedRequest?.query;

test('searches when the shopper stops typing', () => {
  for (const text of ['r', 'ru', 'run']) {
    type(text);
    // Stops just short of the pause, and the next text restarts it. After three texts 3297
    // milliseconds have passed, yet no single pause has ended.
    vi.advanceTimersByTime(PAUSE - 1);
  }
  expect(searched()).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(searched()).toBe('run');

  type('running shoes');
  vi.advanceTimersByTime(PAUSE);
  expect(searched()).toBe('running shoes');
  // A blank text starts no timer, so it is neither searched for nor remembered.
  type('   ');
  vi.advanceTimersByTime(PAUSE);
  expect(app.select(selectRecentSearches)).toEqual(['running shoes', 'run']);
});

test('searches at once when the shopper submits the text, and only once', () => {
  type('tent');
  app.store.dispatch(searchTyped());
  expect(searched()).toBe('tent');
  app.store.dispatch(searchAtOnce('kayaks'));
  // Submitting doesn't stop the timer of "tent", which still fires here. It finds no typed text
  // left, so "kayaks" remains the last search.
  vi.advanceTimersByTime(PAUSE);
  app.store.dispatch(searchTyped());
  expect(searched()).toBe('kayaks');
});

test('replaces the typed text with a suggestion that the shopper chooses', () => {
  type('ten');
  app.store.dispatch(searchAtOnce('kayaks'));
  vi.advanceTimersByTime(PAUSE);
  expect(searched()).toBe('kayaks');
});

test('keeps the last five searches without duplicates', () => {
  // "Shoes" and "shoes" differ, so six distinct texts are added. The second "a" moves to the
  // front, and "d" then pushes out "Shoes", the oldest.
  for (const text of ['Shoes', 'a', 'b', 'shoes', 'c', 'a', 'd']) {
    app.store.dispatch(addRecentSearch(text));
  }
  expect(app.select(selectRecentSearches)).toEqual(['d', 'a', 'c', 'shoes', 'b']);
});

test.each([
  ['Sneaker calendar', true],
  ['shoe calendar', true],
  ['release calendar', true],
  ['sneeker release calendar', true],
  ['shoes', false],
  ['sneakers', false],
  ['boots', false],
])('"%s" opens the sneaker calendar: %s', (search, leads) => {
  // A text that means plain sneakers or shoes is ruled out before the calendar names are compared.
  expect(!productListFuzzySearch(search) && fuzzySneakerReleaseSearch(search)).toBe(leads);
});
