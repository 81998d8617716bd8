import type { Store, UnknownAction } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './state';

export type AppStore = Store<RootState> & { dispatch: AppDispatch };

let store: AppStore | undefined;

/** Called once, where the store is made, so that code outside screens reaches it. */
export function connectStore(made: AppStore): void {
  store = made;
}

function connected(): AppStore {
  if (!store) throw new Error('The store is used before it is made');
  return store;
}

export const dispatch = ((action: UnknownAction) => connected().dispatch(action)) as AppDispatch;

export const getState = (): RootState => connected().getState();
