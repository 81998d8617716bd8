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
 * React Native stops its timers while the payment sheet, an Android activity of its own, is in
 * front. The kit keeps them going with a headless task of this name, which it starts with the sheet
 * and ends in `hide`. The task itself must never settle: React Native would end it at once.
 */
AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => () => new Promise(() => {}));

export type PaymentConfiguration = Configuration;
export type PaymentMethods = PaymentMethodsResponse;
export type PaymentData = PaymentMethodData;
export type PaymentDetails = PaymentDetailsData;
type PaymentError = AdyenError;
/** What the sheet has to do next, such as a redirect. */
export type PaymentAction = Parameters<AdyenActionComponent['handle']>[0];
/** The open payment sheet: `hide(success)` closes it, `handle(action)` goes on with a redirect. */
export type PaymentSheet = AdyenActionComponent;

export type PaymentHostProps = {
  config: PaymentConfiguration;
  paymentMethods?: PaymentMethods;
  /** The shopper confirmed a payment. `extra`: the addresses that a wallet gives. */
  onSubmit: (data: PaymentData, sheet: PaymentSheet, extra?: unknown) => void;
  /** The shopper came back from a redirect. */
  onAdditionalDetails: (details: PaymentDetails, sheet: PaymentSheet) => void;
  onError: (error: PaymentError, sheet: AdyenComponent) => void;
  children: ReactNode;
};

/** Gives the screens inside it the provider's payment sheet. */
export function PaymentHost(props: PaymentHostProps) {
  return <AdyenCheckout {...props} />;
}

/** "dropin" offers every payment method, "card" a new card alone. */
export type PaymentSheetKind = 'dropin' | 'card';

export function usePaymentSheet(): { start(kind: PaymentSheetKind): void } {
  const { start } = useAdyenCheckout();
  return { start: (kind) => start(kind === 'card' ? 'scheme' : kind) };
}
