/*
 * Changes the email, shipping and billing address of the cart through store operations built with
 * `cartChange`. The requests themselves come from `CartApi`; two factories add what several
 * operations share. `addressChoice` takes the id of a saved address and reloads the address book
 * after a 404, while `addressChange` takes a filled-in form, saves its email address too and then
 * notifies the caller. Changes of the shipping address pass through `withShippingMethods`, so
 * callbacks run after the shipping methods have been requested again.
 */
import { getAddresses } from '@/api/addresses/operations';
import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import type { OperationTools } from '@/core/store/operation';
import { getShippingMethods } from '@/features/checkout/shipping-methods/operations';
import { CartApi } from '../api';
import { type Callbacks, type CartRequest, notifyCaller } from '../callbacks';
import type { CartModel } from '../models';
import { cartChange } from '../operations';
import type { CartAddress } from '../requests';

/** Milliseconds to wait before sending an email address again that the cart doesn't show yet. */
const UNTIL_SHOWN = 1_000;

/**
 * Sends the address a second time if the returned cart still shows another one. A result without
 * data is returned as it is, and the second result is final whatever it shows.
 */
export async function saveEmailAddress(
  email: string,
  tools: OperationTools,
): Promise<ServiceResult<CartModel>> {
  const result = await CartApi.updateCartEmailAddress(email, tools);
  if (!result.data || result.data.customerInformation.email === email) return result;
  await sleep(UNTIL_SHOWN);
  // Asked after the wait, because the answer can change during it; the address then isn't sent
  // again.
  return tools.hasLeft() ? result : CartApi.updateCartEmailAddress(email, tools);
}

export const updateCartEmailAddress = cartChange('updateCartEmailAddress', saveEmailAddress);

/** Reloads the shipping methods after a change of the address, because they depend on it. */
async function withShippingMethods(
  change: Promise<ServiceResult<CartModel>>,
  { dispatch }: OperationTools,
): Promise<ServiceResult<CartModel>> {
  const result = await change;
  // Only a refusal skips the reload. Other errors leave open whether the address was saved, so the
  // methods are loaded again to be sure that they fit.
  if (!result.error || !isRefusal(result.status)) await dispatch(getShippingMethods());
  return result;
}

/** Chooses a saved address. */
const addressChoice = (
  type: string,
  choose: (addressId: string, tools: OperationTools) => Promise<ServiceResult<CartModel>>,
) =>
  cartChange(type, async (addressId: string, tools) => {
    const result = await choose(addressId, tools);
    // The address may have been deleted on another phone.
    if (result.status === HttpStatusCodes.NOT_FOUND) tools.dispatch(getAddresses());
    return result;
  });

export const updateCartShippingAddress = addressChoice(
  'updateCartShippingAddress',
  (addressId, tools) =>
    withShippingMethods(CartApi.updateCartShippingAddress(addressId, tools), tools),
);

export const updateCartShippingAddressToRegistrant = cartChange(
  'updateCartShippingAddressToRegistrant',
  async (callbacks: Callbacks, tools) => {
    const change = CartApi.updateCartShippingAddressToRegistrant(tools);
    const result = await withShippingMethods(change, tools);
    notifyCaller(callbacks, result);
    return result;
  },
);

export const updateCartBillingAddress = addressChoice(
  'updateCartBillingAddress',
  CartApi.updateCartBillingAddress,
);

const addressChange = (
  type: string,
  save: (address: CartAddress, tools: OperationTools) => Promise<ServiceResult<CartModel>>,
) =>
  cartChange(type, async ({ payload: address, ...callbacks }: CartRequest<CartAddress>, tools) => {
    const result = await save(address, tools);
    // The address forms also ask for the email address.
    const { email } = address;
    // There is no data if the postal address was the same as before.
    const cart = result.data ?? tools.getState().cart.cartDetails;
    // If the form has a corrected email address but the same postal address, `result.data` is
    // missing and the cart in the store shows the old email address, so the correction is still
    // sent.
    const isNewEmail = !result.error && cart?.customerInformation.email !== email;
    // Isn't awaited: the caller hears about the postal address without waiting for the email
    // address, whose failure doesn't change this result.
    if (email && isNewEmail && !tools.hasLeft()) tools.dispatch(updateCartEmailAddress(email));
    notifyCaller(callbacks, result);
    return result;
  });

export const addCartShippingAddress = addressChange('addCartShippingAddress', (address, tools) =>
  withShippingMethods(CartApi.addCartShippingAddress(address, tools), tools),
);

export const addCartBillingAddress = addressChange(
  'addCartBillingAddress',
  CartApi.addCartBillingAddress,
);
