/*
 * Draws the button that starts the AutoPay setup. A tap reports the event and loads the options
 * for the card, and the callbacks from usePaymentOpening then open the flow or show an error.
 */
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingCardAccountDetails } from '@/features/card/accounts/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { getAutomaticPaymentConfigNew } from '../autoPayOperations';
import { autoPayFlowStartedEvent } from '../events';
import {
  selectIsPendingAutoPaymentConfig,
  selectIsPendingAutoPaymentConfigNew,
} from '../selectors';
import { usePaymentOpening } from './usePaymentOpening';

/** Loads the available options before it opens the AutoPay setup. */
export function WalletSetupAutoPayButton({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const isLoadingChoices = useAppSelector(selectIsPendingAutoPaymentConfigNew);
  const isLoadingAutoPay = useAppSelector(selectIsPendingAutoPaymentConfig);
  const isLoadingCard = useParametricSelector(selectIsPendingCardAccountDetails, cardId);

  // No onOpen is passed, because setUp reports its event at the tap. The event is therefore
  // counted even if the options fail to load.
  const callbacks = usePaymentOpening({ cardId, isAutoPay: true });

  function setUp() {
    autoPayFlowStartedEvent();
    dispatch(getAutomaticPaymentConfigNew({ payload: cardId, ...callbacks }));
  }
  // All three loads disable the button, but only the one that a tap starts shows the spinner.
  return (
    <GlobalButton
      disabled={isLoadingChoices || isLoadingAutoPay || isLoadingCard}
      onPress={setUp}
      renderIcon={buttonSpinner(isLoadingChoices)}
      title="Setup AutoPay"
      variant="primary-outlined"
    />
  );
}
