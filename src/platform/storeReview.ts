import * as System from 'expo-store-review';

/** The app store's own dialog for ratings. */
export const StoreReview = {
  canAsk: (): Promise<boolean> => System.hasAction(),
  ask: (): Promise<void> => System.requestReview(),
};
