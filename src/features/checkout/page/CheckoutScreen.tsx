import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useSheet } from '@/ui/sheets/useSheet';
import { CheckoutPayment } from '../payment/CheckoutPayment';
import { CheckoutContextProvider } from './CheckoutContext';
import { CheckoutView } from './CheckoutView';

/** The checkout page with the payment and the order preview. */
export function CheckoutScreen() {
  const navigation = useNavigation();
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <CheckoutContextProvider>
      <CheckoutPayment
        onChanged={openSheet}
        onFailed={closeSheet}
        onPlaced={() => {
          closeSheet();
          navigation.navigate(CheckoutStackScreens.CHECKOUT_CONFIRMATION);
        }}
      >
        <CheckoutView closeSheet={closeSheet} openSheet={openSheet} showSheet={showSheet} />
      </CheckoutPayment>
    </CheckoutContextProvider>
  );
}
