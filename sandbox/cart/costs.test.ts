/*
 * Checks what a cart costs and what must be settled before it can be ordered. Each test starts
 * with a new world and the guest's cart in it, adds products, then writes prices, addresses and
 * offers straight into that live cart. `cartRecord` reads the cart again at each call, so changes
 * must come before the call that should see them. Only some tests go on to `orderableCart` and
 * `orderCart`, which settles stock and gift cards.
 */
import { beforeEach, expect, test } from 'vitest';
import { catalogue } from '../catalogue/catalogue';
import { giftCards } from '../wallet/giftCards';
import type { World } from '../world';
import { type Cart, type CartAddress, cartOf } from './cart';
import { cartRecord } from './cartRecord';
import { addProduct } from './changes';
import { orderableCart, orderCart } from './ordering';

let world: World;
let cart: Cart;

// Tests change stock, lines and gift cards in place, so they can't share a world. The cart is
// fetched again because the old one belongs to the previous world.
beforeEach(() => {
  world = { origin: '', now: () => new Date('2027-03-05T12:00:00Z'), editions: 1 };
  cart = cartOf(world, 'guest');
});

/**
 * The phone number has the ten digits that `requirementsOf` asks for, so it never adds a
 * requirement of its own.
 */
const addressIn = (stateCode: string, address1 = '418 Larkspur Lane'): CartAddress => ({
  address1,
  city: 'Boone',
  firstName: 'Kim',
  lastName: 'Kestrel',
  phone: '8285550143',
  stateCode,
  zip: '28607',
});

/**
 * Stock is set before the product is added, so the catalogue's own amounts don't decide the
 * outcome.
 */
function add(title: string, addition: { quantity?: number; pickUpFromStoreId?: string } = {}) {
  const { id, variants } = catalogue(world).named(title);
  for (const { stock } of variants) Object.assign(stock, { online: 50, '098': 50 });
  addProduct(world, 'guest', { sku: id, quantity: 1, ...addition });
}

const CHAIR = 'Oakhollow Rocker Chair';

// `sums` lists discount, shipping, tax and total. With 12% off, 3 × 19.99 = 59.97 loses 7.20; 5%
// tax on the other 52.77 is 2.64, and 7.99 for shipping makes 63.40. Shipping isn't taxed.
// Percentages are taken from the full subtotal, but no discount exceeds what is left. At $2 each,
// 5.00 and 0.60 come off 6.00, and HARBOR25 doesn't count below its minimum of 200. The MN total
// includes a fee of 0.50.
test.each<[string, number, Partial<Cart>, string, [number, number | null, number | null, number]]>([
  ['three chairs', 19.99, {}, 'WI', [0, 7.99, 3, 70.96]],
  ['chairs for Hawaii', 19.99, {}, 'HI', [0, 14.99, 2.4, 77.36]],
  ['chairs with free shipping', 25, {}, 'WI', [0, 0, 3.75, 78.75]],
  ['chairs by air', 25, { shippingMethod: 'next-day-air' }, 'WI', [0, 29.99, 3.75, 108.74]],
  ['chairs with $10 off', 19.99, { offers: ['welcome-10'] }, 'WI', [10, 7.99, 2.5, 60.46]],
  ['chairs below an offer limit', 9.99, { offers: ['welcome-10'] }, 'WI', [0, 7.99, 1.5, 39.46]],
  ['chairs with 12% off', 19.99, { offers: ['camp-week_12'] }, 'WI', [7.2, 7.99, 2.64, 63.4]],
  [
    'chairs with two offers',
    2,
    { offers: ['camp-week_12', 'birthday-5'] },
    'OR',
    [5.72, 7.99, 0, 8.27],
  ],
  [
    'chairs with discounts above their price',
    2,
    { offers: ['birthday-5'], coupons: ['LAKE10', 'HARBOR25'] },
    'WI',
    [5.6, 7.99, 0.02, 8.41],
  ],
  ['chairs with a shipping offer', 10, { offers: ['free-shipping'] }, 'WI', [0, 0, 1.5, 31.5]],
  ['chairs for a state with a fee', 10, {}, 'MN', [0, 7.99, 2.06, 40.55]],
  ['chairs without an address', 10, {}, '', [0, null, null, 30]],
])(
  '%s, at $%d each, have the right discount, shipping, tax and total',
  (_, unitPrice, kept, state, sums) => {
    add(CHAIR, { quantity: 3 });
    for (const line of cart.items) line.unitPrice = unitPrice;
    Object.assign(cart, kept, state && { shippingAddress: addressIn(state) });
    const record = cartRecord(world, 'guest', { withFees: true });
    // Adding fractions can leave a tiny remainder, so the sum is rounded to cents before it is
    // compared. Free shipping shows up in `shippingTotal`, not here.
    const off = record.orderPriceAdjustments.reduce((sum, { price }) => sum + price, 0);
    const { shippingTotal, taxTotal, orderTotal } = record;
    expect([Number(off.toFixed(2)), shippingTotal, taxTotal, orderTotal]).toEqual(sums);
  },
);

// Orders for OR have no tax in the table above, so 2 on a price of 40 must come from the store's
// state. The second chair is to be sent, which makes `taxedIn` look for a shipping address. There
// is none, so the tax is unknown again.
test('a pickup is taxed in the state of the store, once there is a billing address', () => {
  const tax = () => cartRecord(world, 'guest').taxTotal;
  add(CHAIR, { pickUpFromStoreId: '098' });
  for (const line of cart.items) line.unitPrice = 40;
  expect(tax()).toBeNull();
  cart.billingAddress = addressIn('OR');
  expect(tax()).toBe(2);
  add(CHAIR);
  expect(tax()).toBeNull();
});

test('gift cards pay one after the other, and another payment covers the rest', () => {
  add(CHAIR);
  for (const line of cart.items) line.unitPrice = 60;
  const [first = '', second = ''] = giftCards(world).keys();
  const pay = (...numbers: string[]) => {
    // Each call replaces the cards, and `cartRecord` books nothing. The first card therefore still
    // has its 25 in the second call, and the second card pays the other 35 of 60.
    cart.giftCards = numbers.map((number) => ({ id: number, number }));
    const { giftCards: paid, ...sums } = cartRecord(world, 'guest');
    return [...paid.map(({ amount }) => amount), sums.amountToApplyToPaymentMethod];
  };
  expect(pay(first)).toEqual([25, 35]);
  expect(pay(first, second)).toEqual([25, 35, 0]);
});

// One product that only ships by the standard method limits the whole cart, as the paddleboard
// does for the chair.
test.each([
  [[CHAIR], addressIn('WI'), ['standard', 'two-day', 'next-day-air']],
  [[CHAIR], addressIn('AK'), ['standard']],
  [[CHAIR], addressIn('WI', 'PO Box 12'), ['standard']],
  [[CHAIR, 'Drifthollow Glassy Paddleboard'], addressIn('WI'), ['standard']],
])('%j can be shipped to %o by %j', (titles, shippingAddress, keys) => {
  for (const title of titles) add(title);
  cart.shippingAddress = shippingAddress;
  const { applicableShippingMethods } = cartRecord(world, 'guest');
  expect(applicableShippingMethods.map(({ key }) => key)).toEqual(keys);
});

const READY = { billingAddress: addressIn('WI'), email: 'kim@quorvel.example' };

// Types are compared in order. The registry row needs no shipping address, because the cart takes
// that of the registry, but its chair has no `registryId`.
test.each<[string, string, Partial<Cart>, string[]]>([
  [
    'no addresses',
    CHAIR,
    {},
    ['ShippingAddressRequired', 'BillingAddressRequired', 'CustomerEmailRequired'],
  ],
  ['all details', CHAIR, { ...READY, shippingAddress: addressIn('WI') }, []],
  [
    'a drop-shipped product for a PO box',
    'Drifthollow Glassy Paddleboard',
    { ...READY, shippingAddress: addressIn('WI', 'P.O. Box 7') },
    ['invalid.dropShipToPoBox'],
  ],
  [
    'a knife for a state that forbids it',
    'Farholm Whittler Knife',
    { ...READY, shippingAddress: addressIn('CA') },
    ['RestrictedShippingWarning'],
  ],
  [
    'a shipping method that is not available in Alaska',
    CHAIR,
    { ...READY, shippingAddress: addressIn('AK'), shippingMethod: 'two-day' },
    ['missing.shipping'],
  ],
  [
    'a coupon that does not apply',
    CHAIR,
    { ...READY, shippingAddress: addressIn('WI'), coupons: ['HARBOR25'] },
    ['unused.coupons'],
  ],
  [
    'a product for a registry that it is not from',
    CHAIR,
    { ...READY, registryShippedTo: 'registry-hart' },
    ['invalid.registryShipping'],
  ],
])(
  'a cart with %s has the right requirements before it can be ordered',
  (_, title, kept, types) => {
    add(title);
    Object.assign(cart, kept);
    const { cartRequirements } = cartRecord(world, 'guest');
    expect(cartRequirements.map(({ type }) => type)).toEqual([...types, 'missing.payment']);
    // `isPaid` lifts only 'missing.payment', so the first of the other requirements still refuses
    // the order.
    const order = () =>
      orderableCart(world, { customerId: 'guest', cartId: cart.cartId, isPaid: true });
    if (types.length) expect(order).toThrow(cartRequirements[0]?.message);
    else expect(order().items).toHaveLength(1);
  },
);

test('a cart names the products that are no longer available', () => {
  add(CHAIR, { quantity: 2, pickUpFromStoreId: '098' });
  add('Wendmark Commuter Backpack');
  const [chair, backpack] = cart.items;
  for (const { stock } of catalogue(world).named(CHAIR).variants) stock['098'] = 1;
  Object.assign(backpack ?? {}, { sku: 'gone' });
  expect(chair?.quantity).toBe(2);
  expect(cartRecord(world, 'guest').cartRequirements.slice(0, 2)).toEqual([
    {
      type: 'outofstock.items',
      message: `The product '${CHAIR}' is not available in this quantity (1 left).`,
    },
    {
      type: 'invalid.items',
      message: "The product 'Wendmark Commuter Backpack' is no longer available.",
    },
  ]);
});

// Two chairs at 10 and 5% tax make 21, without shipping for a pickup. The card's 25 covers this,
// so the order is accepted although `isPaid` is false. Ordering leaves 25 - 21 = 4 on the card and
// 50 - 2 = 48 chairs.
test('an order reduces the stock and the gift cards once, and the shopper gets a new cart', () => {
  add(CHAIR, { quantity: 2, pickUpFromStoreId: '098' });
  for (const line of cart.items) line.unitPrice = 10;
  const [card] = giftCards(world).values();
  cart.giftCards = [{ id: 'paid', number: card?.number ?? '' }];
  Object.assign(cart, READY);
  const order = { customerId: 'guest', cartId: cart.cartId, isPaid: false };
  const accepted = orderableCart(world, order);
  expect(accepted).toMatchObject({ orderTotal: 21, appliedGiftCardTotal: 21 });
  orderCart(world, 'guest', accepted);
  expect(card?.balance).toBe(4);
  expect(catalogue(world).named(CHAIR).variants[0]?.stock['098']).toBe(48);
  // The ordered cart is gone, so `cartOf` gives one with another id, and the same order can't be
  // placed twice.
  expect(() => orderableCart(world, order)).toThrow('not found');
  expect(cartOf(world, 'guest')).toMatchObject({ items: [], giftCards: [] });
});

test('a cart asks for all terms of its products, and for the highest age limit', () => {
  for (const title of [
    'Farholm Whittler Knife',
    'Farholm Starling Air Rifle',
    'Quorvel First Kayak Lesson',
  ])
    add(title);
  expect(cartRecord(world, 'guest').cartRestrictions).toEqual([
    { type: 'isLiability', value: null },
    { type: 'isFirearm', value: null },
    { type: 'isAutomaticKnife', value: null },
    { type: 'isAgeRestricted', value: 18 },
  ]);
});
