/*
 * Renders real nested stacks, a root one and an inner one whose pages set their header through
 * `GlobalHeader`, and checks where going back leads. A test puts the header's props in the shared
 * variable `header`, calls `open` to render the navigators in a given state, goes back and reads
 * the current route from `app`. `header` has to be set before the page renders, since the page
 * reads it only then.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStackScreens } from '@/core/routes';
import { GlobalHeader } from './GlobalHeader';
import { HeaderOptions } from './headerOptions';

type HeaderProps = ComponentProps<typeof GlobalHeader>;

const Root = createStackNavigator<ParamListBase>();
const Inner = createStackNavigator<ParamListBase>();
const app = createNavigationContainerRef<ParamListBase>();
const route = () => app.getCurrentRoute()?.name;

/**
 * Returns the route at the moment of the call, so the recorded results show whether it ran before
 * or after the navigation: "First" means before, "Offers" after.
 */
const onGoBackFunction = vi.fn(() => route());
let header: HeaderProps | undefined = {};

const Plain = () => <Text>Plain</Text>;
function Page() {
  // The React Compiler wouldn't notice that a test has changed `header`.
  'use no memo';
  return header && <GlobalHeader {...header} />;
}
const Modal = () => (
  <Inner.Navigator screenOptions={HeaderOptions}>
    <Inner.Screen component={Page} name="First" />
    <Inner.Screen component={Page} name="Second" />
  </Inner.Navigator>
);

const MAIN = { name: RootStackScreens.MAIN };

/** Opens a route of the inner stack on top of the screens in `below`. */
function open(name: string, params?: object, below: { name: string; params?: object }[] = [MAIN]) {
  // `Modal` comes last and `index` points to it, so the inner page is on top. With an empty
  // `below` it is the only root route, and there is nothing to go back to.
  const routes = [...below, { name: 'Modal', state: { routes: [{ name, params }] } }];
  render(
    <NavigationContainer initialState={{ routes, index: routes.length - 1 }} ref={app}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Root.Screen component={Plain} name={RootStackScreens.MAIN} />
        <Root.Screen component={Modal} name="Modal" />
        <Root.Screen component={Plain} name="Offers" />
      </Root.Navigator>
    </NavigationContainer>,
  );
}
const pressBack = (label = 'Back') => fireEvent.click(screen.getByLabelText(label));

beforeEach(() => {
  // The mock is shared by the tests. Without this, its results would still hold the calls of
  // earlier ones.
  vi.clearAllMocks();
});

const toOffers: HeaderProps = { alternateScreenForNavigation: 'Offers' };

test.each<[string, HeaderProps, object | undefined, string, unknown[]]>([
  ['goes back', {}, undefined, 'Main', []],
  ['calls `onGoBackFunction`, then goes back', { onGoBackFunction }, undefined, 'Main', ['First']],
  [
    'does not navigate with `overrideBackFunction`',
    { onGoBackFunction, overrideBackFunction: true },
    undefined,
    'First',
    ['First'],
  ],
  [
    'ignores `returnScreen` with `overrideBackFunction`',
    { onGoBackFunction, overrideBackFunction: true },
    { returnScreen: 'Offers', returnScreenParams: {} },
    'First',
    ['First'],
  ],
  [
    'goes to the alternate screen',
    { onGoBackFunction, ...toOffers },
    undefined,
    'Offers',
    ['Offers'],
  ],
  [
    'ignores `returnScreen` without `returnScreenParams`',
    { onGoBackFunction },
    { returnScreen: 'Offers' },
    'Main',
    [],
  ],
  [
    'goes to `returnScreen`',
    { onGoBackFunction },
    { returnScreen: 'Offers', returnScreenParams: {} },
    'Offers',
    [],
  ],
])('the back control %s', (_, props, params, destination, told) => {
  header = props;
  open('First', params);
  pressBack();
  expect(route()).toBe(destination);
  expect(onGoBackFunction.mock.results.map(({ value }) => value)).toEqual(told);
});

test('the phone’s back key goes to `returnScreen` too', () => {
  header = {};
  open('First', { returnScreen: 'Offers', returnScreenParams: {} });
  // Goes back without the header's control. If nothing stepped in, closing `Modal` would show the
  // main screen.
  act(() => app.goBack());
  expect(route()).toBe('Offers');
});

test.each([undefined, { returnScreen: 'Offers', returnScreenParams: {} }])(
  'opens "Main" from an inner stack when there is nothing to go back to',
  (params) => {
    header = { backText: 'Cancel' };
    open('First', params, []);
    pressBack('Cancel');
    expect(route()).toBe(RootStackScreens.MAIN);
    // The main screen has replaced the inner stack. If it had been pushed, there would be two
    // routes.
    expect(app.getRootState()?.routes).toHaveLength(1);
  },
);

test.each<[HeaderProps, object | undefined]>([
  [toOffers, undefined],
  [{}, { returnScreen: 'Offers', returnScreenParams: { isNew: true } }],
])('goes back to a screen that is already open, and opens no second one', (props, params) => {
  header = props;
  // Offers is at the bottom, below the main screen and `Modal`. Its `id` shows afterwards that the
  // old screen was kept.
  open('First', params, [{ name: 'Offers', params: { id: '7' } }, MAIN]);
  pressBack();
  const routes = app.getRootState()?.routes;
  expect(routes).toEqual([expect.objectContaining({ name: 'Offers' })]);
  expect(routes?.[0]?.params).toMatchObject({ id: '7' });
});

test('a second tap while a screen closes does not close the one below', () => {
  header = { backIconVariant: 'close' };
  open('First');
  act(() => app.navigate('Modal', { screen: 'Second' }));
  // The page below stays mounted with its own header, so the last "Close" control is that of
  // "Second".
  const close = screen.getAllByLabelText('Close').at(-1);
  // Both clicks share one `act`, so the second arrives before React has rendered the result of the
  // first.
  act(() => {
    close?.click();
    close?.click();
  });
  expect(route()).toBe('First');
});

test('a page has a back control before its header is set, and after the page has failed', () => {
  // The page renders no `GlobalHeader` yet, so the control comes from the fallback in
  // `HeaderOptions`.
  header = undefined;
  open('First');
  expect(screen.getByLabelText('Back')).toBeTruthy();
  header = { title: 'Tents' };
  // Setting params renders the page again, which makes it read the changed `header`.
  act(() => app.setParams({}));
  expect(screen.getByRole('heading').textContent).toBe('Tents');
  header = undefined;
  act(() => app.setParams({}));
  expect(screen.queryByRole('heading')).toBeNull();
  pressBack();
  expect(route()).toBe(RootStackScreens.MAIN);
});
