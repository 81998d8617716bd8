import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { ProductIdContextProvider } from '@/features/products/components/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { NoticeRows } from './NoticeRows';
import { NoticeScreen } from './NoticeScreen';

const Stack = createStackNavigator();
const sandbox = testSandbox();
const DOCUMENT = '/amplience/content/key/pdp-pfas-details';

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

function open(attributes: object, containsForeverChemicals = false) {
  const { store } = testApp();
  const record = product({}, [variant('a', { ...attributes }, { containsForeverChemicals })]);
  store.dispatch(getProduct.fulfilled(record, '', { payload: { id: 'P1' } }, {}));
  const { container } = render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Product page">
            {() => (
              <ProductIdContextProvider id="P1">
                <NoticeRows />
              </ProductIdContextProvider>
            )}
          </Stack.Screen>
          <Stack.Screen component={NoticeScreen} name={ExploreStackScreens.NOTICE} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return () => container.textContent ?? '';
}

const row = (name: string) => screen.getByRole('button', { name });

test('one row tells all about shipping, what lasts forever first', async () => {
  sandbox().trouble({ path: DOCUMENT, status: 500 });
  const attributes = { stateRestricted: 'CA', shipLtl: true, assemblyRequired: true, isAmmo: true };
  const text = open({ ...attributes, groundShippingRequired: true }, true);
  expect(row('Assembly Required')).toHaveProperty('disabled', true);
  fireEvent.click(row('Shipping Information'));
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByText('Treated Fabric');
  expect(text()).toMatch(
    /Treated Fabric.*Ground Shipping is Required.*\(LTL\).*State Shipping.*\$9\.99/,
  );
});

test.each([
  [12.5, '$12.50'],
  ['2500', '$2,500.00'],
])('a surcharge of %j reads %s', async (shippingLevel, amount) => {
  const text = open({ shippingLevel });
  fireEvent.click(row('Shipping Surcharge Applies'));
  await screen.findByRole('link', { name: 'shipping policy' });
  expect(text()).toContain(`this item incurs a ${amount} surcharge.`);
});
