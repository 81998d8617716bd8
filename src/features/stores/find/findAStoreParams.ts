/** What the store is used for. */
export enum FeaturesWithFindAStore {
  ProductDetail = 'ProductDetail',
  Cart = 'Cart',
  Global = 'Global',
}

/** The parameters of the screen. Without any, the shopper chooses their own store. */
export interface FindAStoreParams {
  /** Whether to offer all stores, regardless of stock. */
  isChangeMyStore?: boolean;
  productId?: string;
  /** The id of a line in the cart. */
  itemId?: string;
  initiallySelectedStoreId?: string;
  context?: FeaturesWithFindAStore;
}
