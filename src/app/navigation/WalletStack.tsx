import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { WalletStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { NotBuiltScreen } from './notBuilt';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** What the shopper pays with at the till, and the retailer's card. */
export const WalletStack = () => (
  <Stack.Navigator>
    <Stack.Screen
      component={later('WalletLandingScreen')}
      name={WalletStackScreens.WALLET_LANDING}
      options={{ ...gray, headerTitle: '' }}
    />
    <Stack.Screen component={NotBuiltScreen} name={WalletStackScreens.WALLET_TRANSACTIONS} />
    <Stack.Screen component={NotBuiltScreen} name={WalletStackScreens.WALLET_TRANSACTIONS_SEARCH} />
    <Stack.Screen component={NotBuiltScreen} name={WalletStackScreens.WALLET_TRANSACTION_DETAILS} />
    <Stack.Screen
      component={later('AccountVisaSettingsScreen')}
      name={WalletStackScreens.WALLET_VISA_SETTINGS}
      options={gray}
    />
    <Stack.Screen component={NotBuiltScreen} name={WalletStackScreens.WALLET_SCHEDULED_PAYMENTS} />
    <Stack.Screen component={NotBuiltScreen} name={WalletStackScreens.WALLET_STATEMENTS_LIST} />
    <Stack.Screen
      component={later('WalletPaymentDetailsScreen') as ComponentType}
      name={WalletStackScreens.WALLET_PAYMENT_DETAILS}
      options={gray}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={WalletStackScreens.WALLET_PENDING_TRANSACTIONS}
    />
  </Stack.Navigator>
);
