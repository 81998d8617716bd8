import type { CartItemsModel } from './models';

/** The ids of the cart's lines, grouped by delivery method. */
export interface LineGroups {
  emailItItemIds: string[];
  pickUpItemIds: string[];
  sameDayItemIds: string[];
  shipItItemIds: string[];
}

/** The server doesn't mark all gift cards, so the name is checked too. */
export const isGiftCardLine = (line: { isGiftCard: boolean; name: string }): boolean =>
  line.isGiftCard || line.name.toLowerCase() === 'gift card';

export function groupOf(line: CartItemsModel): keyof LineGroups {
  const { variationValues, isSameDayDelivery, pickUpFromStoreId } = line;
  const isEmailed =
    (isGiftCardLine(line) && variationValues['Delivery Method']?.toLowerCase() === 'email') ||
    variationValues['Email Delivery Date'] ||
    variationValues["Recipient's Email"];
  if (isEmailed) return 'emailItItemIds';
  if (isSameDayDelivery) return 'sameDayItemIds';
  return pickUpFromStoreId ? 'pickUpItemIds' : 'shipItItemIds';
}

export function groupLines(lines: CartItemsModel[]): LineGroups {
  const groups: LineGroups = {
    emailItItemIds: [],
    pickUpItemIds: [],
    sameDayItemIds: [],
    shipItItemIds: [],
  };
  for (const line of lines) groups[groupOf(line)].push(line.itemId);
  return groups;
}
