import { registries } from '../registries/registries';
import { fullName } from '../registries/registry';
import type { World } from '../world';
import { type Cart, carts, isChosen } from './cart';

/** Whether a cart's products come from registries, and the owner if there is only one registry. */
export function registryStatus(world: World, { items }: Cart) {
  const ids = items.filter(isChosen).map(({ registryId }) => registryId);
  const [first, ...others] = new Set(ids);
  if (!ids.length) return { registryStatus: 'empty' };
  if (!ids.some(Boolean)) return { registryStatus: 'noRegistryItems' };
  if (!ids.every(Boolean)) return { registryStatus: 'mixedCart' };
  if (others.length) return { registryStatus: 'fullRegistryMultiple' };
  const registry = registries(world).get(first ?? '');
  return {
    registryStatus: 'fullRegistrySingle',
    registrantName: registry && fullName(registry.registrant),
    registryEmail: registry?.registrant.email,
  };
}

/** Makes the gifts of a deleted registry ordinary products, in the carts of all shoppers. */
export function forgetRegistry(world: World, id: string): void {
  for (const cart of carts(world).values()) {
    for (const line of cart.items) if (line.registryId === id) line.registryId = undefined;
    if (cart.registryShippedTo === id) cart.registryShippedTo = undefined;
  }
}
