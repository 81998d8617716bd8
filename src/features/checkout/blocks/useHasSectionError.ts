import { useCheckout } from '../page/CheckoutContext';

/** Whether a block lacks something that the shopper has tried to order without. */
export function useHasSectionError(requirementTypes: string[]): boolean {
  const { submitOrderAttempts, notReadyForCheckoutCauses } = useCheckout();
  return (
    submitOrderAttempts > 0 &&
    notReadyForCheckoutCauses.some((cause) => requirementTypes.includes(cause))
  );
}
