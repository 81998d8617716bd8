/*
 * A press fetches the automatic payment configuration for the card and, if that succeeds, opens
 * the payment flow in its autopay mode. If it fails, the customer stays on the current screen and
 * sees a toast. The pending states come from the store, so the button is also disabled while
 * another component loads the same data.
 */
import { useNavigation } from '@react-navigation/native';
import { RootStackScreens, VisaPaymentStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { getAutomaticPaymentConfigNew } from '@/features/card-payments/autoPayOperations';
import { autoPayFlowStartedEvent } from '@/features/card-payments/events';
import { selectIsPendingAutoPaymentConfigNew } from '@/features/card-payments/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectIsPendingCardAccountDetails } from '../accounts/selectors';

/** Begins once it is known what the customer can choose from. */
export function WalletSetupAutoPayButton({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // Disables the button and shows the spinner, whereas loading the card only disables it.
  const isLoadingChoices = useAppSelector(selectIsPendingAutoPaymentConfigNew);
  const isLoadingCard = useParametricSelector(selectIsPendingCardAccountDetails, cardId);

  // Wrapped in `whileOpen`, because the answer arrives later, when the customer may have moved on
  // to another screen.
  const begin = whileOpen(() =>
    navigation.navigate(RootStackScreens.VISA_PAYMENT, {
      screen: VisaPaymentStackScreens.VISA_PAYMENT_FLOW,
      params: { cardId, isAutoPay: true },
    }),
  );
  function setUp() {
    // Logged before the request, so attempts that fail to load the configuration count too.
    autoPayFlowStartedEvent();
    dispatch(
      getAutomaticPaymentConfigNew({
        payload: cardId,
        onSuccess: begin,
        onError: () => dispatch(failureToast('Error accessing payment information')),
      }),
    );
  }
  return (
    <GlobalButton
      disabled={isLoadingChoices || isLoadingCard}
      onPress={setUp}
      renderIcon={buttonSpinner(isLoadingChoices)}
      title="Setup AutoPay"
      variant="primary-outlined"
    />
  );
}
