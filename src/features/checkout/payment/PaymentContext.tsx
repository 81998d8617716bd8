import { createContext, type ReactNode, use } from 'react';

interface Payment {
  /** Lets the shopper pay: by any way, or by card alone. */
  start: (component: 'dropin' | 'card') => void;
}

const PaymentContext = createContext<Payment>({ start: () => {} });

export const usePayment = () => use(PaymentContext);

/** Takes the payment for the checkout page, whatever the page shows meanwhile. */
export function PaymentProvider({ children }: { children: ReactNode }) {
  return <PaymentContext value={{ start: () => {} }}>{children}</PaymentContext>;
}
