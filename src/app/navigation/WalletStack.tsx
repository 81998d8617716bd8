import type { StackNavigationOptions } from '@react-navigation/stack';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { WalletStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const WALLET_ROUTES: StackRoute[] = [
  {
    name: WalletStackScreens.WALLET_LANDING,
    component: later('WalletLandingScreen'),
    belongsTo: 'shopper',
  },
  {
    name: WalletStackScreens.WALLET_VISA_SETTINGS,
    component: later('AccountVisaSettingsScreen'),
    belongsTo: 'cardHolder',
  },
];

/** These also close when the card is unlinked. */
const CARD_ROUTES: StackRoute[] = [
  {
    name: WalletStackScreens.WALLET_TRANSACTIONS,
    component: later('WalletTransactionsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_TRANSACTIONS_SEARCH,
    component: later('WalletTransactionsSearchScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_TRANSACTION_DETAILS,
    component: later('WalletTransactionDetailsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('transactionId'),
  },
  {
    name: WalletStackScreens.WALLET_SCHEDULED_PAYMENTS,
    component: later('WalletScheduledPaymentsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_STATEMENTS_LIST,
    component: later('WalletStatementsListScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_PAYMENT_DETAILS,
    component: later('WalletPaymentDetailsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_PENDING_TRANSACTIONS,
    component: later('WalletPendingTransactionsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
];

/** The customer's wallet, and the pages of the retailer's card. */
export function WalletStack() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const closesWith = isLinked ? 'linked' : 'unlinked';
  const cardRoutes = CARD_ROUTES.map((route) => ({ ...route, closesWith }));
  return <PageStack routes={[...WALLET_ROUTES, ...cardRoutes]} screenOptions={gray} />;
}
