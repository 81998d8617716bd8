import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';

/**
 * Whether the app is waiting for a session. While a valid session is only being renewed, it isn't.
 */
export const selectIsPendingAuth = ({ auth }: RootState) =>
  auth.isPending || (auth.isRefreshing && !auth.isAuthenticated);

/**
 * Whether a sign-in is in flight. Opening a guest session doesn't count, so new shoppers can sign
 * in during it.
 */
export const selectIsSigningIn = (state: RootState) => state.auth.signingIn.length > 0;

/**
 * Also true while a guest session is being opened, but not while a customer's session is being
 * renewed.
 */
export const selectIsSigningOut = (state: RootState) =>
  state.auth.isPending && !selectIsSigningIn(state);

export const selectIsGuest = (state: RootState) => state.auth.isGuest;
export const selectIsSignedOut = (state: RootState) => state.auth.isSignedOut;
export const selectIsCustomer = (state: RootState) => state.auth.isCustomer;
export const selectIsAuthenticated = (state: RootState) => state.auth.isAuthenticated;
export const selectIsSocialSignIn = (state: RootState) => state.auth.isSocialSignIn;
export const selectIsEmailSignIn = (state: RootState) => state.auth.isEmailSignIn;
export const selectAuthProvider = (state: RootState) => state.auth.authProvider;

export const selectIsPendingThirdPartyAuth = (state: RootState) =>
  state.auth.isPendingThirdParty.length > 0;

/** Whether a sign-in with the given provider is in flight; without a provider, whether any is. */
export const createSelectIsPendingThirdPartyAuth =
  () =>
  (state: RootState, provider?: string): boolean =>
    provider
      ? state.auth.isPendingThirdParty.includes(provider)
      : selectIsPendingThirdPartyAuth(state);

export const useIsGuest = () => useAppSelector(selectIsGuest);
/** Whether to offer a sign-in. Also true if no guest session could be opened. */
export const useIsSignedOut = () => useAppSelector(selectIsSignedOut);
export const useIsCustomer = () => useAppSelector(selectIsCustomer);
