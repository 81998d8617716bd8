/*
 * Builds cart lines from requests and from services. `newLine` finds the product, checks gift card
 * details, sets the price for this customer and takes the delivery from `wayOf`. Input that
 * doesn't fit is refused with a status and a message, which ends the call before a line exists.
 * The caller has to put the line into a cart.
 */
import { randomUUID } from 'node:crypto';
import { accounts } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { salesAttributes } from '../catalogue/details';
import type { Service } from '../catalogue/extras';
import type { Variant } from '../catalogue/product';
import { STORE_IDS } from '../catalogue/stores';
import { refuse } from '../http/routes';
import type { World } from '../world';
import type { CartLine, GiftCardInfo } from './cart';

export interface Addition {
  sku: string;
  quantity: number;
  pickUpFromStoreId?: string | null;
  useSameDayDelivery?: boolean;
  giftCardInfo?: GiftCardInfo | null;
  registryId?: string;
}

/** Accepts a store's id, or its key, which starts with the id. */
function storeIdOf(store?: string | null): string | null {
  // Keeps the part before the first hyphen, so '098-lakeside' becomes '098'. Without a store the
  // id is empty, skips the check and ends as null.
  const [id = ''] = store?.split('-', 1) ?? [];
  if (id && !STORE_IDS.includes(id)) refuse(400, `The pickUpFromStoreId "${store}" is not a store`);
  return id || null;
}

/** How a line reaches the shopper. */
export function wayOf({
  pickUpFromStoreId,
  useSameDayDelivery: isSameDayDelivery = false,
}: Pick<Addition, 'pickUpFromStoreId' | 'useSameDayDelivery'>) {
  const storeId = storeIdOf(pickUpFromStoreId);
  // Same-day delivery starts from a store, so it can't do without a store id.
  if (isSameDayDelivery && !storeId) {
    refuse(400, 'The pickUpFromStoreId of the delivery is missing');
  }
  return { pickUpFromStoreId: storeId, isSameDayDelivery };
}

/**
 * Customers without an account, such as guests, have no groups and pay the sale price.
 */
export function priceFor(world: World, customerId: string, { prices }: Variant): number {
  const groups = accounts(world).get(customerId)?.record.customerGroups;
  return groups?.includes('employee') ? prices.employee : prices.sale;
}

/**
 * Only cards sent by email need a recipient, and the address is merely checked for an "@".
 */
function checkGiftCard({ values }: Variant, { value, recipientEmail }: GiftCardInfo): void {
  if (value <= 0) refuse(400, 'Please choose an amount for the gift card.');
  if (values.deliveryMethod === 'Email' && !recipientEmail?.includes('@')) {
    refuse(400, 'Please tell us who gets the gift card.');
  }
}

/** Makes a line for a product, without checking whether the product can be ordered. */
export function newLine(world: World, customerId: string, addition: Addition): CartLine {
  const { product, variant } =
    catalogue(world).find(addition.sku) ?? refuse(404, 'This product is no longer available.');
  const { giftCardInfo, registryId, quantity } = addition;
  if (product.traits.attributes?.isGiftCard) {
    checkGiftCard(variant, giftCardInfo ?? refuse(400, 'The giftCardInfo is missing'));
  }
  // The random `itemId` keeps lines with the same sku apart, and services and free gifts refer to
  // it. The price is fixed here: a gift card costs its chosen value, other products the customer's
  // price at this moment. Optional keys are left out rather than set to undefined.
  return {
    itemId: randomUUID(),
    productId: product.id,
    name: product.title,
    sku: variant.sku,
    quantity,
    unitPrice: giftCardInfo?.value ?? priceFor(world, customerId, variant),
    ...wayOf(addition),
    variantAttributes: salesAttributes(product),
    ...(giftCardInfo && { giftCardInfo }),
    ...(registryId && { registryId }),
  };
}

/** Makes a line for a service. `parent` is the line of its product. */
export const serviceLine = (parent: CartLine, { sku, key, name, price }: Service): CartLine => ({
  itemId: randomUUID(),
  productId: parent.productId,
  name,
  sku,
  quantity: parent.quantity,
  unitPrice: price,
  pickUpFromStoreId: parent.pickUpFromStoreId,
  isSameDayDelivery: parent.isSameDayDelivery,
  variantAttributes: { bean: [key] },
  serviceParentId: parent.itemId,
});
