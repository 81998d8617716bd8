/*
 * Checks which alert is shown when several are due, and that the notice is independent of them. A
 * small store is built from the real reducers, the tests dispatch to it, and they read the result
 * either through selectAlertType or from the two rendered controllers.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { errorsReducer, setConnectionError } from '@/core/errors/slice';
import { noticeReducer, selectShowNoticeBox } from '@/core/messages/notice';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { remoteConfigReducer, setConfig } from '@/core/remote-config/slice';
import { screenReducer, showBioAuthScreen } from '@/core/screen/slices';
import type { RootState } from '@/core/store/state';
import { cartReducer } from '@/features/cart/slice';
import { displayReviewPrompt, storeReviewReducer } from '@/features/feedback/store-review/slice';
import { AppInfo } from '@/platform/appInfo';
import { NoticeModalController } from '../notices/NoticeModalController';
import { AlertModalController } from './AlertModalController';
import { selectAlertType } from './selectors';

// Older than the minimum of 2.2.0 that some tests set, which makes the update alert due.
AppInfo.version = '2.1.0';

const makeStore = () =>
  configureStore({
    reducer: combineReducers({
      cart: cartReducer,
      errors: errorsReducer,
      notice: noticeReducer,
      remoteConfig: remoteConfigReducer,
      screen: screenReducer,
      storeReview: storeReviewReducer,
    }),
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });

let store: ReturnType<typeof makeStore>;
/**
 * The store has only six slices of RootState, hence the cast. A selector that reads another slice
 * would find undefined.
 */
const state = () => store.getState() as unknown as RootState;
/**
 * Starts from the defaults at each call, so changes from an earlier call don't add up.
 */
const configure = (changes: object) =>
  store.dispatch(setConfig({ ...RemoteConfigDefaults, ...changes }));

beforeEach(() => {
  store = makeStore();
});

const showAlerts = () =>
  render(
    <Provider store={store}>
      <AlertModalController />
      <NoticeModalController />
    </Provider>,
  );

// Nothing is cleared between the steps. Each new alert outranks all those before it, which are
// still due.
test('selects the most important alert', () => {
  const seen = () => selectAlertType(state());
  expect(seen()).toBeNull();
  store.dispatch(showBioAuthScreen(true));
  expect(seen()).toBe('BioAuthLogin');
  store.dispatch(displayReviewPrompt({}));
  expect(seen()).toBe('StoreReview');
  store.dispatch(setConnectionError());
  expect(seen()).toBe('ConnectionError');
  // A plain action is enough, since selectAddToCartError only compares the type that the cart
  // slice has stored.
  store.dispatch({ type: 'addToCart/rejected', meta: {}, error: {} });
  expect(seen()).toBe('AddToCartError');
  configure({ minimumAppVersion: '2.2.0' });
  expect(seen()).toBe('MinimumAppVersion');
});

test('shows the timeout alert instead of the review prompt until it is closed', async () => {
  store.dispatch(displayReviewPrompt({}));
  showAlerts();
  expect(screen.getByText("How's the app?")).toBeTruthy();
  store.dispatch(setConnectionError());
  await screen.findByText('Timeout');
  expect(screen.queryByText("How's the app?")).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  // The prompt comes back without a new dispatch: it was due all along and only outranked.
  await screen.findByText("How's the app?");
});

test('shows other alerts after the back key has hidden the update alert', async () => {
  configure({ minimumAppVersion: '2.2.0' });
  showAlerts();
  expect(screen.getByText('Get the Update')).toBeTruthy();
  // In the browser, Escape plays the part of the back key.
  fireEvent.keyUp(document, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByText('Get the Update')).toBeNull());
  // The next line looks for the text at once, so act has to finish the render first.
  act(() => void store.dispatch(setConnectionError()));
  expect(screen.getByText('Timeout')).toBeTruthy();
});

test('shows a notice once, even during an alert, and again only when its text changes', async () => {
  configure({ notice: 'Stores close early' });
  store.dispatch(setConnectionError());
  showAlerts();
  expect(screen.getByText('Stores close early')).toBeTruthy();
  expect(screen.getByText('Timeout')).toBeTruthy();
  expect(selectShowNoticeBox(state())).toBe(false);

  // The alert and the notice both have a Close button. The notice is rendered last, so the last
  // button is its own.
  fireEvent.click(screen.getAllByRole('button', { name: 'Close' }).at(-1) as HTMLElement);
  await waitFor(() => expect(selectShowNoticeBox(state())).toBe(true));
  expect(screen.queryByText('Stores close early')).toBeNull();

  configure({ notice: 'Stores are closed' });
  await screen.findByText('Stores are closed');
  expect(selectShowNoticeBox(state())).toBe(false);
});
