import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { AppStore } from '@/core/store/store';

const Stack = createStackNavigator();

/** Leads through the screens that were drawn last. */
export const navigation = createNavigationContainerRef<ParamListBase>();

/** Draws screens by their route names; the first one is open, with `params`. */
export const drawScreens = (
  store: AppStore,
  screens: Record<string, ComponentType>,
  params?: object,
) =>
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          {Object.entries(screens).map(([name, component], at) => (
            <Stack.Screen
              component={component}
              initialParams={at === 0 ? params : undefined}
              key={name}
              name={name}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

/** Stands for a page that opens, and tells what it was opened with. */
export const ParamsPage = () => <Text>{JSON.stringify(useRoute().params)}</Text>;
