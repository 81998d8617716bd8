/*
 * Adds, changes and removes the lines of a customer's cart. Additions and changes end in one
 * shared step, which checks the quantity and the cart's rules before it writes the line. After
 * each write or removal, the followers are updated, as services and free gifts depend on other
 * lines. The code relies on `refuse` not returning: what comes after a refusal doesn't run.
 */
import { catalogue } from '../catalogue/catalogue';
import { SERVICES } from '../catalogue/extras';
import { refuse } from '../http/routes';
import type { World } from '../world';
import { type CartLine, cartOf, isChosen } from './cart';
import { updateFollowers } from './followers';
import { type Addition, newLine, serviceLine, wayOf } from './newLine';
import { objectionTo } from './rules';

/** Replaces a line in its place, or adds it at the end. */
function putLine(world: World, customerId: string, line: CartLine): void {
  // This is the cart's own array, so the splice below changes the stored cart.
  const { items } = cartOf(world, customerId);
  if (line.quantity < 1) refuse(400, 'Please choose a quantity.');
  // The rules get the cart as it was, with the old version of the line still in it.
  const objection = objectionTo(world, customerId, items, line);
  if (objection) refuse(400, objection.message);
  // A new line has no place yet. It goes to the end, where the splice finds nothing to remove.
  const place = items.findIndex(({ itemId }) => itemId === line.itemId);
  items.splice(place < 0 ? items.length : place, 1, line);
  updateFollowers(world, customerId);
}

/** The line whose quantity grows when `line` is added. Each gift card has its own line. */
export const findSame = (lines: CartLine[], line: CartLine): CartLine | undefined =>
  lines.find(
    (one) =>
      one.sku === line.sku &&
      one.pickUpFromStoreId === line.pickUpFromStoreId &&
      one.isSameDayDelivery === line.isSameDayDelivery &&
      one.registryId === line.registryId &&
      one.serviceParentId === line.serviceParentId &&
      ![one, line].some(
        ({ giftCardInfo, giftOf, hasQuantityLock }) => giftCardInfo || giftOf || hasQuantityLock,
      ),
  );

export function addProduct(world: World, customerId: string, addition: Addition): void {
  const line = newLine(world, customerId, addition);
  // Checked before the quantities are added up. Otherwise, adding -1 to a held line of 3 would
  // pass as a quantity of 2.
  if (line.quantity < 1) refuse(400, 'Please choose a quantity.');
  const held = findSame(cartOf(world, customerId).items, line);
  // `held` comes last, so its `itemId` and price stay and `putLine` replaces that line. Adding 3
  // to a held 2 checks and stores 5.
  putLine(world, customerId, {
    ...line,
    ...held,
    quantity: line.quantity + (held?.quantity ?? 0),
  });
}

interface ServiceAddition {
  serviceSku: string;
  parentLineItemId: string;
}

/** Adds a service to its product's line. Returns false if it was there already. */
export function addService(
  world: World,
  customerId: string,
  { serviceSku, parentLineItemId }: ServiceAddition,
): boolean {
  const { items } = cartOf(world, customerId);
  const parent = items.find(({ itemId }) => itemId === parentLineItemId);
  const service = SERVICES.find(({ sku }) => sku === serviceSku);
  if (!parent || !service) refuse(404, 'The service or its product was not found');
  if (!catalogue(world).find(parent.sku)?.product.traits.services) {
    refuse(400, `The product '${parent.productId}' has no services.`);
  }
  // A service is held once per product line. Another line can have the same one.
  const isHeld = items.some(
    (line) => line.serviceParentId === parentLineItemId && line.sku === serviceSku,
  );
  if (isHeld) return false;
  putLine(world, customerId, serviceLine(parent, service));
  return true;
}

const findLine = (lines: CartLine[], itemId: string): CartLine =>
  lines.find((line) => line.itemId === itemId) ?? refuse(404, 'The cart line was not found');

/**
 * A field that is left out keeps its value, whereas a `pickUpFromStoreId` of null takes the store
 * away.
 */
type LineChange = Partial<Pick<Addition, 'quantity' | 'pickUpFromStoreId' | 'useSameDayDelivery'>>;

/** Changes a line's quantity or delivery. Returns false if both stay the same. */
export function changeLine(
  world: World,
  customerId: string,
  itemId: string,
  change: LineChange,
): boolean {
  const line = findLine(cartOf(world, customerId).items, itemId);
  const { quantity = line.quantity, pickUpFromStoreId = line.pickUpFromStoreId } = change;
  // Same-day delivery comes from a store, so it ends when the store is taken away, unless the
  // change asks for it explicitly.
  const { useSameDayDelivery = line.isSameDayDelivery && pickUpFromStoreId !== null } = change;
  const way = wayOf({ pickUpFromStoreId, useSameDayDelivery });
  const changed = { ...line, ...way, quantity };
  const isSame =
    quantity === line.quantity &&
    way.pickUpFromStoreId === line.pickUpFromStoreId &&
    way.isSameDayDelivery === line.isSameDayDelivery;
  // This comes before the refusals, so sending a free gift's current values again returns false
  // and isn't an error.
  if (isSame) return false;
  if (!isChosen(line)) refuse(400, `"${line.name}" comes with another product.`);
  // Only the quantity is locked. The delivery of such a line can still change.
  if (line.hasQuantityLock && quantity !== line.quantity) {
    refuse(400, `The product '${line.productId}' keeps its quantity after a price match.`);
  }
  putLine(world, customerId, changed);
  return true;
}

/** Removes a line together with its services and free gifts. */
export function removeLine(world: World, customerId: string, itemId: string): void {
  const { items } = cartOf(world, customerId);
  const line = findLine(items, itemId);
  if (line.giftOf) refuse(400, `"${line.name}" comes with another product.`);
  // Only the line itself is taken out here. Its services and free gifts are left to
  // `updateFollowers`, so that call has to come after.
  items.splice(items.indexOf(line), 1);
  updateFollowers(world, customerId);
}
