import { createStackNavigator } from '@react-navigation/stack';
import { VisaLinkStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** Connects the retailer's card with the account. */
export const VisaLinkStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'modal' }}>
    <Stack.Screen
      component={later('VisaLinkModalScreen')}
      name={VisaLinkStackScreens.VISA_LINK_FLOW}
      options={{ cardStyle: { backgroundColor: Colors.WHITE }, headerShown: false }}
    />
  </Stack.Navigator>
);
