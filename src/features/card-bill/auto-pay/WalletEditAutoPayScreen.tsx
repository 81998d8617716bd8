import { useState } from 'react';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { ChosenRow } from '../paying/ChosenRow';
import { amountText } from '../paying/form';
import { StepPage } from '../paying/StepPage';
import { EditAutoPayFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { formatPaymentType } from './paymentType';

/** The new AutoPay settings, with buttons to edit each of them. */
export function WalletEditAutoPayScreen({ flow }: { flow: PaymentFlow }) {
  const { formState, updateScreenNumber } = flow;
  const [reviewed, setReviewed] = useState(formState);
  const close = useHeaderBack({});
  function update() {
    setReviewed(formState);
    updateScreenNumber(EditAutoPayFlowScreens.REVIEW_INFO);
  }
  return (
    <StepPage
      buttonTitle="Update"
      disabled={formState === reviewed}
      belowButton={<GlobalButton onPress={close} title="Close" variant="primary-outlined" />}
      onSubmit={update}
      subtitle={'Any changes will go into effect on\nyour next billing cycle.'}
      title="My AutoPay"
    >
      <ChosenRow
        detail={formatPaymentType(formState.paymentType)}
        label="Amount:"
        onEdit={() => updateScreenNumber(EditAutoPayFlowScreens.SELECT_AMOUNT)}
        value={amountText(formState)}
      />
      <ChosenRow
        label="Pay From:"
        onEdit={() => updateScreenNumber(EditAutoPayFlowScreens.SELECT_PAYMENT_SOURCE)}
        value={formState.fundingAccount?.accountDescription}
      />
    </StepPage>
  );
}
