/*
 * Checks `useClose` and `useFirstFocus` in a form whose stack lies inside a tab, where the form
 * can be out of sight but still mounted. Each test starts with the form just opened over the
 * landing page. The mocks record the first focus and the end of transitions, which the tests wait
 * for before they claim that nothing more has happened.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { TextInput } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { useClose } from './useClose';
import { useFirstFocus } from './useFirstFocus';

const Tab = createBottomTabNavigator<ParamListBase>();
const Stack = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();

const focus = vi.fn();
const opened = vi.fn();
const tabChanged = vi.fn();
/**
 * Belongs to the form that rendered last. A test that needs the function of an earlier form has to
 * keep its own copy.
 */
let close: () => void;

const Page = () => null;
function Form() {
  useFirstFocus(focus);
  close = useClose();
  return <TextInput aria-label="Second field" />;
}
/**
 * A stack with the form as its only page, so closing that form has to remove the whole stack.
 */
const Forms = () => (
  <Stack.Navigator>
    <Stack.Screen component={Form} name="Nested form" />
  </Stack.Navigator>
);
const Account = () => (
  <Stack.Navigator screenListeners={{ transitionEnd: opened }}>
    <Stack.Screen component={Page} name="Landing" />
    <Stack.Screen component={Form} name="Form" />
    <Stack.Screen component={Page} name="Help" />
    <Stack.Screen component={Forms} name="Forms" />
  </Stack.Navigator>
);

const goTo = (name: string) => act(() => app.navigate(name));
const shown = () => app.getCurrentRoute()?.name;

// `opened` is cleared before the form opens, so that a later call can't be left over from another
// test.
beforeEach(() => {
  focus.mockClear();
  opened.mockClear();
  render(
    <NavigationContainer ref={app}>
      <Tab.Navigator
        screenListeners={{ transitionEnd: tabChanged }}
        screenOptions={{ animation: 'shift' }}
      >
        <Tab.Screen component={Account} name="Account" />
        <Tab.Screen component={Page} name="Cart" />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  goTo('Form');
});

test.each([
  ['closes the form', [], 'Landing'],
  ['closes the form from another tab', ['Cart'], 'Landing'],
  ['does not close a page on top of the form', ['Help'], 'Help'],
])('`useClose` %s', (_, way, present) => {
  // Closing from the cart may leave the shopper there, so the test returns to the account tab to
  // see what is left of its stack. Under the help page, the form must stay, since closing it would
  // affect a page that the shopper has moved on to.
  for (const name of way) goTo(name);
  act(close);
  if (shown() === 'Cart') goTo('Account');
  expect(shown()).toBe(present);
});

// The first call removes the nested stack and uncovers the outer form. The same function must then
// do nothing, neither to that outer form nor to a new nested form of the same name.
test('`useClose` of a form in a closed stack does not close another page', () => {
  goTo('Forms');
  const closeFirst = close;
  act(closeFirst);
  expect(shown()).toBe('Form');
  act(closeFirst);
  expect(shown()).toBe('Form');
  goTo('Forms');
  act(closeFirst);
  expect(shown()).toBe('Nested form');
});

test('focuses the first field once, not whenever the shopper returns to the tab', async () => {
  await waitFor(() => expect(focus).toHaveBeenCalledOnce());
  // Forgets earlier transitions, so that the wait below ends only after a change of tabs in this
  // test.
  tabChanged.mockClear();
  goTo('Cart');
  goTo('Account');
  await waitFor(() => expect(tabChanged).toHaveBeenCalled());
  expect(focus).toHaveBeenCalledOnce();
});

// The field is focused while the form is still opening. Only after the transition has ended does
// the missing call prove anything.
test('leaves the focus in a field that the shopper has chosen before the form is fully open', async () => {
  act(() => screen.getByLabelText('Second field').focus());
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(focus).not.toHaveBeenCalled();
});
