import { CheckoutSummary } from '../summary/CheckoutSummary';
import { CheckoutFooter } from './CheckoutFooter';

/** The whole order once more, before it is paid for. */
export const OrderPreviewScreen = () => (
  <>
    <CheckoutSummary showTax />
    <CheckoutFooter />
  </>
);
