/*
 * Builds the order history that one sample customer starts with, from a table of titles, ages and
 * exceptions. Each row is turned into a cart that takes the place of the customer's own just long
 * enough for cartRecord to make the record that the order keeps. The customer's own cart is put
 * back at the end. Dates count back from the world's present time, so shipments.ts can work out
 * statuses from an order's age, and a row needs an outcome only where it departs from the usual
 * sequence.
 */
import { sumAmounts } from '@/core/format/money';
import { type Cart, carts } from '../cart/cart';
import { cartRecord } from '../cart/cartRecord';
import { type Addition, newLine } from '../cart/newLine';
import { catalogue } from '../catalogue/catalogue';
import { daysAfter } from '../days';
import type { OrderPayment } from '../payment/charge';
import type { World } from '../world';
import { makeOrder, type Order } from './order';
import { PLANNING } from './shipments';

/** The customer with past orders, of which some are still waiting for pickup. */
const CUSTOMER = 'casey.cardwell';
const HOME = {
  address1: '418 Larkspur Lane',
  city: 'Asheville',
  firstName: 'Casey',
  lastName: 'Cardwell',
  phone: '8285550143',
  stateCode: 'NC',
  zip: '28801',
};
const IN_STORE = { pickUpFromStoreId: '098' };
const IN_STORE_OPEN_NOW = { pickUpFromStoreId: '072' };
const IN_STORE_CLOSED_NOW = { pickUpFromStoreId: '034' };
/**
 * Without a storeId, this outcome covers the whole order. Q1000205 adds store 098 to it, so the
 * chair from store 012 keeps the usual sequence and is ready for pickup.
 */
const PICKED_UP = { status: 'Picked Up' };

interface Past {
  /**
   * New orders get 1000300 plus the number of existing orders, so the numbers here must stay below
   * that. With these 15 rows, the first new order is Q1000315.
   */
  number: string;
  /** How many days ago it was placed. */
  days: number;
  bought: [title: string, how?: Partial<Addition>][];
  /**
   * Leave this out rather than set it to undefined: makeOrder spreads the row over its defaults,
   * and an explicit undefined would replace the default pickup.
   */
  pickup?: Order['pickup'];
  outcome?: Order['outcome'];
  /** A payment in addition to the usual card. */
  alsoPaid?: OrderPayment;
  /**
   * One piece is sent back per entry, "days" days ago. Returns travel for four days, so one sent 9
   * days ago has arrived and one sent yesterday hasn't. The title must also be in "bought",
   * because returns are matched to lines by SKU.
   */
  returned?: { title: string; days: number }[];
}

/** Oldest first. */
const PAST: Past[] = [
  { number: 'Q1000012', days: 402, bought: [['Emberkettle Hearth Lantern']] },
  { number: 'Q1000027', days: 371, bought: [['Frostmere Cornice Jacket']] },
  {
    number: 'Q1000058',
    days: 230,
    bought: [['Wendmark Squall Lite Jacket']],
    outcome: { status: 'Return' },
  },
  {
    number: 'Q1000091',
    days: 188,
    bought: [['Oakhollow Rocker Chair', { quantity: 4 }]],
    outcome: { status: 'Cancelled' },
  },
  {
    number: 'Q1000133',
    days: 95,
    bought: [['Batterby Gym Basketball', IN_STORE]],
    outcome: PICKED_UP,
  },
  {
    number: 'Q1000171',
    days: 52,
    bought: [['Oakhollow Fireside Chair', { quantity: 2 }]],
    alsoPaid: { type: 'GIFT_CERTIFICATE', amount: 60 },
  },
  { number: 'Q1000187', days: 40, bought: [['Quillfoot Gable Sneakers']] },
  // One return has arrived, and another one is in transit.
  {
    number: 'Q1000196',
    days: 20,
    bought: [
      ['Quillfoot Court Royal Sneakers', { quantity: 3 }],
      ['Farholm Starling Air Rifle'],
      ['Oakhollow Rocker Chair'],
      ['Emberkettle Hearth Lantern', { quantity: 2 }],
      ['Quorvel Gift Card', { giftCardInfo: { value: 25, recipientEmail: 'kim@quorvel.example' } }],
    ],
    alsoPaid: {
      type: 'CREDIT_CARD',
      amount: 100,
      cardData: { cardType: 'Mastercard', maskedNumber: '************0925' },
    },
    returned: [
      { title: 'Oakhollow Rocker Chair', days: 9 },
      { title: 'Emberkettle Hearth Lantern', days: 1 },
    ],
  },
  // Picked up at one store, but not yet at the other.
  {
    number: 'Q1000205',
    days: 6,
    bought: [
      ['Batterby Gym Basketball', IN_STORE],
      ['Oakhollow Fireside Chair', { pickUpFromStoreId: '012' }],
    ],
    outcome: { ...PICKED_UP, storeId: IN_STORE.pickUpFromStoreId },
  },
  // The store couldn't find the product.
  {
    number: 'Q1000211',
    days: 6,
    bought: [['Oakhollow Rocker Chair', IN_STORE]],
    outcome: { status: 'Processing', isOutOfStock: true },
  },
  // Shipped in three parcels.
  {
    number: 'Q1000218',
    days: 5,
    bought: [
      ['Tarnfell Ridgeline Tent'],
      ['Oakhollow Fireside Chair', { quantity: 2 }],
      ['Quillfoot Spectrum Sneakers'],
      ['Batterby Gym Basketball'],
    ],
  },
  {
    number: 'Q1000222',
    days: 4,
    bought: [['Emberkettle Hearth Lantern', IN_STORE_CLOSED_NOW]],
  },
  {
    number: 'Q1000229',
    days: 3,
    bought: [['Drifthollow Glassy Paddleboard', IN_STORE_OPEN_NOW]],
    pickup: { customerStatus: 1, type: 2 },
  },
  {
    number: 'Q1000234',
    days: 2,
    bought: [['Tarnfell Ridgeline Tent', IN_STORE], ['Oakhollow Fireside Chair']],
  },
  { number: 'Q1000241', days: 0, bought: [['Emberkettle Hearth Lantern', IN_STORE]] },
];

export function pastOrders(world: World): Order[] {
  const present = carts(world).get(CUSTOMER);
  const placed = PAST.map(({ bought, days, alsoPaid, returned = [], ...order }) => {
    // The gift cards stay empty even if a gift certificate paid a part. That part is added to the
    // payments of the order below.
    const cart: Cart = {
      cartId: `cart-${order.number}`,
      items: bought.map(([title, how]) =>
        newLine(world, CUSTOMER, { sku: catalogue(world).named(title).id, quantity: 1, ...how }),
      ),
      shippingAddress: HOME,
      billingAddress: HOME,
      offers: [],
      coupons: [],
      giftCards: [],
    };
    // cartRecord takes a customer and not a cart, so the cart has to be stored under the customer
    // first.
    carts(world).set(CUSTOMER, cart);
    const record = cartRecord(world, CUSTOMER);
    // The Visa card pays what alsoPaid leaves: of a total of 200 with a certificate of 60, it pays
    // 140. The clock starts ahead by PLANNING, because shipmentsOf returns nothing before that
    // time has passed, and an order placed 0 days ago would have no shipments.
    return makeOrder({
      ...order,
      customerId: CUSTOMER,
      placedAt: daysAfter(world.now(), -days),
      ahead: PLANNING,
      cart: record,
      payments: [
        ...(alsoPaid ? [alsoPaid] : []),
        {
          type: 'CREDIT_CARD',
          amount: sumAmounts(record.orderTotal, -(alsoPaid?.amount ?? 0)),
          cardData: { cardType: 'Visa', maskedNumber: '************4417' },
        },
      ],
      returns: returned.map(({ title, days: ago }, at) => ({
        referenceId: `R4830127${at + 1}`,
        sentAt: daysAfter(world.now(), -ago).getTime(),
        items: [{ sku: catalogue(world).named(title).id, quantity: 1 }],
      })),
    });
  });
  // A customer who had no cart must end up without one, or the cart of the last row would remain
  // as the current one.
  if (present) carts(world).set(CUSTOMER, present);
  else carts(world).delete(CUSTOMER);
  return placed;
}
