/*
 * Puts the size chart screen into a stack navigator of its own, with the shared header options for
 * its screens.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SizeChartScreens } from '@/core/routes';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { SizeChartScreen } from './SizeChartScreen';

const Stack = createStackNavigator();

export const SizeChartStack = () => (
  <Stack.Navigator screenOptions={HeaderOptions}>
    <Stack.Screen component={SizeChartScreen} name={SizeChartScreens.SIZE_CHART} />
  </Stack.Navigator>
);
