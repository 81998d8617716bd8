import { CustomerStatus, PickupType } from '../../models';
import { OrderStatus } from '../../status';
import type { TrackedOrder } from '../trackedOrder';

/** How far a pick-up has come, and with it what the shopper can do next. */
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
  | 'storeClosed';

const { IN_STORE, CURBSIDE } = PickupType;
const { ON_THE_WAY, ARRIVED } = CustomerStatus;

/** What the shopper has said decides, unless the store is still collecting the order. */
function stateOfShopper({ order, hasVehicle }: TrackedOrder): PickupState | undefined {
  const { customerStatus, type } = order.pickupInformation;
  const isReady = order.orderPickupStatus === OrderStatus.READY_FOR_PICKUP;
  if (type === CURBSIDE && customerStatus === ON_THE_WAY) {
    return hasVehicle ? 'onTheWayVehicleConfirmation' : 'onTheWayVehicleSelection';
  }
  if (type === CURBSIDE && customerStatus === ARRIVED) return 'arrivedCurbside';
  if (type === IN_STORE && customerStatus === ARRIVED) return 'arrivedInStore';
  if (type === IN_STORE && customerStatus === ON_THE_WAY) return 'onTheWayInStore';
  if (type === IN_STORE) return 'readyForPickupInStore';
  if (!isReady) return undefined;
  return type === CURBSIDE ? 'readyForPickupCurbside' : 'readyForPickupOption';
}

function stateOf(tracked: TrackedOrder): PickupState {
  const { hasOutOfStockItem, hasPickupItem, orderPickupStatus } = tracked.order;
  if (hasOutOfStockItem && !hasPickupItem) return 'outOfStock';
  if (orderPickupStatus === OrderStatus.ORDERED) return 'unavailable';
  if (orderPickupStatus === OrderStatus.PICKED_UP) return 'orderPickedUp';
  if (orderPickupStatus === OrderStatus.PROCESSING) return 'processingOrder';
  return stateOfShopper(tracked) ?? 'defaultProcessing';
}

/** What is shown instead while nobody is in the store. */
const WHILE_CLOSED: Partial<Record<PickupState, PickupState>> = {
  onTheWayVehicleSelection: 'defaultProcessing',
  onTheWayVehicleConfirmation: 'defaultProcessing',
  readyForPickupOption: 'storeClosed',
  readyForPickupInStore: 'storeClosed',
  readyForPickupCurbside: 'storeClosed',
  onTheWayInStore: 'storeClosed',
  processingOrder: 'defaultProcessing',
};

export function pickupStateOf(tracked: TrackedOrder): PickupState {
  const state = stateOf(tracked);
  return tracked.isStoreOpen ? state : (WHILE_CLOSED[state] ?? state);
}
