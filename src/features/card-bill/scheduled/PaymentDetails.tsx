/*
 * Draws one card's scheduled payment as rows for date, amount and paying account, with a button to
 * cancel it. A tap on a row leads to the edit screen and carries along which part to change, while
 * a cancellation is handled here: question, fresh load, comparison with what was seen, then the
 * request. The rows are drawn from display data, but the button reads the payment itself, because
 * that is what gets described and compared. Both are read from the store by card id, so a payment
 * that disappears there also replaces the rows with the empty notice.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { successToast } from '@/core/messages/toasts';
import { RootStackScreens, WalletEditPaymentScreens, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { returnTo } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { ask } from '@/ui/sheets/confirm';
import { Spacing } from '@/ui/theme/spacing';
import type { CardPayment } from '../api';
import { sendAsSeen } from '../asSeen';
import { cancelPendingPayment, getPendingPayments } from '../operations';
import { ChosenRow } from '../paying/ChosenRow';
import { describePayment, NOT_SCHEDULED } from '../paying/sendPayment';
import {
  selectIsPendingCancelPendingPayment,
  selectPendingPaymentDetails,
  selectScheduledPayment,
} from '../selectors';
import { NoScheduledPayments } from './NoScheduledPayments';
import { ScheduledFor } from './ScheduledFor';
import type { EditOption } from './WalletEditPaymentScreen';

/** The scheduled payment. It can be changed and canceled as long as the bank allows it. */
export function PaymentDetails({ cardId }: { cardId: string }) {
  const navigation = useNavigation();
  const payment = useParametricSelector(selectPendingPaymentDetails, cardId);
  const isCancelling = useAppSelector(selectIsPendingCancelPendingPayment);
  // Has to stay below the hooks, which must run in the same order on each render, whether or not
  // there is a payment.
  if (!payment) return <NoScheduledPayments />;

  // Returns a handler only while the payment may be updated and no cancellation is running;
  // otherwise the row gets undefined. For example, edit('date') navigates with editOption 'date',
  // by which the edit screen picks its form.
  const edit = (editOption: EditOption) =>
    payment.updatable && !isCancelling
      ? () =>
          navigation.navigate(RootStackScreens.WALLET_EDIT_PAYMENT, {
            screen: WalletEditPaymentScreens.WALLET_EDIT_PAYMENT,
            params: { editOption, cardId },
          })
      : undefined;
  return (
    <>
      <ScheduledFor card={payment.accountLabel} label="Scheduled Payment for" />
      <ChosenRow label="Payment Date" onEdit={edit('date')} value={payment.paymentDate} />
      <ChosenRow label="Amount" onEdit={edit('amount')} value={payment.amount} />
      <ChosenRow label="Pay From" onEdit={edit('account')} value={payment.paymentAccountLabel} />
      <CancelButton cardId={cardId} disabled={!payment.deletable} isPending={isCancelling} />
    </>
  );
}

interface CancelButtonProps {
  cardId: string;
  disabled: boolean;
  isPending: boolean;
}

function CancelButton({ cardId, disabled, isPending }: CancelButtonProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const payment = useParametricSelector(selectScheduledPayment, cardId);
  const whileOpen = useWhileOpen();
  const leave = whileOpen(() => returnTo(navigation, WalletStackScreens.WALLET_LANDING));

  // `seen` is the payment named in the question, held by the closure even if the store changes
  // meanwhile. If $35.00 was seen and the load brings $400.00, the shopper is asked again with the
  // new text before anything is canceled.
  function cancel(seen: CardPayment) {
    const subject = {
      load: () => dispatch(getPendingPayments({ payload: cardId })).unwrap(),
      // A payment that is gone becomes NOT_SCHEDULED instead of undefined, so a cancellation made
      // elsewhere can be told to the shopper like other changes.
      current: (state: RootState) => selectScheduledPayment(state, cardId) ?? NOT_SCHEDULED,
      describe: describePayment,
      title: 'Your scheduled payment has changed',
      question: (now: string) => `It is now ${now}. Do you want to cancel it?`,
      yes: 'Yes',
    };
    // The first argument isn't used, since the cancellation is addressed by card id alone.
    sendAsSeen(seen, subject, (_, check) =>
      dispatch(
        cancelPendingPayment({
          payload: cardId,
          check,
          onSuccess() {
            leave();
            dispatch(successToast('Successfully canceled payment'));
          },
        }),
      ),
    );
  }
  function askToCancel() {
    // The page and this button use different selectors, so the payment can be undefined here even
    // though the button is drawn. A tap then does nothing.
    if (!payment) return;
    // The payment may have changed just before the tap, so the question says which one is meant.
    ask(
      'Confirmation',
      `Are you sure you want to delete this scheduled payment?\n${describePayment(payment)}`,
      [{ text: 'No' }, { text: 'Yes', onPress: () => cancel(payment) }],
    );
  }
  return (
    <View style={styles.button}>
      <GlobalButton
        disabled={disabled}
        isLoading={isPending}
        onPress={askToCancel}
        renderIcon={buttonSpinner(isPending)}
        title="Cancel Payment"
        variant="primary-outlined"
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { padding: Spacing.GUTTER_TEXT } });
