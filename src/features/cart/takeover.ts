import { AddressesApi } from '@/api/addresses/api';
import type { AddressModel } from '@/api/addresses/models';
import { getAddresses } from '@/api/addresses/operations';
import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/format/sleep';
import { operation } from '@/core/store/operation';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { CartApi } from './api';
import { forgetCarts } from './filledCarts';
import type { CartModel } from './models';

interface CartTakeover {
  /** The new session is a signed-in customer's. */
  authed: boolean;
  guestCustomerId: string;
  guestCartId: string;
}

interface TakenOver {
  /** The address book, when it had to be loaded. */
  addresses: AddressModel[];
  cart: CartModel;
  paymentMethods: [];
}

/** Milliseconds before each further try. */
const PAUSES = [0, 3_000];

const isRefusal = (status = 0) => status >= 400 && status < HttpStatusCodes.SERVER_ERROR;

/**
 * Only a cart in the answer tells that the products have moved. Until then they are asked for again:
 * that does no harm, and a lost answer must not cost the shopper the cart.
 */
async function moveProducts(
  customerId: string,
  cartId: string,
  [pause, ...pauses] = PAUSES,
): Promise<ServiceResult<CartModel>> {
  const result = await CartApi.takeoverCart(customerId, cartId);
  const hasMoved = Boolean(result.data?.cartId);
  if (hasMoved || result.status === HttpStatusCodes.NOT_FOUND) {
    forgetCarts((cart) => cart.customerId === customerId);
  }
  if (hasMoved || isRefusal(result.status) || pause === undefined) return result;
  await sleep(pause);
  return moveProducts(customerId, cartId, pauses);
}

/** Moves the cart of an ended session into the present one. */
export const takeoverCart = operation<TakenOver, CartTakeover>(
  'takeoverCart',
  async ({ authed, guestCustomerId, guestCartId }, { dispatch }) => {
    dispatch(getAddresses());
    const taken = await moveProducts(guestCustomerId, guestCartId);
    const cart = taken.data;
    if (taken.error || !cart) return { error: taken.error, status: taken.status };
    const takenOver = { addresses: [], cart, paymentMethods: [] } satisfies TakenOver;
    if (!authed) return { data: takenOver };

    dispatch(getGiftCards());
    const requires = (type: string) => cart.cartRequirements.some((one) => one.type === type);
    const needsShipping = requires('ShippingAddressRequired');
    const needsBilling = requires('BillingAddressRequired');
    if (!needsShipping && !needsBilling) return { data: takenOver };

    const book = await AddressesApi.getAddresses();
    if (book.error) return { error: book.error };
    const addresses = book.data || [];
    const { addressId } = addresses.find(({ primary }) => primary) ?? addresses[0] ?? {};
    if (!addressId) return { data: { ...takenOver, addresses } };

    let latest = cart;
    if (needsShipping) {
      const { data, error } = await CartApi.updateShippingAddress(cart.cartId, addressId);
      if (error) return { error };
      latest = data || latest;
    }
    if (needsBilling) {
      const { data, error } = await CartApi.updateBillingAddress(cart.cartId, addressId);
      if (error) return { error };
      latest = data || latest;
    }
    return { data: { ...takenOver, addresses, cart: latest } };
  },
);
