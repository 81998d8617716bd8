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

/** The cart that the last answer named, and whose it is. */
let known: { customerId?: string; cartId?: string } = {};

/**
 * The API sends the cart of the session that asks, with the records' own names. A cart that is being
 * `changed` counts as filled: the answer may be lost, or come after the app has ended.
 */
async function cartOf(
  request: Promise<ServiceResult>,
  changed?: string,
): Promise<ServiceResult<CartModel>> {
  const { customerId, isGuest } = AuthService;
  const note = (cartId?: string, isEmpty = false) => {
    if (customerId && cartId) noteCart({ customerId, isGuest, cartId }, isEmpty);
  };
  note(changed);
  const result = await modelOf(request, CartModel, AS_SENT);
  const { cartId, items } = result.data ?? {};
  if (cartId) known = { customerId, cartId };
  note(cartId ?? changed, items?.length === 0);
  return result;
}

/** Changes the session's own cart: right after a sign-in screens still name the one before. */
async function change(
  cartId: string,
  send: (cartId: string) => Promise<ServiceResult>,
): Promise<ServiceResult<CartModel>> {
  const isKnown = () => known.customerId === AuthService.customerId;
  if (!isKnown()) await CartApi.getCart();
  const own = isKnown() ? known.cartId : undefined;
  return cartOf(send(own ?? cartId), own);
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
    change(cartId, (id) =>
      cart.post(API_PATHS.addToCart(id), {
        ...body,
        quantity: quantity ?? 1,
        sku: itemId,
        useSameDayDelivery: addToCartType === 'sameDay',
      }),
    ),

  addServiceItemToCart: ({ cartId, ...service }: ServiceItem) =>
    change(cartId, (id) => cart.post(API_PATHS.addServiceItemToCart(id), service)),

  updateCart: ({ cartId, itemId, ...changes }: CartLineChange) =>
    change(cartId, (id) => cart.post(API_PATHS.updateCart(id, itemId), changes)),

  updateShippingAddress: (cartId: string, customerAddressId: string) =>
    change(cartId, (id) => cart.put(API_PATHS.shippingAddress(id), {}, { customerAddressId })),

  updateBillingAddress: (cartId: string, customerAddressId: string) =>
    change(cartId, (id) => cart.put(API_PATHS.billingAddress(id), {}, { customerAddressId })),

  removeShippingMethod: (cartId: string) => cart.delete(API_PATHS.removeCartShippingMethod(cartId)),

  /** Not in turn with the shopper's own changes, which don't wait for it. */
  takeoverCart: (customerId: string, cartId: string) =>
    cartOf(mobileApi.post(API_PATHS.cartTakeover, { customerId, cartId })),
};
