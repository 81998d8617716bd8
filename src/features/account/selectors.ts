/*
 * Picks the last address marked primary, or null without one.
 */
import type { RootState } from '@/core/store/state';

export const selectPrimaryAddressPostalCode = (state: RootState): string | null =>
  Object.values(state.addresses.entities).findLast(({ primary }) => primary)?.zip ?? null;
