import { CheckoutStackScreens } from '@/core/routes';
import { CheckoutScreenOptions } from '@/features/checkout/page/CheckoutScreenOptions';
import { later } from './later';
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
    component: later('CheckoutScreen'),
    belongsTo: 'shopper',
    options: CheckoutScreenOptions,
  },
  { name: GIFT_MESSAGE, component: later('GiftMessageScreen'), belongsTo: 'shopper' },
  { name: EMAIL_ADDRESS, component: later('CheckoutEmailAddressScreen'), belongsTo: 'shopper' },
  { name: APPLY_GIFT_CARD, component: later('GiftCardScreen'), belongsTo: 'shopper' },
  {
    name: CUSTOMER_SHIPPING_ADDRESS_FORM,
    component: later('CheckoutShippingAddressFormScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CUSTOMER_BILLING_ADDRESS_FORM,
    component: later('CheckoutBillingAddressFormScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CHECKOUT_CONFIRMATION,
    component: later('OrderConfirmationScreen'),
    belongsTo: 'shopper',
    options: { cardOverlayEnabled: false, gestureEnabled: false },
  },
  { name: PAYMENT_INFO, component: later('CheckoutPaymentInfoScreen'), belongsTo: 'shopper' },
  { name: BARCODE_SCANNER, component: later('CheckoutScanBarcodeScreen'), belongsTo: 'shopper' },
  {
    name: SCAN_SUCCESS_SCREEN,
    component: later('CheckoutScanSuccessScreen'),
    belongsTo: 'shopper',
  },
];

/** All pages from the cart to the order confirmation. */
export const CheckoutStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
