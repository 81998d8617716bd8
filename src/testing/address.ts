/** An address as a shopper types it, which no customer of the sandbox has. */
export const HOME = {
  firstName: 'Zoë',
  lastName: 'Oakes',
  address1: '5 Mill Way',
  address2: '',
  city: 'Ames',
  stateCode: 'IA',
  postalCode: '50010',
  phoneNumber: '(612) 555-0123',
};
