import {
  selectAccountInfo,
  selectRestrictEmployeeShippingAddressEnabled,
} from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/**
 * Some employees may only ship to the saved addresses of their account. This doesn't apply until the
 * account is loaded. Otherwise, no customer could order while it fails to load.
 */
export const selectMayOnlyShipToSavedAddresses = (state: RootState): boolean =>
  selectAccountInfo(state) !== null && selectRestrictEmployeeShippingAddressEnabled(state);
