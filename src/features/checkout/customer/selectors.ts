import { selectIsSignedOut } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';
import { selectCartDetails } from '@/features/cart/selectors';

/** Guests who have entered an address aren't invited to sign in any more. */
export const selectHideCheckoutGuestSignInBlock = (state: RootState): boolean =>
  !selectIsSignedOut(state) || Boolean(selectCartDetails(state)?.shippingAddress);
