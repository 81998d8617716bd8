/** What a store is being chosen for. */
export enum FeaturesWithFindAStore {
  ProductDetail = 'ProductDetail',
  Cart = 'Cart',
  Global = 'Global',
}

/** What the screen is opened for; without any, the shopper chooses a store of their own. */
export interface FindAStoreParams {
  /** Every store can be chosen, whatever its stock. */
  isChangeMyStore?: boolean;
  productId?: string;
  /** A line of the cart. */
  itemId?: string;
  initiallySelectedStoreId?: string;
  context?: FeaturesWithFindAStore;
}
