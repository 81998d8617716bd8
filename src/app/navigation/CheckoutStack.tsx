import { CheckoutStackScreens } from '@/core/routes';
import { CheckoutScreenOptions } from '@/features/checkout/page/CheckoutScreenOptions';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const {
  CHECKOUT,
  GIFT_MESSAGE,
  EMAIL_ADDRESS,
  APPLY_GIFT_CARD,
  CUSTOMER_SHIPPING_ADDRESS_FORM,
  CUSTOMER_BILLING_ADDRESS_FORM,
  CHECKOUT_CONFIRMATION,
  PAYMENT_INFO,
  BARCODE_SCANNER,
  SCAN_SUCCESS_SCREEN,
} = CheckoutStackScreens;

const ROUTES: StackRoute[] = [
  {
    name: CHECKOUT,
    component: lazyScreen('CheckoutScreen'),
    belongsTo: 'shopper',
    options: CheckoutScreenOptions,
  },
  { name: GIFT_MESSAGE, component: lazyScreen('GiftMessageScreen'), belongsTo: 'shopper' },
  {
    name: EMAIL_ADDRESS,
    component: lazyScreen('CheckoutEmailAddressScreen'),
    belongsTo: 'shopper',
  },
  { name: APPLY_GIFT_CARD, component: lazyScreen('GiftCardScreen'), belongsTo: 'shopper' },
  {
    name: CUSTOMER_SHIPPING_ADDRESS_FORM,
    component: lazyScreen('CheckoutShippingAddressFormScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CUSTOMER_BILLING_ADDRESS_FORM,
    component: lazyScreen('CheckoutBillingAddressFormScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CHECKOUT_CONFIRMATION,
    component: lazyScreen('OrderConfirmationScreen'),
    belongsTo: 'shopper',
    options: { cardOverlayEnabled: false, gestureEnabled: false },
  },
  { name: PAYMENT_INFO, component: lazyScreen('CheckoutPaymentInfoScreen'), belongsTo: 'shopper' },
  {
    name: BARCODE_SCANNER,
    component: lazyScreen('CheckoutScanBarcodeScreen'),
    belongsTo: 'shopper',
  },
  {
    name: SCAN_SUCCESS_SCREEN,
    component: lazyScreen('CheckoutScanSuccessScreen'),
    belongsTo: 'shopper',
  },
];

/** All pages from the cart to the order confirmation. */
export const CheckoutStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
