import { useEffect } from 'react';
import { dayAsSent } from '@/core/dates/format';
import { useAppDispatch } from '@/core/store/hooks';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { Colors } from '@/ui/theme/colors';
import { SelectCustomPaymentAmountCarouselView } from '../amount/SelectCustomPaymentAmountCarouselView';
import { SelectPaymentAmountCarouselView } from '../amount/SelectPaymentAmountCarouselView';
import { AddBankPaymentMethodForm } from '../bank-accounts/AddBankPaymentMethodForm';
import { SelectPaymentSourceCarouselView } from '../bank-accounts/SelectPaymentSourceCarouselView';
import { SelectCustomPaymentDateCarouselView } from '../date/SelectCustomPaymentDateCarouselView';
import { SelectPaymentDateCarouselView } from '../date/SelectPaymentDateCarouselView';
import { sendOnDay } from '../date/sendOnDay';
import { CardFundingAccountModel } from '../models';
import { changePayment, getFundingAccounts } from '../operations';
import { type PaymentFlowFormState, paymentOf } from '../paying/form';
import type { PendingPaymentItem } from '../selectors';

interface EditProps {
  cardId: string;
  payment: PendingPaymentItem;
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
  return (change: PaymentFlowFormState) => {
    const changed = paymentOf(cardId, {
      amount: payment.amount ?? undefined,
      effectiveDate: dayAsSent(payment.date),
      fundingAccount: CardFundingAccountModel({
        fundingAccountIdentifier: payment.fundingAccountIdentifier,
      }),
      ...change,
    });
    if (!changed) return;
    sendOnDay(changed, (payload) => dispatch(changePayment({ payload, onSuccess: close })));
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

export function EditAmount(props: EditProps) {
  const change = useChange(props);
  const step = { cardId: props.cardId, isPending: props.isPending };
  return props.isOther ? (
    <SelectCustomPaymentAmountCarouselView {...step} onSubmit={(amount) => change({ amount })} />
  ) : (
    <SelectPaymentAmountCarouselView
      {...step}
      onCustom={() => props.setIsOther(true)}
      onSubmit={({ option }) => change({ amount: Number(option) })}
    />
  );
}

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
