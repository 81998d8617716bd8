/*
 * Builds the callbacks that the payment and AutoPay buttons pass along with their loads.
 */
import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/core/messages/toasts';
import { RootStackScreens, VisaPaymentStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

interface Payment {
  cardId: string;
  isAutoPay: boolean;
}

/** Callbacks for loading what a payment needs. They open the payment, or show an error. */
export function usePaymentOpening(params: Payment, onOpen?: () => void) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  // Only onSuccess goes through whileOpen, since it navigates. The error toast is dispatched
  // without that check.
  return {
    onSuccess: whileOpen(() => {
      // Runs just before the navigation, so an event passed here isn't reported when loading
      // fails.
      onOpen?.();
      navigation.navigate(RootStackScreens.VISA_PAYMENT, {
        screen: VisaPaymentStackScreens.VISA_PAYMENT_FLOW,
        params,
      });
    }),
    onError: () => dispatch(failureToast('Error accessing payment information')),
  };
}
