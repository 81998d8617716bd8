/** For browsers, a city is the second level of an address, after the state. */
export const CITY = 'address-level2';
