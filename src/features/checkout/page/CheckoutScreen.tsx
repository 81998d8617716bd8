import { PaymentProvider } from '../payment/PaymentContext';
import { CheckoutContextProvider } from './CheckoutContext';
import { CheckoutView } from './CheckoutView';

/** From a filled cart to a placed order. */
export const CheckoutScreen = () => (
  <CheckoutContextProvider>
    <PaymentProvider>
      <CheckoutView />
    </PaymentProvider>
  </CheckoutContextProvider>
);
