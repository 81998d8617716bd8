import { isAsyncThunkAction, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import type { Operation } from './operation';
import { selectIsOutdated, selectIsRunning, selectReadStatus } from './reads';
import type { AppDispatch, RootState, StoreServices } from './state';

type Thunk<Result> = ThunkAction<Result, RootState, StoreServices, UnknownAction>;

/**
 * Marks the actions of an operation, and of those that it starts, as `inBackground`. Slices then
 * react to nothing but new data, so no page shows a loading indicator or an error.
 */
export const inBackground =
  <Result>(thunk: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState, services) => {
    const dispatchMarked = (action: UnknownAction | Thunk<unknown>) => {
      if (typeof action === 'function') return dispatch(inBackground(action));
      if (!isAsyncThunkAction(action)) return dispatch(action);
      return dispatch({ ...action, meta: { ...action.meta, inBackground: true } });
    };
    return thunk(dispatchMarked as AppDispatch, getState, services);
  };

/** Starts a read, unless a request for the same data is in flight. */
export const load =
  <Result, Arg>(read: Operation<Result, Arg>, arg: Arg): Thunk<void> =>
  (dispatch, getState) => {
    if (!selectIsRunning(getState(), read, arg)) dispatch(read(arg as Arg & undefined));
  };

/**
 * Repeats a read that was last started before `since`, in milliseconds since 1970. The stored data
 * stays visible until there is newer data, even if the request fails. Does nothing if the data was
 * never requested: the first request is up to the page, or to whoever opens it.
 */
export const refresh =
  <Result, Arg>(read: Operation<Result, Arg>, arg: Arg, since: number): Thunk<void> =>
  (dispatch, getState) => {
    const state = getState();
    if (!selectIsOutdated(state, read, arg, since)) return;
    const start = read(arg as Arg & undefined);
    dispatch(selectReadStatus(state, read, arg).isKnown ? inBackground(start) : start);
  };
