import { catalogue } from '../catalogue/catalogue';
import { SERVICES } from '../catalogue/extras';
import { refuse } from '../http/routes';
import type { World } from '../world';
import { type CartLine, cartOf, isChosen } from './cart';
import { letFollow } from './followers';
import { type Addition, newLine, serviceLine, wayOf } from './newLine';
import { objectionTo } from './rules';

/** Puts a line where it was, or at the end. */
function putLine(world: World, customerId: string, line: CartLine): void {
  const { items } = cartOf(world, customerId);
  if (line.quantity < 1) refuse(400, 'Please choose a quantity.');
  const objection = objectionTo(world, customerId, items, line);
  if (objection) refuse(400, objection.message);
  const place = items.findIndex(({ itemId }) => itemId === line.itemId);
  items.splice(place < 0 ? items.length : place, 1, line);
  letFollow(world, customerId);
}

/** The line that more of the same goes onto. Each gift card has one of its own. */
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
  if (line.quantity < 1) refuse(400, 'Please choose a quantity.');
  const held = findSame(cartOf(world, customerId).items, line);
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

/** Puts a service under its product; says whether it was not there yet. */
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
    refuse(400, `The product '${parent.productId}' takes no services.`);
  }
  const isHeld = items.some(
    (line) => line.serviceParentId === parentLineItemId && line.sku === serviceSku,
  );
  if (isHeld) return false;
  putLine(world, customerId, serviceLine(parent, service));
  return true;
}

const findLine = (lines: CartLine[], itemId: string): CartLine =>
  lines.find((line) => line.itemId === itemId) ?? refuse(404, 'The cart line was not found');

type LineChange = Partial<Pick<Addition, 'quantity' | 'pickUpFromStoreId' | 'useSameDayDelivery'>>;

/** Changes how many there are, or how they reach the shopper; says whether that was news. */
export function changeLine(
  world: World,
  customerId: string,
  itemId: string,
  change: LineChange,
): boolean {
  const line = findLine(cartOf(world, customerId).items, itemId);
  const { quantity = line.quantity, pickUpFromStoreId = line.pickUpFromStoreId } = change;
  const { useSameDayDelivery = line.isSameDayDelivery && pickUpFromStoreId !== null } = change;
  const way = wayOf({ pickUpFromStoreId, useSameDayDelivery });
  const changed = { ...line, ...way, quantity };
  const isSame =
    quantity === line.quantity &&
    way.pickUpFromStoreId === line.pickUpFromStoreId &&
    way.isSameDayDelivery === line.isSameDayDelivery;
  if (isSame) return false;
  if (!isChosen(line)) refuse(400, `"${line.name}" comes with another product.`);
  if (line.hasQuantityLock && quantity !== line.quantity) {
    refuse(400, `The product '${line.productId}' keeps its quantity after a price match.`);
  }
  putLine(world, customerId, changed);
  return true;
}

/** What belongs to the line goes with it. */
export function removeLine(world: World, customerId: string, itemId: string): void {
  const { items } = cartOf(world, customerId);
  const line = findLine(items, itemId);
  if (line.giftOf) refuse(400, `"${line.name}" comes with another product.`);
  items.splice(items.indexOf(line), 1);
  letFollow(world, customerId);
}
