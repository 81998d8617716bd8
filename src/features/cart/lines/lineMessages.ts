import { RegistryType } from '@/core/constants/enums';
import { isGiftCardLine } from '../groupLines';
import type { CartItemsModel } from '../models';

/** Says that there are not enough of a line's product. */
export function inventoryMessage({
  name,
  sku,
  quantity,
  availability: { isInStock, availableQuantity },
}: CartItemsModel): string | undefined {
  if (availableQuantity === null) return undefined;
  if (!isInStock || availableQuantity === 0) return `${name} (${sku}) is no longer available.`;
  if (quantity <= availableQuantity) return undefined;
  return `${name} (${sku}) only has ${availableQuantity} available. Please update to continue.`;
}

export const quantityLockMessage = ({ hasQuantityLock }: CartItemsModel): string | undefined =>
  hasQuantityLock ? 'Quantity may not be adjusted after a price match' : undefined;

export const deliveryMessage = ({
  minDeliveryDate,
  maxDeliveryDate,
}: CartItemsModel): string | undefined =>
  minDeliveryDate && maxDeliveryDate
    ? `Est. Delivery: ${minDeliveryDate} - ${maxDeliveryDate}`
    : undefined;

export const dropShipMessage = ({ isDropship, dropShipDays }: CartItemsModel) =>
  isDropship && dropShipDays
    ? `This item ships directly from the vendor, please allow up to ${dropShipDays} business days for processing time.`
    : undefined;

/** For a gift card that goes by mail. */
export function giftCardMessage(line: CartItemsModel): string | undefined {
  const { variationValues, pickUpFromStoreId } = line;
  const isEmailed =
    variationValues['Delivery Method']?.toLowerCase() === 'email' ||
    Boolean(variationValues['Email Delivery Date']);
  return isGiftCardLine(line) && !isEmailed && !pickUpFromStoreId
    ? 'Gift Cards ship separately, arriving within 5-10 business days.'
    : undefined;
}

export function registryMessage({ registryType }: CartItemsModel): string | undefined {
  if (!registryType) return undefined;
  return registryType === RegistryType.HOLIDAY ? 'From Wishlist' : 'From Registry';
}
