/** The `autoComplete` value of a field for a city. */
export const CITY = 'postal-address-locality';
