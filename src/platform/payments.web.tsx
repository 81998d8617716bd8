import { createContext, useContext, useState } from 'react';
import { PaymentSheet } from './PaymentSheet.web';
import type {
  PaymentHostProps,
  PaymentSheet as PaymentSheetHandle,
  PaymentSheetKind,
} from './payments';

export type * from './payments';

const StartPayment = createContext<(kind: PaymentSheetKind) => void>(() => {});

export function PaymentHost({
  config,
  paymentMethods,
  onSubmit,
  onAdditionalDetails,
  onError,
  children,
}: PaymentHostProps) {
  const [kind, setKind] = useState<PaymentSheetKind>();
  const [redirect, setRedirect] = useState<string>();
  const [isWaiting, setIsWaiting] = useState(false);

  const turnTo = (nextKind?: PaymentSheetKind, nextRedirect?: string) => {
    setKind(nextKind);
    setRedirect(nextRedirect);
    setIsWaiting(false);
  };
  const sheet: PaymentSheetHandle = {
    hide: () => turnTo(),
    handle: (action) => turnTo(kind, action.url),
  };

  return (
    <StartPayment.Provider value={turnTo}>
      {children}
      {kind && (
        <PaymentSheet
          config={config}
          isWaiting={isWaiting}
          onCancel={() =>
            onError({ errorCode: 'canceledByShopper', message: 'Payment canceled' }, sheet)
          }
          onPay={(data) => {
            setIsWaiting(true);
            onSubmit(data, sheet);
          }}
          onReturn={(redirectResult) => {
            setIsWaiting(true);
            onAdditionalDetails({ details: { redirectResult } }, sheet);
          }}
          paymentMethods={kind === 'dropin' ? paymentMethods : undefined}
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
