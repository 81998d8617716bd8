import { configureStore, isAsyncThunkAction, type Middleware } from '@reduxjs/toolkit';
import { expect, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { sessionFollowUps } from '@/app/session/followUps';
import { persistence, persistTransforms } from '@/app/store/persistence';
import { rootReducer } from '@/app/store/slices';
import type { RootState, StoreServices } from '@/core/store/state';
import { type AppStore, connectStore } from '@/core/store/store';

/**
 * Creates the whole app's store, without restored data. `started` lists the operations that have
 * started, in order. `rest` resolves when no operation is in flight. `saved` returns the data that
 * would be restored after a restart.
 */
export function testApp(services: Partial<StoreServices> = {}) {
  const started: string[] = [];
  const running = new Set<unknown>();
  const record: Middleware = () => (next) => (action) => {
    if (isAsyncThunkAction(action)) {
      const { type, meta } = action;
      const [name = '', phase] = type.split('/');
      if (phase === 'pending') {
        started.push(name);
        running.add(meta.requestId);
      } else {
        running.delete(meta.requestId);
      }
    }
    return next(action);
  };
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) =>
      getDefault({
        immutableCheck: false,
        serializableCheck: false,
        thunk: {
          extraArgument: { sessionFollowUps, authenticateUser, ...services },
        },
      }).concat(record),
  }) as AppStore;
  connectStore(store);
  const rest = () => vi.waitFor(() => expect(running.size).toBe(0), { interval: 5 });
  const saved = () =>
    (persistence.whitelist ?? []).map((name) => {
      const state = store.getState();
      return persistTransforms.in(state[name as keyof RootState], name, state);
    });
  return { store, started, rest, saved };
}
