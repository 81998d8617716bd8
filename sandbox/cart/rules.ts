import { accounts } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import type { CartLine } from './cart';

const countOf = (lines: CartLine[]) => lines.reduce((sum, { quantity }) => sum + quantity, 0);

/** How many a store can hand out; what is shipped may come from anywhere. */
const stockAt = (stock: Record<string, number>, storeId: string | null) =>
  storeId ? (stock[storeId] ?? 0) : Object.values(stock).reduce((sum, count) => sum + count, 0);

/** Why a line can't be ordered beside the others, in words that the app may show. */
export function refusalOf(
  world: World,
  customerId: string,
  lines: CartLine[],
  line: CartLine,
): string | undefined {
  const found = line.serviceParentId ? undefined : catalogue(world).find(line.sku);
  if (!found) return undefined;
  const { id, traits } = found.product;
  const { buying, ticketSale = 0, cardHoldersFirst, maxQuantity, attributes } = traits;
  const { comingSoon, stock } = found.variant;
  const storeId = line.pickUpFromStoreId;
  const shopper = accounts(world).get(customerId)?.record;

  if (attributes?.appRestricted) return `The product '${id}' can't be bought in the app.`;
  if (comingSoon !== undefined || ticketSale > 0) return `The product '${id}' is not on sale yet.`;
  if (cardHoldersFirst && !shopper?.hasQuorvelVisa) {
    return `The product '${id}' can only be bought with a Quorvel card for now.`;
  }
  if (buying === 'instoreonly') return `The product '${id}' is only sold in stores.`;
  if (storeId && shopper?.employeeNumber) return 'Employee purchases can only be shipped.';
  if (storeId && buying === 'shiptoonly') return `The product '${id}' can't be picked up.`;
  if (!storeId && buying === 'instorepickup') return `The product '${id}' can't be shipped.`;

  const ofProduct = [
    ...lines.filter(
      ({ itemId, productId, serviceParentId }) =>
        itemId !== line.itemId && productId === id && !serviceParentId,
    ),
    line,
  ];
  if (maxQuantity && countOf(ofProduct) > maxQuantity) {
    return `The product '${id}' is limited to ${maxQuantity} for each order.`;
  }
  const fromThere = ofProduct.filter(
    ({ sku, pickUpFromStoreId }) => sku === line.sku && pickUpFromStoreId === storeId,
  );
  const available = stockAt(stock, storeId);
  return countOf(fromThere) > available
    ? `The product '${id}' is not available in this quantity (${available} left).`
    : undefined;
}
