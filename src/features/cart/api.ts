import {
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import type { AddToCartTypes } from './addToCartTypes';
import { CartModel } from './models';

const address = (path: string) => `${EnvironmentConfig.ZOVODAREZA_BASEURL}${path}`;

/** The API sends the cart with the records' own names. */
const cartOf = (request: Promise<ServiceResult>) =>
  requestAction(request, responseToModels(CartModel, false), handleErrorResponse);

export interface AddToCartPayload {
  addToCartType: AddToCartTypes;
  cartId: string;
  itemId: string;
  quantity?: number;
  name?: string;
  pickUpFromStoreId?: string | null;
}

export interface CartLineChange {
  cartId: string;
  itemId: string;
  quantity?: number;
  pickUpFromStoreId?: string | null;
  giftCardInfo?: unknown;
}

export const CartApi = {
  getCart: () => cartOf(HttpRequestUtility.get(address(API_PATHS.cart))),

  addToCart: ({ cartId, itemId, addToCartType, name: _, quantity, ...body }: AddToCartPayload) =>
    cartOf(
      HttpRequestUtility.post(
        address(API_PATHS.addToCart(cartId)),
        {
          ...body,
          quantity: quantity ?? 1,
          sku: itemId,
          useSameDayDelivery: addToCartType === 'sameDay',
        },
        JSON_BODY,
      ),
    ),

  updateCart: ({ cartId, itemId, ...changes }: CartLineChange) =>
    cartOf(
      HttpRequestUtility.post(address(API_PATHS.updateCart(cartId, itemId)), changes, JSON_BODY),
    ),

  updateShippingAddress: (cartId: string, customerAddressId: string) =>
    cartOf(
      HttpRequestUtility.put(
        address(API_PATHS.shippingAddress(cartId)),
        {},
        {
          ...JSON_BODY,
          params: { customerAddressId },
        },
      ),
    ),

  updateBillingAddress: (cartId: string, customerAddressId: string) =>
    cartOf(
      HttpRequestUtility.put(
        address(API_PATHS.billingAddress(cartId)),
        {},
        {
          ...JSON_BODY,
          params: { customerAddressId },
        },
      ),
    ),

  removeShippingMethod: (cartId: string) =>
    HttpRequestUtility.delete(address(API_PATHS.removeCartShippingMethod(cartId))),

  takeoverCart: (customerId: string, cartId: string) =>
    cartOf(
      HttpRequestUtility.post(address(API_PATHS.cartTakeover), { customerId, cartId }, JSON_BODY),
    ),
};
