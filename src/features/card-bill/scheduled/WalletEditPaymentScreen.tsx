/*
 * Hosts the form for changing one part of a scheduled payment, chosen by the route's `editOption`.
 * The screen owns what the forms share: the payment, the pending flag and `isOther`, which tells
 * whether the form shows its offered options or an entry of the shopper's own. A form moves
 * between these two steps through setIsOther, and going back undoes that step before it leaves the
 * screen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { own } from '@/core/records/own';
import type { WalletEditPaymentScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { Step } from '@/ui/screens/Step';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { useClearedErrors } from '../paying/useClearedErrors';
import { useWaysOut } from '../paying/useWaysOut';
import {
  selectChangeAPaymentError,
  selectIsPendingChangingPayment,
  selectScheduledPayment,
} from '../selectors';
import { clearBankPaymentErrors } from '../slice';
import { EditAccount, EditAmount, EditDate } from './edits';
import { NoScheduledPayments } from './NoScheduledPayments';
import { useScheduledPaymentReads } from './useScheduledPaymentReads';

/**
 * The keys serve both as route values and as the EditOption type, so a new entry here also widens
 * what callers may navigate with.
 */
const EDITS = { date: EditDate, amount: EditAmount, account: EditAccount };
export type EditOption = keyof typeof EDITS;

/**
 * Adds this screen's parameters to the shared interface by declaration merging. Both are optional,
 * so the screen has to cope without them.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletEditPaymentScreens.WALLET_EDIT_PAYMENT]: {
      cardId?: string;
      editOption?: EditOption;
    };
  }
}

/** Changes the date, amount or bank account of the scheduled payment. */
export function WalletEditPaymentScreen() {
  const { cardId = '', editOption } =
    useParams<typeof WalletEditPaymentScreens.WALLET_EDIT_PAYMENT>();
  useClearedErrors();
  useRefreshWhenShown(useScheduledPaymentReads(cardId));
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsPendingChangingPayment);
  const payment = useParametricSelector(selectScheduledPayment, cardId);
  // Whether the shopper is entering their own amount or date, or adding a bank account.
  const [isOther, setIsOther] = useState(false);
  const leave = useHeaderBack({ onGoBackFunction: () => dispatch(clearBankPaymentErrors()) });

  // The order matters: nothing happens while a change is being sent, then an own entry is given
  // up, and only then is the screen left. From the custom amount, the first press returns to the
  // offers and the second one closes.
  function goBack() {
    if (isPending) return;
    if (isOther) setIsOther(false);
    else leave();
  }
  useWaysOut(isPending, goBack);
  // Without an `editOption` there is no form to pick, so `Edit` is checked before it is drawn.
  const Edit = own(EDITS, editOption);
  // Step 0 holds the offered options and step 1 the own entry. If a refresh finds the payment
  // gone, the notice takes the place of the form, which therefore always receives a payment.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader
        backIconVariant="close"
        backText={isOther ? 'Cancel' : undefined}
        backgroundColor={Colors.WHITE}
        onGoBackFunction={goBack}
        overrideBackFunction
        title="Edit Payment"
      />
      <ErrorBox message={useParametricSelector(selectChangeAPaymentError, cardId)} />
      <Step step={Number(isOther)} style={LayoutStyles.fill}>
        {!payment && <NoScheduledPayments />}
        {Edit && payment && (
          <Edit
            cardId={cardId}
            isOther={isOther}
            isPending={isPending}
            payment={payment}
            setIsOther={setIsOther}
          />
        )}
      </Step>
    </View>
  );
}
