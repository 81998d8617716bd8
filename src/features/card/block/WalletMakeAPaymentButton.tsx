/*
 * Offers a payment for one card and opens the payment flow after a successful load of the funding
 * accounts. A press dispatches `getFundingAccounts` with two callbacks: `begin` reports the start
 * and navigates, and `onError` shows a toast and leaves the shopper here. The pending flags in the
 * store disable the button meanwhile.
 */
import { useNavigation } from '@react-navigation/native';
import { RootStackScreens, VisaPaymentStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { selectMakeAPaymentDisabled } from '@/features/card-payments/amounts';
import { walletMakeAPaymentInitiatedEvent } from '@/features/card-payments/events';
import { getFundingAccounts } from '@/features/card-payments/operations';
import {
  selectIsPendingFundingAccounts,
  selectIsPendingPendingPayments,
} from '@/features/card-payments/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectIsPendingCardAccountDetails } from '../accounts/selectors';

/** The payment begins once the bank accounts to pay from are known. */
export function WalletMakeAPaymentButton({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isLoadingCard = useParametricSelector(selectIsPendingCardAccountDetails, cardId);
  const isLoadingAccounts = useAppSelector(selectIsPendingFundingAccounts);
  const isLoadingPayments = useAppSelector(selectIsPendingPendingPayments);
  // The card's details, the funding accounts and the pending payments must all have finished
  // loading before a press counts.
  const isLoading = isLoadingCard || isLoadingAccounts || isLoadingPayments;
  const isDisabled = useParametricSelector(selectMakeAPaymentDisabled, cardId);

  // Wrapped in `whileOpen` because the answer can come after the shopper has left this screen. The
  // event is sent here and not in `onPress`, so a failed load isn't reported as a started payment.
  const begin = whileOpen(() => {
    walletMakeAPaymentInitiatedEvent();
    navigation.navigate(RootStackScreens.VISA_PAYMENT, {
      screen: VisaPaymentStackScreens.VISA_PAYMENT_FLOW,
      params: { cardId, isAutoPay: false },
    });
  });
  const onError = () => dispatch(failureToast('Error accessing payment information'));
  return (
    <GlobalButton
      disabled={isDisabled || isLoading}
      onPress={() => dispatch(getFundingAccounts({ onSuccess: begin, onError }))}
      renderIcon={buttonSpinner(isLoading)}
      title="Make a Payment"
    />
  );
}
