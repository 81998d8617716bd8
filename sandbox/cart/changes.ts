import { randomUUID } from 'node:crypto';
import { accounts } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { salesAttributes } from '../catalogue/details';
import { SERVICES } from '../catalogue/extras';
import type { Variant } from '../catalogue/product';
import { STORE_IDS } from '../catalogue/stores';
import { refuse } from '../http/routes';
import type { World } from '../world';
import { type CartLine, cartOf, type GiftCardInfo } from './cart';
import { refusalOf } from './rules';

/** Stores go by their id, or by their key, which begins with it. */
function storeIdOf(store?: string | null): string | null {
  const [id = ''] = store?.split('-', 1) ?? [];
  if (id && !STORE_IDS.includes(id)) refuse(400, `The pickUpFromStoreId "${store}" is no store`);
  return id || null;
}

/** Puts a line where it was, or at the end. */
function putLine(world: World, customerId: string, line: CartLine): void {
  const { items } = cartOf(world, customerId);
  const refusal = refusalOf(world, customerId, items, line);
  if (refusal) refuse(400, refusal);
  const place = items.findIndex(({ itemId }) => itemId === line.itemId);
  items.splice(place < 0 ? items.length : place, 1, line);
}

function priceOf(world: World, customerId: string, { prices }: Variant): number {
  const groups = accounts(world).get(customerId)?.record.customerGroups;
  return groups?.includes('employee') ? prices.employee : prices.sale;
}

function checkGiftCard({ values }: Variant, { value, recipientEmail }: GiftCardInfo): void {
  if (value <= 0) refuse(400, 'Please choose an amount for the gift card.');
  if (values.deliveryMethod === 'Email' && !recipientEmail?.includes('@')) {
    refuse(400, 'Please tell us who gets the gift card.');
  }
}

interface Addition {
  sku: string;
  quantity: number;
  pickUpFromStoreId?: string | null;
  giftCardInfo?: GiftCardInfo | null;
}

/** More of what is in the cart goes onto its line, but each gift card has one of its own. */
export function addProduct(world: World, customerId: string, addition: Addition): void {
  const { product, variant } =
    catalogue(world).find(addition.sku) ?? refuse(404, 'This product is no longer available.');
  const { giftCardInfo, quantity } = addition;
  const pickUpFromStoreId = storeIdOf(addition.pickUpFromStoreId);
  if (quantity < 1) refuse(400, 'Please choose a quantity.');
  if (product.traits.attributes?.isGiftCard) {
    checkGiftCard(variant, giftCardInfo ?? refuse(400, 'The giftCardInfo is missing'));
  }
  const held = cartOf(world, customerId).items.find(
    (line) =>
      line.sku === variant.sku &&
      line.pickUpFromStoreId === pickUpFromStoreId &&
      !line.giftCardInfo,
  );
  putLine(world, customerId, {
    itemId: randomUUID(),
    productId: product.id,
    name: product.title,
    sku: variant.sku,
    unitPrice: giftCardInfo?.value ?? priceOf(world, customerId, variant),
    pickUpFromStoreId,
    variantAttributes: salesAttributes(product),
    ...(giftCardInfo && { giftCardInfo }),
    ...held,
    quantity: quantity + (held?.quantity ?? 0),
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
  const { quantity, productId, pickUpFromStoreId } = parent;
  const held = items.find(
    (line) => line.serviceParentId === parentLineItemId && line.sku === serviceSku,
  );
  if (held?.quantity === quantity) return false;
  putLine(world, customerId, {
    itemId: randomUUID(),
    productId,
    name: service.name,
    sku: serviceSku,
    unitPrice: service.price,
    pickUpFromStoreId,
    variantAttributes: { bean: [serviceSku] },
    serviceParentId: parentLineItemId,
    ...held,
    quantity,
  });
  return true;
}

/** Changes a line's quantity or store; says whether that was news. */
export function changeLine(
  world: World,
  customerId: string,
  itemId: string,
  change: { quantity?: number; pickUpFromStoreId?: string | null },
): boolean {
  const line = cartOf(world, customerId).items.find((one) => one.itemId === itemId);
  if (!line) refuse(404, 'The cart line was not found');
  const { quantity = line.quantity, pickUpFromStoreId = line.pickUpFromStoreId } = change;
  const storeId = storeIdOf(pickUpFromStoreId);
  if (quantity === line.quantity && storeId === line.pickUpFromStoreId) return false;
  putLine(world, customerId, { ...line, quantity, pickUpFromStoreId: storeId });
  return true;
}
