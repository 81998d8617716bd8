import { isRefusal } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import type { AppDispatch } from '@/core/store/state';
import { getShippingMethods } from '@/features/checkout/shipping-methods/operations';
import { CartApi } from '../api';
import { type Callbacks, type CartRequest, notifyCaller } from '../callbacks';
import type { CartModel } from '../models';
import { cartChange } from '../operations';
import type { CartAddress } from '../requests';

/** Milliseconds to wait before sending an email address again that the cart doesn't show yet. */
const UNTIL_SHOWN = 1_000;

export const updateCartEmailAddress = cartChange(
  'updateCartEmailAddress',
  async (email: string) => {
    const result = await CartApi.updateCartEmailAddress(email);
    if (!result.data || result.data.customerInformation.email === email) return result;
    await sleep(UNTIL_SHOWN);
    return CartApi.updateCartEmailAddress(email);
  },
);

/** Reloads the shipping methods after a change of the address, because they depend on it. */
async function withShippingMethods(
  change: Promise<ServiceResult<CartModel>>,
  dispatch: AppDispatch,
): Promise<ServiceResult<CartModel>> {
  const result = await change;
  if (!result.error || !isRefusal(result.status)) await dispatch(getShippingMethods());
  return result;
}

export const updateCartShippingAddress = cartChange(
  'updateCartShippingAddress',
  (addressId: string, { dispatch }) =>
    withShippingMethods(CartApi.updateCartShippingAddress(addressId), dispatch),
);

export const updateCartShippingAddressToRegistrant = cartChange(
  'updateCartShippingAddressToRegistrant',
  async (callbacks: Callbacks, { dispatch }) => {
    const change = CartApi.updateCartShippingAddressToRegistrant();
    const result = await withShippingMethods(change, dispatch);
    notifyCaller(callbacks, result);
    return result;
  },
);

export const updateCartBillingAddress = cartChange(
  'updateCartBillingAddress',
  (addressId: string) => CartApi.updateCartBillingAddress(addressId),
);

const addressChange = (
  type: string,
  save: (address: CartAddress, dispatch: AppDispatch) => Promise<ServiceResult<CartModel>>,
) =>
  cartChange(
    type,
    async ({ payload: address, ...callbacks }: CartRequest<CartAddress>, { dispatch }) => {
      const result = await save(address, dispatch);
      // The address forms also ask for the email address.
      const { email } = address;
      const isNewEmail = result.data && result.data.customerInformation.email !== email;
      if (email && isNewEmail) dispatch(updateCartEmailAddress(email));
      notifyCaller(callbacks, result);
      return result;
    },
  );

export const addCartShippingAddress = addressChange('addCartShippingAddress', (address, dispatch) =>
  withShippingMethods(CartApi.addCartShippingAddress(address), dispatch),
);

export const addCartBillingAddress = addressChange(
  'addCartBillingAddress',
  CartApi.addCartBillingAddress,
);
