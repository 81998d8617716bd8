/*
 * Builds the Redux store around the persisted root reducer and hands it to the modules that need
 * it. Loading is a separate step: because of `manualPersist`, nothing is read from storage until
 * `restoreState` calls `persist()`.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type PersistorOptions, persistReducer, persistStore } from 'redux-persist';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { setupInterceptors } from '@/api/http/interceptors';
import type { RootState } from '@/core/store/state';
import { type AppStore, connectStore } from '@/core/store/store';
import { sessionFollowUps } from '../session/followUps';
import { persistence } from './persistence';
import { rootReducer } from './slices';

export const StateStore = configureStore({
  reducer: persistReducer<RootState>(persistence, rootReducer),
  middleware: (getDefault) =>
    getDefault({
      // Toasts contain callbacks, and checking large responses after every action would be slow.
      immutableCheck: false,
      serializableCheck: false,
      thunk: { extraArgument: { sessionFollowUps, authenticateUser } },
    }),
}) as AppStore;

connectStore(StateStore);
setupInterceptors(StateStore);

export const persistor = persistStore(StateStore, { manualPersist: true } as PersistorOptions);

/** Restores the saved slices. Resolves when they are in the store. */
export function restoreState(): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      // The persistor also reports the registration of the reducer, which comes before the stored
      // state is loaded.
      if (!persistor.getState().bootstrapped) return;
      stop();
      resolve();
    };
    // Subscribes before `persist()` starts, so the final change can't be missed.
    const stop = persistor.subscribe(finish);
    persistor.persist();
  });
}
