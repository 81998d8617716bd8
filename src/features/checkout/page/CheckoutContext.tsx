import { createContext, type ReactNode, use, useState } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { selectNotReadyForCheckoutCauses } from './notReadyCauses';

/** State that the whole checkout page shares while it is open. */
interface CheckoutState {
  /** Why the cart can't be ordered yet; empty if it can. */
  notReadyForCheckoutCauses: string[];
  /**
   * The number of failed attempts since the cart was last ready. After the first one, incomplete
   * blocks show an error.
   */
  submitOrderAttempts: number;
  setSubmitOrderAttempts: (count: number) => void;
  /** Whether an employee has confirmed that the purchase is for their own use. */
  employeePurchaseAgreement: boolean;
  setEmployeePurchaseAgreement: (hasAgreed: boolean) => void;
  showedProp65Warning: boolean;
  setShowedProp65Warning: (hasShown: boolean) => void;
  /** Whether the sheet with the saved addresses is open. */
  isChoosingShippingAddress: boolean;
  setIsChoosingShippingAddress: (isChoosing: boolean) => void;
  /** Whether an order is being placed. */
  isPendingPlaceOrder: boolean;
  setIsPendingPlaceOrder: (isPending: boolean) => void;
}

const nothing = () => {};

export const CheckoutContext = createContext<CheckoutState>({
  notReadyForCheckoutCauses: [],
  submitOrderAttempts: 0,
  setSubmitOrderAttempts: nothing,
  employeePurchaseAgreement: false,
  setEmployeePurchaseAgreement: nothing,
  showedProp65Warning: false,
  setShowedProp65Warning: nothing,
  isChoosingShippingAddress: false,
  setIsChoosingShippingAddress: nothing,
  isPendingPlaceOrder: false,
  setIsPendingPlaceOrder: nothing,
});

export const useCheckout = () => use(CheckoutContext);

export function CheckoutContextProvider({ children }: { children: ReactNode }) {
  const [submitOrderAttempts, setSubmitOrderAttempts] = useState(0);
  const [employeePurchaseAgreement, setEmployeePurchaseAgreement] = useState(false);
  const [showedProp65Warning, setShowedProp65Warning] = useState(false);
  const [isChoosingShippingAddress, setIsChoosingShippingAddress] = useState(false);
  const [isPendingPlaceOrder, setIsPendingPlaceOrder] = useState(false);
  const notReadyForCheckoutCauses = useParametricSelector(
    selectNotReadyForCheckoutCauses,
    employeePurchaseAgreement,
  );
  const state: CheckoutState = {
    notReadyForCheckoutCauses,
    submitOrderAttempts,
    setSubmitOrderAttempts,
    employeePurchaseAgreement,
    setEmployeePurchaseAgreement,
    showedProp65Warning,
    setShowedProp65Warning,
    isChoosingShippingAddress,
    setIsChoosingShippingAddress,
    isPendingPlaceOrder,
    setIsPendingPlaceOrder,
  };
  return <CheckoutContext value={state}>{children}</CheckoutContext>;
}
