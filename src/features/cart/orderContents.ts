import { type Field, list, nested, record } from '@/core/records/record';

const PLACE = { address1: '', address2: '', city: '', stateCode: '', zip: '' };
const place = nested(record(PLACE));
const recipient = nested(record({ firstName: '', lastName: '', ...PLACE }));

/** Sorted, because the server may list them in another order each time. */
const chosenValues: Field<unknown[]> = { read: (values) => Object.entries(Object(values)).sort() };

/**
 * What the order preview says about a cart, apart from amounts. Leaves out what can change each time
 * the cart is read, such as the ids of lines, stock levels and delivery estimates.
 */
export const OrderContents = record({
  /** Another id means that the cart was ordered or deleted elsewhere. */
  cartId: '',
  items: list(
    record({
      sku: '',
      name: '',
      quantity: 0,
      variationValues: chosenValues,
      availability: nested(record({ isInStock: false })),
      containsForeverChemicals: false,
      pickUpFromStoreId: '',
      isSameDayDelivery: false,
    }),
  ),
  customItems: list(record({ name: '' })),
  bopisShippingAddress: recipient,
  shippingAddress: recipient,
  registryStatus: '',
  registryShippedTo: '',
  registrantName: '',
  shippingMethod: nested(record({ name: '' })),
  giftMessage: nested(record({ recipientEmail: '', message: '' })),
  billingAddress: place,
  customerInformation: nested(record({ email: '' })),
});
