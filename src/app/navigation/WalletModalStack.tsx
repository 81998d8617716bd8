import { WalletModalStackScreens } from '@/core/routes';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: WalletModalStackScreens.ACTIVATE_REWARDS,
    component: later('WalletRewardsModal'),
    belongsTo: 'cardHolder',
    options: { headerShown: false },
  },
];

/** The full-screen offer to activate digital rewards. */
export const WalletModalStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
