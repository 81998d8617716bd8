import { VisaPaymentStackScreens } from '@/core/routes';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: VisaPaymentStackScreens.VISA_PAYMENT_FLOW,
    component: lazyScreen('VisaPaymentModalScreen'),
    belongsTo: 'cardHolder',
  },
];

/** Pays the bill of the retailer's card, once or with AutoPay. */
export const VisaPaymentStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'modal' }} />
);
