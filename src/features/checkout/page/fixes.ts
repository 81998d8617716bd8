/** Where the shopper can fill in what is missing. Unused discount codes are removed at once. */
export type FixingPlace =
  | 'shipping address'
  | 'payment'
  | 'billing address'
  | 'email'
  | 'agreement'
  | 'cart'
  | 'discount codes';

interface Fix {
  causes: string[];
  place: FixingPlace;
  /** For analytics. */
  name: string;
}

/** The first fix that matches one of the causes is used. */
const FIXES: Fix[] = [
  {
    causes: [
      'ShippingAddressRequired',
      'missing.shipping',
      'InvalidShippingAddress',
      'POBoxWarning',
      'RestrictedShippingWarning',
      'invalid.foreverChemicalShipment',
      'invalid.dropShipToPoBox',
      'invalid.shippingPhone',
      'invalid.shipping',
    ],
    place: 'shipping address',
    name: 'ShippingAddressRequired',
  },
  {
    causes: ['PaymentMethodRequired', 'missing.payment'],
    place: 'payment',
    name: 'PaymentMethodRequired',
  },
  {
    causes: ['BillingAddressRequired', 'InvalidBillingAddress', 'missing.billing'],
    place: 'billing address',
    name: 'BillingAddressRequired',
  },
  {
    causes: ['CustomerEmailRequired', 'missing.customer'],
    place: 'email',
    name: 'CustomerEmailRequired',
  },
  {
    causes: ['invalid.items', 'outofstock.items'],
    place: 'cart',
    name: 'ProductItemNotAvailable',
  },
  { causes: ['InvalidCouponOnCart', 'unused.coupons'], place: 'discount codes', name: '' },
  { causes: ['EmployeeAgreementRequired'], place: 'agreement', name: '' },
];

export const fixFor = (causes: string[]): Fix | undefined =>
  FIXES.find((fix) => fix.causes.some((cause) => causes.includes(cause)));

/** The toast for these says what is wrong, but has no button to fix it. */
const UNFIXABLE = [
  'invalid.giftCardPurchase',
  'invalid.registryShipping',
  'invalid.redeemedOffers',
];

export const canBeFixed = (causes: string[]): boolean =>
  !causes.some((cause) => UNFIXABLE.includes(cause));
