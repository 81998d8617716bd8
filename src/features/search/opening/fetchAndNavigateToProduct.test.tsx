/*
 * Runs product lookups against the sandbox services, with a real stack navigator and store. Home
 * hands its navigation object to the tests, and the opened pages are read back from the navigation
 * container. The setup searches for "tent" and keeps the first product id, which serves as a query
 * with a single match. The last group checks which variant ends up selected when choices, repeated
 * lookups and slow or failing responses overlap.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, test } from 'vitest';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { recentlyViewedProductsReducer } from '@/features/products/recent/slice';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer, setSelectedVariants } from '@/features/products/state/slice';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { categoryDetailsReducer } from '../categories/slice';
import { getAlgoliaProducts } from '../state/operations';
import { selectSearch } from '../state/selectors';
import { searchProductsReducer } from '../state/slice';
import { fetchAndNavigateToProduct, type ProductLookUp } from './fetchAndNavigateToProduct';

const sandbox = testSandbox();

const Stack = createStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
/**
 * Set while Home renders. Lookups that use it count as started on Home, so `isFocused` turns false
 * once another page is on top.
 */
let navigation: ProductLookUp['navigation'];

const Page = () => null;
function Home() {
  navigation = useNavigation<NavigationProp<ParamListBase>>();
  return null;
}

let app: ReturnType<typeof testStore>;
let id = '';

beforeEach(async () => {
  // Removes what the previous test left behind, because the tests look for dialogs in the whole
  // document.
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

/**
 * Leaves out the first route, which is Home, so an empty list means that no page was opened.
 */
const opened = () => container.getRootState()?.routes.slice(1);
const find = (query: string, navFrom?: string) =>
  app.store.dispatch(fetchAndNavigateToProduct({ query, navigation, navFrom }));

test('opens a single match on top of the current page', async () => {
  await find(id, 'checkout');
  expect(opened()).toMatchObject([{ name: 'Product', params: { id, navFrom: 'checkout' } }]);
});

test('opens a product whose colors are listed separately', async () => {
  const jacket = catalogue(sandbox().world).named('Wendmark Harbor Jacket');
  // Separately listed colors give several hits. Without a single match, the id comes from the
  // product service instead of the search.
  await find(jacket.id);
  expect(opened()).toMatchObject([{ name: 'Product', params: { id: jacket.id } }]);
});

test('opens a product that the search doesn’t identify, even if looking it up fails once', async () => {
  const jacket = catalogue(sandbox().world).named('Wendmark Harbor Jacket');
  // Unless the service refuses the code, productKeyOf falls back to the code itself when it gets
  // no data. Here the code already is the product id, so the right page opens.
  sandbox().trouble({ path: '/v5/products/*/detail', status: 503 });
  await find(jacket.id);
  expect(opened()).toMatchObject([{ name: 'Product', params: { id: jacket.id } }]);
});

test('returns to the account from a product that was opened from a registry', async () => {
  // 'registry' is one of the places whose products open on the explore tab. The product is
  // therefore nested in that tab's parameters, and `returnScreen` names the page to go back to.
  await find(id, 'registry');
  expect(opened()).toMatchObject([
    {
      name: 'Explore Tab',
      params: { screen: 'Product', params: { id, returnScreen: 'Account Tab' } },
    },
  ]);
});

test('opens nothing if there are several matches, and says so', async () => {
  // With several hits, the text is passed to the product service as if it were a code. The service
  // refuses it, which leaves no id to open.
  await find('tent');
  expect(opened()).toEqual([]);
  expect(document.querySelector('dialog')?.textContent).toContain('Product not found');
});

test('opens only one page after two taps', async () => {
  // Both lookups start on Home. The one that opens the product takes the focus away, and the
  // `isFocused` checks keep the other from opening a second page.
  await Promise.all([find(id), find(id)]);
  expect(opened()).toHaveLength(1);
});

test('shows an error when the search fails, and offers another try', async () => {
  sandbox().trouble({ path: '/algolia/1/indexes/*/queries', status: 500 });
  await find(id);
  expect(opened()).toEqual([]);

  const buttons = [...document.querySelectorAll('dialog button')];
  // The button dispatches the same lookup again, so the product opens without another tap on the
  // item.
  buttons.find(({ textContent }) => textContent === 'Try Again')?.dispatchEvent(new Event('click'));
  await waitFor(() => expect(opened()).toHaveLength(1));
});

describe('the variant of a saved item', () => {
  // Passes the same code twice: `query` finds the product, and `sku` names the variant to select.
  const findVariant = (sku: string) =>
    app.store.dispatch(fetchAndNavigateToProduct({ query: sku, sku, navigation }));
  const jacket = () => catalogue(sandbox().world).named('Wendmark Squall Lite Jacket');
  /** The SKU of the jacket in the color Ocean. */
  const skuOf = (size: string) =>
    jacket().variants.find(({ values }) => values.color === 'Ocean' && values.apparelSize === size)
      ?.sku ?? 'none';
  /** The SKU that "Add to Cart" adds; empty if the shopper has to choose first. */
  const chosen = () => app.select((state) => selectValidSelectedVariantId(state, jacket().id));
  // The id of a choice joins the group and the value: choose('color', 'Ocean') selects
  // 'colorOcean' in the group 'color'.
  const choose = (groupId: string, value: string) =>
    app.store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, jacket().id));
  // Leaves the jacket loaded, with Ocean and M chosen. A later lookup then finds the product in
  // the store and sends its request with `selectVariantId` set to false.
  async function viewMedium() {
    await app.store.dispatch(getProduct({ payload: { id: jacket().id } }));
    choose('color', 'Ocean');
    choose('apparelSize', 'M');
    expect(chosen()).toBe(skuOf('M'));
  }

  test('is selected', async () => {
    await findVariant(skuOf('L'));
    expect(chosen()).toBe(skuOf('L'));
  });

  test('replaces an earlier choice at once, even if the product can’t be loaded again', async () => {
    await viewMedium();
    // Set only now, because viewMedium needs the same path to work. The lookup dispatches
    // chooseVariant before its request, so L is selected although the request fails.
    sandbox().trouble({ path: '/v5/products/*/detail', status: 500 });
    await findVariant(skuOf('L'));
    expect(chosen()).toBe(skuOf('L'));
  });

  test('doesn’t replace what the shopper chooses while the product is loading', async () => {
    await viewMedium();
    const request = sandbox().trouble({ path: '/v5/products/*/detail', overtaken: true });
    // The order matters: the lookup selects L before it requests the product, the shopper then
    // picks S, and the response comes last. It must not bring L back.
    const opening = findVariant(skuOf('L'));
    await request;
    choose('apparelSize', 'S');
    sandbox().clearTrouble();
    await opening;
    expect(chosen()).toBe(skuOf('S'));
  });

  test('is selected even if another one is still loading', async () => {
    const openings: unknown[] = [];
    for (const size of ['M', 'L']) {
      const request = sandbox().trouble({ path: '/v5/products/*/detail', overtaken: true });
      openings.push(findVariant(skuOf(size)));
      await request;
      // Goes back to Home, because the next lookup opens nothing unless Home has the focus. The
      // response for M is still due when L is selected, and must not replace it.
      container.goBack();
    }
    sandbox().clearTrouble();
    await Promise.all(openings);
    expect(chosen()).toBe(skuOf('L'));
  });

  test('has to be chosen if the product doesn’t have the code', async () => {
    await viewMedium();
    const [{ upc } = { upc: '' }] = jacket().variants;
    // The shortened barcode still leads to the jacket but fits none of its variants. The earlier
    // choice of M is therefore cleared, so that the shopper doesn't get a size that the saved item
    // didn't name.
    await findVariant(upc.slice(0, -1));
    expect(opened()).toHaveLength(1);
    expect(chosen()).toBe('');
  });

  test('isn’t selected by a link to the whole product, which keeps an earlier choice', async () => {
    // Without `sku`, the lookup doesn't dispatch chooseVariant. Nothing is selected, although a
    // product's id is also the SKU of its first variant.
    await find(jacket().id);
    expect(chosen()).toBe('');
    await viewMedium();
    await find(jacket().id);
    expect(chosen()).toBe(skuOf('M'));
  });
});
