import { VisaSupportStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: VisaSupportStackScreens.SUPPORT_LANDING,
    component: lazyScreen('VisaSupportScreen'),
    belongsTo: 'customer',
  },
  {
    name: VisaSupportStackScreens.REWARDS_SETTINGS,
    component: lazyScreen('VisaRewardsSettingsScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.CARD_LOCK,
    component: lazyScreen('VisaLockMyCardScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.AUTH_USERS,
    component: lazyScreen('VisaAuthUsersScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.ADD_AUTH_USER,
    component: lazyScreen('VisaAddAuthUserScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.SECURITY_SETTINGS,
    component: lazyScreen('VisaSecuritySettingsScreen'),
    belongsTo: 'cardHolder',
  },
];

/** Support and settings for the retailer's card. */
export const VisaSupportStack = () => (
  <PageStack
    routes={ROUTES}
    screenOptions={{ presentation: 'card', cardStyle: { backgroundColor: Colors.GRAY_100 } }}
  />
);
