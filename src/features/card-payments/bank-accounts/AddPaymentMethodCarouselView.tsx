import { Colors } from '@/ui/theme/colors';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { AddBankPaymentMethodForm } from './AddBankPaymentMethodForm';

export function AddPaymentMethodCarouselView({ flow }: { flow: PaymentFlow }) {
  const { SELECT_PAYMENT_SOURCE } = flow.steps;
  return (
    <AddBankPaymentMethodForm
      backgroundColor={Colors.WHITE}
      onSuccess={() => flow.updateScreenNumber(SELECT_PAYMENT_SOURCE)}
      screen="payment"
    />
  );
}
