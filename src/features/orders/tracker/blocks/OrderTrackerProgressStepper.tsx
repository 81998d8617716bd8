/*
 * Picks one of two step lists for ProgressStepper and adds a map of the store below it. Until the
 * shopper has a customer status, the steps follow the order; from then on they follow the shopper.
 */
import { StyleSheet, View } from 'react-native';
import { StoreFinderMap } from '@/features/stores/map/StoreFinderMap';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CustomerStatus } from '../../models';
import { OrderStatus } from '../../status';
import type { TrackedOrder } from '../trackedOrder';
import { ProgressStepper } from './ProgressStepper';

const { ORDERED, PROCESSING, READY_FOR_PICKUP, ON_MY_WAY, ARRIVED, PICKED_UP } = OrderStatus;

/** Shows the progress of the order, or of the shopper once they are on their way. */
export function OrderTrackerProgressStepper({ order, storeId }: TrackedOrder) {
  const { customerStatus } = order.pickupInformation;
  // The store hasn't started to prepare it.
  const status = order.orderPickupStatus ?? ORDERED;
  // Checked before the customer status, so an order that was handed over ends on the last step
  // even if the shopper never checked in as arrived.
  const isPickedUp = status === PICKED_UP;
  const hasArrived = customerStatus === CustomerStatus.ARRIVED;
  const whereShopperIs = hasArrived ? ARRIVED : ON_MY_WAY;
  // In the shorter list, "picked up" takes the place of "ready for pickup", so that a finished
  // order still matches a step. A status outside the list, such as a canceled one, leaves all
  // steps unmarked.
  return (
    <View style={styles.block}>
      {customerStatus ? (
        <ProgressStepper
          currentStep={isPickedUp ? PICKED_UP : whereShopperIs}
          steps={[READY_FOR_PICKUP, ON_MY_WAY, ARRIVED, PICKED_UP]}
        />
      ) : (
        <ProgressStepper
          currentStep={status}
          steps={[ORDERED, PROCESSING, isPickedUp ? PICKED_UP : READY_FOR_PICKUP]}
        />
      )}
      {storeId !== '' && !hasArrived && <StoreFinderMap selectedStoreId={storeId} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: Spacing.X4,
    marginBottom: Spacing.X2,
    paddingVertical: Spacing.X5,
    backgroundColor: Colors.WHITE,
  },
});
