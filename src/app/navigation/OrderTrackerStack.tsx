import { createStackNavigator } from '@react-navigation/stack';
import { OrderTrackerStackScreens } from '@/core/routes';
import { later } from './later';

const Stack = createStackNavigator();

/** From a purchase to its pick-up. */
export const OrderTrackerStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('BOPISLandingScreen')}
      name={OrderTrackerStackScreens.BOPIS_LANDING}
      options={{
        cardOverlayEnabled: false,
        cardStyle: { backgroundColor: 'transparent' },
        headerShown: false,
      }}
    />
    <Stack.Screen
      component={later('VehicleDescriptionScreen')}
      name={OrderTrackerStackScreens.VEHICLE_DESCRIPTION}
    />
  </Stack.Navigator>
);
