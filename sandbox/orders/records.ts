/*
 * Shapes orders into the records that responses contain: a confirmation right after ordering, the
 * full details, and a short summary for lists. Amounts and addresses come from the cart as it was
 * ordered. Shipments are worked out anew by shipmentsOf on each call, so their statuses follow the
 * order's own clock and nothing here is stored or changed.
 */
import { sumAmounts } from '@/core/format/money';
import type { World } from '../world';
import type { Order } from './order';
import { hasArrived, type Shipment, shipmentsOf } from './shipments';

/** The confirmation in the response to a new order. */
export function confirmationRecord({ orderId, number, cart, payments }: Order) {
  // Same-day lines are left out even if they name a store, because they are delivered and not
  // collected. wayOf in shipments.ts gives same-day delivery the same precedence. Several lines
  // for one store give one location below.
  const storeIds = cart.items.flatMap((line) =>
    line.pickUpFromStoreId && !line.isSameDayDelivery ? [line.pickUpFromStoreId] : [],
  );
  const { totals, additionalFees } = cart.prices;
  // In the totals, the cart's own amounts come after the spread, so they win over entries of the
  // same name.
  return {
    orderId,
    number,
    items: cart.items,
    customItems: cart.customItems,
    pickUpLocations: [...new Set(storeIds)].map((storeId) => ({ storeId })),
    shippingAddress: cart.shippingAddress,
    billingAddress: cart.billingAddress && { ...cart.billingAddress, countryCode: 'US' },
    shippedToRegistrant: cart.registryShippedTo ? cart.registrantName : '',
    paymentMethods: payments,
    giftMessage: cart.giftMessage ? [cart.giftMessage] : [],
    orderSubTotal: cart.orderSubTotal,
    shippingTotal: cart.shippingTotal,
    taxTotal: cart.taxTotal,
    orderTotal: cart.orderTotal,
    prices: {
      totals: {
        ...totals,
        subtotal: cart.orderSubTotal,
        shipping: cart.shippingTotal,
        grand: cart.orderTotal,
      },
      additionalFees,
      discounts: cart.orderPriceAdjustments,
    },
  };
}

/**
 * A pickup goes to the address of the store, whose name also serves as the city. Otherwise it is
 * the shipping address, and a missing one is passed on as it is.
 */
const destinationOf = ({ cart }: Order, { store }: Shipment) =>
  store
    ? {
        fullName: store.name,
        address1: store.street,
        city: store.name,
        stateCode: store.state,
        zip: store.zip,
        countryCode: 'US',
      }
    : cart.shippingAddress && { ...cart.shippingAddress, countryCode: 'US' };

/**
 * "Delivered" is also reached by emails and same-day deliveries, which is why the check for a
 * parcel is needed as well.
 */
const WITH_CARRIER = ['Shipped', 'In Transit', 'Delivered'];

function shipmentRecord(world: World, order: Order, shipment: Shipment, place: number) {
  const { lines, store, status, isParcel } = shipment;
  const isSent = isParcel && WITH_CARRIER.includes(status ?? '');
  // The place counts all shipments of the order, not just parcels, so it differs within the order.
  // The second shipment of Q1000218 gets 1ZQ10002182. It stays the same between calls as long as
  // shipmentsOf keeps its order.
  const trackingNumber = `1Z${order.number}${place + 1}`;
  // The status is null until the first stage begins. The tracking fields are absent, not empty,
  // before the carrier has the parcel. Being out of stock is a property of the whole order, so all
  // its shipments report it alike.
  return {
    products: lines.map((line) => ({ ...line, id: line.productId, priceAdjustments: [] })),
    destinationAddress: destinationOf(order, shipment),
    isPickup: store !== undefined,
    giftMessage: order.cart.giftMessage?.message ?? '',
    status,
    ...(isSent && { trackingNumber, trackingLink: `${world.origin}/site/track/${trackingNumber}` }),
    curbsideAvailable: store !== undefined,
    isOutOfStock: order.outcome?.isOutOfStock ?? false,
    pickupStoreId: store?.id,
  };
}

/** Subtracts discounts from the subtotal and adds state fees to the tax, so that all adds up. */
const paymentTotalOf = ({ prices, ...cart }: Order['cart']) => ({
  subTotal: sumAmounts(cart.orderSubTotal, ...cart.orderPriceAdjustments.map((off) => -off.price)),
  shippingTotal: cart.shippingTotal,
  taxTotal: sumAmounts(cart.taxTotal ?? 0, ...prices.additionalFees.map(({ amount }) => amount)),
  orderTotal: cart.orderTotal,
});

/**
 * Drops arrivedAt, which is a time by the order's own clock and serves only to work out when the
 * pickup is complete.
 */
const pickupRecord = ({ pickup: { arrivedAt: _, ...pickup } }: Order) => pickup;

/** An order with all details. */
export function orderRecord(world: World, order: Order) {
  const { number, cart, payments } = order;
  // For the first two seconds of an order's clock, the list of shipments is empty. Discounts are
  // listed by code and are already subtracted in paymentTotal: 100 of goods, 10 off, 5 for
  // shipping, 6 of tax and a fee of 1 appear as 90 + 5 + 7 = 102.
  return {
    number,
    dateOrdered: order.placedAt.toISOString(),
    billingAddress: cart.billingAddress,
    giftMessage: cart.giftMessage?.message ?? '',
    orderShipments: shipmentsOf(world, order).map((one, place) =>
      shipmentRecord(world, order, one, place),
    ),
    paymentMethods: payments,
    paymentTotal: paymentTotalOf(cart),
    pickupInformation: pickupRecord(order),
    orderPriceAdjustments: cart.orderPriceAdjustments.map(({ itemText, price }) => ({
      couponCode: itemText,
      price,
    })),
    shippingPriceAdjustments: cart.shippingPriceAdjustments.map(({ itemText, price }) => ({
      couponCode: itemText,
      price,
    })),
    customerInformation: { email: cart.customerInformation.email },
    attributes: cart.registryShippedTo ? { registryShippedTo: cart.registryShippedTo } : {},
    registrantName: cart.registryShippedTo ? cart.registrantName : '',
    routeInformation: {
      isRouteProtected: cart.isRouteProtectionEnabled,
      shippingProtectionCost: cart.isRouteProtectionEnabled ? `$${cart.routeProtectionFee}` : '',
    },
  };
}

/** An order in the list of orders. */
export function orderSummary(world: World, order: Order) {
  const { number, cart } = order;
  const shipments = shipmentsOf(world, order);
  // One arrived shipment is enough to make the order returnable, while each summary tells it for
  // its own shipment. Neither looks at the 60 days or at what was sent back already, which
  // availableItems does.
  return {
    number,
    dateOrdered: order.placedAt.toISOString(),
    orderTotal: cart.orderTotal,
    status: order.isHeld ? 'Pending' : 'Accepted',
    email: cart.customerInformation.email,
    billingZip: cart.billingAddress?.zip ?? '',
    canBeReturned: shipments.some(hasArrived),
    pickupInformation: pickupRecord(order),
    shipmentSummaries: shipments.map((shipment) => ({
      isPickup: shipment.store !== undefined,
      isSameDayDelivery: shipment.isSameDay,
      destination: shipment.store?.name ?? cart.shippingAddress?.firstName ?? '',
      productNames: shipment.lines.map(({ name }) => name),
      products: shipment.lines.map(({ imageUrl }) => ({ imageUrl })),
      status: shipment.status,
      canBeReturned: hasArrived(shipment),
    })),
  };
}
