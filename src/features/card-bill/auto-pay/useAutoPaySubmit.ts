import { useNavigation } from '@react-navigation/native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { returnOnTab } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import {
  cancelAutoPaySubmit,
  manageAutoPaySubmit,
  putAutoPayOnHoldSubmit,
  setUpAutoPaySubmit,
} from '../autoPayOperations';
import { autoPayOf } from '../paying/form';
import { PaymentFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';

type WalletPage =
  | typeof WalletStackScreens.WALLET_SCHEDULED_PAYMENTS
  | typeof WalletStackScreens.WALLET_TRANSACTIONS;

export type AutoPayChange = 'setUp' | 'manage' | 'hold' | 'cancel';

const FAILURES: Record<AutoPayChange, string> = {
  setUp: 'Error submitting AutoPay.',
  manage: 'Error managing AutoPay.',
  hold: 'Error skipping next AutoPayment.',
  cancel: 'Error cancelling AutoPay.',
};

/**
 * Returns a function that sends a change of AutoPay, and then opens the right page with a message.
 */
export function useAutoPaySubmit({ cardId, formState, updateScreenNumber }: PaymentFlow) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openInWallet = useWhileOpen()((screen: WalletPage) =>
    returnOnTab(navigation, BottomTabs.WALLET, screen, { cardId }),
  );
  const leaveFor = (screen: WalletPage, message: string) => () => {
    openInWallet(screen);
    dispatch(successToast(message));
  };
  const successes: Record<AutoPayChange, () => void> = {
    setUp: () => updateScreenNumber(PaymentFlowScreens.PAYMENT_CONFIRMATION),
    manage: leaveFor(
      WalletStackScreens.WALLET_SCHEDULED_PAYMENTS,
      'Successfully updated your AutoPay settings',
    ),
    hold: leaveFor(
      WalletStackScreens.WALLET_TRANSACTIONS,
      'Successfully submitted your Skip Next AutoPayment Request',
    ),
    cancel: leaveFor(
      WalletStackScreens.WALLET_TRANSACTIONS,
      'Successfully submitted your Cancel AutoPay Request',
    ),
  };

  return (change: AutoPayChange) => {
    const onSuccess = successes[change];
    const onError = () => dispatch(failureToast(FAILURES[change]));
    if (change === 'hold' || change === 'cancel') {
      const submit = change === 'hold' ? putAutoPayOnHoldSubmit : cancelAutoPaySubmit;
      dispatch(submit({ payload: cardId, onSuccess, onError }));
      return;
    }
    const submit = change === 'setUp' ? setUpAutoPaySubmit : manageAutoPaySubmit;
    const payload = autoPayOf(cardId, formState);
    if (payload) dispatch(submit({ payload, onSuccess, onError }));
  };
}
