/*
 * Lays out the page of one order: the status header, the pickups, the shipments, the return
 * button, and then the summary, prices and support button. The order and its flags come from
 * selectors, and the flags decide which sections appear. The header and the return button get only
 * the order number and select their own data, while the shipment blocks get theirs as props.
 */
import { View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Later } from '@/ui/screens/Later';
import { Spacing } from '@/ui/theme/spacing';
import { beginReturnsAndExchangesEvent } from '../returns/events';
import { selectIsPendingOrdersToReturn } from '../returns/selectors';
import { useMakeReturn } from '../returns/useMakeReturn';
import { AccountOrderSummary } from '../rows/AccountOrderSummary';
import { OrderStatus } from '../status';
import { AccountOrderCustomerSupportButton } from './AccountOrderCustomerSupportButton';
import { AccountOrderDetailsStatusHeader } from './AccountOrderDetailsStatusHeader';
import { AccountOrderPrice } from './AccountOrderPrice';
import { AccountOrderShipment } from './AccountOrderShipment';
import { selectOrderDetails, selectOrderFulfillmentDetails } from './selectors';

export function OrderPage({ orderNumber }: { orderNumber: string }) {
  const order = useParametricSelector(selectOrderDetails, orderNumber);
  // `isSingle` goes to each block as `isOnlyShipment`, so that a lone part doesn't repeat the
  // status, store and tracking number of the header.
  const { hasPickup, hasShipment, hasShipmentsAndPickUps, hasShippingAddress, isSingle } =
    useParametricSelector(selectOrderFulfillmentDetails, orderNumber);
  // `orderShipments` holds only the parts that aren't pickups. Two of them are titled "Shipment 1"
  // and "Shipment 2", while a single one gets no number. They are drawn as soon as one of them has
  // products, including those that have none.
  const { orderPickups, orderShipments } = order;
  return (
    <>
      <AccountOrderDetailsStatusHeader id={orderNumber} />
      {hasPickup && <PageDivider title="Store PickUp" />}
      {orderPickups.map((pickup, index) => (
        <AccountOrderShipment
          isOnlyShipment={isSingle}
          // biome-ignore lint/suspicious/noArrayIndexKey: shipments have no unique field
          key={index}
          orderNumber={orderNumber}
          shipment={pickup}
        />
      ))}
      {hasShipmentsAndPickUps && <PageDivider title="Ship to Me" />}
      {hasShipment &&
        orderShipments.map((shipment, index) => (
          <AccountOrderShipment
            isOnlyShipment={isSingle}
            // biome-ignore lint/suspicious/noArrayIndexKey: shipments have no unique field
            key={index}
            orderNumber={orderNumber}
            routeInformation={order.routeInformation}
            shipment={shipment}
            shipmentCount={orderShipments.length > 1 ? index + 1 : undefined}
          />
        ))}
      <ReturnButton orderNumber={orderNumber} />
      <Later>
        <AccountOrderSummary {...order} hasShipment={hasShipment} />
        <AccountOrderPrice
          hasShipping={hasShippingAddress}
          orderPriceAdjustments={order.orderPriceAdjustments}
          priceDetails={order.paymentTotal}
          shippingPriceAdjustments={order.shippingPriceAdjustments}
        />
        <AccountOrderCustomerSupportButton />
      </Later>
    </>
  );
}

/** Only orders that were shipped or completely picked up can be returned. */
function ReturnButton({ orderNumber }: { orderNumber: string }) {
  const { email, orderPickups, orderShipments } = useParametricSelector(
    selectOrderDetails,
    orderNumber,
  );
  const isEnabled = useFeatureFlag('returnsOrExchangesEnabled');
  // Disables the button but keeps it in place.
  const isPending = useAppSelector(selectIsPendingOrdersToReturn);
  // All the hooks run before the early return below, because React needs the same hooks in the
  // same order on each render.
  const makeReturn = useMakeReturn(orderNumber, email, beginReturnsAndExchangesEvent);
  // Looks at the first shipment's status and not at its products. "Shipped" passes, and
  // "Delivered" doesn't.
  const isSent = orderShipments[0]?.status === OrderStatus.SHIPPED;
  // Holds only for an order with exactly one pickup, and only once that pickup has been collected.
  const isCollected =
    orderPickups.length === 1 && orderPickups[0]?.status === OrderStatus.PICKED_UP;
  if (!isEnabled || !(isSent || isCollected)) return null;
  return (
    <View style={{ padding: Spacing.GUTTER }}>
      <GlobalButton disabled={isPending} onPress={makeReturn} title="Make a Return" />
    </View>
  );
}
