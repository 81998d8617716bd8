/*
 * Turns a choice made in one of the three edit forms into a change of the scheduled payment. Each
 * form shows either the offered options or an own entry, depending on `isOther`, which the screen
 * holds. Dates, amounts and accounts all go through `useChange`, which merges the choice into the
 * payment as seen, reloads the present one and hands both to sendPayment. The screen closes only
 * after the change has succeeded.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { Colors } from '@/ui/theme/colors';
import { SelectCustomPaymentAmountCarouselView } from '../amount/SelectCustomPaymentAmountCarouselView';
import { offerOf } from '../amount/SelectPaymentAmountCarouselContainer';
import { SelectPaymentAmountCarouselView } from '../amount/SelectPaymentAmountCarouselView';
import { CardPaymentTypesEnum } from '../amounts';
import type { CardPayment } from '../api';
import { AddBankPaymentMethodForm } from '../bank-accounts/AddBankPaymentMethodForm';
import { SelectPaymentSourceCarouselView } from '../bank-accounts/SelectPaymentSourceCarouselView';
import { SelectCustomPaymentDateCarouselView } from '../date/SelectCustomPaymentDateCarouselView';
import { SelectPaymentDateCarouselView } from '../date/SelectPaymentDateCarouselView';
import { changePayment, getFundingAccounts, getPendingPayments } from '../operations';
import { type PaymentFlowFormState, paymentOf } from '../paying/form';
import { sendPayment } from '../paying/sendPayment';
import { selectScheduledPayment } from '../selectors';

interface EditProps {
  cardId: string;
  payment: CardPayment;
  isPending: boolean;
  isOther: boolean;
  setIsOther: (isOther: boolean) => void;
}

/**
 * Returns a function that changes one part of the payment, and closes the screen when the bank has
 * accepted it.
 */
function useChange({ cardId, payment }: EditProps) {
  const dispatch = useAppDispatch();
  const close = useHeaderBack({});
  // The shopper has seen the payment on the page before this one.
  const [seen] = useState(payment);

  return (change: PaymentFlowFormState) => {
    // The change wins over what was seen: with { effectiveDate: '2099-01-20' }, amount and account
    // stay as they were. If no complete payment comes out of this, nothing is loaded or sent.
    const changed = paymentOf(cardId, { ...seen, ...change });
    if (!changed) return;
    // The payment is always reloaded, the account details only if the change carries an offer;
    // otherwise Promise.all just passes the falsy value on. `unwrap` turns a failed read into a
    // rejection, so one failure fails the whole load.
    const load = () =>
      Promise.all([
        dispatch(getPendingPayments({ payload: cardId })).unwrap(),
        change.offer && dispatch(getCardAccountDetails(cardId)).unwrap(),
      ]);
    // Builds on the payment now in the store, not on `seen`. If only the date is changed here
    // while another phone raised the amount from 35 to 400, the form holds 400 with the new date,
    // and the shopper is asked about that. A payment that is gone gives undefined.
    function formIn(state: RootState) {
      const present = selectScheduledPayment(state, cardId);
      return present && { ...present, ...change };
    }
    // `close` runs on success only, so after a failure the form stays open with its choice for
    // another try.
    sendPayment(changed, { load, formIn }, (request) =>
      dispatch(changePayment({ ...request, onSuccess: close })),
    );
  };
}

export function EditDate(props: EditProps) {
  const change = useChange(props);
  const step = {
    cardId: props.cardId,
    isPending: props.isPending,
    onSubmit: (effectiveDate: string) => change({ effectiveDate }),
  };
  return props.isOther ? (
    <SelectCustomPaymentDateCarouselView {...step} />
  ) : (
    <SelectPaymentDateCarouselView {...step} onCustom={() => props.setIsOther(true)} />
  );
}

/**
 * An amount typed in is marked as OTHER here, while a choice from the list is translated by
 * offerOf.
 */
export function EditAmount(props: EditProps) {
  const change = useChange(props);
  const step = { cardId: props.cardId, isPending: props.isPending };
  return props.isOther ? (
    <SelectCustomPaymentAmountCarouselView
      {...step}
      onSubmit={(amount) => change({ amount, offer: CardPaymentTypesEnum.OTHER })}
    />
  ) : (
    <SelectPaymentAmountCarouselView
      {...step}
      onCustom={() => props.setIsOther(true)}
      onSubmit={(choice) => change(offerOf(choice))}
    />
  );
}

/**
 * Adding a bank account only leads back to the list and doesn't change the payment. That takes a
 * choice from the list and a submit.
 */
export function EditAccount(props: EditProps) {
  const change = useChange(props);
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getFundingAccounts());
  }, [dispatch]);
  return props.isOther ? (
    <AddBankPaymentMethodForm
      backgroundColor={Colors.WHITE}
      isPendingChange={props.isPending}
      onSuccess={() => props.setIsOther(false)}
      screen="payment"
    />
  ) : (
    <SelectPaymentSourceCarouselView
      isPending={props.isPending}
      onAddAccount={() => props.setIsOther(true)}
      onSubmit={(fundingAccount) => change({ fundingAccount })}
    />
  );
}
