/*
 * Checks that returning to a stack closes the page above it without repeating the navigation that
 * once opened a page inside it.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openOnTab, returnTo } from './ways';

const Root = createStackNavigator();
const Inner = createStackNavigator();
const app = createNavigationContainerRef<ParamListBase>();

const Page = () => null;
const Tab = () => (
  <Inner.Navigator>
    <Inner.Screen component={Page} name="First" />
    <Inner.Screen component={Page} name="Offers" />
  </Inner.Navigator>
);

test('a stack that is returned to is as the shopper left it', () => {
  render(
    <NavigationContainer ref={app}>
      <Root.Navigator>
        <Root.Screen component={Page} name="Start" />
        <Root.Screen component={Tab} initialParams={{ isNew: true }} name="Tab" />
        <Root.Screen component={Page} name="Modal" />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const route = () => app.getCurrentRoute()?.name;
  // `Offers` opens on top of `First`, so going back stays within `Tab`.
  act(() => openOnTab(app, 'Tab', 'Offers', { id: '7' }));
  expect(route()).toBe('Offers');
  act(() => app.goBack());
  act(() => app.navigate('Modal'));
  // `Tab` still has `Offers` as its `screen` parameter. Unless `returnTo` cleared that, the stack
  // would open `Offers` again.
  act(() => returnTo(app, 'Tab'));
  expect(route()).toBe('First');
  // `Start` and `Tab` are left: `Modal` is closed, and no second `Tab` was opened.
  expect(app.getRootState()?.routes).toHaveLength(2);
});
