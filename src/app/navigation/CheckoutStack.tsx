import { createStackNavigator } from '@react-navigation/stack';
import { CheckoutStackScreens } from '@/core/routes';
import { CheckoutScreenOptions } from '@/features/checkout/page/CheckoutScreenOptions';
import { later } from './later';

const Stack = createStackNavigator();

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

/** All between the cart and the confirmation of the order. */
export function CheckoutStack() {
  return (
    <Stack.Navigator screenOptions={{ presentation: 'card' }}>
      <Stack.Screen
        component={later('CheckoutScreen')}
        name={CHECKOUT}
        options={CheckoutScreenOptions}
      />
      <Stack.Screen component={later('GiftMessageScreen')} name={GIFT_MESSAGE} />
      <Stack.Screen component={later('CheckoutEmailAddressScreen')} name={EMAIL_ADDRESS} />
      <Stack.Screen component={later('GiftCardScreen')} name={APPLY_GIFT_CARD} />
      <Stack.Screen
        component={later('CheckoutShippingAddressFormScreen')}
        name={CUSTOMER_SHIPPING_ADDRESS_FORM}
      />
      <Stack.Screen
        component={later('CheckoutBillingAddressFormScreen')}
        name={CUSTOMER_BILLING_ADDRESS_FORM}
      />
      <Stack.Screen
        component={later('OrderConfirmationScreen')}
        name={CHECKOUT_CONFIRMATION}
        options={{ cardOverlayEnabled: false, gestureEnabled: false }}
      />
      <Stack.Screen component={later('CheckoutPaymentInfoScreen')} name={PAYMENT_INFO} />
      <Stack.Screen component={later('CheckoutScanBarcodeScreen')} name={BARCODE_SCANNER} />
      <Stack.Screen component={later('CheckoutScanSuccessScreen')} name={SCAN_SUCCESS_SCREEN} />
    </Stack.Navigator>
  );
}
