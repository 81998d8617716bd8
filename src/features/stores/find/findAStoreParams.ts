import type { FeaturesWithFindAStore } from '@/features/variants/findAStoreContexts';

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
