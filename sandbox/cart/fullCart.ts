/*
 * Fills one customer's cart with a varied set of lines, once per world. `bringFullCart` does
 * nothing for other customers or after the first call; otherwise it appends the lines and offers
 * to the cart and lets `updateFollowers` complete them. The lines come from `newLine`, so a title
 * or sku that the catalogue lacks makes the filling fail.
 */
import { catalogue } from '../catalogue/catalogue';
import { SERVICES } from '../catalogue/extras';
import type { Product, Variant } from '../catalogue/product';
import { availableAt } from '../catalogue/stock';
import { perWorld, type World } from '../world';
import { type CartLine, cartOf } from './cart';
import { updateFollowers } from './followers';
import { type Addition, newLine, serviceLine } from './newLine';

/** The customer whose cart has a line of every kind. */
const CUSTOMER = 'flynn.fuller';
const STORE = '098';

const filling = perWorld(() => ({ isDue: true }));

/** Fills that customer's cart when it is first requested. */
export function bringFullCart(world: World, customerId: string): void {
  if (customerId !== CUSTOMER || !filling(world).isDue) return;
  // Cleared for good, so a cart that the customer empties or orders isn't filled again.
  filling(world).isDue = false;
  const cart = cartOf(world, customerId);
  cart.items.push(...linesOfAllKinds(world));
  cart.offers.push('camp-week_12', 'TOLV-25', 'free-shipping');
  // Has to follow the push, since it looks for products in the cart to match services and add free
  // gifts.
  updateFollowers(world, customerId);
}

function linesOfAllKinds(world: World): CartLine[] {
  const line = (
    title: string,
    {
      isWanted = () => true,
      ...addition
    }: Partial<Addition> & { isWanted?: (one: Variant) => boolean } = {},
  ): CartLine => {
    const { variants, id }: Product = catalogue(world).named(title);
    // If no variant is wanted, for example because the store has none, the product's own id is
    // used and the line is still made.
    const sku = variants.find(isWanted)?.sku ?? id;
    return newLine(world, CUSTOMER, { sku, quantity: 1, ...addition });
  };
  const inStore = {
    pickUpFromStoreId: STORE,
    isWanted: (one: Variant) => availableAt(one, STORE) > 0,
  };
  const card = (deliveryMethod: string) => (one: Variant) =>
    one.values.deliveryMethod === deliveryMethod && one.values.denomination === '50';
  // Made before the list because the service line needs the bike's `itemId` as its parent.
  const bike = line('Spokehaven Milkround Bike', inStore);

  // Values written after a spread replace those from `newLine`. The '1000000' ids are set this way
  // because `newLine` would look up the sku and refuse one that it can't find.
  return [
    line('Tarnfell Ridgeline Tent'),
    bike,
    ...SERVICES.slice(0, 1).map((service) => serviceLine(bike, service)),
    line('Oakhollow Fireside Chair', { ...inStore, useSameDayDelivery: true }),
    line('Drifthollow Glassy Paddleboard'),
    line('Farholm Whittler Knife'),
    line('Emberkettle Hearth Lantern', { registryId: 'registry-hart' }),
    { ...line('Batterby Gym Basketball', { quantity: 2 }), unitPrice: 15, hasQuantityLock: true },
    line('Wendmark Commuter Backpack', { ...inStore, quantity: 30 }),
    line('Quillfoot Gable Sneakers'),
    line('Farholm Clay Day 12 Gauge Target Loads'),
    { ...line('Oakhollow Rocker Chair'), sku: '1000000', productId: '1000000' },
    line('Quorvel Gift Card', { isWanted: card('Mail'), giftCardInfo: { value: 50 } }),
    line('Quorvel Gift Card', {
      isWanted: card('Email'),
      giftCardInfo: {
        value: 50,
        recipientEmail: 'hollis.hart@quorvel.example',
        emailDeliveryDate: world.now().toISOString(),
        message: 'For the lake.',
      },
    }),
  ];
}
