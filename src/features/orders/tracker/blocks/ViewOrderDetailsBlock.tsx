import { AccountOrderPrice } from '../../details/AccountOrderPrice';
import { AccountOrderShipment } from '../../details/AccountOrderShipment';
import { AccountOrderSummary } from '../../rows/AccountOrderSummary';
import type { TrackedOrder } from '../trackedOrder';

/** What waits at this store, and what the whole order has cost. */
export const ViewOrderDetailsBlock = ({ order, orderNumber, storeId }: TrackedOrder) => (
  <>
    {order.orderPickups
      .filter(({ pickupStoreId }) => pickupStoreId === storeId)
      .map((pickup, index) => (
        <AccountOrderShipment
          isOnlyShipment
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of an order have no other name
          key={index}
          orderNumber={orderNumber}
          shipment={pickup}
        />
      ))}
    <AccountOrderSummary {...order} hasShipment={false} />
    <AccountOrderPrice
      hasShipping={Boolean(order.shippingAddress?.address1)}
      orderPriceAdjustments={order.orderPriceAdjustments}
      priceDetails={order.paymentTotal}
      shippingPriceAdjustments={order.shippingPriceAdjustments}
    />
  </>
);
