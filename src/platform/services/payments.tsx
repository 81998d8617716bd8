import {
  type AdyenActionComponent,
  AdyenCheckout,
  type AdyenComponent,
  type AdyenError,
  type Configuration,
  ErrorCode,
  type PaymentDetailsData,
  type PaymentMethodData,
  type PaymentMethodsResponse,
  useAdyenCheckout,
} from '@adyen/react-native';
import type { ReactNode } from 'react';
import { AppRegistry } from 'react-native';

let endTask = () => {};

/**
 * React Native stops its timers while another Android activity is in front, such as the payment
 * sheet. The payment library keeps them running with a headless task of this name, which it starts
 * with the sheet. The task lasts until `hide` is called or its promise settles.
 */
AppRegistry.registerHeadlessTask(
  'ADYEN_DROPIN_TASK',
  () => () =>
    new Promise((resolve) => {
      endTask = resolve;
    }),
);

export type PaymentConfiguration = Configuration;
export type PaymentMethods = PaymentMethodsResponse;
export type PaymentData = PaymentMethodData;
export type PaymentDetails = PaymentDetailsData;
/** What the sheet has to do next, such as a redirect. */
export type PaymentAction = Parameters<AdyenActionComponent['handle']>[0];
/** The open payment sheet. */
export interface PaymentSheet {
  /** Closes the sheet if it is still open. */
  hide: (isPaid: boolean) => void;
  /** Continues with a redirect. */
  handle: (action: PaymentAction) => void;
}

export type PaymentHostProps = {
  config: PaymentConfiguration;
  paymentMethods?: PaymentMethods;
  /** Called when the shopper confirms a payment. */
  onSubmit: (data: PaymentData, sheet: PaymentSheet) => void;
  /** Called when the shopper returns from a redirect. */
  onAdditionalDetails: (details: PaymentDetails, sheet: PaymentSheet) => void;
  /**
   * Called when the sheet closes, except after `hide`. Android closes it without being asked if the
   * shopper leaves it for another app and returns with the app's icon.
   */
  onClosed: (isCancelled: boolean) => void;
  children: ReactNode;
};

/**
 * How long Android may take to open the sheet, in milliseconds. Meanwhile, the shopper can tap the
 * button again, which would open a second sheet on top.
 */
const OPENING_TIME = 3_000;

/** The phone has only one sheet, which outlives the page. */
let isOpen = false;
let openedAt = 0;

function open(start: () => void): void {
  const now = performance.now();
  if (isOpen && now - openedAt < OPENING_TIME) return;
  isOpen = true;
  openedAt = now;
  start();
}

const sheetOf = (component: AdyenActionComponent): PaymentSheet => ({
  hide(isPaid) {
    if (!isOpen) return;
    isOpen = false;
    component.hide(isPaid);
  },
  handle: (action) => component.handle(action),
});

/** The library reports each end of the sheet as an error, also after `hide(false)`. */
function handleError(
  { errorCode }: AdyenError,
  component: AdyenComponent,
  onClosed: PaymentHostProps['onClosed'],
) {
  if (errorCode === ErrorCode.invalidAction) {
    // The sheet is still open, and reports its end later.
    component.hide(false);
    return;
  }
  if (!isOpen) return;
  isOpen = false;
  endTask();
  onClosed(errorCode === ErrorCode.canceled);
}

/** Makes the payment sheet available to the screens inside it. */
export function PaymentHost({
  onSubmit,
  onAdditionalDetails,
  onClosed,
  ...others
}: PaymentHostProps) {
  return (
    <AdyenCheckout
      {...others}
      onAdditionalDetails={(details, component) => onAdditionalDetails(details, sheetOf(component))}
      onError={(error, component) => handleError(error, component, onClosed)}
      onSubmit={(data, component) => onSubmit(data, sheetOf(component))}
    />
  );
}

/** "dropin" offers all payment methods, "card" only a new card. */
export type PaymentSheetKind = 'dropin' | 'card';

export function usePaymentSheet(): { start(kind: PaymentSheetKind): void } {
  const { start } = useAdyenCheckout();
  return { start: (kind) => open(() => start(kind === 'card' ? 'scheme' : kind)) };
}
