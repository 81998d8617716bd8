/*
 * Turns the choice made in the view into a change of the payment flow's form, then moves the flow
 * on. AutoPay stores a payment type and a single payment stores dollars with the key of the
 * choice, while a custom amount only switches to its own step.
 */
import { CardPaymentTypesEnum, type PaymentChoice } from '../amounts';
import { AutoPaymentTypes } from '../models';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { SelectPaymentAmountCarouselView } from './SelectPaymentAmountCarouselView';

/** The choices for a single payment. */
export const offerOf = ({ key, option }: PaymentChoice) => ({ amount: Number(option), offer: key });

/**
 * The amount is 0 because the payment type carries the choice. OTHER doesn't arrive here, since
 * the view sends it to `onCustom`.
 */
const autoPayOf = ({ key }: PaymentChoice) => ({
  amount: 0,
  paymentType:
    key === CardPaymentTypesEnum.MINIMUM ? AutoPaymentTypes.MINIMUM : AutoPaymentTypes.FULL_BALANCE,
});

export function SelectPaymentAmountCarouselContainer({ flow }: { flow: PaymentFlow }) {
  function submit(choice: PaymentChoice) {
    flow.choose(flow.isAutoPay ? autoPayOf(choice) : offerOf(choice));
    flow.finishStep(flow.afterAmount);
  }
  return (
    <SelectPaymentAmountCarouselView
      cardId={flow.cardId}
      isAutoPay={flow.isAutoPay}
      onCustom={() => flow.updateScreenNumber(flow.steps.SELECT_CUSTOM_AMOUNT)}
      onSubmit={submit}
    />
  );
}
