/*
 * Reduces an order, the shopper's progress and the store's hours to a single state. `stateOf`
 * looks at the order alone, as if the store were open; pickupStateOf then replaces the states that
 * make no sense at a closed store.
 */
import { CustomerStatus, PickupType } from '../../models';
import { OrderStatus } from '../../status';
import type { TrackedOrder } from '../trackedOrder';

/** The state of a pickup, which decides what the tracker shows and offers. */
export type PickupState =
  | 'outOfStock'
  | 'unavailable'
  | 'orderPickedUp'
  | 'onTheWayVehicleSelection'
  | 'onTheWayVehicleConfirmation'
  | 'arrivedCurbside'
  | 'readyForPickupOption'
  | 'readyForPickupInStore'
  | 'readyForPickupCurbside'
  | 'arrivedInStore'
  | 'onTheWayInStore'
  | 'processingOrder'
  | 'defaultProcessing'
  | 'storeClosed'
  | 'hoursMissing';

const { ORDERED, PROCESSING, READY_FOR_PICKUP, PICKED_UP } = OrderStatus;
const { ON_THE_WAY, ARRIVED } = CustomerStatus;

/**
 * The first match wins, so the order of the checks matters. The order's status comes before the
 * shopper's: an order in processing stays 'processingOrder' even if the shopper is already at the
 * curb.
 */
function stateOf({ order }: TrackedOrder): PickupState {
  const { hasOutOfStockItem, hasPickupItem, orderPickupStatus, pickupInformation } = order;
  const { customerStatus, type, vehicle } = pickupInformation;
  const isReady = orderPickupStatus === READY_FOR_PICKUP;

  // One missing item isn't enough if there is still something to pick up. This goes first, so that
  // even a status of "picked up" doesn't hide it.
  if (hasOutOfStockItem && !hasPickupItem) return 'outOfStock';
  if (orderPickupStatus === ORDERED) return 'unavailable';
  if (orderPickupStatus === PICKED_UP) return 'orderPickedUp';
  if (orderPickupStatus === PROCESSING) return 'processingOrder';

  if (!type && isReady) return 'readyForPickupOption';
  if (type === PickupType.CURBSIDE) {
    if (customerStatus === ARRIVED) return 'arrivedCurbside';
    if (customerStatus === ON_THE_WAY) {
      // With only a type, such as a van without a color, the shopper is asked to select the
      // vehicle again.
      const isCarKnown = Boolean(vehicle?.color && vehicle.type);
      return isCarKnown ? 'onTheWayVehicleConfirmation' : 'onTheWayVehicleSelection';
    }
    if (isReady) return 'readyForPickupCurbside';
  }
  if (type === PickupType.IN_STORE) {
    if (customerStatus === ARRIVED) return 'arrivedInStore';
    if (customerStatus === ON_THE_WAY) return 'onTheWayInStore';
    if (!customerStatus) return 'readyForPickupInStore';
  }
  // Reached, for example, by an order without status or type, or by an unknown customer status.
  return 'defaultProcessing';
}

/** The states to show instead while the store is closed. */
const WHILE_CLOSED: Partial<Record<PickupState, PickupState>> = {
  onTheWayVehicleSelection: 'defaultProcessing',
  onTheWayVehicleConfirmation: 'defaultProcessing',
  readyForPickupOption: 'storeClosed',
  readyForPickupInStore: 'storeClosed',
  readyForPickupCurbside: 'storeClosed',
  onTheWayInStore: 'storeClosed',
  processingOrder: 'defaultProcessing',
};

/**
 * With in-store pickup and the shopper on the way, `stateOf` gives 'onTheWayInStore'. Closed, that
 * becomes 'storeClosed'; with hours that didn't load, 'hoursMissing'. States without an entry in
 * WHILE_CLOSED, such as 'arrivedCurbside', don't depend on the hours at all.
 */
export function pickupStateOf(tracked: TrackedOrder): PickupState {
  const state = stateOf(tracked);
  const whileClosed = WHILE_CLOSED[state];
  if (tracked.isStoreOpen || !whileClosed) return state;
  // If the hours are unknown, the store may be open and the order ready.
  if (!tracked.areHoursLoaded && state !== 'processingOrder') return 'hoursMissing';
  // A store that isn't listed has no hours, so it counts as open.
  return tracked.storeId ? whileClosed : state;
}
