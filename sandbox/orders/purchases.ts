/*
 * Turns a table of store visits into the purchase records of one customer, with prices from the
 * catalogue and dates counted back from the world's present time. itemOf prices each product, and
 * purchaseOf adds up the items, the tax and the payments of a visit. The results are built through
 * perWorld and then looked up by customer or by transaction. Other customers have no purchases.
 */
import { sumAmounts } from '@/core/format/money';
import { catalogue } from '../catalogue/catalogue';
import { picturePath } from '../catalogue/details';
import { STORES } from '../catalogue/stores';
import { daysAfter } from '../days';
import { mediaAddress } from '../http/media';
import { perWorld, type World } from '../world';

interface Bought {
  title: string;
  quantity?: number;
  /** Returned in this visit, not bought. */
  isReturn?: boolean;
}

interface Visit {
  /**
   * Must be unique, because findPurchase returns the first match. It is also a part of the address
   * of the receipt picture.
   */
  transactionId: string;
  /** How many days ago it was. */
  days: number;
  /**
   * Has to be the ID of an entry in STORES, or the purchase gets an empty store name.
   */
  storeId: string;
  bought: Bought[];
  /** The last payment covers the amount that the others don't. */
  payments: { cardType: string; last4?: string; amount?: number }[];
  /** There is no picture of the receipt. */
  hasNoPicture?: boolean;
}

/** Newest first. */
const VISITS: Visit[] = [
  {
    transactionId: '098-20418-7731',
    days: 9,
    storeId: '098',
    bought: [
      { title: 'Quillfoot Gable Sneakers' },
      { title: 'Emberkettle Hearth Lantern', quantity: 2 },
    ],
    payments: [
      { cardType: 'GIFT_CARD', last4: '0025', amount: 20 },
      { cardType: 'VISA', last4: '4417' },
    ],
  },
  {
    transactionId: '012-11902-0364',
    days: 61,
    storeId: '012',
    bought: [{ title: 'Batterby Gym Basketball', isReturn: true }],
    payments: [{ cardType: 'CREDIT_CARD' }],
  },
  {
    transactionId: '098-19870-2210',
    days: 133,
    storeId: '098',
    bought: [{ title: 'Oakhollow Rocker Chair' }],
    payments: [{ cardType: 'USD_CURRENCY' }],
    hasNoPicture: true,
  },
];

const TAX = 0.055;

/** Store purchases write "shoeSize" as "SHOE_SIZE". */
const tillName = (id: string) => id.replace(/[A-Z]/g, '_$&').toUpperCase();

function itemOf(world: World, { title, quantity = 1, isReturn = false }: Bought) {
  const product = catalogue(world).named(title);
  // A visit names only a product, so its first variant counts as the one that was bought.
  const [variant] = product.variants;
  if (!variant) throw new Error(`"${title}" has no variants`);
  const { list, sale } = variant.prices;
  return {
    name: title,
    sku: variant.sku,
    quantity,
    imageUrl: mediaAddress(picturePath(variant.pictures[0] ?? '')),
    prices: { original: list, modified: sale },
    transactionType: isReturn ? 'RETURN' : 'SALE',
    attributes: Object.fromEntries(
      Object.entries(variant.values).map(([id, value]) => [tillName(id), value]),
    ),
  };
}

function purchaseOf(world: World, visit: Visit) {
  const { transactionId, days, storeId, bought, payments, hasNoPicture } = visit;
  const items = bought.map((one) => itemOf(world, one));
  // Returned items count as negative, which carries through to the tax and the total. A returned
  // item of 30 gives a subtotal of -30, a tax of -1.65 and a total of -31.65, and that is also the
  // amount of a sole payment.
  const costs = items.map(({ prices, quantity, transactionType }) =>
    transactionType === 'RETURN' ? -prices.modified * quantity : prices.modified * quantity,
  );
  const subtotal = sumAmounts(...costs);
  const tax = sumAmounts(subtotal * TAX);
  const total = sumAmounts(subtotal, tax);
  // Payments without an amount count as 0 here and receive the rest below. With a total of 105.50
  // and a gift card of 20, the last card gets 85.50. Only one payment of a visit may omit its
  // amount, since each one that does would get the whole rest.
  const before = sumAmounts(...payments.map(({ amount = 0 }) => amount));
  return {
    transactionId,
    purchaseDate: daysAfter(world.now(), -days).toISOString(),
    storeName: STORES.find(({ id }) => id === storeId)?.name ?? '',
    items,
    paymentDetails: {
      paymentMethod: payments.map(({ amount = sumAmounts(total, -before), ...payment }) => ({
        ...payment,
        amount,
      })),
      paymentTotals: { subtotal, tax, total },
    },
    receiptImageUrl: hasNoPicture ? null : mediaAddress(`/receipts/${transactionId}`),
  };
}

/**
 * Derived from the function, so a change to the returned object also changes what receipt.ts can
 * read.
 */
export type Purchase = ReturnType<typeof purchaseOf>;

const CUSTOMER = 'casey.cardwell';

const purchases = perWorld((world) => VISITS.map((visit) => purchaseOf(world, visit)));

/** A customer's purchases in stores, newest first. */
export const purchasesOf = (world: World, customerId: string): Purchase[] =>
  customerId === CUSTOMER ? purchases(world) : [];

export const findPurchase = (world: World, transactionId: string): Purchase | undefined =>
  purchases(world).find((purchase) => purchase.transactionId === transactionId);
