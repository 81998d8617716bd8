import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { screenReducer, showBioAuthScreen } from '@/core/frame/slices';
import { testSandbox } from '@/testing/sandbox';
import { BioAuthLoginSheet } from './BioAuthLoginSheet';

const signIns: unknown[] = [];

/** Keeps the sign-ins that have been sent. */
function showSheet() {
  const store = configureStore({
    reducer: (state: { screen: ReturnType<typeof screenReducer> } | undefined, action) => {
      if (/^emailAuthCustomer.(fulfilled|rejected)$/.test(action.type)) {
        signIns.push((action as UnknownAction & { meta: { arg: unknown } }).meta.arg);
      }
      return { screen: screenReducer(state?.screen, action) };
    },
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });
  store.dispatch(showBioAuthScreen(true));
  render(
    <Provider store={store}>
      <BioAuthLoginSheet />
    </Provider>,
  );
  return store;
}

testSandbox();

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  signIns.length = 0;
});

test('a passed check signs in with the kept credentials', async () => {
  const kept = { email: 'jo@x.com', password: 'secret' };
  await Keychain.setItem(LocalStore.Credentials, JSON.stringify(kept));
  const store = showSheet();
  await screen.findByText(/with your Fingerprint recognition for/);
  fireEvent.click(await screen.findByLabelText('Biometric sign in'));
  expect(signIns).toEqual([]);
  fireEvent.click(await screen.findByText('Touch the sensor'));
  await waitFor(() => expect(signIns).toEqual([{ payload: { ...kept, useBioAuth: true } }]));
  await waitFor(() => expect(store.getState().screen.showBioAuthScreen).toBe(false), {
    timeout: 3000,
  });
});

test('unreadable credentials offer no button and are never logged', async () => {
  await Keychain.setItem(LocalStore.Credentials, '{"password":"sec');
  showSheet();
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  expect(screen.queryByLabelText('Biometric sign in')).toBeNull();
  expect(JSON.stringify(vi.mocked(console.error).mock.calls)).not.toContain('"sec');
});
