import { configureStore, isAsyncThunkAction, type Middleware } from '@reduxjs/toolkit';
import { expect, vi } from 'vitest';
import { sessionFollowUps } from '@/app/session/followUps';
import { persistence, persistTransforms } from '@/app/store/persistence';
import { rootReducer } from '@/app/store/slices';
import type { RootState } from '@/core/store/state';
import { type AppStore, connectStore } from '@/core/store/store';

/**
 * The whole app's store, nothing restored. `started` names the operations so far, in order; `rest`
 * ends when none of them runs any more; `saved` is what a restart would find.
 */
export function testApp() {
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
        thunk: { extraArgument: { sessionFollowUps } },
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
