/*
 * Checks that a window follows the page that renders it: its content goes when a stack navigator
 * opens another page, and is back after the return.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { FrontWindow } from './FrontWindow';

const Stack = createStackNavigator();
/**
 * Lets the test navigate from outside the components, once the container has rendered.
 */
const app = createNavigationContainerRef<ParamListBase>();

const Another = () => null;
const Page = () => (
  <FrontWindow title="Window" onBack={() => {}}>
    <Text>Sort by</Text>
  </FrontWindow>
);

test('a window disappears while another page is open, and returns with its own page', () => {
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={Page} name="Page" />
        <Stack.Screen component={Another} name="Another" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('Sort by')).not.toBeNull();
  act(() => app.navigate('Another'));
  // The stack keeps the first page mounted under the new one, so the text is gone because the
  // window closed itself.
  expect(screen.queryByText('Sort by')).toBeNull();
  act(() => app.goBack());
  expect(screen.queryByText('Sort by')).not.toBeNull();
});
