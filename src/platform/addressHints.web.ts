/** For browsers, a city is the second level of an address, after the state. */
export const addressHints = {
  street: 'address-line1',
  unit: 'address-line2',
  city: 'address-level2',
} as const;
