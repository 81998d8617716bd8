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

  const sheet: PaymentSheetHandle = {
    hide() {
      setKind(undefined);
      setRedirect(undefined);
    },
    handle: (action) => setRedirect(action.url),
  };

  return (
    <StartPayment.Provider value={setKind}>
      {children}
      {kind && (
        <PaymentSheet
          config={config}
          onCancel={() =>
            onError({ errorCode: 'canceledByShopper', message: 'Payment canceled' }, sheet)
          }
          onPay={(data) => onSubmit(data, sheet)}
          onReturn={(redirectResult) => onAdditionalDetails({ details: { redirectResult } }, sheet)}
          paymentMethods={kind === 'dropin' ? paymentMethods : undefined}
          redirect={redirect}
        />
      )}
    </StartPayment.Provider>
  );
}

export function usePaymentSheet(): { start(kind: PaymentSheetKind): void } {
  return { start: useContext(StartPayment) };
}
