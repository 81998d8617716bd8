/*
 * Sets where and how a cart is shipped, and its email address and gift message. Handlers validate
 * the request and pass the fields to set to `change`, which stores them and answers with the cart,
 * or with 304 if nothing differs; a field given as undefined is cleared. What depends on the cart
 * as a whole, such as its registry status or the shipping methods it allows, is read from
 * `cartRecord`. The email route writes to the cart itself, because its answer must show the old
 * value.
 */
import type { CartAddress } from '../cart/cart';
import { answer, change, ownCart } from '../cart/cartAnswers';
import { cartRecord } from '../cart/cartRecord';
import { isState } from '../cart/taxes';
import { bodyOf, flag, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { bookOf } from './addresses';

/** The saved address with the id in the query, or the new address in the body. */
async function addressIn(c: RequestContext): Promise<CartAddress & { email?: string }> {
  const savedId = c.req.query('customerAddressId');
  // An empty id counts as given too: it ends in a 404 and the body is not read.
  if (savedId !== undefined) {
    const { addressId, address1, address2, city, firstName, lastName, phone, stateCode, zip } =
      bookOf(c).find((one) => one.addressId === savedId) ?? refuse(404, 'There is no such address');
    return { addressId, address1, address2, city, firstName, lastName, phone, stateCode, zip };
  }
  // The full name is required but dropped, as the cart keeps the first and last name.
  const { fullName: _, ...address } = await bodyOf(c, {
    address1: text,
    address2: optional(text),
    city: text,
    email: optional(text),
    firstName: text,
    fullName: text,
    lastName: text,
    phone: text,
    stateCode: text,
    zip: text,
  });
  if (!isState(address.stateCode)) refuse(400, 'We ship to addresses in the United States only.');
  // Takes five digits with an optional four more: '28607' and '28607-1234' pass, '28607-12' does
  // not.
  if (!/^\d{5}(-\d{4})?$/.test(address.zip)) refuse(400, 'Please check the ZIP code.');
  if (!address.address1 || !address.city) refuse(400, 'Please complete the address.');
  return address;
}

/** Sets addresses of the cart, and its email address if it has none yet. */
async function putAddress(c: RequestContext, ...kinds: ('shippingAddress' | 'billingAddress')[]) {
  // The email address is split off because it belongs to the cart and not to the address. A saved
  // address brings none.
  const { email, ...address } = await addressIn(c);
  const { cart } = ownCart(c);
  // Both kinds get the same address when billing is included. A new shipping address ends shipping
  // to a registry's owner, while a billing address alone leaves that as it is, since spreading
  // `false` adds nothing.
  return change(c, {
    ...Object.fromEntries(kinds.map((kind) => [kind, address])),
    ...(kinds.includes('shippingAddress') && { registryShippedTo: undefined }),
    email: cart.email ?? email,
  });
}

/** The addresses, gift message and shipping method of a cart. */
export const cartDeliveryRoutes = routes()
  .put('/cart/:cartId/shipping-address', (c) =>
    c.req.query('useForBilling') === 'true'
      ? putAddress(c, 'shippingAddress', 'billingAddress')
      : putAddress(c, 'shippingAddress'),
  )
  .put('/cart/:cartId/billing-address', (c) => putAddress(c, 'billingAddress'))
  .put('/cart/:cartId/registry-shipping', (c) => {
    const { cart, customerId } = ownCart(c);
    const { registryStatus } = cartRecord(c.var.world, customerId);
    if (registryStatus !== 'fullRegistrySingle') {
      refuse(400, 'Only gifts from one registry can be shipped to its owner.');
    }
    // With this status the lines share one registry, so the first line's id holds for the whole
    // cart.
    return change(c, { registryShippedTo: cart.items[0]?.registryId });
  })
  .put('/cart/:cartId/customer', async (c) => {
    const { email } = await bodyOf(c, { email: text });
    // Asks only for an @ with something on both sides and no spaces, so 'a@b' passes.
    if (!/^\S+@\S+$/.test(email)) refuse(400, 'Please enter an email address.');
    const { cart, customerId } = ownCart(c);
    // Must be read before the assignment below, or the answer would already show the new address.
    // If there was no address before, nothing is overridden and the new one shows.
    const { customerInformation } = cartRecord(c.var.world, customerId);
    cart.email = email;
    // A changed email address only shows in the next response.
    return answer(c, customerInformation.email ? { customerInformation } : {});
  })
  .put('/cart/:cartId/gift-message', async (c) =>
    change(c, { giftMessage: await bodyOf(c, { recipientEmail: optional(text), message: text }) }),
  )
  .delete('/cart/:cartId/gift-message', (c) => change(c, { giftMessage: undefined }))

  .get('/cart/:cartId/shipping-methods', (c) => {
    const { applicableShippingMethods } = cartRecord(c.var.world, ownCart(c).customerId);
    // The first applicable method is the default, and the id is empty if none applies.
    const defaultShippingMethodId = applicableShippingMethods[0]?.id ?? '';
    return c.json({ applicableShippingMethods, defaultShippingMethodId });
  })
  .put('/cart/:cartId/shipping-method', async (c) => {
    const { shippingMethodId } = await bodyOf(c, { shippingMethodId: text });
    // The methods are worked out again for the cart as it is now, so one offered for earlier
    // contents can be refused.
    const { applicableShippingMethods } = cartRecord(c.var.world, ownCart(c).customerId);
    if (!applicableShippingMethods.some(({ key }) => key === shippingMethodId)) {
      refuse(400, "Your order can't be shipped this way.");
    }
    return change(c, { shippingMethod: shippingMethodId });
  })
  .delete('/cart/:cartId/shipping-method', (c) => change(c, { shippingMethod: undefined }))

  .put('/cart/:cartId/route-protection', async (c) => {
    const { enabled } = await bodyOf(c, { enabled: flag });
    return change(c, { isProtected: enabled });
  });
