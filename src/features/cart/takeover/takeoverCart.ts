import type { AddressModel } from '@/api/addresses/models';
import { getAddresses } from '@/api/addresses/operations';
import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { type OperationTools, operation } from '@/core/store/operation';
import { getShippingMethods } from '@/features/checkout/shipping-methods/operations';
import { moveDoubts } from '@/features/orders/placing/ordersInDoubt';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { CartApi } from '../api';
import { UPDATES_CART } from '../cartOperation';
import type { CartModel } from '../models';
import type { CartResult } from '../ownCart';
import { forgetCarts } from './filledCarts';

interface CartTakeover {
  /** Whether the new session belongs to a customer, not to another guest. */
  authed: boolean;
  guestCustomerId: string;
  guestCartId: string;
}

/** Milliseconds to wait before each retry. */
const PAUSES = [0, 3_000];

/**
 * Moves the products into the current cart. Retries until the response contains a cart, because
 * only that confirms the move. Moving the same cart twice does no harm.
 */
async function moveProducts(
  customerId: string,
  cartId: string,
  [pause, ...pauses] = PAUSES,
): Promise<CartResult> {
  const { customerId: presentId = '' } = AuthService;
  const result = await CartApi.takeoverCart(customerId, cartId);
  const hasMoved = Boolean(result.data?.cartId);
  if (hasMoved || result.status === HttpStatusCodes.NOT_FOUND) {
    forgetCarts((cart) => cart.customerId === customerId);
    moveDoubts(cartId, presentId, result.data?.cartId);
  }
  if (hasMoved || isRefusal(result.status) || pause === undefined) return result;
  await sleep(pause);
  // Another customer may have signed in meanwhile. They must not get the products.
  if (AuthService.customerId !== presentId) return result;
  return moveProducts(customerId, cartId, pauses);
}

type SetAddress = (addressId: string, tools: OperationTools) => Promise<CartResult>;

/** The requests to set each address that the cart lacks. */
function requestsForMissingAddresses({ cartRequirements }: CartModel): SetAddress[] {
  const requires = (type: string) => cartRequirements.some((one) => one.type === type);
  return [
    ...(requires('ShippingAddressRequired') ? [CartApi.updateCartShippingAddress] : []),
    ...(requires('BillingAddressRequired') ? [CartApi.updateCartBillingAddress] : []),
  ];
}

/** Sets missing addresses to the customer's primary one. */
async function fillInAddresses(
  moved: CartResult,
  requests: SetAddress[],
  addresses: AddressModel[],
  tools: OperationTools,
): Promise<CartResult> {
  const { addressId } = addresses.find(({ primary }) => primary) ?? addresses[0] ?? {};
  if (!addressId) return moved;
  let latest = moved;
  for (const setAddress of requests) {
    const result = await setAddress(addressId, tools);
    if (result.error) return result;
    if (result.data) latest = result;
  }
  if (latest.data?.items.some(({ pickUpFromStoreId }) => !pickUpFromStoreId)) {
    await tools.dispatch(getShippingMethods());
  }
  return latest;
}

/** Moves the cart of an earlier session into the current one. */
export const takeoverCart = operation(
  'takeoverCart',
  async ({ authed, guestCustomerId, guestCartId }: CartTakeover, tools): Promise<CartResult> => {
    const { dispatch } = tools;
    const book = dispatch(getAddresses());
    const moved = await moveProducts(guestCustomerId, guestCartId);
    if (!moved.data || !authed) return moved;

    dispatch(getGiftCards());
    const requests = requestsForMissingAddresses(moved.data);
    if (requests.length === 0) return moved;
    const loaded = await book;
    if (getAddresses.rejected.match(loaded)) {
      return { error: loaded.payload ?? HttpErrorResponseModel() };
    }
    return fillInAddresses(moved, requests, loaded.payload ?? [], tools);
  },
  UPDATES_CART,
);
