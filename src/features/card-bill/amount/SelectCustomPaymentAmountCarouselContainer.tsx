/*
 * Connects the form for a custom amount to the payment flow. The amount is recorded before the
 * step is finished; with autopay it is also marked as a set amount, otherwise no payment type is
 * added.
 */
import { CardPaymentTypesEnum } from '../amounts';
import { AutoPaymentTypes } from '../models';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { SelectCustomPaymentAmountCarouselView } from './SelectCustomPaymentAmountCarouselView';

export function SelectCustomPaymentAmountCarouselContainer({ flow }: { flow: PaymentFlow }) {
  function submit(amount: number) {
    flow.choose({
      amount,
      offer: CardPaymentTypesEnum.OTHER,
      ...(flow.isAutoPay && { paymentType: AutoPaymentTypes.SET_AMOUNT }),
    });
    flow.finishStep(flow.afterAmount);
  }
  return (
    <SelectCustomPaymentAmountCarouselView
      cardId={flow.cardId}
      isAutoPay={flow.isAutoPay}
      onSubmit={submit}
    />
  );
}
