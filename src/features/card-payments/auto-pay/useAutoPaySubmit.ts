import { useNavigation } from '@react-navigation/native';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { addToast, failureToast } from '@/core/toasts/slice';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { openOnTab } from '@/ui/screens/ways';
import {
  cancelAutoPaySubmit,
  manageAutoPaySubmit,
  putAutoPayOnHoldSubmit,
  setUpAutoPaySubmit,
} from '../autoPayOperations';
import { autoPayOf } from '../paying/form';
import { PaymentFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';

export type AutoPayChange = 'setUp' | 'manage' | 'hold' | 'cancel';

const FAILURES: Record<AutoPayChange, string> = {
  setUp: 'Error submitting AutoPay.',
  manage: 'Error managing AutoPay.',
  hold: 'Error skipping next AutoPayment.',
  cancel: 'Error cancelling AutoPay.',
};

/** Sends a change of AutoPay, and tells what has come of it where the customer goes on. */
export function useAutoPaySubmit({ cardId, formState, updateScreenNumber }: PaymentFlow) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const leaveFor = whileOpen((screen: string) =>
    openOnTab(navigation, BottomTabs.WALLET, screen, { cardId }, { pop: true }),
  );
  const success = (screen: string, message: string) => () => {
    leaveFor(screen);
    dispatch(addToast({ message, icon: 'success' }));
  };

  return (change: AutoPayChange) => {
    const onError = () => dispatch(failureToast(FAILURES[change]));
    const request = autoPayOf(cardId, formState);
    const sends: Record<AutoPayChange, () => unknown> = {
      setUp: () =>
        request &&
        dispatch(
          setUpAutoPaySubmit({
            payload: request,
            onSuccess: () => updateScreenNumber(PaymentFlowScreens.PAYMENT_CONFIRMATION),
            onError,
          }),
        ),
      manage: () =>
        request &&
        dispatch(
          manageAutoPaySubmit({
            payload: request,
            onSuccess: success(
              WalletStackScreens.WALLET_SCHEDULED_PAYMENTS,
              'Successfully updated your AutoPay settings',
            ),
            onError,
          }),
        ),
      hold: () =>
        dispatch(
          putAutoPayOnHoldSubmit({
            payload: cardId,
            onSuccess: success(
              WalletStackScreens.WALLET_TRANSACTIONS,
              'Successfully submitted your Skip Next AutoPayment Request',
            ),
            onError,
          }),
        ),
      cancel: () =>
        dispatch(
          cancelAutoPaySubmit({
            payload: cardId,
            onSuccess: success(
              WalletStackScreens.WALLET_TRANSACTIONS,
              'Successfully submitted your Cancel AutoPay Request',
            ),
            onError,
          }),
        ),
    };
    sends[change]();
  };
}
