import { VisaSupportStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: VisaSupportStackScreens.SUPPORT_LANDING,
    component: later('VisaSupportScreen'),
    belongsTo: 'customer',
  },
  {
    name: VisaSupportStackScreens.REWARDS_SETTINGS,
    component: later('VisaRewardsSettingsScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.CARD_LOCK,
    component: later('VisaLockMyCardScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.AUTH_USERS,
    component: later('VisaAuthUsersScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.ADD_AUTH_USER,
    component: later('VisaAddAuthUserScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: VisaSupportStackScreens.SECURITY_SETTINGS,
    component: later('VisaSecuritySettingsScreen'),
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
