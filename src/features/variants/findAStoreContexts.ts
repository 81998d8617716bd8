/** What a store is being chosen for. */
export enum FeaturesWithFindAStore {
  ProductDetail = 'ProductDetail',
  Cart = 'Cart',
  Global = 'Global',
}
