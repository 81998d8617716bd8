import { VisaLinkStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: VisaLinkStackScreens.VISA_LINK_FLOW,
    component: lazyScreen('VisaLinkModalScreen'),
    belongsTo: 'customer',
    options: { cardStyle: { backgroundColor: Colors.WHITE }, headerShown: false },
  },
];

/** Links the retailer's card to the customer's account. */
export const VisaLinkStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'modal' }} />
);
