/*
 * Shows the bank account form as a step of the payment flow. The step change after a save is an
 * updater function, because the save may end after the customer has gone to another step.
 */
import { Colors } from '@/ui/theme/colors';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { AddBankPaymentMethodForm } from './AddBankPaymentMethodForm';

export function AddPaymentMethodCarouselView({ flow }: { flow: PaymentFlow }) {
  const { ADD_PAYMENT_METHOD, SELECT_PAYMENT_SOURCE } = flow.steps;
  return (
    <AddBankPaymentMethodForm
      backgroundColor={Colors.WHITE}
      onSuccess={() =>
        // If the customer has already moved on, stay on the current step.
        flow.updateScreenNumber((step) =>
          step === ADD_PAYMENT_METHOD ? SELECT_PAYMENT_SOURCE : step,
        )
      }
      screen="payment"
    />
  );
}
