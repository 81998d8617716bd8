import { createStackNavigator } from '@react-navigation/stack';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { WalletStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { Colors } from '@/ui/theme/colors';
import { HeaderStyles } from '@/ui/theme/spacing';
import { idIn } from './idIn';
import { later } from './later';
import { usePersonalKey } from './usePersonalKey';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };
const flat = { headerStyle: HeaderStyles.noBorder };

/** What the shopper pays with at the till, and the retailer's card. */
export function WalletStack() {
  const personalKey = usePersonalKey();
  // What tells of the card closes with the wallet, and when the card is unlinked.
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const cardKey = useWalletIsLocked() || !isLinked ? 'closed' : personalKey;
  return (
    <Stack.Navigator screenOptions={gray}>
      <Stack.Screen
        component={later('WalletLandingScreen')}
        name={WalletStackScreens.WALLET_LANDING}
        options={{ headerTitle: '' }}
      />
      <Stack.Screen
        component={later('AccountVisaSettingsScreen')}
        name={WalletStackScreens.WALLET_VISA_SETTINGS}
      />
      <Stack.Group navigationKey={cardKey}>
        <Stack.Screen
          component={later('WalletTransactionsScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_TRANSACTIONS}
          options={flat}
        />
        <Stack.Screen
          component={later('WalletTransactionsSearchScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_TRANSACTIONS_SEARCH}
          options={flat}
        />
        <Stack.Screen
          component={later('WalletTransactionDetailsScreen')}
          getId={idIn('transactionId')}
          name={WalletStackScreens.WALLET_TRANSACTION_DETAILS}
        />
        <Stack.Screen
          component={later('WalletScheduledPaymentsScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_SCHEDULED_PAYMENTS}
        />
        <Stack.Screen
          component={later('WalletStatementsListScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_STATEMENTS_LIST}
        />
        <Stack.Screen
          component={later('WalletPaymentDetailsScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_PAYMENT_DETAILS}
        />
        <Stack.Screen
          component={later('WalletPendingTransactionsScreen')}
          getId={idIn('cardId')}
          name={WalletStackScreens.WALLET_PENDING_TRANSACTIONS}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
