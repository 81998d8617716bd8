import { createSelector } from '@reduxjs/toolkit';
import { type Field, list, nested, record } from '@/core/records/record';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { selectCartDetails } from '@/features/cart/selectors';

const PLACE = { address1: '', address2: '', city: '', stateCode: '', zip: '' };
const place = nested(record(PLACE));
const recipient = nested(record({ firstName: '', lastName: '', ...PLACE }));

/** Sorted, because the server may list them in another order each time. */
const chosenValues: Field<unknown[]> = { read: (values) => Object.entries(Object(values)).sort() };

/**
 * What the order preview says about a cart, apart from amounts. Leaves out what can change each time
 * the cart is read, such as the ids of lines, stock levels and delivery estimates.
 */
const OrderContents = record({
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

/** The order as the shopper sees it. Both parts are texts to compare. */
export interface ShownOrder {
  contents: string;
  /** The total, and the amount that is left after gift cards. */
  price: string;
}

export const selectShownOrder = createSelector(
  selectCartDetails,
  selectCartAmountToApply,
  (cart, left): ShownOrder => ({
    contents: JSON.stringify(OrderContents(cart)),
    price: `${cart?.orderTotal}, ${left} left`,
  }),
);

const ORDER_HAS_CHANGED = 'Your order has changed. Please look at it once more.';
const TOTAL_HAS_CHANGED = 'The total of your order has changed. Please look at it once more.';

/** Says what has changed since the shopper saw the order; undefined if nothing has. */
export function changeSince(shown: ShownOrder, present: ShownOrder): string | undefined {
  if (shown.contents !== present.contents) return ORDER_HAS_CHANGED;
  return shown.price === present.price ? undefined : TOTAL_HAS_CHANGED;
}
