/*
 * Links the date choice to the payment flow. A submitted date is recorded before the step is
 * finished, while a custom date only opens the calendar step.
 */
import { PaymentFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { SelectPaymentDateCarouselView } from './SelectPaymentDateCarouselView';

export const SelectPaymentDateCarouselContainer = ({ flow }: { flow: PaymentFlow }) => (
  <SelectPaymentDateCarouselView
    cardId={flow.cardId}
    onCustom={() => flow.updateScreenNumber(PaymentFlowScreens.SELECT_CUSTOM_DATE)}
    onSubmit={(effectiveDate) => {
      flow.choose({ effectiveDate });
      flow.finishStep(PaymentFlowScreens.SELECT_PAYMENT_SOURCE);
    }}
    otherDate={flow.formState.effectiveDate}
  />
);
