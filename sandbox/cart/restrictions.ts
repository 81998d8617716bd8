import { attributesOf } from '../catalogue/catalogue';
import type { World } from '../world';
import type { Cart } from './cart';

const FLAGS = ['isLiability', 'isFirearm', 'eCheckpointRequired', 'isAutomaticKnife'];

/** The terms that the shopper must agree to, depending on the products in the cart. */
export function restrictionsOf(world: World, { items }: Cart) {
  const attributes = items.map(({ sku }) => attributesOf(world, sku));
  const ages = attributes.flatMap(({ ageRestricted = [] }) => ageRestricted.map(Number));
  return [
    ...FLAGS.filter((flag) => attributes.some((one) => one[flag]?.[0])).map((type) => ({
      type,
      value: null,
    })),
    ...(ages.length ? [{ type: 'isAgeRestricted', value: Math.max(...ages) }] : []),
  ];
}
