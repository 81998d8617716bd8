/*
 * Draws the top block of an order's page from two selectors that take the same order number: one
 * gives the pickups and shipments, the other sums them up in flags such as `isSingle`. With at
 * most one part, that part's status, tracking number and store appear here, and its own block
 * below leaves them out. With more parts, `status` stays undefined and those details are left to
 * the blocks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { StoreInfoBlock } from '@/features/stores/info/StoreInfoBlock';
import { selectStoreIdByName } from '@/features/stores/selectors';
import { Hr } from '@/ui/headers/Hr';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { OrderStatusText } from '../rows/OrderStatusText';
import { statusToShow } from '../status';
import { AccountOrderShipmentTracking } from './AccountOrderShipmentTracking';
import { OrderTrackerButton } from './OrderTrackerButton';
import { selectOrderDetails, selectOrderFulfillmentDetails } from './selectors';
import { OrderStatusMessages } from './statusMessages';

/**
 * Shows the status of an order. If the order has several parts, each of them shows its own status,
 * and its store or tracking number.
 */
export function AccountOrderDetailsStatusHeader({ id }: { id: string }) {
  const { dateOrdered, orderPickups, orderShipments } = useParametricSelector(
    selectOrderDetails,
    id,
  );
  const { hasPickup, hasShipment, isFailed, isSingle } = useParametricSelector(
    selectOrderFulfillmentDetails,
    id,
  );
  // The first pickup is enough, because the store is drawn only when `isSingle` holds. Without a
  // pickup the name is empty, but the lookup still runs, since a hook can't be skipped between
  // renders.
  const storeName = orderPickups[0]?.destinationAddress.fullName ?? '';
  const storeId = useAppSelector((state) => selectStoreIdByName(state, storeName));
  // An order without any part counts as single too: both lookups give undefined, and
  // `statusToShow` then has only `isFailed` to go by.
  const status = isSingle
    ? statusToShow((orderShipments[0] ?? orderPickups[0])?.status, isFailed)
    : undefined;
  // `hasShipment` needs at least one product, so a lone shipment without products shows no
  // tracking number here.
  const onlyShipment = isSingle && hasShipment ? orderShipments[0] : undefined;
  return (
    <View style={styles.block}>
      <OrderStatusText status={status} />
      {status && (
        <Text maxFontSizeMultiplier={1.5} style={styles.message}>
          {own(OrderStatusMessages, status)}
        </Text>
      )}
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {`Order Placed ${dateOrdered}`}
      </Text>
      {onlyShipment?.trackingNumber ? <AccountOrderShipmentTracking {...onlyShipment} /> : null}
      {hasPickup && !hasShipment && <OrderTrackerButton orderNumber={id} />}
      {orderShipments.length > 1 && (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          To get your order to you as quickly as possible, items may arrive in mulitple shipments.
        </Text>
      )}
      {hasPickup && isSingle && (
        <>
          <Hr />
          <StoreInfoBlock addressOnly backgroundColor={Colors.GRAY_100} storeId={storeId} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  message: HeadingTextStyles.title2,
  text: BodyTextStyles.medium,
});
