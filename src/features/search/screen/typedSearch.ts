import type { AppDispatch, RootState } from '@/core/store/state';
import { getAlgoliaProducts } from '../state/operations';
import { clearAlgoliaQuery, typeSearch } from '../state/slice';
import { addRecentSearch } from './recentSearches';

type GetState = () => RootState;

/** Runs out when the shopper pauses. */
let pause: ReturnType<typeof setTimeout>;

/** Searches for a text in place of the one that the search screen shows. */
export const searchAtOnce = (query: string) => (dispatch: AppDispatch, getState: GetState) =>
  dispatch(getAlgoliaProducts({ query, searchId: getState().searchProducts.searchId }));

/** Searches for what has been typed since the last search, if anything has. */
export const searchTyped = () => (dispatch: AppDispatch, getState: GetState) => {
  const { typed } = getState().searchProducts;
  if (!typed?.trim()) {
    dispatch(typeSearch(null));
  } else {
    dispatch(addRecentSearch(typed));
    dispatch(searchAtOnce(typed));
  }
};

/**
 * Searches for what is being typed, once the shopper has paused. That goes on when the shopper
 * leaves the search screen, unless something else has been searched for by then.
 */
export const searchAfterPause = (text: string, milliseconds: number) => (dispatch: AppDispatch) => {
  clearTimeout(pause);
  dispatch(typeSearch(text));
  if (text.trim()) pause = setTimeout(() => dispatch(searchTyped()), milliseconds);
};

export const clearSearch = () => (dispatch: AppDispatch, getState: GetState) =>
  dispatch(clearAlgoliaQuery(getState().searchProducts.searchId));
