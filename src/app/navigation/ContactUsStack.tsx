import { ContactUsScreens } from '@/core/routes';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS,
    component: later('CustomerSupportOptionsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ContactUsScreens.GLADLY_CHAT,
    component: later('GladlyLiveChatScreen'),
    belongsTo: 'shopper',
    options: { headerShown: false },
  },
];

/** The ways to contact the retailer. */
export const ContactUsStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
