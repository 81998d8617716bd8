import { STORES } from '../catalogue/stores';
import { registries } from '../registries/registries';
import type { World } from '../world';
import { type Cart, type CartAddress, isDelivered } from './cart';

/** Where the cart is shipped: to the shopper's address, or to the owner of a registry. */
export function shippingAddressOf(world: World, cart: Cart): CartAddress | undefined {
  const registry = registries(world).get(cart.registryShippedTo ?? '');
  if (!registry) return cart.shippingAddress;
  const { firstName, lastName } = registry.registrant;
  const { city = '', stateProvince = '', postalCode = '' } = registry.shippingAddress ?? {};
  return {
    address1: 'Known to the registry',
    city,
    firstName,
    lastName,
    stateCode: stateProvince,
    zip: postalCode,
  };
}

/** The address of the store where the order is picked up. */
export function storeAddressOf({ items }: Cart): CartAddress | undefined {
  const storeId = items.find(
    (line) => line.pickUpFromStoreId && !line.isSameDayDelivery,
  )?.pickUpFromStoreId;
  const store = STORES.find(({ id }) => id === storeId);
  if (!store) return undefined;
  const { name, street, state, zip } = store;
  return {
    address1: street,
    city: name,
    firstName: 'Quorvel',
    lastName: name,
    stateCode: state,
    zip,
  };
}

/**
 * The state whose taxes apply: that of the shipping address or, for a pickup, of the store.
 * A pickup isn't taxed until there is a billing address.
 */
export function taxedIn(world: World, cart: Cart): string | undefined {
  const isToBeSent = cart.items.some(isDelivered);
  const address = isToBeSent
    ? shippingAddressOf(world, cart)
    : cart.billingAddress && (storeAddressOf(cart) ?? cart.billingAddress);
  return address?.stateCode;
}
