import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { createContext, type ReactNode, use, useCallback, useId, useLayoutEffect } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import type { AppDispatch, RootState } from '@/core/store/state';
import { NEW_SEARCH } from './search';
import { closeSearch, continueSearch } from './slice';

/** The id of the search that the surrounding screen keeps. */
export const SearchId = createContext(NEW_SEARCH);

/**
 * Lets a screen keep its own search, which begins as a copy of the current one. Inside, use
 * `useSearchSelector` and `useSearchDispatch`.
 */
export function OwnSearch({ children }: { children: ReactNode }) {
  const id = useId();
  const dispatch = useAppDispatch();
  const makeCurrent = useCallback(() => {
    dispatch(continueSearch(id));
  }, [dispatch, id]);

  // A layout effect, so that no other search can start before the screen has its own.
  useLayoutEffect(() => {
    makeCurrent();
    return () => {
      dispatch(closeSearch(id));
    };
  }, [dispatch, id, makeCurrent]);
  useFocusEffect(makeCurrent);

  return <SearchId value={id}>{children}</SearchId>;
}

/** Reads the screen's own search. */
export const useSearchSelector = <Value,>(selector: (state: RootState, id: string) => Value) =>
  useParametricSelector(selector, use(SearchId));

/** Changes the screen's own search, even if another one has become the current one. */
export function useSearchDispatch(): AppDispatch {
  const id = use(SearchId);
  const dispatch = useAppDispatch();
  const dispatchOwn = useCallback(
    (action: UnknownAction) => {
      dispatch(continueSearch(id));
      return dispatch(action);
    },
    [dispatch, id],
  );
  return dispatchOwn as AppDispatch;
}
