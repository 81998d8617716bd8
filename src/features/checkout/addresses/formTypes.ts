/** The kinds of an address form; each is its title too. */
export const CheckoutAddressFormScreenType = {
  ADDRESS: 'Address',
  BILLING: 'Billing Address',
  SHIPPING: 'Shipping Address',
} as const;
export type CheckoutAddressFormScreenType =
  (typeof CheckoutAddressFormScreenType)[keyof typeof CheckoutAddressFormScreenType];
