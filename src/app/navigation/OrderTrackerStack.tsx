import { OrderTrackerStackScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: OrderTrackerStackScreens.BOPIS_LANDING,
    component: lazyScreen('BOPISLandingScreen'),
    belongsTo: 'shopper',
    options: {
      cardOverlayEnabled: false,
      cardStyle: { backgroundColor: 'transparent' },
      headerShown: false,
    },
  },
  {
    name: OrderTrackerStackScreens.VEHICLE_DESCRIPTION,
    component: lazyScreen('VehicleDescriptionScreen'),
    belongsTo: 'shopper',
  },
];

/** Guides the shopper through the pickup of an order. */
export const OrderTrackerStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
