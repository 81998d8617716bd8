interface CheckoutSummaryProps {
  /** The amounts may still change. */
  isEstimate?: boolean;
  /** Offers the retailer's card. */
  showVisaCallout?: boolean;
  showTax?: boolean;
  /** Lets the shopper switch package protection. */
  showRouteProtection?: boolean;
}

/** What the cart costs, and why. */
export function CheckoutSummary(_: CheckoutSummaryProps) {
  return null;
}
