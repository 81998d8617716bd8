import type { AppDispatch, RootState } from '@/core/store/state';
import { getAlgoliaProducts } from '../state/operations';
import { selectSearch } from '../state/selectors';
import { clearAlgoliaQuery, typeSearch } from '../state/slice';
import { addRecentSearch } from './recentSearches';

type GetState = () => RootState;

/** Runs until the shopper has stopped typing. */
let pause: ReturnType<typeof setTimeout>;

/** Searches for a text on the search screen, whose search is the current one. */
export const searchAtOnce = (query: string) => (dispatch: AppDispatch, getState: GetState) =>
  dispatch(getAlgoliaProducts({ query, searchId: getState().searchProducts.currentId }));

/** Searches for the text that was typed since the last search, if there is any. */
export const searchTyped = () => (dispatch: AppDispatch, getState: GetState) => {
  const { typed } = selectSearch(getState());
  if (!typed?.trim()) {
    dispatch(typeSearch(null));
  } else {
    dispatch(addRecentSearch(typed));
    dispatch(searchAtOnce(typed));
  }
};

/**
 * Searches for the typed text once the shopper stops typing. This also happens if they leave the
 * search screen, unless another search has started by then.
 */
export const searchAfterPause = (text: string, milliseconds: number) => (dispatch: AppDispatch) => {
  clearTimeout(pause);
  dispatch(typeSearch(text));
  if (text.trim()) pause = setTimeout(() => dispatch(searchTyped()), milliseconds);
};

export const clearSearch = () => (dispatch: AppDispatch, getState: GetState) =>
  dispatch(clearAlgoliaQuery(getState().searchProducts.currentId));
