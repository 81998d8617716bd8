import { SystemAlert } from './alerts';

export const StoreReview: typeof import('./storeReview').StoreReview = {
  canAsk: async () => true,
  ask: async () => SystemAlert.show('Rate Quorvel', 'On a phone the store asks for a rating here.'),
};
