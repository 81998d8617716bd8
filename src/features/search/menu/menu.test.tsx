/*
 * Tests the drawer menu in a real drawer navigator, with a store and a small category tree. The
 * tests click rows by their visible text, then check the rows on screen, the parameters of the
 * page that opens, or the reported events. The store and the screens are rebuilt before each test,
 * while the spy on Analytics is shared and only cleared.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { useRoute } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BottomTabs } from '@/core/routes';
import { activityLogReducer } from '@/features/products/recent/activityLog';
import { Analytics } from '@/platform/services/analytics';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { BonusMenuItemModel, CategoriesModel } from '../categories/models';
import { categoryDetailsReducer } from '../categories/slice';
import { selectIsPendingSearchResults } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { CustomDrawerContent } from './CustomDrawerContent';

testSandbox();

/**
 * The id is the name in lower case and the link points to the name, so entry('Boots') has the id
 * 'boots' and the category 'Boots'. `rest` is spread last and can override these defaults.
 */
const entry = (name: string, rest: object = {}) =>
  CategoriesModel({ id: name.toLowerCase(), name, link: { category: name }, ...rest });

/**
 * The children of Footwear differ in their visibility flags. The tests expect the Android rules:
 * Insoles is hidden, but Laces, which is hidden only on Apple devices, is listed.
 */
const MENU = [
  entry('Footwear', {
    categories: [
      entry('Boots'),
      entry('Socks', { hideInApp: true }),
      entry('Kids', { hideSeeAll: true, categories: [entry('Clogs')] }),
      entry('Insoles', { hideOnAndroid: true }),
      entry('Laces', { hideOnApple: true }),
    ],
  }),
  entry('Journal', { externalURL: 'https://quorvel.example/journal' }),
];

const Drawer = createDrawerNavigator();
const Home = () => null;
/**
 * Prints the route parameters as JSON, so that a test can find the category and title passed to
 * this page as text.
 */
const Tab = () => <>{JSON.stringify(useRoute().params)}</>;
const Explore = () => (
  <Drawer.Navigator
    defaultStatus="open"
    drawerContent={(drawer) => <CustomDrawerContent {...drawer} />}
  >
    <Drawer.Screen component={Home} name="Landing" />
  </Drawer.Navigator>
);

const reported = vi.spyOn(Analytics, 'logEvent');
const events = () => reported.mock.calls.map(([event]) => event);

let store: ReturnType<typeof testStore>['store'];

beforeEach(() => {
  // The spy lives as long as the file. Without this, events of earlier tests would break the
  // comparisons with exact lists.
  reported.mockClear();
  // Created outside the reducer, which then returns the same object for each action. A new object
  // each time would look like a state change to selectors and components.
  const categories = {
    categories: MENU,
    additionalCategories: [BonusMenuItemModel({ menuItemName: 'Lake Season' })],
  };
  ({ store } = testStore({
    activityLog: activityLogReducer,
    categories: () => categories,
    categoryDetails: categoryDetailsReducer,
    searchProducts: searchProductsReducer,
  }));
  drawScreens(store, { 'Drawer Home': Explore, [BottomTabs.EXPLORE]: Tab });
});

// Wait for searches that the drawer has started.
afterEach(() => expect.poll(() => selectIsPendingSearchResults(store.getState())).toBe(false));

/**
 * getByText throws unless exactly one element matches, so a press also proves that the row is on
 * screen.
 */
const press = (name: string) => fireEvent.click(screen.getByText(name));
const rows = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

test('opens one level at a time, and returns to the previous one', () => {
  press('Footwear');
  // arrayContaining ignores the order and any extra rows, so the hidden entries need their own
  // checks below. Lake Season isn't a child of Footwear: it comes from the additional categories.
  expect(rows()).toEqual(
    expect.arrayContaining(['View All', 'Boots', 'Kids', 'Laces', 'Lake Season']),
  );
  expect(rows()).not.toContain('Socks');
  expect(rows()).not.toContain('Insoles');

  press('Kids');
  expect(rows()).toContain('Clogs');
  expect(rows()).not.toContain('View All');

  // A back button is labelled with the level it leaves, so Kids has to be closed before Footwear.
  fireEvent.click(screen.getByLabelText('Kids, Back to the previous categories'));
  fireEvent.click(screen.getByLabelText('Footwear, Back to the previous categories'));
  expect(rows()).toContain('Journal');
  expect(screen.getByLabelText('Quorvel Logo')).toBeTruthy();
  // One event for each level that was opened; going back reports nothing.
  expect(events()).toEqual(['navigation_click', 'navigation_click']);
});

test.each([
  ['View All', 'Footwear'],
  ['Boots', 'Boots'],
])('"%s" opens the products of %s', async (row, category) => {
  press('Footwear');
  press(row);
  // The pattern needs `category` directly before `title`, which is the order in which
  // searchFromAlgoliaRefinements builds the parameters.
  expect(
    await screen.findByText(new RegExp(`"category":"${category}","title":"${category}"`)),
  ).toBeTruthy();
  // Not an exact list, because opening Footwear has already reported a navigation_click.
  expect(events()).toContain('category_search');
});

test('opens a category with an external page in the browser', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  press('Journal');
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe('https://quorvel.example/journal'));
  expect(events()).toEqual(['external_category_selected']);
});
