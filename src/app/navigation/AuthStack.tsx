import type { StackNavigationOptions } from '@react-navigation/stack';
import { AuthStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: AuthStackScreens.SIGN_IN,
    component: later('AuthSignInScreen'),
    belongsTo: 'everyone',
  },
  {
    name: AuthStackScreens.SIGN_IN_EMAIL,
    component: later('SignInEmailScreen'),
    belongsTo: 'everyone',
  },
  {
    name: AuthStackScreens.SIGN_UP_EMAIL,
    component: later('AuthSignUpEmailScreen'),
    belongsTo: 'everyone',
    options: gray,
  },
  {
    name: AuthStackScreens.MERGE_ACCOUNTS,
    component: later('AuthMergeAccountsScreen'),
    belongsTo: 'everyone',
    options: white,
  },
  {
    name: AuthStackScreens.WALLET_AUTH,
    component: later('AuthWalletScreen'),
    belongsTo: 'everyone',
  },
];

/**
 * The ways into an account, over whatever asked for it. They stay open while the shopper changes, and
 * then close themselves.
 */
export const AuthStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
