/*
 * Sorts the pieces of an order by whether they can be returned, and records new returns. piecesOf
 * splits the order lines between returns that were sent and what is left, and listOf judges the
 * rest by shipment status, age and kind of item. availableItems reports the result, and takeBack
 * checks a request against that same result before it adds to the order's returns. The next call
 * then counts those pieces as sent back. All times are by the order's own clock.
 */
import { randomInt } from 'node:crypto';
import { sumAmounts } from '@/core/format/money';
import { catalogue } from '../catalogue/catalogue';
import { daysAfter } from '../days';
import { refuse } from '../http/routes';
import type { OrderPayment } from '../payment/charge';
import type { World } from '../world';
import { clockOf, type Order, receivedAt } from './order';
import { hasArrived, type Shipment, shipmentsOf } from './shipments';

type Line = Shipment['lines'][number];
type ListName =
  'eligibleItems' | 'ineligibleItems' | 'processingItems' | 'processingReturnItems' | 'returnItems';

const DAYS_TO_RETURN = 60;

/** The list of the response that contains the pieces of a line that haven't been sent back. */
function listOf(world: World, order: Order, shipment: Shipment, line: Line): ListName {
  const { isGiftCard, isFreeGiftItem, serviceParentId } = line;
  const lastDay = daysAfter(order.placedAt, DAYS_TO_RETURN).getTime();
  // This has to come before the check of the age. Q1000058 was returned as a whole but is 230 days
  // old, and would otherwise be listed as ineligible.
  if (shipment.status === 'Return') return 'returnItems';
  if (shipment.status === 'Cancelled' || clockOf(world, order) > lastDay) return 'ineligibleItems';
  if (isGiftCard || isFreeGiftItem || serviceParentId) return 'ineligibleItems';
  // Pieces that are still on their way are neither eligible nor refused for good. They become
  // eligible once the shipment is delivered or picked up.
  return hasArrived(shipment) ? 'eligibleItems' : 'processingItems';
}

/** All ordered pieces, each with the list that it belongs to. */
function piecesOf(world: World, order: Order) {
  const now = clockOf(world, order);
  const sentBack = order.returns.flatMap((one) => {
    const list: ListName = receivedAt(one) <= now ? 'returnItems' : 'processingReturnItems';
    // The items are copied because their quantities are counted down below. Without the copy, each
    // call would use up the returns stored in the order.
    return one.items.map((item) => ({ ...item, list }));
  });
  return shipmentsOf(world, order).flatMap((shipment) =>
    shipment.lines.flatMap((line) => {
      let left = line.quantity;
      // Each return takes as many pieces of the line as it still has. Of two lanterns with one
      // sent yesterday, one goes to processingReturnItems, and the one left goes to the list of
      // the line. Counting down both numbers lets one return span several lines of the same SKU: 3
      // pieces take 2 from a line of 2 and 1 from the next.
      const parts = sentBack.map((one) => {
        const quantity = one.sku === line.sku ? Math.min(left, one.quantity) : 0;
        one.quantity -= quantity;
        left -= quantity;
        return { line, quantity, list: one.list };
      });
      const kept = { line, quantity: left, list: listOf(world, order, shipment, line) };
      return [...parts, kept].filter(({ quantity }) => quantity > 0);
    }),
  );
}

/** The tax rate that an order was charged. Gift cards aren't taxed. */
function taxRateOf({ cart }: Order): number {
  const taxed = cart.items.filter(({ isGiftCard }) => !isGiftCard);
  // The price of a line covers its whole quantity. A tax of 5.50 on 100 gives 0.055. itemRecord
  // doesn't ask for the rate of a gift card, so an order of nothing but gift cards doesn't lead to
  // a division by zero.
  return (cart.taxTotal ?? 0) / sumAmounts(...taxed.map(({ price }) => price));
}

function itemRecord(world: World, order: Order, line: Line, quantity: number) {
  const { product, variant } = catalogue(world).find(line.sku) ?? {};
  // A product with a single variant left nothing to choose, so its attributes are omitted. The
  // same goes for a SKU that the catalogue doesn't find.
  const wasChosen = (product?.variants.length ?? 0) > 1;
  const chosen = Object.entries(line.variationValues).map(([name, value]) => ({ name, value }));
  // Four chairs for 200 give a unit price of 50, so a record of two of them extends to 100.
  const unitPrice = sumAmounts(line.price / line.quantity);
  const unitTax = line.isGiftCard ? 0 : sumAmounts(unitPrice * taxRateOf(order));
  return {
    partNumber: line.sku,
    bean: line.productId,
    description: line.name,
    imageUrl: line.imageUrl,
    quantity,
    definingAttributes: wasChosen ? chosen : [],
    unitPrice,
    extendedUnitPrice: sumAmounts(unitPrice * quantity),
    unitTax,
    extendedTax: sumAmounts(unitTax * quantity),
    reorderCost: variant?.prices.sale,
  };
}

const paymentRecord = ({ type, amount, cardData }: OrderPayment) => ({
  paymentMethod: cardData?.cardType ?? type.toLowerCase(),
  maskedAccount: cardData?.maskedNumber ?? '************0000',
  amount,
  refundAvailable: type !== 'GIFT_CERTIFICATE',
});

/** The items of an order that can be returned, and lists of all others. */
export function availableItems(world: World, order: Order) {
  const pieces = piecesOf(world, order);
  const itemsIn = (name: ListName) =>
    pieces
      .filter(({ list }) => list === name)
      .map(({ line, quantity }) => itemRecord(world, order, line, quantity));
  // A return has no date of receipt until the clock has reached its arrival.
  return {
    eligibleItems: itemsIn('eligibleItems'),
    ineligibleItems: itemsIn('ineligibleItems'),
    processingItems: itemsIn('processingItems'),
    processingReturnItems: itemsIn('processingReturnItems'),
    returnItems: itemsIn('returnItems'),
    rmas: order.returns.map((one) => ({
      referenceId: one.referenceId,
      receivedAt:
        receivedAt(one) <= clockOf(world, order) ? new Date(receivedAt(one)).toISOString() : null,
    })),
    payments: order.payments.map(paymentRecord),
    refundThreshold: 250,
    billingEmail: order.cart.customerInformation.email ?? '',
  };
}

interface ReturnedItem {
  type: 'RETURN' | 'EXCHANGE';
  sku: string;
  /** The SKU to send in exchange. */
  newSku: string | null;
  quantity: number;
}

const countOf = (items: { quantity: number }[]) =>
  items.reduce((sum, { quantity }) => sum + quantity, 0);

/** Accepts a return or an exchange of items that haven't been sent back yet. */
export function takeBack(world: World, order: Order, items: ReturnedItem[]): string {
  const { eligibleItems } = availableItems(world, order);
  for (const { sku, type, newSku } of items) {
    // Adds up all entries of the same SKU, so two entries of one piece each are refused if only
    // one piece is eligible.
    const wanted = countOf(items.filter((one) => one.sku === sku));
    const eligible = countOf(eligibleItems.filter(({ partNumber }) => partNumber === sku));
    if (wanted > eligible) refuse(409, 'Some of these items can no longer be returned.');
    const isKnown = newSku !== null && catalogue(world).find(newSku) !== undefined;
    // An exchange needs a newSku that the catalogue knows, and a plain return must not have one.
    if (isKnown !== (type === 'EXCHANGE')) refuse(400, `A ${type} with the newSku "${newSku}"`);
  }
  // The upper bound is exclusive, and the number always has eight digits.
  const referenceId = `R${randomInt(10_000_000, 99_999_999)}`;
  const lines = items.map(({ sku, quantity }) => ({ sku, quantity }));
  // Added only after the loop has checked all entries. The time has to be by the order's own
  // clock, because receivedAt counts the four days from it and moveOn can then jump to the
  // arrival.
  order.returns.push({ referenceId, sentAt: clockOf(world, order), items: lines });
  return referenceId;
}
