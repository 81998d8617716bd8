/*
 * Builds a Redux store for tests out of a fixed set of base reducers and whatever reducers a test
 * passes in. Session callbacks reach thunks through the extra argument, wrapped so that each call
 * is recorded before it is forwarded. The new store is also registered through `connectStore`
 * before the caller gets it.
 */
import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit';
import { accountReducer } from '@/api/account/slice';
import { addressesReducer } from '@/api/addresses/slice';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authReducer } from '@/api/auth/slice';
import { paymentMethodsReducer } from '@/api/payment-methods/slice';
import { registrationReducer } from '@/api/registration/slice';
import type { SessionFollowUps } from '@/api/session/followUps';
import { errorsReducer } from '@/core/errors/slice';
import { toastsReducer } from '@/core/messages/toasts';
import { remoteConfigReducer } from '@/core/remote-config/slice';
import { screenReducer } from '@/core/screen/slices';
import { readsReducer } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { type AppStore, connectStore } from '@/core/store/store';

/**
 * Keys are limited to the names in `RootState`, and each is optional, so a test supplies just the
 * slices it needs.
 */
type Slices = { [Key in keyof RootState]?: Reducer };

const LOWER_LAYERS: Slices = {
  account: accountReducer,
  addresses: addressesReducer,
  auth: authReducer,
  reads: readsReducer,
  errors: errorsReducer,
  paymentMethods: paymentMethodsReducer,
  registration: registrationReducer,
  remoteConfig: remoteConfigReducer,
  screen: screenReducer,
  toasts: toastsReducer,
};

/**
 * Creates a store with the slices of the lower layers and those that the test adds. `moments` lists
 * the session callbacks that were called, in order.
 */
export function testStore(slices: Slices = {}, followUps: Partial<SessionFollowUps> = {}) {
  const moments: string[] = [];
  // Reading a property gives a function even when the test supplied no such callback, so callers
  // never meet undefined. The name is recorded on the call, not on the read. With `followUps` left
  // empty, a call still adds its name to `moments` and returns undefined.
  const sessionFollowUps = new Proxy(followUps, {
    get: (given, moment: keyof SessionFollowUps) => (argument: never) => {
      moments.push(moment);
      return given[moment]?.(argument);
    },
  });
  // A test's slices are spread last, so one with the same key as a base slice replaces it.
  const store = configureStore({
    reducer: combineReducers({ ...LOWER_LAYERS, ...slices } as Record<string, Reducer>),
    middleware: (getDefault) =>
      getDefault({
        serializableCheck: false,
        thunk: { extraArgument: { sessionFollowUps, authenticateUser } },
      }),
  }) as unknown as AppStore;
  connectStore(store);
  return {
    store,
    moments,
    // Reads the state anew on each call, so it reflects everything dispatched up to then.
    select: <T>(selector: (state: RootState) => T) => selector(store.getState()),
  };
}
