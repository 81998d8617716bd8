/*
 * Checks the helpers that move between tabs, stacks and a modal page, above all that going back
 * afterwards leads somewhere sensible. The navigators are nested: a root stack holds the main
 * stack and the modal, the main stack holds the tabs, and each tab has its own stack. The tests
 * start from a chosen page, call a helper with that page's navigation object, and compare the
 * focused route before and after going back.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  findFocusedRoute,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { openPage, replaceOnTab, returnTo } from './navigation';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const container = createNavigationContainerRef<ParamListBase>();
/**
 * The object of the page in sight, which the helpers get as their starting point. It changes with
 * each page that opens, so it has to be read after navigating, not kept from before.
 */
let navigation: NavigationProp<ParamListBase>;

function Page() {
  const own = useNavigation<NavigationProp<ParamListBase>>();
  // Covered pages stay mounted and can render again. Without this check, one of them could replace
  // the object of the page in front.
  if (own.isFocused()) navigation = own;
  return null;
}
const Pages = ({ names }: { names: string[] }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {names.map((name) => (
      <Stack.Screen component={Page} key={name} name={name} />
    ))}
  </Stack.Navigator>
);
/**
 * Only this tab has "Product". The cart has the same kind of page under another name, and the
 * account tab has none.
 */
const Explore = () => <Pages names={['Landing', 'Product']} />;
const Cart = () => <Pages names={['Cart', 'Product Image Gallery']} />;
const Account = () => <Pages names={['Account', 'gift card landing', 'Add Gift Card']} />;
const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen component={Explore} name="Explore Tab" />
    <Tabs.Screen component={Cart} name="Cart Tab" />
    <Tabs.Screen component={Account} name="Account Tab" />
  </Tabs.Navigator>
);
const Main = () => (
  <Stack.Navigator>
    <Stack.Screen component={Home} name="Home" />
  </Stack.Navigator>
);

beforeEach(() => {
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen component={Main} name="Main" />
        <Stack.Screen component={Page} name="Modal" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

/**
 * Follows the nested states down to the innermost focused route.
 */
const shown = () => {
  const state = container.getRootState();
  return state && findFocusedRoute(state)?.name;
};
/**
 * The params for "Main" that select a tab two navigators further down.
 */
const inTab = (screen: string) => ({ screen: 'Home', params: { screen } });

// The root stack goes from "Main" to "Main" with "Modal" and back. A length of 1 shows that the
// modal was removed and that "Main" wasn't added a second time.
test('`returnTo` shows a stack as the shopper left it', () => {
  act(() => container.navigate('Main', { ...inTab('Explore Tab'), pop: true }));
  act(() => container.navigate('Modal'));
  act(() => returnTo(container, 'Main'));
  expect(container.getRootState()?.routes).toHaveLength(1);
});

// In the cart, the page opens under its `nameInCart` and going back shows the cart. From the
// account tab or the modal, it opens on the explore tab, where "Landing" has to lie below it.
test.each([
  ['the explore tab', 'Main', inTab('Explore Tab'), 'Product', 'Landing'],
  ['the cart', 'Main', inTab('Cart Tab'), 'Product Image Gallery', 'Cart'],
  ['a tab without the page', 'Main', inTab('Account Tab'), 'Product', 'Landing'],
  ['a page over the tabs', 'Modal', undefined, 'Product', 'Landing'],
])('a page opened from %s has a way back', (_, from, params, page, behind) => {
  act(() => container.navigate(from, params));
  act(() => {
    openPage(navigation, 'Product', { id: '1' }, { nameInCart: 'Product Image Gallery' });
  });
  expect(shown()).toBe(page);
  expect(container.getCurrentRoute()?.params).toMatchObject({ id: '1' });
  act(() => container.goBack());
  expect(shown()).toBe(behind);
});

test('the header of a page on another tab returns to the tab it was opened from', () => {
  act(() => container.navigate('Main', inTab('Account Tab')));
  act(() => {
    openPage(navigation, 'Product', { id: '1' });
  });
  // Compares all params, so the way back must name the tab and nothing else may be added.
  expect(container.getCurrentRoute()?.params).toEqual({
    id: '1',
    returnScreen: 'Account Tab',
    returnScreenParams: {},
  });
});

// Without a page below, the form's place is taken by the result. With the result already below,
// the stack is account, result, form, and the form has to go without adding a second result.
test.each([
  ['in place of a form', []],
  ['by going back if it is below the form', ['gift card landing']],
])('`replaceOnTab` shows the result %s, with the form’s way back', (_, below) => {
  act(() => container.navigate('Main', inTab('Account Tab')));
  for (const page of below) act(() => navigation.navigate(page));
  // No tab here has this name. It is only data that has to move from the form to the result.
  const wayBack = { returnScreen: 'Wallet Tab', returnScreenParams: {} };
  act(() => navigation.navigate('Add Gift Card', wayBack));
  // The helper is called from a page over the tabs, so it has to close that page and change a
  // stack that isn't in front.
  act(() => container.navigate('Modal'));
  act(() => replaceOnTab(navigation, 'Account Tab', 'gift card landing'));
  expect(container.getCurrentRoute()).toMatchObject({ name: 'gift card landing', params: wayBack });
  // One step back has to reach the account page in both cases, which it wouldn't if the form or a
  // second result were still in between.
  act(() => container.goBack());
  expect(shown()).toBe('Account');
});
