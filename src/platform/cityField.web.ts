/** Browsers call a city the second level of an address, after the state. */
export const CITY = 'address-level2';
