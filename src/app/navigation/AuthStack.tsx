import type { StackNavigationOptions } from '@react-navigation/stack';
import { AuthStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: AuthStackScreens.SIGN_IN,
    component: lazyScreen('AuthSignInScreen'),
    belongsTo: 'everyone',
  },
  {
    name: AuthStackScreens.SIGN_IN_EMAIL,
    component: lazyScreen('SignInEmailScreen'),
    belongsTo: 'everyone',
  },
  {
    name: AuthStackScreens.SIGN_UP_EMAIL,
    component: lazyScreen('AuthSignUpEmailScreen'),
    belongsTo: 'everyone',
    options: gray,
  },
  {
    name: AuthStackScreens.MERGE_ACCOUNTS,
    component: lazyScreen('AuthMergeAccountsScreen'),
    belongsTo: 'everyone',
    options: white,
  },
  {
    name: AuthStackScreens.WALLET_AUTH,
    component: lazyScreen('AuthWalletScreen'),
    belongsTo: 'everyone',
  },
];

/**
 * Pages to sign in, sign up and unlock the wallet. They stay open when the shopper changes, and
 * close themselves when they are done.
 */
export const AuthStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
