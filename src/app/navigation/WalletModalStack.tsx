import { WalletModalStackScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: WalletModalStackScreens.ACTIVATE_REWARDS,
    component: lazyScreen('WalletRewardsModal'),
    belongsTo: 'cardHolder',
    options: { headerShown: false },
  },
];

/** The full-screen offer to activate digital rewards. */
export const WalletModalStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
