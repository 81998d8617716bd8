import { useNavigation } from '@react-navigation/native';
import { doubtIn } from '@/core/errors/reason';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { FormatUtility } from '@/core/format/money';
import { failureToast, successToast } from '@/core/messages/toasts';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { returnOnTab } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { type Check, sendAsSeen } from '../asSeen';
import {
  cancelAutoPaySubmit,
  getAutomaticPaymentConfig,
  manageAutoPaySubmit,
  putAutoPayOnHoldSubmit,
  setUpAutoPaySubmit,
} from '../autoPayOperations';
import { AutoPaymentTypes, AutoPayStatus } from '../models';
import { autoPayOf } from '../paying/form';
import { PaymentFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { type AutoPayConfigView, selectAutomaticPaymentConfig } from '../selectors';
import { formatPaymentType } from './paymentType';

type WalletPage =
  | typeof WalletStackScreens.WALLET_SCHEDULED_PAYMENTS
  | typeof WalletStackScreens.WALLET_TRANSACTIONS;

export type AutoPayChange = 'setUp' | 'manage' | 'hold' | 'cancel';

export const ENROLLING = 'Your AutoPay Enrollment Request is being processed';

const FAILURES: Record<AutoPayChange, string> = {
  setUp: 'Error submitting AutoPay.',
  manage: 'Error managing AutoPay.',
  hold: 'Error skipping next AutoPayment.',
  cancel: 'Error cancelling AutoPay.',
};

function describeAutoPay(config: AutoPayConfigView): string {
  const { status, paymentType, amount, fundingAccountDescription } = config;
  if (!status || status === AutoPayStatus.NOT_ENROLLED) return 'off';
  const isSet = paymentType === AutoPaymentTypes.SET_AMOUNT;
  const pays = isSet ? FormatUtility.toCurrency(amount) : formatPaymentType(paymentType);
  return `set to ${pays} from ${fundingAccountDescription}`;
}

/**
 * Returns a function that sends a change of AutoPay, and then opens the right page with a message.
 */
export function useAutoPaySubmit({ autoPay, cardId, formState, updateScreenNumber }: PaymentFlow) {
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
    setUp() {
      updateScreenNumber(PaymentFlowScreens.PAYMENT_CONFIRMATION);
      if (!navigation.isFocused()) dispatch(successToast(ENROLLING));
    },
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

  function send(change: AutoPayChange, check: Check) {
    const callbacks = {
      check,
      onSuccess: successes[change],
      onError: (error?: HttpErrorResponseModel) =>
        dispatch(failureToast(doubtIn(error) || FAILURES[change])),
    };
    if (change === 'hold' || change === 'cancel') {
      const submit = change === 'hold' ? putAutoPayOnHoldSubmit : cancelAutoPaySubmit;
      dispatch(submit({ payload: cardId, ...callbacks }));
      return;
    }
    const submit = change === 'setUp' ? setUpAutoPaySubmit : manageAutoPaySubmit;
    const payload = autoPayOf(cardId, formState);
    if (payload) dispatch(submit({ payload, ...callbacks }));
  }

  return (change: AutoPayChange) => {
    function current(state: RootState) {
      const now = selectAutomaticPaymentConfig(state, cardId);
      if (now.status !== AutoPayStatus.NOT_ENROLLED) return now;
      // Another phone may have turned AutoPay off. Then there is nothing to ask before a cancellation.
      if (change === 'cancel') return autoPay;
      return change === 'hold' ? 'AutoPay is off.' : now;
    }
    const subject = {
      load: () => dispatch(getAutomaticPaymentConfig({ payload: cardId })).unwrap(),
      current,
      describe: describeAutoPay,
      title: 'AutoPay has changed',
      question: (now: string) => `It is now ${now}. Do you still want to submit your change?`,
      yes: 'Submit',
    };
    sendAsSeen(autoPay, subject, (_, check) => send(change, check));
  };
}
