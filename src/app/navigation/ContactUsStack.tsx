import { createStackNavigator } from '@react-navigation/stack';
import { ContactUsScreens } from '@/core/routes';
import { later } from './later';

const Stack = createStackNavigator();

/** The ways to reach the retailer. */
export const ContactUsStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('CustomerSupportOptionsScreen')}
      name={ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS}
    />
    <Stack.Screen
      component={later('GladlyLiveChatScreen')}
      name={ContactUsScreens.GLADLY_CHAT}
      options={{ headerShown: false }}
    />
  </Stack.Navigator>
);
