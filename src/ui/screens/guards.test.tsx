import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Brightness } from '@/platform/brightness';
import { usePreventScreenCapture } from './usePreventScreenCapture';
import { useScreenBrightness } from './useScreenBrightness';

const OWN_LEVEL = 0.3;

const Stack = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();

function Code() {
  useScreenBrightness();
  usePreventScreenCapture();
  return null;
}

let showCodes: (count: number) => void;

const Other = () => null;
function Till() {
  const [count, setCount] = useState(0);
  showCodes = (next) => act(() => setCount(next));
  // biome-ignore lint/suspicious/noArrayIndexKey: all are the same
  return Array.from({ length: count }, (_, at) => <Code key={at} />);
}
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen component={Till} name="Till" />
    <Stack.Screen component={Code} name="Next card" />
    <Stack.Screen component={Other} name="Other" />
  </Stack.Navigator>
);

const canBeCaptured = () =>
  globalThis.__reports?.findLast(({ service }) => service === 'screenCapture')?.call !== 'prevent';

/** The phone's answers come one after the other. */
const light = async () => {
  for (let step = 0; step < 20; step++) await Promise.resolve();
  return Brightness.get();
};

async function open() {
  await Brightness.set(OWN_LEVEL);
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={Other} name="Home" />
        <Stack.Screen component={Inner} name="Wallet" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => app.navigate('Wallet'));
}

beforeEach(() => {
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
  globalThis.__reports = [];
});
afterEach(() => vi.unstubAllEnvs());

test.each([
  ['goes back', () => app.goBack()],
  ['opens another page over it', () => app.navigate('Other')],
  ['opens the app anew', () => app.reset({ index: 0, routes: [{ name: 'Home' }] })],
])('codes are bright and not captured until the shopper %s', async (_, leave) => {
  await open();
  showCodes(3);
  expect(await light()).toBe(1);
  expect(canBeCaptured()).toBe(false);

  act(leave);
  expect(await light()).toBe(OWN_LEVEL);
  expect(canBeCaptured()).toBe(true);
});

test('a closed sheet gives back the light at once, and the screenshots with its screen', async () => {
  await open();
  showCodes(2);
  await light();
  showCodes(0);
  expect(await light()).toBe(OWN_LEVEL);
  expect(canBeCaptured()).toBe(false);

  act(() => app.goBack());
  expect(canBeCaptured()).toBe(true);
});

test('a sheet closed before the phone has told its light leaves that as it was', async () => {
  await open();
  showCodes(1);
  showCodes(0);
  expect(await light()).toBe(OWN_LEVEL);
});

test('a code that joins later does not take the full light for the shopper’s', async () => {
  await open();
  showCodes(1);
  await light();
  showCodes(2);
  await light();
  showCodes(0);
  expect(await light()).toBe(OWN_LEVEL);
});

test('from one guarded page to the next nothing can be captured', async () => {
  await open();
  showCodes(1);
  act(() => app.navigate('Next card'));
  expect(canBeCaptured()).toBe(false);
  expect(await light()).toBe(1);

  act(() => app.goBack());
  expect(canBeCaptured()).toBe(false);
  expect(await light()).toBe(OWN_LEVEL);
});

test('developers may capture everything', async () => {
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'development');
  await open();
  showCodes(1);
  expect(canBeCaptured()).toBe(true);
});
