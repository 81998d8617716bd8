import { selectRestrictEmployeeShippingAddressEnabled } from '@/api/account/selectors';
import { selectIsCustomer } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';

/** Some employees may only ship to the saved addresses of their account. */
export const selectMayOnlyShipToSavedAddresses = (state: RootState): boolean =>
  selectIsCustomer(state) && selectRestrictEmployeeShippingAddressEnabled(state);
