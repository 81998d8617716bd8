import { createContext, useContext, useState } from 'react';
import { PaymentSheet } from './PaymentSheet.web';
import type {
  PaymentConfiguration,
  PaymentHostProps,
  PaymentSheet as PaymentSheetHandle,
  PaymentSheetKind,
} from './payments';

export type * from './payments';

interface Opening {
  kind: PaymentSheetKind;
  config: PaymentConfiguration;
}

const StartPayment = createContext<(kind: PaymentSheetKind) => void>(() => {});

export function PaymentHost({
  config,
  paymentMethods,
  onSubmit,
  onAdditionalDetails,
  onClosed,
  children,
}: PaymentHostProps) {
  /** As on the phone, a new configuration takes effect when the sheet opens again. */
  const [opened, setOpened] = useState<Opening>();
  const [redirect, setRedirect] = useState<string>();
  const [isWaiting, setIsWaiting] = useState(false);

  const turnTo = (next?: Opening, nextRedirect?: string) => {
    setOpened(next);
    setRedirect(nextRedirect);
    setIsWaiting(false);
  };
  const sheet: PaymentSheetHandle = {
    hide: () => turnTo(),
    handle: (action) => turnTo(opened, action.url),
  };

  return (
    <StartPayment.Provider value={(kind) => turnTo({ kind, config })}>
      {children}
      {opened && (
        <PaymentSheet
          config={opened.config}
          isWaiting={isWaiting}
          onCancel={() => {
            turnTo();
            onClosed(true);
          }}
          onPay={(data) => {
            setIsWaiting(true);
            onSubmit(data, sheet);
          }}
          onReturn={(redirectResult) => {
            setIsWaiting(true);
            onAdditionalDetails({ details: { redirectResult } }, sheet);
          }}
          paymentMethods={opened.kind === 'dropin' ? paymentMethods : undefined}
          redirect={redirect}
        />
      )}
    </StartPayment.Provider>
  );
}

export function usePaymentSheet(): { start(kind: PaymentSheetKind): void } {
  const start = useContext(StartPayment);
  return { start: (kind) => start(kind) };
}
