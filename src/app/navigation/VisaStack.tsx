import { VisaStackScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: VisaStackScreens.VISA_LANDING,
    component: lazyScreen('VisaLandingScreen'),
    belongsTo: 'everyone',
  },
];

/** Information about the retailer's card. */
export const VisaStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
