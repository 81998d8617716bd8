import { createStackNavigator } from '@react-navigation/stack';
import { WalletModalStackScreens } from '@/core/routes';
import { later } from './later';

const Stack = createStackNavigator();

/** What the wallet offers over the whole screen. */
export const WalletModalStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('WalletRewardsModal')}
      name={WalletModalStackScreens.ACTIVATE_REWARDS}
      options={{ headerShown: false }}
    />
  </Stack.Navigator>
);
