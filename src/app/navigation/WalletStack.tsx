import type { StackNavigationOptions } from '@react-navigation/stack';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { WalletStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const WALLET_ROUTES: StackRoute[] = [
  {
    name: WalletStackScreens.WALLET_LANDING,
    component: lazyScreen('WalletLandingScreen'),
    belongsTo: 'shopper',
  },
  {
    name: WalletStackScreens.WALLET_VISA_SETTINGS,
    component: lazyScreen('AccountVisaSettingsScreen'),
    belongsTo: 'cardHolder',
  },
];

/** These also close when the card is unlinked. */
const CARD_ROUTES: StackRoute[] = [
  {
    name: WalletStackScreens.WALLET_TRANSACTIONS,
    component: lazyScreen('WalletTransactionsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_TRANSACTIONS_SEARCH,
    component: lazyScreen('WalletTransactionsSearchScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_TRANSACTION_DETAILS,
    component: lazyScreen('WalletTransactionDetailsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('transactionId'),
  },
  {
    name: WalletStackScreens.WALLET_SCHEDULED_PAYMENTS,
    component: lazyScreen('WalletScheduledPaymentsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_STATEMENTS_LIST,
    component: lazyScreen('WalletStatementsListScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_PAYMENT_DETAILS,
    component: lazyScreen('WalletPaymentDetailsScreen'),
    belongsTo: 'cardHolder',
    getId: idIn('cardId'),
  },
  {
    name: WalletStackScreens.WALLET_PENDING_TRANSACTIONS,
    component: lazyScreen('WalletPendingTransactionsScreen'),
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
