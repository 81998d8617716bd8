import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { recentlyViewedProductsReducer } from '@/features/products/recent/slice';
import { productsReducer } from '@/features/products/state/slice';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { categoryDetailsReducer } from '../categories/slice';
import { getAlgoliaProducts } from '../state/operations';
import { selectSearch } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { fetchAndNavigateToProduct, type ProductLookUp } from './fetchAndNavigateToProduct';

const sandbox = testSandbox();

const Stack = createStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
let navigation: ProductLookUp['navigation'];

const Page = () => null;
function Home() {
  navigation = useNavigation<NavigationProp<ParamListBase>>();
  return null;
}

let app: ReturnType<typeof testStore>;
let id = '';

beforeEach(async () => {
  document.body.replaceChildren();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen component={Home} name="Account Tab" />
        <Stack.Screen component={Page} name="Product" />
        <Stack.Screen component={Page} name="Explore Tab" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  app = testStore({
    searchProducts: searchProductsReducer,
    categoryDetails: categoryDetailsReducer,
    products: productsReducer,
    recentlyViewedProducts: recentlyViewedProductsReducer,
  });
  await app.store.dispatch(getAlgoliaProducts({ query: 'tent' }));
  [id = ''] = app.select(selectSearch).productIds;
});

const opened = () => container.getRootState()?.routes.slice(1);
const find = (query: string, navFrom?: string) =>
  app.store.dispatch(fetchAndNavigateToProduct({ query, navigation, navFrom }));

test('opens a single match on top of the current page', async () => {
  await find(id, 'checkout');
  expect(opened()).toMatchObject([{ name: 'Product', params: { id, navFrom: 'checkout' } }]);
});

test('returns to the account from a product that was opened from a registry', async () => {
  await find(id, 'registry');
  expect(opened()).toMatchObject([
    {
      name: 'Explore Tab',
      params: { screen: 'Product', params: { id, returnScreen: 'Account Tab' } },
    },
  ]);
});

test('opens nothing if there are several matches, and says so', async () => {
  await find('tent');
  expect(opened()).toEqual([]);
  expect(document.querySelector('dialog')?.textContent).toContain('Product not found');
});

test('opens only one page after two taps', async () => {
  await Promise.all([find(id), find(id)]);
  expect(opened()).toHaveLength(1);
});

test('shows an error when the search fails, and offers another try', async () => {
  sandbox().trouble({ path: '/algolia/1/indexes/*/queries', status: 500 });
  await find(id);
  expect(opened()).toEqual([]);

  const buttons = [...document.querySelectorAll('dialog button')];
  buttons.find(({ textContent }) => textContent === 'Try Again')?.dispatchEvent(new Event('click'));
  await waitFor(() => expect(opened()).toHaveLength(1));
});
