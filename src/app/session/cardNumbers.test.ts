/*
 * Runs the gift card operations on a persisted store, first with normal answers and then with
 * failing ones, and searches everything that left the app's memory for the card number and the
 * PIN. The console spies, the metrics spy and the reports collect throughout, and the saved state
 * is read at the end. The store must be connected and restored before the customer signs in.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type Persistor, persistReducer, persistStore } from 'redux-persist';
import { expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { setupInterceptors } from '@/api/http/interceptors';
import type { RootState } from '@/core/store/state';
import { type AppStore, connectStore, dispatch } from '@/core/store/store';
import { addGiftCardToCart } from '@/features/cart/payment/operations';
import {
  addGiftCard,
  deleteGiftCard,
  getGiftCardHistory,
  getGiftCards,
  mergeGiftCards,
} from '@/features/wallet/gift-cards/operations';
import { addRecentlyUploadedGiftCardNumber } from '@/features/wallet/gift-cards/slice';
import { KeyValueStore } from '@/platform/keyValueStore';
import { HttpMetrics } from '@/platform/services/performance';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { giftCards } from '../../../sandbox/wallet/giftCards';
import { persistence } from '../store/persistence';
import { rootReducer } from '../store/slices';
import { sessionFollowUps } from './followUps';

const sandbox = testSandbox();
const printed: unknown[][] = [];
// Collects the console output for the search at the end, and keeps it out of the test's own
// output.
for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
  vi.spyOn(console, level).mockImplementation((...texts) => {
    printed.push(texts);
  });
}
const measured = vi.spyOn(HttpMetrics, 'start');

const CARD = '6006490000000000017';
const PIN = 'pinZq8Yx';

test('never saves, logs or reports the number or PIN of a gift card', async () => {
  const store = configureStore({
    reducer: persistReducer<RootState>(persistence, rootReducer),
    // The actions of redux-persist contain functions, which the serializability check would warn
    // about.
    middleware: (getDefault) =>
      getDefault({
        serializableCheck: false,
        immutableCheck: false,
        thunk: { extraArgument: { sessionFollowUps, authenticateUser } },
      }),
  });
  connectStore(store as unknown as AppStore);
  setupInterceptors({ dispatch });
  const persistor = await new Promise<Persistor>((resolve) => {
    // The callback runs after the saved state is restored, when `started` has already been
    // assigned.
    const started: Persistor = persistStore(store, null, () => resolve(started));
  });
  await authenticateUser();
  await signIn(CUSTOMERS.new);
  // Gives the card a distinctive PIN, so that a match in the texts can't be a coincidence.
  Object.assign(giftCards(sandbox().world).get(CARD) ?? {}, { pin: PIN });

  const payAndMore = async () => {
    await dispatch(addGiftCard({ number: CARD, pin: PIN }));
    await dispatch(getGiftCards());
    await dispatch(getGiftCardHistory(CARD));
    await dispatch(addGiftCardToCart({ giftCardNumber: CARD, giftCardPin: PIN }));
    await dispatch(mergeGiftCards([CARD]));
    await dispatch(deleteGiftCard(CARD));
  };
  await payAndMore();
  // The error message repeats the card number, so the second round also covers what the app does
  // with a failed answer's text.
  const body = { message: `The card ${CARD} can't be used now.` };
  sandbox().trouble({ path: '/v5/*', times: 50, status: 400, body });
  await payAndMore();
  // Puts the number into the state directly, whatever the failed requests left there.
  dispatch(addRecentlyUploadedGiftCardNumber(CARD));
  // Writes pending changes now; otherwise the storage could still lack the latest state when it is
  // read.
  await persistor.flush();

  // `JSON.stringify` leaves out the message and stack of an error, so a number in them would be
  // missed without this.
  const errorsOf = (_: string, value: unknown) =>
    value instanceof Error ? { ...value, text: `${value.stack}` } : value;
  const saved = await KeyValueStore.getItem('persist:root');
  const places = { saved, printed, reports: globalThis.__reports, measured: measured.mock.calls };
  for (const [name, place] of Object.entries(places)) {
    const text = JSON.stringify(place, errorsOf);
    // An empty record would pass the next two checks without proving anything.
    expect(text.length, name).toBeGreaterThan(100);
    expect(text, name).not.toContain(CARD);
    expect(text, name).not.toContain(PIN);
  }
});
