/*
 * Works out from the time of the last confirmation and from the account whether the wallet is
 * locked.
 */
import { selectHasLinkedAccount, selectHasWalletSecurityEnabled } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** When the shopper last confirmed their identity, in milliseconds since 1970. */
export const selectSessionAuthTimestamp = (state: RootState) => state.wallet.sessionAuthTimestamp;

/**
 * The age of the timestamp plays no part here, so locking the wallet again means setting it to
 * null.
 */
export const selectHasAuthedThisSession = (state: RootState) =>
  Boolean(selectSessionAuthTimestamp(state));

/**
 * Without a linked card, or with the security setting off, the wallet is open even if nobody has
 * confirmed their identity.
 */
export const selectWalletIsLocked = (state: RootState) =>
  !selectHasAuthedThisSession(state) &&
  selectHasLinkedAccount(state) &&
  selectHasWalletSecurityEnabled(state);
