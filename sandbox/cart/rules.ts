/*
 * Judges one cart line against the product's traits, the shopper's account, the other lines and
 * the stock. The checks run in a fixed order and the first that fails gives the message, so bans
 * on the product come before the way of delivery, and quantities come last.
 */
import { accounts } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { availableAt } from '../catalogue/stock';
import type { World } from '../world';
import { type CartLine, countOf, isChosen } from './cart';

/** Why a line can't be ordered. `type` is that of the cart's requirement. */
interface Objection {
  type: 'invalid.items' | 'outofstock.items';
  /** The app may show this to the shopper. */
  message: string;
}

/** Why a line can't be ordered together with the others, or undefined if it can. */
export function objectionTo(
  world: World,
  customerId: string,
  lines: CartLine[],
  line: CartLine,
): Objection | undefined {
  // Lines that aren't chosen are never objected to, and the filter below also keeps them out of
  // the counts.
  if (!isChosen(line)) return undefined;
  const found = catalogue(world).find(line.sku);
  const no = (message: string): Objection => ({ type: 'invalid.items', message });
  const called = `The product '${line.productId}'`;
  if (!found) return no(`${called} is no longer available.`);

  const {
    buying,
    ticketSale = 0,
    cardHoldersFirst,
    maxQuantity,
    attributes,
  } = found.product.traits;
  const { comingSoon } = found.variant;
  const storeId = line.pickUpFromStoreId;
  const shopper = accounts(world).get(customerId)?.record;
  if (attributes?.appRestricted) return no(`${called} can't be bought in the app.`);
  // A `comingSoon` of 0 still blocks the line, as only undefined means that the variant is out. A
  // `ticketSale` of 0 doesn't.
  if (comingSoon !== undefined || ticketSale > 0) return no(`${called} is not on sale yet.`);
  if (cardHoldersFirst && !shopper?.hasQuorvelVisa) {
    return no(`${called} can only be bought with a Quorvel card for now.`);
  }
  if (buying === 'instoreonly') return no(`${called} is only sold in stores.`);
  if (storeId && shopper?.employeeNumber) return no('Employee purchases can only be shipped.');
  if (storeId && buying === 'shiptoonly') return no(`${called} can't be picked up.`);
  if (!storeId && buying === 'instorepickup') return no(`${called} can't be shipped.`);

  // The given `line` replaces the one with its `itemId`, so a changed quantity is counted once.
  // With a limit of 3, another line of 2 and this one of 2 make 4, which is refused.
  const ofProduct = [
    ...lines.filter((one) => one.itemId !== line.itemId && one.productId === line.productId),
    line,
  ].filter(isChosen);
  if (maxQuantity && countOf(ofProduct) > maxQuantity) {
    return no(`${called} is limited to ${maxQuantity} for each order.`);
  }
  // The order limit spans all variants of the product, but stock is shared only by lines with the
  // same SKU and the same store, or none.
  const fromThere = ofProduct.filter(
    ({ sku, pickUpFromStoreId }) => sku === line.sku && pickUpFromStoreId === storeId,
  );
  const available = availableAt(found.variant, storeId);
  if (countOf(fromThere) <= available) return undefined;
  return {
    type: 'outofstock.items',
    message: `${called} is not available in this quantity (${available} left).`,
  };
}
