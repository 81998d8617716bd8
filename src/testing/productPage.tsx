import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ProductIdContextProvider } from '@/features/products/components/ProductIdContext';
import type { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from './app';

const Stack = createStackNavigator();

/** Draws a block of the product page for this product. The block may open the given screens. */
export function drawBlock(
  product: ProductModel,
  block: ReactNode,
  screens: Record<string, ComponentType> = {},
) {
  const app = testApp();
  const { id } = product;
  app.store.dispatch(getProduct.fulfilled(product, '', { payload: { id } }, {}));
  const { container } = render(
    <Provider store={app.store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Product page">
            {() => <ProductIdContextProvider id={id}>{block}</ProductIdContextProvider>}
          </Stack.Screen>
          {Object.entries(screens).map(([name, component]) => (
            <Stack.Screen component={component} key={name} name={name} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { ...app, text: () => container.textContent ?? '' };
}
