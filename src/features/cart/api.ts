import { recordApi } from '@/api/http/recordApi';
import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import type { AddToCartTypes } from './addToCartTypes';
import { noteCart } from './filledCarts';
import { CartModel } from './models';

const cart = recordApi();

/** For operations whose answer becomes the cart. */
export const IN_CART = { place: 'cart' };

/**
 * The API sends the cart of the session that asks, with the records' own names. A cart that is being
 * added to counts as filled: the answer may be lost, or come after the app has ended.
 */
async function cartOf(
  request: Promise<ServiceResult>,
  addedTo?: string,
): Promise<ServiceResult<CartModel>> {
  const { customerId, isGuest } = AuthService;
  const note = (cartId?: string, isEmpty = false) => {
    if (customerId && cartId) noteCart({ customerId, isGuest, cartId }, isEmpty);
  };
  note(addedTo);
  const result = await modelOf(request, CartModel, AS_SENT);
  const { cartId = addedTo, items } = result.data ?? {};
  note(cartId, items?.length === 0);
  return result;
}

/** A gift card that goes by mail has its amount alone. */
export interface GiftCardInfo {
  /** In dollars. */
  value: number;
  giftCardOptionId?: string;
  emailDeliveryDate?: string | null;
  recipientEmail?: string;
  message?: string;
}

export interface AddToCartPayload {
  addToCartType: AddToCartTypes;
  cartId: string;
  /** The variant's SKU. */
  itemId: string;
  quantity?: number;
  name?: string;
  /** The store's key. */
  pickUpFromStoreId?: string | null;
  giftCardInfo?: GiftCardInfo | null;
}

export interface ServiceItem {
  cartId: string;
  serviceSku: string;
  parentLineItemId: string;
  pickUpFromStoreKey?: string;
}

export interface CartLineChange {
  cartId: string;
  itemId: string;
  quantity?: number;
  pickUpFromStoreId?: string | null;
  giftCardInfo?: unknown;
}

export const CartApi = {
  getCart: () => cartOf(cart.get(API_PATHS.cart)),

  addToCart: ({ cartId, itemId, addToCartType, name: _, quantity, ...body }: AddToCartPayload) =>
    cartOf(
      cart.post(API_PATHS.addToCart(cartId), {
        ...body,
        quantity: quantity ?? 1,
        sku: itemId,
        useSameDayDelivery: addToCartType === 'sameDay',
      }),
      cartId,
    ),

  addServiceItemToCart: ({ cartId, ...service }: ServiceItem) =>
    cartOf(cart.post(API_PATHS.addServiceItemToCart(cartId), service)),

  updateCart: ({ cartId, itemId, ...changes }: CartLineChange) =>
    cartOf(cart.post(API_PATHS.updateCart(cartId, itemId), changes)),

  updateShippingAddress: (cartId: string, customerAddressId: string) =>
    cartOf(cart.put(API_PATHS.shippingAddress(cartId), {}, { customerAddressId })),

  updateBillingAddress: (cartId: string, customerAddressId: string) =>
    cartOf(cart.put(API_PATHS.billingAddress(cartId), {}, { customerAddressId })),

  removeShippingMethod: (cartId: string) => cart.delete(API_PATHS.removeCartShippingMethod(cartId)),

  /** Not in turn with the shopper's own changes, which don't wait for it. */
  takeoverCart: (customerId: string, cartId: string) =>
    cartOf(mobileApi.post(API_PATHS.cartTakeover, { customerId, cartId })),
};
