/*
 * Sends the requests that read and change the cart, gathered in `CartApi`. Most changes go to
 * `changeCart` or `changeLine` as a description of what they set, the request for a given cart id,
 * and a test that tells from a cart whether the change is there; products are added through
 * `addLines`. Choosing a saved address normally sends its id, but the whole address if its phone
 * number was corrected. The state kept here is the last cart loaded with taxes, which stands in
 * for an "unchanged" answer while the order is the same.
 */
import { type AddressValues, isAddressOf } from '@/api/addresses/models';
import { selectAddress, selectAddressDetail } from '@/api/addresses/selectors';
import { change } from '@/api/http/change';
import { doneOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import type { OperationTools } from '@/core/store/operation';
import type { PaymentData } from '@/platform/services/payments';
import { addLines, changeCart, changeLine } from './changeCart';
import { type CartAddressModel, type CartItemsModel, CartModel } from './models';
import { isListed } from './offers/offerKeys';
import { OrderContents } from './orderContents';
import {
  type CartResult,
  cart,
  cartOf,
  getCart,
  leaveCartBehind,
  ownCart,
  withCart,
} from './ownCart';
import type {
  AddToCartPayload,
  CartAddress,
  CartLineChange,
  GiftMessage,
  ProductSet,
  RegistryItem,
  ServiceItem,
} from './requests';
import { cartsLeftBehind, forgetCarts } from './takeover/filledCarts';

/**
 * Renames the phone number and postal code for the service and joins the full name.
 * `useForBilling` is taken out because the shipping request sends it as a query parameter.
 */
const addressBody = ({ phoneNumber, postalCode, useForBilling: _, ...address }: CartAddress) => ({
  ...address,
  fullName: `${address.firstName} ${address.lastName}`,
  phone: phoneNumber,
  zip: postalCode,
});

/**
 * A cart without the address counts as different, whatever is compared with it.
 */
const isSameAddress = (address: AddressValues, onCart: CartAddressModel | null): boolean =>
  onCart !== null && isAddressOf(onCart, address);

/** Compares the texts, because a saved address keeps its id when the customer edits it. */
function isSavedAddress(
  addressId: string,
  onCart: CartAddressModel | null,
  { getState }: OperationTools,
): boolean {
  // Reads the state at the time of the check, so an edit of the saved address is compared by its
  // new text. An id that isn't in the store counts as not being in the cart.
  const address = selectAddressDetail(getState(), addressId);
  return address !== undefined && isSameAddress(address, onCart);
}

/**
 * The saved address, if its phone number had to be corrected. Send this address instead of its id, because
 * the service would copy the stored number.
 */
function correctedAddress(id: string, { getState }: OperationTools): CartAddress | undefined {
  const state = getState();
  const details = selectAddressDetail(state, id);
  // With "+16125550123" stored and "6125550123" in the details, the two differ and the address
  // itself is returned. An unknown id or an equal number gives undefined, and the callers then
  // send the id.
  if (!details || details.phoneNumber === selectAddress(state, id)?.phone) return;
  const { addressId: _, ...address } = details;
  return address;
}

/**
 * Ignores case, and spaces around the entered code: " lake10 " matches "LAKE10".
 */
const hasCoupon = ({ appliedCoupons }: CartModel, couponCode: string): boolean =>
  appliedCoupons.some(({ code }) => code.toUpperCase() === couponCode.trim().toUpperCase());

/** Values that are left out don't change. */
const hasValues = (line: CartItemsModel, values: Omit<CartLineChange, 'itemId'>): boolean =>
  [line.quantity, undefined].includes(values.quantity) &&
  [line.pickUpFromStoreId, undefined].includes(values.pickUpFromStoreId) &&
  [line.isSameDayDelivery, undefined].includes(values.useSameDayDelivery);

/** What must be the same in two carts for the taxes of one to apply to the other. */
function basisOfTaxes(cart = CartModel()): string {
  // A missing cart is compared like an empty one. The order within the lists counts as well, since
  // the basis is one JSON text, while gift cards only count by their numbers.
  const { orderSubTotal, appliedCoupons, cartOffers, giftCards } = cart;
  const cards = giftCards.map(({ number }) => number);
  return JSON.stringify([OrderContents(cart), orderSubTotal, appliedCoupons, cartOffers, cards]);
}

/** The last cart that was loaded with taxes. */
let taxed: CartModel | undefined;

/** Each change returns the whole cart, or no data if nothing has changed. */
export const CartApi = {
  getCart,

  async getCartWithTaxes(): Promise<CartResult> {
    // The last function supplies the cart for an "unchanged" answer. If the quantity went from 1
    // to 3 after the taxes were loaded, the two texts differ and it returns undefined, so old
    // taxes aren't shown for the new order.
    const result = await withCart((id) =>
      cartOf(cart.get(API_PATHS.getCartWithTaxes(id)), undefined, () =>
        // If the order has changed since, "unchanged" can only refer to a newer cart.
        basisOfTaxes(taxed) === basisOfTaxes(ownCart()) ? taxed : undefined,
      ),
    );
    // A failed load leaves the last cart with taxes in place for a later "unchanged" answer.
    if (!result.data) return result;
    // The kept cart and the returned one are the same marked copy, so the next "unchanged" answer
    // brings back these totals with the mark.
    taxed = { ...result.data, isWithTaxes: true };
    return { ...result, data: taxed };
  },

  async deleteCart(tools: OperationTools): Promise<ServiceResult> {
    // Taken before the reset, because the own cart can be a different one once the request is
    // done.
    const { cartId } = ownCart() ?? {};
    // The reset is judged by reading the cart: it must be readable and have no items. A read that
    // fails with a status becomes "broken", which doesn't count as empty, while an error without a
    // status stays an error.
    const result = await change<true, CartModel | 'broken'>(tools, {
      what: ['cart', 'reset'],
      send: () => doneOf(cart.delete(API_PATHS.cart)),
      async read() {
        const { data, ...rest } = await getCart();
        // A cart that has to be reset often can't be read.
        return rest.error?.status ? { data: 'broken' } : { ...rest, data };
      },
      find: (now) => now !== 'broken' && now.items.length === 0,
    });
    // After a failed reset nothing is left behind or forgotten, so products waiting to be moved
    // are kept.
    if (result.error) return result;
    leaveCartBehind(cartId);
    // Otherwise, products that still had to be moved would appear in the new cart.
    const waiting = cartsLeftBehind();
    forgetCarts((one) => waiting.includes(one));
    return {};
  },

  // Lines
  addToCart(addition: AddToCartPayload, tools: OperationTools) {
    // The service gets the item id as `sku`, and the name isn't sent. Same-day delivery is sent as
    // true for "sameDay" and as false for other types.
    const { itemId: sku, addToCartType, name: _, ...details } = addition;
    const body = { ...details, sku, useSameDayDelivery: addToCartType === 'sameDay' };
    // The quantity in the body comes from `addLines` and replaces the one in the payload.
    return addLines(tools, [addition], (id, [quantity]) =>
      cart.post(API_PATHS.addToCart(id), { ...body, quantity }),
    );
  },

  // `addLines` gets the sku as `itemId`, but the request sends the gift without this extra field.
  addRegistryItemToCart: (gift: RegistryItem, tools: OperationTools) =>
    addLines(tools, [{ ...gift, itemId: gift.sku }], (id, [quantity]) =>
      cart.post(API_PATHS.addRegistryItemToCart(id), { ...gift, quantity }),
    ),

  addMultipleItemsToCart(items: ProductSet['items'], tools: OperationTools) {
    const adds = items.map((item) => ({ ...item, itemId: item.productId }));
    return addLines(tools, adds, (id, missing) => {
      // `missing` holds one quantity per item, in the order of `items`. For two products and [0,
      // 2], the request has just the second one, with the quantity 2.
      const left = items.map((item, at) => ({ ...item, quantity: missing[at] }));
      const body = left.filter(({ quantity }) => quantity !== 0);
      return cart.post(API_PATHS.addMultipleItemsToCart(id), body);
    });
  },

  // The new line has no id that is known beforehand, so it is found by its sku and its parent. The
  // same service on another product doesn't count, and `lineId` names the parent.
  addServiceItemToCart: (service: ServiceItem, tools: OperationTools) =>
    changeLine(tools, {
      sets: [service],
      send: (id) => cart.post(API_PATHS.addServiceItemToCart(id), service),
      isMade: (cart) =>
        cart.items.some(
          ({ sku, serviceParentId }) =>
            sku === service.serviceSku && serviceParentId === service.parentLineItemId,
        ),
      lineId: service.parentLineItemId,
    }),

  updateCartItem: ({ itemId, ...values }: CartLineChange, tools: OperationTools) =>
    changeLine(tools, {
      sets: [`line ${itemId}`, values],
      send: (id) => cart.post(API_PATHS.updateCart(id, itemId), values),
      // Both conditions must hold for the same line. A change of the quantity alone ignores the
      // store and the delivery, because values that are left out match anything.
      isMade: (cart) =>
        cart.items.some((line) => line.itemId === itemId && hasValues(line, values)),
      lineId: itemId,
    }),

  removeCartItem: (itemId: string, tools: OperationTools) =>
    changeLine(tools, {
      sets: [`line ${itemId}`, 'removed'],
      send: (id) => cart.delete(API_PATHS.updateCart(id, itemId)),
      // Also true for an empty cart, as after the removal of the last line.
      isMade: (cart) => cart.items.every((line) => line.itemId !== itemId),
      lineId: itemId,
    }),

  // Addresses and gift message
  addCartShippingAddress: (address: CartAddress, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping address', address],
      send: (id) =>
        cart.put(API_PATHS.shippingAddress(id), addressBody(address), {
          params: { useForBilling: address.useForBilling ?? false },
        }),
      // With `useForBilling`, a cart that has taken over just the shipping address isn't enough;
      // otherwise the billing address isn't looked at.
      isMade: (cart) =>
        isSameAddress(address, cart.shippingAddress) &&
        (!address.useForBilling || isSameAddress(address, cart.billingAddress)),
    }),

  updateCartShippingAddress(customerAddressId: string, tools: OperationTools): Promise<CartResult> {
    const address = correctedAddress(customerAddressId, tools);
    // Sending the whole address also changes the test of success: the cart is then compared with
    // the corrected values instead of the stored ones.
    if (address) return CartApi.addCartShippingAddress(address, tools);
    return changeCart(tools, {
      sets: ['shipping address', customerAddressId],
      send: (id) => cart.put(API_PATHS.shippingAddress(id), {}, { params: { customerAddressId } }),
      isMade: (cart) => isSavedAddress(customerAddressId, cart.shippingAddress, tools),
    });
  },

  updateCartShippingAddressToRegistrant: (tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping address', 'registrant'],
      send: (id) => cart.put(API_PATHS.registryShippingAddress(id), {}),
      // The address isn't compared here; a registry named in the cart is enough.
      isMade: (cart) => cart.registryShippedTo !== '',
    }),

  addCartBillingAddress: (address: CartAddress, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['billing address', address],
      send: (id) => cart.put(API_PATHS.billingAddress(id), addressBody(address)),
      isMade: (cart) => isSameAddress(address, cart.billingAddress),
    }),

  updateCartBillingAddress(customerAddressId: string, tools: OperationTools): Promise<CartResult> {
    const address = correctedAddress(customerAddressId, tools);
    if (address) return CartApi.addCartBillingAddress(address, tools);
    return changeCart(tools, {
      sets: ['billing address', customerAddressId],
      send: (id) => cart.put(API_PATHS.billingAddress(id), {}, { params: { customerAddressId } }),
      isMade: (cart) => isSavedAddress(customerAddressId, cart.billingAddress, tools),
    });
  },

  updateCartEmailAddress: (email: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['email', email],
      send: (id) => cart.put(API_PATHS.customer(id), { email }),
      // Compares the exact text, so a difference in case counts as a different email address.
      isMade: (cart) => cart.customerInformation.email === email,
    }),

  updateGiftMessage: (message: GiftMessage, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['gift message', message],
      send: (id) => cart.put(API_PATHS.giftMessage(id), message),
      // A recipient who was left out is compared as an empty text.
      isMade: ({ giftMessage }) =>
        giftMessage?.message === message.message &&
        giftMessage.recipientEmail === (message.recipientEmail ?? ''),
    }),

  deleteGiftMessage: (tools: OperationTools) =>
    changeCart(tools, {
      sets: ['gift message', null],
      send: (id) => cart.delete(API_PATHS.giftMessage(id)),
      // A gift message that is still there but has an empty text counts as deleted.
      isMade: (cart) => !cart.giftMessage?.message,
    }),

  // Shipping
  updateShippingMethod: (shippingMethodId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping method', shippingMethodId],
      // Despite its name, this path serves both directions: PUT with an id chooses a method,
      // DELETE removes it.
      send: (id) => cart.put(API_PATHS.removeCartShippingMethod(id), { shippingMethodId }),
      isMade: (cart) => cart.shippingMethod?.key === shippingMethodId,
    }),

  /** Checkout reads the cart afterwards, so the outcome doesn't matter. */
  removeCartShippingMethod: () =>
    withCart((id) => cartOf(cart.delete(API_PATHS.removeCartShippingMethod(id)), id)),

  updateRouteOnCart: (enabled: boolean, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['package protection', enabled],
      send: (id) => cart.put(API_PATHS.updateRouteOnCart(id), { enabled }),
      isMade: (cart) => cart.isRouteProtectionEnabled === enabled,
    }),

  // Discounts and payment
  addCouponCodeToCart: (couponCode: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`coupon ${couponCode}`, true],
      send: (id) => cart.post(API_PATHS.coupons(id), { couponCode }),
      isMade: (cart) => hasCoupon(cart, couponCode),
      isForAnyCart: true,
    }),

  removeCouponCodeFromCart: (couponCode: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`coupon ${couponCode}`, false],
      send: (id) => cart.delete(API_PATHS.removeCoupons(id, couponCode)),
      isMade: (cart) => !hasCoupon(cart, couponCode),
    }),

  addOfferToCart: (offerKey: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`offer ${offerKey}`, true],
      send: (id) => cart.post(API_PATHS.cartOffer(id), { offerKey }),
      isMade: (cart) => isListed(offerKey, cart.cartOffers),
      isForAnyCart: true,
    }),

  removeOfferFromCart: (offerKey: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`offer ${offerKey}`, false],
      // Adding and removing use the same path and body; POST adds the offer and PUT takes it off.
      send: (id) => cart.put(API_PATHS.cartOffer(id), { offerKey }),
      isMade: (cart) => !isListed(offerKey, cart.cartOffers),
    }),

  addGiftCardToCart: (giftCardNumber: string, giftCardPin: string | null, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`gift card ${giftCardNumber}`],
      send: (id) => cart.post(API_PATHS.addGiftCardsToCart(id), { giftCardNumber, giftCardPin }),
      // Found by its number, whereas `removeCartPayment` needs the id that the cart gives to the
      // card.
      isMade: (cart) => cart.giftCards.some(({ number }) => number === giftCardNumber),
    }),

  /** Removes a gift card or another payment. */
  removeCartPayment: (paymentId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`payment ${paymentId}`],
      send: (id) => cart.delete(API_PATHS.paymentRemove(id, paymentId)),
      // Gift cards and the payment method are checked as one list. A missing payment method
      // passes, because its undefined id differs from the given one.
      isMade: ({ giftCards, paymentMethod }) =>
        [...giftCards, paymentMethod].every((payment) => payment?.id !== paymentId),
    }),

  updatePaymentMethod(details: PaymentData, tools: OperationTools) {
    // Read before the change, so a new payment can be told from the former one: if it was "p1", a
    // cart with "p1" doesn't count yet, but one with "p2" does. Without a former payment, any
    // payment method counts.
    const formerId = ownCart()?.paymentMethod?.id;
    return changeCart(tools, {
      sets: ['payment method', details],
      send: (id) => cart.post(API_PATHS.payment(id), { data: details }),
      // The cart doesn't show the details, but each payment method has its own id.
      isMade: ({ paymentMethod }) => paymentMethod !== null && paymentMethod.id !== formerId,
    });
  },

  submitPayLaterOrderId: (orderId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`pay later ${orderId}`],
      send: (id) => cart.put(API_PATHS.payLater(id), { orderId }),
      // Here the order id itself becomes the id of the payment method, so no former id is needed.
      isMade: (cart) => cart.paymentMethod?.id === orderId,
    }),

  /** Doesn't wait in line with the shopper's own changes, so they don't wait for it either. */
  async takeoverCart(customerId: string, cartId: string): Promise<CartResult> {
    const body = { customerId, cartId };
    const result = await cartOf(mobileApi.post(API_PATHS.cartTakeover, body));
    // The moment is taken after the answer has arrived, not when the request starts.
    return { ...result, asOf: nextMoment() };
  },
};
