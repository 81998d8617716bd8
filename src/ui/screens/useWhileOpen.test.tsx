/*
 * Checks what becomes of a callback that is called after the shopper has moved on: `useWhileOpen`
 * drops it, while `useWhenBack` keeps it until the screen is focused again. `Form` hands its
 * wrapped callbacks to the tests through `answer` and `goOn`, which each render overwrites.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { useWhenBack } from './useWhenBack';
import { useWhileOpen } from './useWhileOpen';

const Stack = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();

const answered = vi.fn();
const goneOn = vi.fn();
let answer: (text: string) => void;
let goOn: () => void;

const Other = () => null;
function Form() {
  const whileOpen = useWhileOpen();
  answer = whileOpen((text: string) => answered(text));
  goOn = useWhenBack()(goneOn);
  return null;
}

beforeEach(() => {
  answered.mockClear();
  goneOn.mockClear();
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={Other} name="Other" />
        <Stack.Screen component={Form} name="Form" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // `Other` is the first page, so `Form` has a page below it to which `goBack` can lead.
  act(() => app.navigate('Form'));
});

test('a late callback runs while the screen is open', () => {
  answer('saved');
  expect(answered.mock.calls).toEqual([['saved']]);
});

test.each([
  ['has left the screen', () => app.goBack()],
  ['has opened another screen', () => app.dispatch({ type: 'PUSH', payload: { name: 'Other' } })],
  [
    'has closed and reopened the screen',
    () => {
      app.goBack();
      app.navigate('Form');
    },
  ],
])('a late callback does not run once the shopper %s', (_, leave) => {
  // Keeps the callback of the first visit. Reopening the screen draws a new `Form`, which replaces
  // `answer` with one that would run.
  const late = answer;
  act(leave);
  late('saved');
  expect(answered).not.toHaveBeenCalled();
});

test('`useWhenBack` runs a callback at once, or when the shopper returns to the screen', () => {
  goOn();
  expect(goneOn).toHaveBeenCalledOnce();
  act(() => app.dispatch({ type: 'PUSH', payload: { name: 'Other' } }));
  goOn();
  // Still the one call from before, as the second callback waits for the focus.
  expect(goneOn).toHaveBeenCalledOnce();
  act(() => app.goBack());
  // Leaving again must not add a call: one ran at once and one on the return, which makes two.
  act(() => app.navigate('Other'));
  expect(goneOn).toHaveBeenCalledTimes(2);
});
