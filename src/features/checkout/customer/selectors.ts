import { selectIsGuest } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';
import { selectCartDetails } from '@/features/cart/selectors';

/** Whoever has given an address goes on as a guest. */
export const selectHideCheckoutGuestSignInBlock = (state: RootState): boolean =>
  !selectIsGuest(state) || Boolean(selectCartDetails(state)?.shippingAddress);
