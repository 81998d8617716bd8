/** An amount in dollars, a percentage of the products' price, or free shipping. */
type Reduction = { amount: number } | { percent: number } | 'shipping';

export interface Offer {
  /** The offer's type in the editors' content. */
  kind: 'cart-discount' | 'in-store/online' | 'in-store-coupon' | 'in-store-ticket';
  /** The discount on an order. Missing if the offer is only valid in stores. */
  takesOff?: Reduction;
  /** The least that the products must cost, in dollars. */
  minimumSubtotal?: number;
  /** How adding it to a cart fails: with an error, or silently. */
  onCart?: 'refused' | 'forgotten';
}
