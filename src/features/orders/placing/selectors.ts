import { createSelector } from '@reduxjs/toolkit';
import { FormatUtility } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import { isGiftCardLine } from '@/features/cart/groupLines';
import { displayAddressOf, moneyOr, paymentDisplayOf, variantListOf } from '../display';
import { isCollected, type OrderConfirmationItem, OrderConfirmationModel } from './confirmation';

const productOf = (item: OrderConfirmationItem) => ({
  id: item.productId,
  sku: item.sku,
  name: item.name,
  price: item.price ?? 0,
  unitListPrice: item.unitListPrice ?? 0,
  unitPrice: item.unitPrice ?? 0,
  quantity: item.quantity,
  imageUrl: item.imageUrl,
  variantAttributes: variantListOf(item.variationValues),
  priceAdjustments: [],
  isGiftCard: isGiftCardLine(item),
});

/** Formats the costs of an order. A tax of 0 is shown; an unknown tax isn't. */
const paymentTotalOf = (order: OrderConfirmationModel) => ({
  subTotal: moneyOr('', order.orderSubTotal),
  shippingTotal: moneyOr('Free', order.shippingTotal),
  taxTotal: FormatUtility.toCurrency(order.taxTotal) || '---',
  orderTotal: moneyOr('', order.orderTotal),
  value: order.orderTotal ?? 0,
});

/** The current shopper's orders that may or may not have been placed. */
export const selectOrdersInDoubt = ({ orderInDoubt }: RootState) => orderInDoubt.orders;

/** The order to warn about: preferably one that the shopper hasn't been warned about yet. */
export const selectOrderInDoubt = ({ orderInDoubt: { orders } }: RootState) =>
  orders.find(({ ordersAgain }) => !ordersAgain) ?? orders[0] ?? null;

/** The last order that was placed, as its confirmation shows it. */
export const selectOrderConfirmation = createSelector(
  ({ orders }: RootState) => orders.orderConfirmation,
  (confirmation) => {
    const order = confirmation ?? OrderConfirmationModel();
    const shippingAddress = displayAddressOf(order.shippingAddress);
    return {
      number: order.number,
      pickUpLocations: order.pickUpLocations,
      shippedToRegistrant: order.shippedToRegistrant,
      shippingAddress: {
        ...shippingAddress,
        fullName: order.shippedToRegistrant || shippingAddress.fullName,
      },
      // The address of a registry's owner stays hidden. Any other may be a leftover from products that
      // are no longer in the order.
      hasShipment:
        Boolean(order.shippedToRegistrant || shippingAddress.address1) &&
        !order.items.every(isCollected),
      billingAddress: displayAddressOf(order.billingAddress),
      paymentMethods: order.paymentMethods.map(paymentDisplayOf),
      paymentTotal: paymentTotalOf(order),
      hasGiftCardsApplied: order.paymentMethods.some(({ type }) => /gift/i.test(type)),
      prices: order.prices,
      discounts: order.prices?.discounts ?? [],
      items: order.items.map(productOf),
      customItems: order.customItems,
    };
  },
);
