/*
 * Turns a stored order into what the order screens show. `selectOrderDetails` fills in a default
 * order if none is stored, splits the shipments into pickups and parcels, and formats addresses,
 * dates and money. `selectOrderFulfillmentDetails` builds on that result and adds the order list,
 * which is where `isFailed` comes from. Both are memoized, so they return the same object until
 * one of their inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getFormattedDate } from '@/core/dates/format';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  type DisplayAddress,
  displayAddressOf,
  moneyOr,
  paymentDisplayOf,
  variantListOf,
} from '../display';
import { OrderAddress, OrderDetailsModel, type OrderShipment } from '../models';
import { nextPickupOf } from '../openPickups';
import { hasFailed, OrderStatus } from '../status';

/**
 * Replaces the address and each product's `variationValues` with their display forms and passes
 * the other fields on unchanged, so a field added to the model reaches the screens too.
 */
const shipmentDisplayOf = ({ destinationAddress, products, ...shipment }: OrderShipment) => ({
  ...shipment,
  destinationAddress: displayAddressOf(destinationAddress),
  products: products.map(({ variationValues, ...product }) => ({
    ...product,
    variantAttributes: variantListOf(variationValues),
  })),
});
export type ShipmentDisplay = ReturnType<typeof shipmentDisplayOf>;

/** For an order that is shipped to a registrant, only their name is shown, not their address. */
function shippingAddressOf(order: OrderDetailsModel, sent: OrderShipment[]): DisplayAddress | null {
  // Of several parcels, the last one gives the address. An order with pickups only has none, so
  // the result is null.
  const last = sent.at(-1);
  if (!last) return null;
  if (!order.attributes.registryShippedTo) return displayAddressOf(last.destinationAddress);
  return displayAddressOf(OrderAddress({ fullName: order.registrantName || 'Registrant' }));
}

/** An order as screens show it. `id` is empty if the order isn't loaded. */
export const selectOrderDetails = createSelector(
  ({ orders }: RootState, orderNumber: string) => own(orders.orderDetails, orderNumber),
  ({ stores }: RootState) => stores.entities,
  (known, stores) => {
    // The default order lets the code below, and the screens, run without null checks while
    // nothing is loaded.
    const order = known ?? OrderDetailsModel();
    const pickups = order.orderShipments.filter(({ isPickup }) => isPickup);
    const sent = order.orderShipments.filter(({ isPickup }) => !isPickup);
    // A pickup may name a store that is no longer in the list. `hasPickupItem` and `pickupAddress`
    // leave such pickups out, but `orderPickups` keeps them.
    const isListed = ({ pickupStoreId }: OrderShipment) => own(stores, pickupStoreId) !== undefined;
    const listed = pickups.filter(isListed);
    // Depends on the stores as well as the order: a pickup at a listed store can go before an
    // earlier one at an unlisted store.
    const next = nextPickupOf(order, stores);
    // An order may have no totals. All four are then undefined, and `moneyOr` gets an empty string
    // to fall back on.
    const { subTotal, shippingTotal, taxTotal, orderTotal } = order.paymentTotal ?? {};
    return {
      id: order.number,
      dateOrdered: getFormattedDate(order.dateOrdered, 'MM/DD/YY'),
      email: order.customerInformation.email,
      billingAddress: displayAddressOf(order.billingAddress),
      shippingAddress: shippingAddressOf(order, sent),
      /** The store of the next pickup. Null if it isn't listed. */
      pickupAddress: next && isListed(next) ? displayAddressOf(next.destinationAddress) : null,
      orderPickups: pickups.map(shipmentDisplayOf),
      orderShipments: sent.map(shipmentDisplayOf),
      /** The status of the next pickup. */
      orderPickupStatus: next ? next.status : OrderStatus.ORDERED,
      hasPickupItem: listed.some(({ isOutOfStock }) => !isOutOfStock),
      hasOutOfStockItem: order.orderShipments.some(({ isOutOfStock }) => isOutOfStock),
      isCurbsidePickupAvailable: pickups.every(({ curbsideAvailable }) => curbsideAvailable),
      pickupInformation: order.pickupInformation,
      paymentMethods: order.paymentMethods.map(paymentDisplayOf),
      paymentTotal: {
        subTotal: moneyOr('', subTotal),
        shippingTotal: moneyOr('', shippingTotal),
        taxTotal: moneyOr('', taxTotal),
        orderTotal: moneyOr('', orderTotal),
      },
      orderPriceAdjustments: order.orderPriceAdjustments,
      shippingPriceAdjustments: order.shippingPriceAdjustments,
      registryShippedTo: order.attributes.registryShippedTo,
      routeInformation: order.routeInformation,
    };
  },
);
export type OrderDisplay = ReturnType<typeof selectOrderDetails>;

/** Whether an order is shipped, picked up, or both, or has failed. */
export const selectOrderFulfillmentDetails = createSelector(
  selectOrderDetails,
  ({ orders }: RootState, orderNumber: string) => own(orders.onlineOrderEntities, orderNumber),
  ({ orderPickups, orderShipments, shippingAddress }, listed) => {
    // Parcels without products count towards `isSingle` but not here. For two parcels of which
    // only the second has a product, this is true and `isSingle` is false.
    const hasShipment = orderShipments.some(({ products }) => products.length > 0);
    const hasPickup = orderPickups.length > 0;
    // An order that isn't in the list counts as not failed, and this changes once the list arrives
    // with a failed entry.
    return {
      isFailed: listed !== undefined && hasFailed(listed),
      hasShipment,
      hasPickup,
      hasShipmentsAndPickUps: hasShipment && hasPickup,
      /** Whether there is only one shipment or pickup, or none yet. */
      isSingle: orderPickups.length + orderShipments.length <= 1,
      hasShippingAddress: Boolean(shippingAddress?.address1),
    };
  },
);
