import type { Store, UnknownAction } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './state';

export type AppStore = Store<RootState> & { dispatch: AppDispatch };

let store: AppStore | undefined;

/**
 * Makes the store available to code outside components. Call this once, after creating the store.
 */
export function connectStore(created: AppStore): void {
  store = created;
}

function connected(): AppStore {
  if (!store) throw new Error('The store was used before it was created');
  return store;
}

export const dispatch = ((action: UnknownAction) => connected().dispatch(action)) as AppDispatch;

export const getState = (): RootState => connected().getState();
