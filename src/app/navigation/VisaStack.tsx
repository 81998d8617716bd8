import { createStackNavigator } from '@react-navigation/stack';
import { VisaStackScreens } from '@/core/routes';
import { later } from './later';

const Stack = createStackNavigator();

/** What the retailer's card offers. */
export const VisaStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen component={later('VisaLandingScreen')} name={VisaStackScreens.VISA_LANDING} />
  </Stack.Navigator>
);
