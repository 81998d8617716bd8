import { useCheckout } from '../page/CheckoutContext';

/** Whether a block is incomplete and the shopper has already tried to order. */
export function useHasSectionError(requirementTypes: string[]): boolean {
  const { submitOrderAttempts, notReadyForCheckoutCauses } = useCheckout();
  return (
    submitOrderAttempts > 0 &&
    notReadyForCheckoutCauses.some((cause) => requirementTypes.includes(cause))
  );
}
