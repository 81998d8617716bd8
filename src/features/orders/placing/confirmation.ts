import { paymentKindOf } from '@/api/payment-methods/kinds';
import {
  anything,
  dictionary,
  flag,
  list,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import type { CartModel } from '@/features/cart/models';
import { OrderAddress, OrderPaymentMethod } from '../models';

export const OrderConfirmationItem = record({
  name: '',
  price: nullable(number),
  unitListPrice: nullable(number),
  unitPrice: nullable(number),
  productId: '',
  sku: '',
  quantity: 0,
  imageUrl: '',
  variationValues: dictionary(text),
  isGiftCard: false,
  pickUpFromStoreId: nullable(text),
  isSameDayDelivery: nullable(flag),
  variantAttributes: dictionary(list(text)),
});
export type OrderConfirmationItem = RecordOf<typeof OrderConfirmationItem>;

const Totals = record({
  subtotal: nullable(number),
  shipping: nullable(number),
  tax: nullable(record({ adjusted: nullable(number) })),
  grand: nullable(number),
});

const Prices = record({
  totals: optional(Totals),
  /** Fees that some states charge in addition to the tax. */
  additionalFees: list(record({ name: '', description: '', amount: nullable(number) })),
  discounts: list(record({ itemText: '', price: nullable(number) })),
});

/** An order that was placed. All amounts are in dollars. */
export const OrderConfirmationModel = record({
  orderId: '',
  /**
   * The order number that the shopper sees; empty if it isn't known because the response was lost.
   */
  number: '',
  items: list(OrderConfirmationItem),
  /** One entry for each store with something to pick up. */
  pickUpLocations: list(anything),
  shippingAddress: nullable(OrderAddress),
  billingAddress: nullable(OrderAddress),
  paymentMethods: list(OrderPaymentMethod),
  giftMessage: list(anything),
  orderSubTotal: nullable(number),
  taxTotal: nullable(number),
  shippingTotal: nullable(number),
  orderTotal: nullable(number),
  prices: nullable(Prices),
  /** The registrant's name, if the order is shipped to them. */
  shippedToRegistrant: '',
  customItems: list(
    record({ imageUrl: '', name: '', price: nullable(number), isRouteProtection: false }),
  ),
});
export type OrderConfirmationModel = RecordOf<typeof OrderConfirmationModel>;

/** Products for same-day delivery come from a store too. */
export const isCollected = ({
  pickUpFromStoreId,
  isSameDayDelivery,
}: Pick<OrderConfirmationItem, 'pickUpFromStoreId' | 'isSameDayDelivery'>): boolean =>
  Boolean(pickUpFromStoreId) && !isSameDayDelivery;

/**
 * Creates a confirmation from the cart, for an order whose response was lost. `paymentType` paid
 * the amount that gift cards didn't cover.
 */
export function confirmationOf(cart: CartModel, paymentType: string): OrderConfirmationModel {
  const { totals, additionalFees } = cart.prices;
  const giftCards = cart.giftCards.map(({ amount }) => ({ type: 'GIFT_CERTIFICATE', amount }));
  const { amountToApplyToPaymentMethod: amount } = cart;
  const payment = { type: paymentKindOf(paymentType)?.inOrder ?? paymentType, amount };
  return OrderConfirmationModel({
    ...cart,
    pickUpLocations: [
      ...new Set(cart.items.filter(isCollected).map((line) => line.pickUpFromStoreId)),
    ],
    paymentMethods: amount ? [...giftCards, payment] : giftCards,
    giftMessage: cart.giftMessage ? [cart.giftMessage] : [],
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
    shippedToRegistrant: cart.registryShippedTo ? cart.registrantName : '',
  });
}
