import { AccountOrderPrice } from '../../details/AccountOrderPrice';
import { AccountOrderShipment } from '../../details/AccountOrderShipment';
import { AccountOrderSummary } from '../../rows/AccountOrderSummary';
import type { TrackedOrder } from '../trackedOrder';

/** The products at this store, and the costs of the whole order. */
export const ViewOrderDetailsBlock = ({ order, orderNumber, storeId }: TrackedOrder) => (
  <>
    {order.orderPickups
      .filter(({ pickupStoreId }) => pickupStoreId === storeId)
      .map((pickup, index) => (
        <AccountOrderShipment
          isOnlyShipment
          // biome-ignore lint/suspicious/noArrayIndexKey: shipments have no unique field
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
