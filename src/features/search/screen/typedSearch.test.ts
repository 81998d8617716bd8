import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { searchProductsReducer } from '../state/slice';
import { addRecentSearch, recentSearchesReducer, selectRecentSearches } from './recentSearches';
import { fuzzySneakerReleaseSearch, productListFuzzySearch } from './sneakerSearch';
import { searchAfterPause, searchAtOnce, searchTyped } from './typedSearch';

// Nobody answers the requests.

const PAUSE = 1100;
let app: ReturnType<typeof testStore>;

beforeEach(() => {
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
const searched = () => app.store.getState().searchProducts.asked?.query;

test('searches once the shopper pauses', () => {
  for (const text of ['r', 'ru', 'run']) {
    type(text);
    vi.advanceTimersByTime(PAUSE - 1);
  }
  expect(searched()).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(searched()).toBe('run');

  type('running shoes');
  vi.advanceTimersByTime(PAUSE);
  expect(searched()).toBe('running shoes');
  type('   ');
  vi.advanceTimersByTime(PAUSE);
  expect(app.select(selectRecentSearches)).toEqual(['running shoes', 'run']);
});

test('who asks for the products need not wait for the pause, and searches once', () => {
  type('tent');
  app.store.dispatch(searchTyped());
  expect(searched()).toBe('tent');
  app.store.dispatch(searchAtOnce('kayaks'));
  vi.advanceTimersByTime(PAUSE);
  app.store.dispatch(searchTyped());
  expect(searched()).toBe('kayaks');
});

test('a text that is chosen replaces the one being typed', () => {
  type('ten');
  app.store.dispatch(searchAtOnce('kayaks'));
  vi.advanceTimersByTime(PAUSE);
  expect(searched()).toBe('kayaks');
});

test('keeps the last five searches, each once', () => {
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
])('"%s" leads to the sneaker calendar: %s', (search, leads) => {
  expect(!productListFuzzySearch(search) && fuzzySneakerReleaseSearch(search)).toBe(leads);
});
