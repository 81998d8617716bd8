/** The types of address forms. Each value is also the form's title. */
export const CheckoutAddressFormScreenType = {
  ADDRESS: 'Address',
  BILLING: 'Billing Address',
  SHIPPING: 'Shipping Address',
} as const;
export type CheckoutAddressFormScreenType =
  (typeof CheckoutAddressFormScreenType)[keyof typeof CheckoutAddressFormScreenType];
