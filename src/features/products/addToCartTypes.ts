/** How a product that is added to the cart is delivered. */
export const AddToCartTypes = {
  SHIP: 'ship',
  BOPIS: 'bopis',
  SAME_DAY: 'sameDay',
} as const;
export type AddToCartTypes = (typeof AddToCartTypes)[keyof typeof AddToCartTypes];
