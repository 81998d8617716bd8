import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { useWhileOpen } from './useWhileOpen';

const Stack = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();

const answered = vi.fn();
let answer: (text: string) => void;

const Other = () => null;
function Form() {
  const whileOpen = useWhileOpen();
  answer = whileOpen((text: string) => answered(text));
  return null;
}

beforeEach(() => {
  answered.mockClear();
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={Other} name="Other" />
        <Stack.Screen component={Form} name="Form" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => app.navigate('Form'));
});

test('an answer reaches the screen that waits for it', () => {
  answer('saved');
  expect(answered.mock.calls).toEqual([['saved']]);
});

test.each([
  ['has left the screen', () => app.goBack()],
  ['has opened another over it', () => app.dispatch({ type: 'PUSH', payload: { name: 'Other' } })],
  [
    'has opened it anew',
    () => {
      app.goBack();
      app.navigate('Form');
    },
  ],
])('an answer comes to nothing once the shopper %s', (_, leave) => {
  const late = answer;
  act(leave);
  late('saved');
  expect(answered).not.toHaveBeenCalled();
});
