import { AutoPayReview } from '../auto-pay/AutoPayReview';
import { PaymentReview } from './PaymentReview';
import type { PaymentFlow } from './usePaymentFlow';

/** Shows once more what was chosen, and sends it. */
export const ReviewPaymentInfoCarouselView = ({ flow }: { flow: PaymentFlow }) =>
  flow.isAutoPay ? <AutoPayReview flow={flow} /> : <PaymentReview flow={flow} />;
