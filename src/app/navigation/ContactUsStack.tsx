import { ContactUsScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS,
    component: lazyScreen('CustomerSupportOptionsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ContactUsScreens.GLADLY_CHAT,
    component: lazyScreen('GladlyLiveChatScreen'),
    belongsTo: 'shopper',
    options: { headerShown: false },
  },
];

/** The ways to contact the retailer. */
export const ContactUsStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
