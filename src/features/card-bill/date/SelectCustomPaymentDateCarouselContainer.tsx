/*
 * Links the calendar page to the payment flow: the picked day is recorded before the step is
 * finished towards the payment source. The page is pending while the funding accounts are.
 */
import { useAppSelector } from '@/core/store/hooks';
import { PaymentFlowScreens } from '../paying/steps';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { selectIsPendingFundingAccounts } from '../selectors';
import { SelectCustomPaymentDateCarouselView } from './SelectCustomPaymentDateCarouselView';

export const SelectCustomPaymentDateCarouselContainer = ({ flow }: { flow: PaymentFlow }) => (
  <SelectCustomPaymentDateCarouselView
    cardId={flow.cardId}
    isPending={useAppSelector(selectIsPendingFundingAccounts)}
    onSubmit={(effectiveDate) => {
      flow.choose({ effectiveDate });
      flow.finishStep(PaymentFlowScreens.SELECT_PAYMENT_SOURCE);
    }}
  />
);
