/*
 * Turns a stored registry into three plain records: full details, an entry for the owner's list
 * and a search hit. For the details, each line is first joined with its product, and the summary
 * is then added up from these joined lines, so items and totals rest on the same prices and
 * quantities. The list entry is the search hit plus the skus. The registry itself is only read.
 */
import { catalogue } from '../catalogue/catalogue';
import { itemRecord } from '../savedLists';
import type { World } from '../world';
import type { Registry, RegistryLine } from './registry';

/** The owner's reward, in percent of what guests buy. */
const ACCRUAL = 5;

/**
 * The line's fields are spread after the product's, so the line wins where both have a field. The
 * hasNoCategory flag is taken out and shows only as an empty category.
 */
function lineRecord(world: World, { hasNoCategory, ...line }: RegistryLine) {
  const { price, ...item } = itemRecord(world, line.sku);
  const { original, modified } = price;
  return {
    ...item,
    ...line,
    price: { original, current: modified, modified },
    remainingQuantity: Math.max(0, line.requestedQuantity - line.purchasedQuantity),
    primaryCategory: hasNoCategory ? '' : catalogue(world).find(line.sku)?.product.department,
  };
}

type LineRecord = ReturnType<typeof lineRecord>;

/**
 * Remaining quantities are added per line, after each was cut off at 0. With 2 wanted and 3 bought
 * on one line, and 4 wanted and 1 bought on another, 3 remain, although 6 - 4 is 2. Without any
 * wishes, the percentage is 0 instead of a division by zero.
 */
function summaryOf(registry: Registry, items: LineRecord[]) {
  const sum = (amountOf: (item: LineRecord) => number) =>
    items.reduce((total, item) => total + amountOf(item), 0);
  const wanted = sum(({ requestedQuantity }) => requestedQuantity);
  const bought = sum(({ purchasedQuantity }) => purchasedQuantity);
  const spent = sum(({ purchasedQuantity, price }) => purchasedQuantity * price.current);
  return {
    totalItems: items.length,
    totalRequestedQuantity: wanted,
    totalPurchasedQuantity: bought,
    totalRemainingQuantity: sum(({ remainingQuantity }) => remainingQuantity),
    completionPercentage: wanted && Math.round((100 * bought) / wanted),
    promotion: registry.registryCode
      ? { currentProgress: Math.round(spent * ACCRUAL) / 100, accrualPercent: ACCRUAL }
      : null,
  };
}

/** A registry with all details. Only its owner gets the shipping address and email address. */
export function detailsRecord(world: World, registry: Registry, customerId: string) {
  const { ownerId, lines, ...words } = registry;
  const items = lines.map((line) => lineRecord(world, line));
  // A registry without an ownerId belongs to nobody here, because undefined never equals a
  // customer id.
  const isOwn = ownerId === customerId;
  const { email, ...registrant } = registry.registrant;
  return {
    ...words,
    eventDate: new Date(registry.eventDate).toISOString(),
    customLink: `https://go.quorvel.com/${registry.customLink}`,
    registryMessage: registry.registryMessage || null,
    registrant: isOwn ? registry.registrant : registrant,
    coRegistrant: registry.coRegistrant ?? null,
    shippingAddress: (isOwn && registry.shippingAddress) || null,
    items,
    summary: summaryOf(registry, items),
  };
}

/** A registry in its owner's list. */
export const listRecord = (registry: Registry) => ({
  ...matchRecord(registry),
  skus: registry.lines.map(({ sku }) => sku),
});

/** A registry in search results. */
export function matchRecord(registry: Registry) {
  const { id, name, registryType, eventDate, privacy, destination = null, lines } = registry;
  return { id, name, registryType, eventDate, privacy, destination, itemCount: lines.length };
}
