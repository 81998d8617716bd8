/*
 * Draws one part of an order: its progress, an out-of-stock notice, its products and, if the order
 * has it, the shipping protection. `Progress` holds what the page header shows for a single part,
 * so it is left out when `isOnlyShipment` is set. It looks up the order again by its number,
 * because whether the order failed or mixes pickups with shipments can't be read from one
 * shipment.
 */
import { StyleSheet, View } from 'react-native';
import { dollarsIn } from '@/core/format/money';
import { useParametricSelector } from '@/core/store/hooks';
import { StoreInfoBlock } from '@/features/stores/info/StoreInfoBlock';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import type { OrderRouteInformationModel } from '../models';
import { AccountOrderCustomProduct } from '../rows/AccountOrderCustomProduct';
import { AccountOrderProduct } from '../rows/AccountOrderProduct';
import { OrderStatusText } from '../rows/OrderStatusText';
import { statusToShow } from '../status';
import { AccountOrderShipmentTracking } from './AccountOrderShipmentTracking';
import { OrderTrackerButton } from './OrderTrackerButton';
import { type ShipmentDisplay, selectOrderFulfillmentDetails } from './selectors';

/** Shown above the shipments of an order, and in the tracker. */
export const OUT_OF_STOCK =
  'Item(s) out of stock on this order. Check your email for more information';

interface AccountOrderShipmentProps {
  orderNumber: string;
  /**
   * Pickups have the same shape as parcels, and `isPickup` tells them apart.
   */
  shipment: ShipmentDisplay;
  /** The shipment's position in the order, if there are several. */
  shipmentCount?: number;
  /** The page header already shows the status. */
  isOnlyShipment?: boolean;
  /**
   * `OrderPage` passes this for shipments but not for pickups, so the protection rows don't appear
   * under a pickup.
   */
  routeInformation?: OrderRouteInformationModel;
}

/** A shipment, or the products to pick up at one store. */
export function AccountOrderShipment({
  orderNumber,
  shipment,
  shipmentCount,
  isOnlyShipment = false,
  routeInformation,
}: AccountOrderShipmentProps) {
  // The out-of-stock notice doesn't depend on `isOnlyShipment`, so it also appears when the page
  // header has taken over the status.
  const { isOutOfStock, products } = shipment;
  return (
    <View style={styles.group}>
      {shipmentCount !== undefined && <Title text={`Shipment ${shipmentCount}`} />}
      {!isOnlyShipment && <Progress orderNumber={orderNumber} shipment={shipment} />}
      {isOutOfStock && <ErrorBox message={OUT_OF_STOCK} />}
      <Title text="Items Purchased" />
      {products.map(({ id, ...product }, place) => (
        <AccountOrderProduct
          {...product}
          // biome-ignore lint/suspicious/noArrayIndexKey: the same product may appear twice
          key={place}
          productId={id}
          showPerItemString
        />
      ))}
      {routeInformation?.isRouteProtected && (
        <>
          <Title text="Shipping Protection" />
          <AccountOrderCustomProduct
            imageUrl={routeInformation.imageUrl}
            isRouteProtection
            name={routeInformation.message || 'Shipping Protection by Route'}
            orderNumber={orderNumber}
            price={dollarsIn(routeInformation.shippingProtectionCost)}
            showStartClaimButton
            showViewClaimsPolicy
          />
        </>
      )}
    </View>
  );
}

function Progress({
  orderNumber,
  shipment,
}: Pick<AccountOrderShipmentProps, 'orderNumber' | 'shipment'>) {
  // The store is hidden for a pickup that is out of stock, while its status stays. A tracking
  // number is shown for parcels only, even if a pickup has one.
  const { isPickup, isOutOfStock, pickupStoreId, status, trackingNumber } = shipment;
  // The page header has the tracker button for orders with pickups and no shipments. The button
  // belongs here only when the order has both, or it would appear in the header and here.
  const { hasShipmentsAndPickUps, isFailed } = useParametricSelector(
    selectOrderFulfillmentDetails,
    orderNumber,
  );
  // The tracking check ends in `null` because React Native fails on a bare string inside a `View`,
  // and `&&` would leave an empty tracking number there.
  return (
    <View style={styles.progress}>
      <OrderStatusText status={statusToShow(status, isFailed)} />
      {isPickup && !isOutOfStock && (
        <StoreInfoBlock addressOnly backgroundColor={Colors.GRAY_100} storeId={pickupStoreId} />
      )}
      {!isPickup && trackingNumber ? <AccountOrderShipmentTracking {...shipment} /> : null}
      {isPickup && hasShipmentsAndPickUps && <OrderTrackerButton orderNumber={orderNumber} />}
    </View>
  );
}

const Title = ({ text }: { text: string }) => <Heading style={styles.title}>{text}</Heading>;

const styles = StyleSheet.create({
  group: { marginBottom: Spacing.X2, backgroundColor: Colors.WHITE },
  progress: { gap: Spacing.X3, padding: Spacing.GUTTER },
  title: {
    ...HeadingTextStyles.title4,
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.GUTTER,
  },
});
