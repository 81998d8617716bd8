/*
 * Links the account choice to the payment flow; the account is recorded before the step is
 * finished, and adding one only switches the step.
 */
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { SelectPaymentSourceCarouselView } from './SelectPaymentSourceCarouselView';

export const SelectPaymentSourceCarouselContainer = ({ flow }: { flow: PaymentFlow }) => (
  <SelectPaymentSourceCarouselView
    onAddAccount={() => flow.updateScreenNumber(flow.steps.ADD_PAYMENT_METHOD)}
    onSubmit={(fundingAccount) => {
      flow.choose({ fundingAccount });
      flow.finishStep(flow.afterSource);
    }}
  />
);
