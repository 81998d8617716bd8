import { AutoPayReview } from '../auto-pay/AutoPayReview';
import { PaymentReview } from './PaymentReview';
import type { PaymentFlow } from './usePaymentFlow';

/** Shows all choices again, and then sends the payment or the AutoPay settings. */
export const ReviewPaymentInfoCarouselView = ({ flow }: { flow: PaymentFlow }) =>
  flow.isAutoPay ? <AutoPayReview flow={flow} /> : <PaymentReview flow={flow} />;
