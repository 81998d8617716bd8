import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { CheckoutStackScreens } from '@/core/routes';
import { useSheet } from '@/ui/sheets/useSheet';
import { CheckoutPayment } from '../payment/CheckoutPayment';
import { CheckoutContextProvider } from './CheckoutContext';
import { CheckoutView } from './CheckoutView';

/** The checkout page with the payment and the order preview. */
export function CheckoutScreen() {
  const navigation = useNavigation();
  const { showSheet, openSheet, closeSheet } = useSheet();
  // The preview opens anew each time it is shown once more, because it may be scrolled to its end.
  const [previewNumber, setPreviewNumber] = useState(0);
  return (
    <CheckoutContextProvider>
      <CheckoutPayment
        onChanged={() => {
          setPreviewNumber((number) => number + 1);
          openSheet();
        }}
        onFailed={closeSheet}
        onPlaced={() => {
          closeSheet();
          navigation.navigate(CheckoutStackScreens.CHECKOUT_CONFIRMATION);
        }}
      >
        <CheckoutView
          closeSheet={closeSheet}
          openSheet={openSheet}
          previewNumber={previewNumber}
          showSheet={showSheet}
        />
      </CheckoutPayment>
    </CheckoutContextProvider>
  );
}
