import { WalletEditAutoPayScreens, WalletEditPaymentScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const AUTO_PAY_ROUTES: StackRoute[] = [
  {
    name: WalletEditAutoPayScreens.WALLET_EDIT_AUTOPAY,
    component: lazyScreen('EditAutoPayModalScreen'),
    belongsTo: 'cardHolder',
  },
];

/** Changes the AutoPay settings of a card. */
export const WalletEditAutoPayStack = () => <PageStack routes={AUTO_PAY_ROUTES} />;

const PAYMENT_ROUTES: StackRoute[] = [
  {
    name: WalletEditPaymentScreens.WALLET_EDIT_PAYMENT,
    component: lazyScreen('WalletEditPaymentScreen'),
    belongsTo: 'cardHolder',
  },
];

/** Changes a scheduled payment of a card. */
export const WalletEditPaymentStack = () => <PageStack routes={PAYMENT_ROUTES} />;
