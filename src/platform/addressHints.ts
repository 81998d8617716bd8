/**
 * The `autoComplete` values of an address's fields. Not "address-line1" and "address-line2": React
 * Native tells Android that these are the state and the city.
 */
export const addressHints = {
  street: 'street-address',
  unit: 'postal-address-extended',
  city: 'postal-address-locality',
} as const;
