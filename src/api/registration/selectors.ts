/*
 * Shows the loading indicator during a sign-up as well as during a sign-in.
 */
import { selectIsSigningIn } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';

export const selectShowRegistrationLoadingIndicator = (state: RootState): boolean =>
  state.registration.isPending || selectIsSigningIn(state);
