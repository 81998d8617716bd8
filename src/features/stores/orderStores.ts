import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { type Address, fullAddress } from './data/detailsSelectors';
import { selectStoreById, selectStoreIds } from './data/selectors';

/** The listed store where an order is picked up; empty when there is none. */
export function selectStoreIdByOrderNumber(state: RootState, orderNumber: string): string {
  const shipments = own(state.orders.orderDetails, orderNumber)?.orderShipments ?? [];
  const listed = shipments.find(({ pickupStoreId = '' }) => selectStoreById(state, pickupStoreId));
  if (listed?.pickupStoreId) return listed.pickupStoreId;
  const name = shipments[0]?.destinationAddress?.fullName;
  if (!name) return '';
  return selectStoreIds(state).find((id) => selectStoreById(state, id)?.name === name) ?? '';
}

/** The address of an order's first pick-up, for a map. */
export const selectStoreFullAddressFromOrder = (order?: {
  orderPickups?: { destinationAddress?: Address }[];
}): string => fullAddress(order?.orderPickups?.[0]?.destinationAddress);
