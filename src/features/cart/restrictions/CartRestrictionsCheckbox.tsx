interface CartRestrictionsCheckboxProps {
  hasAgreedToTerms: boolean;
  setHasAgreedToTerms: (hasAgreed: boolean) => void;
}

/** The shopper's agreement to the terms above it. */
export function CartRestrictionsCheckbox(_: CartRestrictionsCheckboxProps) {
  return null;
}
