import { createStackNavigator } from '@react-navigation/stack';
import { WalletEditAutoPayScreens, WalletEditPaymentScreens } from '@/core/routes';
import { HeaderStyles } from '@/ui/theme/spacing';
import { later } from './later';

const Stack = createStackNavigator();

/** Changes what a card pays by itself. */
export const WalletEditAutoPayStack = () => (
  <Stack.Navigator>
    <Stack.Screen
      component={later('EditAutoPayModalScreen')}
      name={WalletEditAutoPayScreens.WALLET_EDIT_AUTOPAY}
    />
  </Stack.Navigator>
);

/** Changes a card's payment to come. */
export const WalletEditPaymentStack = () => (
  <Stack.Navigator>
    <Stack.Screen
      component={later('WalletEditPaymentScreen')}
      name={WalletEditPaymentScreens.WALLET_EDIT_PAYMENT}
      options={{ headerStyle: HeaderStyles.noBorder }}
    />
  </Stack.Navigator>
);
