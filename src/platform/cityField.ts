/** What a field for a city completes itself with. */
export const CITY = 'postal-address-locality';
