import type { AppDispatch } from '@/core/store/state';
import { getAlgoliaProducts } from '../state/operations';
import { clearAlgoliaQuery } from '../state/slice';
import { addRecentSearch } from './recentSearches';

interface TypedSearch {
  start: () => void;
  /** Runs out when the shopper pauses. */
  pause: ReturnType<typeof setTimeout>;
}

/** The search for what is being typed, until it starts. */
let typed: TypedSearch | undefined;

export function dropTypedSearch(): void {
  clearTimeout(typed?.pause);
  typed = undefined;
}

/**
 * Searches for what is being typed, once the shopper has paused. That goes on when the shopper
 * leaves the search screen: the product list then shows what was typed last.
 */
export const searchAfterPause = (text: string, milliseconds: number) => (dispatch: AppDispatch) => {
  dropTypedSearch();
  if (!text.trim()) return;
  const start = () => {
    dropTypedSearch();
    dispatch(addRecentSearch(text));
    dispatch(getAlgoliaProducts({ query: text }));
  };
  typed = { start, pause: setTimeout(start, milliseconds) };
};

/** A shopper who asks for the products has ended typing. */
export const endTyping = () => typed?.start();

/** Searches for a text that was chosen, in place of the one being typed. */
export const searchAtOnce = (query: string) => (dispatch: AppDispatch) => {
  dropTypedSearch();
  return dispatch(getAlgoliaProducts({ query }));
};

export const clearSearch = () => (dispatch: AppDispatch) => {
  dropTypedSearch();
  dispatch(clearAlgoliaQuery());
};
