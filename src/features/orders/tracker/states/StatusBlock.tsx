/*
 * Maps the state computed by pickupStateOf to the component that renders it. StatusBlock works out
 * the state anew on every render, picks the component from STATES and hands it the whole tracked
 * order. When the state changes, React replaces the component, so anything it held locally is
 * lost.
 */
import type { ComponentType } from 'react';
import { Step } from '@/ui/screens/Step';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import type { TrackedOrder } from '../trackedOrder';
import { VehicleConfirmationState } from '../vehicle/VehicleConfirmationState';
import { VehicleSelectionState } from '../vehicle/VehicleSelectionState';
import { ArrivedCurbsideState, ArrivedInStoreState } from './arrived';
import { HoursMissing } from './HoursMissing';
import { PickupClosed } from './PickupClosed';
import { type PickupState, pickupStateOf } from './pickupState';
import {
  OnTheWayInStoreState,
  ReadyForPickupCurbsideState,
  ReadyForPickupInStoreState,
  ReadyForPickupOptionState,
} from './ready';
import { StatusOutOfStock } from './StatusOutOfStock';
import { StatusTexts } from './StatusTexts';

const SOON = "We'll update your order as soon as\nit's ready for pickup";

/**
 * The Record type makes this complete: a new PickupState without an entry here doesn't compile.
 * The inline components are created once with the module; made during a render, they would be new
 * types and remount each time.
 */
const STATES: Record<PickupState, ComponentType<TrackedOrder>> = {
  outOfStock: StatusOutOfStock,
  unavailable: () => (
    <StatusTexts
      text={'Check back shortly to select your\npickup preferences.'}
      title={'Thank you for\nyour order'}
    />
  ),
  orderPickedUp: () => (
    <StatusTexts text="Thank you for your order." title="Your order has been picked up" />
  ),
  onTheWayVehicleSelection: VehicleSelectionState,
  onTheWayVehicleConfirmation: VehicleConfirmationState,
  arrivedCurbside: ArrivedCurbsideState,
  readyForPickupOption: ReadyForPickupOptionState,
  readyForPickupInStore: ReadyForPickupInStoreState,
  readyForPickupCurbside: ReadyForPickupCurbsideState,
  arrivedInStore: ArrivedInStoreState,
  onTheWayInStore: OnTheWayInStoreState,
  processingOrder: () => <StatusTexts text={SOON} title="We are collecting your order" />,
  defaultProcessing: () => <StatusTexts text={SOON} title="Your order is processing" />,
  storeClosed: PickupClosed,
  hoursMissing: HoursMissing,
};

/**
 * Shows the status of the pickup and the next step. Screen readers continue here after the shopper has
 * checked in, but not when the order moves on by itself.
 */
export function StatusBlock(tracked: TrackedOrder) {
  const State = STATES[pickupStateOf(tracked)];
  const { type, customerStatus, vehicle } = tracked.order.pickupInformation;
  // The step is built from what the shopper chooses, not from the order's status. Type 2 with
  // customer status 1 gives '2,1,' without a vehicle and '2,1,Van' once its type is known, while a
  // change from processing to ready leaves it the same.
  return (
    <Step step={[type, customerStatus, vehicle?.type].join()} style={OrderTrackerStyles.block}>
      <State {...tracked} />
    </Step>
  );
}
