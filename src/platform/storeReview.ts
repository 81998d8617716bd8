import * as System from 'expo-store-review';

/** The store's own rating box. */
export const StoreReview = {
  canAsk: (): Promise<boolean> => System.hasAction(),
  ask: (): Promise<void> => System.requestReview(),
};
