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
import { HeaderOptions } from '@/ui/headers/headerOptions';

const Stack = createStackNavigator();

/** Navigates between the screens that were rendered last. */
export const navigation = createNavigationContainerRef<ParamListBase>();

/** Renders screens by their route names. The first one is open, with `params`. */
export const drawScreens = (
  store: AppStore,
  screens: Record<string, ComponentType>,
  params?: object,
) =>
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={HeaderOptions}>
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

/** A stand-in for a page. It shows the parameters that it was opened with. */
export const ParamsPage = () => <Text>{JSON.stringify(useRoute().params)}</Text>;
