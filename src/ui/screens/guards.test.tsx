/*
 * Checks that pages with codes raise the brightness and block screenshots, and that both end at
 * the right moment. The wallet is a stack inside the root stack, so a page can be left by going
 * back, by being covered or with its whole stack. The tests change the number of codes or
 * navigate, then look at the last call that each fake service has reported. Brightness changes
 * arrive late and have to be awaited.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ScreenCapture } from '@/platform/screenCapture';
import { usePreventScreenCapture, useScreenCaptureReset } from './usePreventScreenCapture';
import { useScreenBrightness } from './useScreenBrightness';

const Stack = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();

/**
 * The text depends on what `usePreventScreenCapture` returns, so it can be held back until the
 * block is in place.
 */
function Code() {
  useScreenBrightness();
  return usePreventScreenCapture() && <Text>A code</Text>;
}

/**
 * Set whenever the till renders. It changes the number of codes without leaving the page, as
 * opening or closing a sheet would.
 */
let showCodes: (count: number) => void;

const Other = () => null;
function Till() {
  const [count, setCount] = useState(0);
  showCodes = (next) => act(() => setCount(next));
  // biome-ignore lint/suspicious/noArrayIndexKey: the codes are all the same
  return Array.from({ length: count }, (_, at) => <Code key={at} />);
}
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen component={Till} name="Till" />
    <Stack.Screen component={Code} name="Next card" />
    <Stack.Screen component={Other} name="Other" />
  </Stack.Navigator>
);

/**
 * The last report counts. With no report at all, screenshots are possible.
 */
const canBeCaptured = () =>
  globalThis.__reports?.findLast(({ service }) => service === 'screenCapture')?.call !== 'prevent';

/** Waits for pending changes of the brightness. */
const isBright = async () => {
  // Lets chained promises finish without a timer. A check right after a change could still see the
  // state before it.
  for (let step = 0; step < 20; step++) await Promise.resolve();
  return (
    globalThis.__reports?.findLast(({ service }) => service === 'brightness')?.call === 'raise'
  );
};

function Root() {
  useScreenCaptureReset();
  return (
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={Other} name="Home" />
        <Stack.Screen component={Inner} name="Wallet" />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * The returned function unmounts the whole app, not just the wallet.
 */
function open() {
  const { unmount } = render(<Root />);
  act(() => app.navigate('Wallet'));
  return unmount;
}

// The block is off in development builds, so the tests run as production. The list of reports
// starts empty, or the last call of the test before would count.
beforeEach(() => {
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
  globalThis.__reports = [];
});
afterEach(() => vi.unstubAllEnvs());

// Covers three ways to leave: the till is the wallet's first page, so going back closes the
// wallet; another page only covers the till, which stays mounted; and the reset removes the wallet
// from the root stack.
test.each([
  ['goes back', () => app.goBack()],
  ['opens another page', () => app.navigate('Other')],
  ['leaves the whole stack', () => app.reset({ index: 0, routes: [{ name: 'Home' }] })],
])('codes are bright and protected from screenshots until the shopper %s', async (_, leave) => {
  open();
  showCodes(3);
  expect(await isBright()).toBe(true);
  expect(canBeCaptured()).toBe(false);

  act(leave);
  expect(await isBright()).toBe(false);
  expect(canBeCaptured()).toBe(true);
});

// The brightness follows the codes, but the block lasts until the shopper leaves the page, even
// when no code is left on it.
test('when a sheet with codes closes, only the screenshots stay blocked', async () => {
  open();
  showCodes(2);
  await isBright();
  showCodes(0);
  expect(await isBright()).toBe(false);
  expect(canBeCaptured()).toBe(false);

  act(() => app.goBack());
  expect(canBeCaptured()).toBe(true);
});

// There is no wait between showing and hiding, so the brightness may still be about to rise when
// the code goes. The late change must not win.
test('a sheet that closes at once does not leave the screen bright', async () => {
  open();
  showCodes(1);
  showCodes(0);
  expect(await isBright()).toBe(false);
});

// Goes from one code to two, back to one and then to none. Removing one of two must not dim the
// screen for the other.
test('the screen dims only when the last of several codes is gone', async () => {
  open();
  showCodes(1);
  await isBright();
  showCodes(2);
  await isBright();
  showCodes(1);
  expect(await isBright()).toBe(true);
  showCodes(0);
  expect(await isBright()).toBe(false);
});

// The page that is left and the page that opens both protect codes, so the release by one must not
// undo the block by the other. After going back, the block still holds, but the brightness is not
// raised again.
test('screenshots stay blocked while one protected page opens another', async () => {
  open();
  showCodes(1);
  act(() => app.navigate('Next card'));
  expect(canBeCaptured()).toBe(false);
  expect(await isBright()).toBe(true);

  act(() => app.goBack());
  expect(canBeCaptured()).toBe(false);
  expect(await isBright()).toBe(false);
});

// Unmounting the root stands for the end of the activity. The block has to be released then, so
// that the second mount makes a new request.
test('codes are protected again after Android has replaced the app’s activity', () => {
  const closeActivity = open();
  showCodes(1);
  closeActivity();
  // Otherwise the phone would ignore the next request, although it concerns another activity.
  expect(canBeCaptured()).toBe(true);

  open();
  showCodes(1);
  expect(canBeCaptured()).toBe(false);
  act(() => app.goBack());
  expect(canBeCaptured()).toBe(true);
});

// Both requests stay pending until `begin` is called: the one for the first visit and the one
// after the return. Each new request replaces `begin`, so the second round can't be settled by the
// first promise.
test('a code appears only once the phone blocks screenshots, also when the shopper returns', async () => {
  let begin = () => {};
  const guard = () =>
    new Promise<void>((resolve) => {
      begin = resolve;
    });
  vi.spyOn(ScreenCapture, 'prevent').mockImplementationOnce(guard).mockImplementationOnce(guard);
  open();
  showCodes(1);
  for (const isBack of [false, true]) {
    if (isBack) for (const move of [() => app.navigate('Other'), () => app.goBack()]) act(move);
    expect(screen.queryByText('A code')).toBeNull();
    await act(async () => begin());
    expect(screen.getByText('A code')).toBeTruthy();
  }
});

test('development builds allow screenshots', async () => {
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'development');
  open();
  showCodes(1);
  expect(canBeCaptured()).toBe(true);
});
