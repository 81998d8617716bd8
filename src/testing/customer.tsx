import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/slice';
import { ExploreStackScreens } from '@/core/routes';
import type { AppStore } from '@/core/store/store';
import { testApp } from './app';

const Stack = createStackNavigator();
const ProductPage = () => <Text>{`Page of ${JSON.stringify(useRoute().params)}`}</Text>;

/**
 * Draws a part of a page for a customer, and waits for what it asks for. Products open on top of it.
 * `asked` names its operations.
 */
export async function drawFor(
  customer: Partial<AccountModel>,
  part: ReactNode,
  prepare?: (store: AppStore) => Promise<unknown>,
) {
  const { store, started, rest } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Customer' }));
  store.dispatch(getAccountInfo.pending('', undefined));
  store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  await prepare?.(store);
  const before = started.length;
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => part}</Stack.Screen>
          <Stack.Screen component={ProductPage} name={ExploreStackScreens.PRODUCT} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(rest);
  return { store, rest, asked: () => started.slice(before) };
}
