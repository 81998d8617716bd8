import { selectIsCustomer } from '@/api/auth/selectors';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';

/** Some employees ship to the addresses of their account alone. Guests have none. */
export const selectMayOnlyShipToSavedAddresses = (state: RootState): boolean =>
  selectIsCustomer(state) && selectRestrictEmployeeShippingAddressEnabled(state);
