import {
  type AdyenActionComponent,
  AdyenCheckout,
  type AdyenComponent,
  type AdyenError,
  type Configuration,
  type PaymentDetailsData,
  type PaymentMethodData,
  type PaymentMethodsResponse,
  useAdyenCheckout,
} from '@adyen/react-native';
import type { ReactNode } from 'react';
import { AppRegistry } from 'react-native';

/**
 * React Native stops its timers while another Android activity is in front, such as the payment
 * sheet. The payment library keeps them running with a headless task of this name. It starts the task
 * with the sheet and stops it in `hide`. If the task settled, React Native would stop it at once.
 */
AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => () => new Promise(() => {}));

export type PaymentConfiguration = Configuration;
export type PaymentMethods = PaymentMethodsResponse;
export type PaymentData = PaymentMethodData;
export type PaymentDetails = PaymentDetailsData;
type PaymentError = AdyenError;
/** What the sheet has to do next, such as a redirect. */
export type PaymentAction = Parameters<AdyenActionComponent['handle']>[0];
/** The open payment sheet: `hide(success)` closes it, `handle(action)` continues with a redirect. */
export type PaymentSheet = AdyenActionComponent;

export type PaymentHostProps = {
  config: PaymentConfiguration;
  paymentMethods?: PaymentMethods;
  /** Called when the shopper confirms a payment. `extra` has the addresses from a wallet. */
  onSubmit: (data: PaymentData, sheet: PaymentSheet, extra?: unknown) => void;
  /** Called when the shopper returns from a redirect. */
  onAdditionalDetails: (details: PaymentDetails, sheet: PaymentSheet) => void;
  onError: (error: PaymentError, sheet: AdyenComponent) => void;
  children: ReactNode;
};

/** Makes the payment sheet available to the screens inside it. */
export function PaymentHost(props: PaymentHostProps) {
  return <AdyenCheckout {...props} />;
}

/** "dropin" offers all payment methods, "card" only a new card. */
export type PaymentSheetKind = 'dropin' | 'card';

export function usePaymentSheet(): { start(kind: PaymentSheetKind): void } {
  const { start } = useAdyenCheckout();
  return { start: (kind) => start(kind === 'card' ? 'scheme' : kind) };
}
