import type { AppDispatch } from '@/core/store/state';
import { getAlgoliaProducts } from '../state/operations';
import { clearAlgoliaQuery } from '../state/slice';
import { addRecentSearch } from './recentSearches';

/** Runs out when the shopper pauses typing. */
let pause: ReturnType<typeof setTimeout> | undefined;

export const dropTypedSearch = () => clearTimeout(pause);

/**
 * Searches for what is being typed, once the shopper has paused. That goes on when the shopper
 * leaves the search screen: the product list then shows what was typed last.
 */
export const searchAfterPause = (text: string, milliseconds: number) => (dispatch: AppDispatch) => {
  dropTypedSearch();
  if (!text.trim()) return;
  pause = setTimeout(() => {
    dispatch(addRecentSearch(text));
    dispatch(getAlgoliaProducts({ query: text }));
  }, milliseconds);
};

/** Searches for a text that was chosen, in place of the one being typed. */
export const searchAtOnce = (query: string) => (dispatch: AppDispatch) => {
  dropTypedSearch();
  return dispatch(getAlgoliaProducts({ query }));
};

export const clearSearch = () => (dispatch: AppDispatch) => {
  dropTypedSearch();
  dispatch(clearAlgoliaQuery());
};
