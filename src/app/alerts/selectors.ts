/*
 * Decides which single alert is due. REASONS pairs each alert with a condition on the store, and
 * selectAlertType takes the first pair that holds, skipping the hidden type. For example, with an
 * outdated version and a connection error it gives MinimumAppVersion, or ConnectionError once
 * MinimumAppVersion is hidden.
 */
import { selectHasConnectionError } from '@/core/errors/slice';
import { selectHasMinimumAppVersionError } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { addToCart } from '@/features/cart/adding/addToCart';

export const AlertTypes = {
  MINIMUM_APP_VERSION: 'MinimumAppVersion',
  ADD_TO_CART_ERROR: 'AddToCartError',
  CONNECTION_ERROR: 'ConnectionError',
  STORE_REVIEW: 'StoreReview',
  BIO_AUTH_LOGIN: 'BioAuthLogin',
} as const;

/**
 * The union of the values above. Without `as const` there it would widen to string.
 */
export type AlertType = (typeof AlertTypes)[keyof typeof AlertTypes];

/**
 * Compares the exact type, so other errors in the cart slice don't raise this alert.
 */
export const selectAddToCartError = (state: RootState): boolean =>
  state.cart.errorActionType === addToCart.rejected.type;

export const selectShouldShowStoreReview = (state: RootState) => state.storeReview.shouldShow;

export const selectAlertCallback = (state: RootState) => state.storeReview.actionCallback;

/** The conditions for each alert, the most important one first. */
const REASONS: [AlertType, (state: RootState) => boolean][] = [
  [AlertTypes.MINIMUM_APP_VERSION, selectHasMinimumAppVersionError],
  [AlertTypes.ADD_TO_CART_ERROR, selectAddToCartError],
  [AlertTypes.CONNECTION_ERROR, selectHasConnectionError],
  [AlertTypes.STORE_REVIEW, selectShouldShowStoreReview],
  [AlertTypes.BIO_AUTH_LOGIN, (state) => state.screen.showBioAuthScreen],
];

/** The alert to show now, apart from one that the shopper has hidden. */
export const selectAlertType = (state: RootState, hidden?: AlertType): AlertType | null =>
  REASONS.find(([type, isDue]) => type !== hidden && isDue(state))?.[0] ?? null;
