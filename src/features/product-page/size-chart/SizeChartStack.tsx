/*
 * Gives the size chart a stack navigator of its own, with the chart screen as its single route.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SizeChartScreens } from '@/core/routes';
import { SizeChartScreen } from './SizeChartScreen';

const Stack = createStackNavigator();

export const SizeChartStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={SizeChartScreen} name={SizeChartScreens.SIZE_CHART} />
  </Stack.Navigator>
);
