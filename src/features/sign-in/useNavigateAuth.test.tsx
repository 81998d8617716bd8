/*
 * Checks where the functions of useNavigateAuth lead: to a sign-in screen with the right params,
 * or to the web site. start() draws a Home that hands the hook's result to the tests, and an
 * Authorize that records the params it was opened with.
 */
import { useRoute } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { ExternalLinks } from '@/core/config/externalLinks';
import { CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { InAppBrowser } from '@/platform/browser';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { useNavigateAuth } from './useNavigateAuth';

/**
 * Hooks only run inside a component, so Home stores the result here. It can be used once start()
 * has drawn Home.
 */
let auth: ReturnType<typeof useNavigateAuth>;
let opened: unknown;

function Home() {
  auth = useNavigateAuth();
  return null;
}

function Authorize() {
  opened = useRoute().params;
  return null;
}

function start(signUpEmailEnabled = true) {
  const remoteConfig = { config: { signUpEmailEnabled } };
  const { store } = testStore({ remoteConfig: () => remoteConfig, cart: () => ({}) });
  // Spy before drawing, because components may pick up dispatch when they render.
  const dispatched = vi.spyOn(store, 'dispatch');
  drawScreens(store, { Home, [RootStackScreens.AUTHORIZE]: Authorize });
  return dispatched;
}

beforeEach(() => {
  opened = undefined;
});

test('passes the caller’s options to the sign-in', () => {
  const dispatched = start();
  act(() => auth.signIn(undefined, 'Sign in to save'));
  // toEqual ignores undefined properties, so the options that weren't passed needn't be listed.
  expect(opened).toEqual({ screen: 'Sign In', params: { screenHeader: 'Sign in to save' } });
  expect(dispatched).not.toHaveBeenCalled();
});

test('prepares the checkout when the sign-in leads there', () => {
  const dispatched = start();
  act(() => auth.signIn(CheckoutStackScreens.CHECKOUT));
  // The checkout is the only target for which signIn dispatches anything.
  expect(dispatched).toHaveBeenCalled();
  expect(opened).toMatchObject({ params: { onCompleteScreen: 'Checkout' } });
});

test.each([true, false])('signs up in the app only if that is enabled: %s', async (isOn) => {
  const open = vi.spyOn(InAppBrowser, 'open').mockResolvedValue();
  start(isOn);
  act(() => auth.signUpEmail());
  // Navigation is finished when act returns, but the browser may open later, so that case has to
  // wait.
  if (isOn) expect(opened).toMatchObject({ screen: 'Sign Up Email' });
  else await vi.waitFor(() => expect(open.mock.lastCall?.[0]).toBe(ExternalLinks.quorvelRegister));
});
