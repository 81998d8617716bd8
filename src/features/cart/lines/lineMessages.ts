/*
 * Builds the texts that explain a cart line, each from the line alone except for the store's name.
 * A function returns undefined if its text doesn't apply, and callers drop it. The helpers
 * `isGone` and `nameOf` keep the server's placeholder name out of what the shopper reads.
 */
import { RegistryType } from '@/features/registry/types';
import { groupOf, isGiftCardLine } from '../groupLines';
import type { CartItemsModel } from '../models';

const REMOVE_IT =
  'Please remove the unavailable product from your cart before proceeding to checkout.';

/** The server sends this text as the name of a product that no longer exists. */
export const isGone = ({ name }: CartItemsModel): boolean =>
  name.includes('not-found-do-not-return');

/**
 * Also replaces an empty name.
 */
export const nameOf = (line: CartItemsModel): string => (!isGone(line) && line.name) || 'This item';

/** Why a line can't be ordered, and what the shopper can do about it. */
export function problemMessage(line: CartItemsModel): string | undefined {
  const { sku, quantity, isRestricted, availability } = line;
  const { isInStock, availableQuantity } = availability;
  const subject = `${nameOf(line)} (${sku})`;
  // An available quantity of null means unknown, so isInStock false counts just when a number came
  // with it. False with 5 is reported as unavailable, false with null isn't.
  if (availableQuantity === 0 || (availableQuantity !== null && isInStock === false)) {
    return `${subject} is no longer available. ${REMOVE_IT}`;
  }
  // Comes before the comparison of quantities, because lowering the quantity wouldn't help with
  // these lines.
  if (isRestricted || isGone(line)) return REMOVE_IT;
  // Having exactly the available quantity is fine. With 3 in the cart and 2 available, the text
  // below names 2.
  if (availableQuantity === null || quantity <= availableQuantity) return undefined;
  return `${subject} only has ${availableQuantity} available. Please update to continue.`;
}

export const quantityLockMessage = ({ hasQuantityLock }: CartItemsModel): string | undefined =>
  hasQuantityLock ? 'Quantity may not be adjusted after a price match' : undefined;

/**
 * Needs both a known store name and a line in the pickup group, so a line for same-day delivery
 * from a store gets no pickup note.
 */
export const pickupMessage = (line: CartItemsModel, store?: string): string | undefined =>
  store && groupOf(line) === 'pickUpItemIds' ? `Pick up at ${store}` : undefined;

export const deliveryMessage = ({
  minDeliveryDate,
  maxDeliveryDate,
}: CartItemsModel): string | undefined =>
  minDeliveryDate && maxDeliveryDate
    ? `Est. Delivery: ${minDeliveryDate} - ${maxDeliveryDate}`
    : undefined;

/**
 * Zero or missing days give no note, even for a line from a vendor.
 */
export const dropShipMessage = ({ isDropship, dropShipDays }: CartItemsModel) =>
  isDropship && dropShipDays
    ? `This item ships directly from the vendor, please allow up to ${dropShipDays} business days for processing time.`
    : undefined;

/** Only for gift cards that are sent by mail. */
export const giftCardMessage = (line: CartItemsModel): string | undefined =>
  isGiftCardLine(line) && groupOf(line) === 'shipItItemIds'
    ? 'Gift Cards ship separately, arriving within 5-10 business days.'
    : undefined;

export function registryMessage({ registryType }: CartItemsModel): string | undefined {
  if (!registryType) return undefined;
  // Any type other than HOLIDAY is called a registry.
  return registryType === RegistryType.HOLIDAY ? 'From Wishlist' : 'From Registry';
}
