/*
 * Draws the button that starts a payment. A tap loads the bank accounts, and the payment opens
 * from the success callback of that load, so it doesn't start with an outdated list.
 */
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingCardAccountDetails } from '@/features/card/accounts/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { selectMakeAPaymentDisabled } from '../amounts';
import { walletMakeAPaymentInitiatedEvent } from '../events';
import { getFundingAccounts } from '../operations';
import { selectIsPendingFundingAccounts, selectIsPendingPendingPayments } from '../selectors';
import { usePaymentOpening } from './usePaymentOpening';

/** Loads the customer's bank accounts before it opens the payment. */
export function WalletMakeAPaymentButton({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const isLoadingCard = useParametricSelector(selectIsPendingCardAccountDetails, cardId);
  const isLoadingAccounts = useAppSelector(selectIsPendingFundingAccounts);
  const isLoadingPayments = useAppSelector(selectIsPendingPendingPayments);
  // Any of the three loads blocks the button and shows the spinner. The accounts load started by a
  // tap is among them, which holds off a second tap.
  const isLoading = isLoadingCard || isLoadingAccounts || isLoadingPayments;
  // Kept apart from loading, so that a button disabled for this reason alone has no spinner.
  const isDisabled = useParametricSelector(selectMakeAPaymentDisabled, cardId);

  const callbacks = usePaymentOpening(
    { cardId, isAutoPay: false },
    walletMakeAPaymentInitiatedEvent,
  );
  return (
    <GlobalButton
      disabled={isDisabled || isLoading}
      onPress={() => dispatch(getFundingAccounts(callbacks))}
      renderIcon={buttonSpinner(isLoading)}
      title="Make a Payment"
    />
  );
}
