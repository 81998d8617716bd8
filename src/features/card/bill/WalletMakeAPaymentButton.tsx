/*
 * Offers a payment for one card. A press dispatches `getFundingAccounts` with the callbacks from
 * `usePaymentOpening`, so what follows depends on how that request ends. The store's pending flags
 * drive the spinner and block further presses.
 */
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectMakeAPaymentDisabled } from '@/features/card-bill/amounts';
import { walletMakeAPaymentInitiatedEvent } from '@/features/card-bill/events';
import { getFundingAccounts } from '@/features/card-bill/operations';
import {
  selectIsPendingFundingAccounts,
  selectIsPendingPendingPayments,
} from '@/features/card-bill/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { selectIsPendingCardAccountDetails } from '../accounts/selectors';
import { usePaymentOpening } from './usePaymentOpening';

/** Loads the customer's bank accounts before it opens the payment. */
export function WalletMakeAPaymentButton({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const isLoadingCard = useParametricSelector(selectIsPendingCardAccountDetails, cardId);
  const isLoadingAccounts = useAppSelector(selectIsPendingFundingAccounts);
  const isLoadingPayments = useAppSelector(selectIsPendingPendingPayments);
  // Also true when another part of the app started one of these requests, because the flags come
  // from the store and not from this button.
  const isLoading = isLoadingCard || isLoadingAccounts || isLoadingPayments;
  const isDisabled = useParametricSelector(selectMakeAPaymentDisabled, cardId);

  // Prepared on each render and handed over on a press. `isAutoPay: false` makes this a single
  // payment.
  const ends = usePaymentOpening({ cardId, isAutoPay: false }, walletMakeAPaymentInitiatedEvent);
  return (
    <GlobalButton
      disabled={isDisabled || isLoading}
      onPress={() => dispatch(getFundingAccounts(ends))}
      renderIcon={buttonSpinner(isLoading)}
      title="Make a Payment"
    />
  );
}
