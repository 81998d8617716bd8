import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';

/** Who has a session needn't wait while it is renewed. */
export const selectIsPendingAuth = ({ auth }: RootState) =>
  auth.isPending || (auth.isRefreshing && !auth.isAuthenticated);

/** The guest session that a new shopper waits for is no reason to keep them from signing in. */
export const selectIsSigningIn = (state: RootState) => state.auth.signingIn.length > 0;

/** Also while a guest session begins, but not while a customer's session is renewed. */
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

/** Whether a provider's sign-in is on its way; without a provider, whether any is. */
export const createSelectIsPendingThirdPartyAuth =
  () =>
  (state: RootState, provider?: string): boolean =>
    provider
      ? state.auth.isPendingThirdParty.includes(provider)
      : selectIsPendingThirdPartyAuth(state);

/** When the shopper last proved who they are, in epoch milliseconds. */
export const selectSessionAuthTimestamp = (state: RootState) => state.wallet.sessionAuthTimestamp;
export const selectHasAuthedThisSession = (state: RootState) =>
  Boolean(selectSessionAuthTimestamp(state));

export const useIsGuest = () => useAppSelector(selectIsGuest);
/** Whether to ask for a sign-in; also while not even a guest session can be had. */
export const useIsSignedOut = () => useAppSelector(selectIsSignedOut);
export const useIsCustomer = () => useAppSelector(selectIsCustomer);
