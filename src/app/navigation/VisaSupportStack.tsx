import { createStackNavigator } from '@react-navigation/stack';
import { VisaSupportStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** Help with the retailer's card, and what its owner can set. */
export const VisaSupportStack = () => (
  <Stack.Navigator
    screenOptions={{ presentation: 'card', cardStyle: { backgroundColor: Colors.GRAY_100 } }}
  >
    <Stack.Screen
      component={later('VisaSupportScreen')}
      name={VisaSupportStackScreens.SUPPORT_LANDING}
    />
    <Stack.Screen
      component={later('VisaRewardsSettingsScreen')}
      name={VisaSupportStackScreens.REWARDS_SETTINGS}
    />
    <Stack.Screen
      component={later('VisaLockMyCardScreen')}
      name={VisaSupportStackScreens.CARD_LOCK}
    />
    <Stack.Screen
      component={later('VisaAuthUsersScreen')}
      name={VisaSupportStackScreens.AUTH_USERS}
    />
    <Stack.Screen
      component={later('VisaAddAuthUserScreen')}
      name={VisaSupportStackScreens.ADD_AUTH_USER}
    />
    <Stack.Screen
      component={later('VisaSecuritySettingsScreen')}
      name={VisaSupportStackScreens.SECURITY_SETTINGS}
    />
  </Stack.Navigator>
);
