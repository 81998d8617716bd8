import type { RootState } from '@/core/store/state';

/** When the shopper last confirmed their identity, in milliseconds since 1970. */
export const selectSessionAuthTimestamp = (state: RootState) => state.wallet.sessionAuthTimestamp;

export const selectHasAuthedThisSession = (state: RootState) =>
  Boolean(selectSessionAuthTimestamp(state));
