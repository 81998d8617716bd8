import { createStackNavigator } from '@react-navigation/stack';
import { VisaPaymentStackScreens } from '@/core/routes';
import { later } from './later';

const Stack = createStackNavigator();

/** Pays the retailer's card, once or by itself. */
export const VisaPaymentStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'modal' }}>
    <Stack.Screen
      component={later('VisaPaymentModalScreen')}
      name={VisaPaymentStackScreens.VISA_PAYMENT_FLOW}
    />
  </Stack.Navigator>
);
