/*
 * Drives the cart routes through the sandbox's HTTP entry and judges them by their answers, so a
 * test covers routing, checks and the stored cart together. Before each test the carts are
 * cleared, and a guest session and its new cart id are put in two module variables, which `send`
 * and `add` take as defaults. Tests with a second shopper pass that shopper's session and cart id
 * instead. A few tests reach into the sandbox's world directly, to set stock or to read an
 * account's key.
 */
import { beforeEach, expect, test } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { accounts } from '../accounts';
import { carts } from '../cart/cart';
import { catalogue } from '../catalogue/catalogue';
import { call } from '../http/call';
import { openSession, type Session } from '../http/sessions';

const sandbox = testSandbox();
let guest: Session;
let cartId: string;

/**
 * Opens a session without a sign-in request. The id decides whose cart and account are used: the
 * offer test gets a customer's rights this way, although the type is 'Guest'.
 */
const openAs = (customerId: string) =>
  openSession(sandbox().world, { userType: 'Guest', customerId, customerKey: 'key' });

// The order matters: `send` falls back to `guest`, so the session must exist before the first
// request, and that request creates the cart whose id the tests use.
beforeEach(async () => {
  carts(sandbox().world).clear();
  guest = openAs('guest');
  cartId = (await send('GET', 'cart')).cartId;
});

/**
 * Puts the status and the fields of the JSON answer into one object. An empty body would make
 * JSON.parse throw, so it is skipped and adds no fields. That is why a 304 can be compared with
 * exactly `{ status: 304 }`.
 */
async function send(method: string, path: string, body?: object, session = guest) {
  const answer = await call(sandbox(), path, { method, body, session });
  const text = await answer.text();
  return { status: answer.status, ...(text && JSON.parse(text)) };
}

const skuOf = (title: string) => catalogue(sandbox().world).named(title).id;

/**
 * The defaults are read at each call, so they follow the guest and cart of the current test.
 * `addition` is spread last and can replace the quantity or add a store.
 */
const add = (title: string, addition: object = {}, session = guest, id = cartId) =>
  send(
    'POST',
    `cart/${id}/items`,
    { sku: skuOf(title), quantity: 1, useSameDayDelivery: false, ...addition },
    session,
  );

const TENT = 'Tarnfell Ridgeline Tent';
const BIKE = 'Spokehaven Milkround Bike';
const CHAIR = 'Oakhollow Rocker Chair';

// The tent brings its gift line, so the order is tent, gift, bike, and the service comes last.
// Adding the same service again changes nothing and gives 304.
test('services and free gifts have the quantity of their product, and are removed with it', async () => {
  await add(TENT, { quantity: 2 });
  const { items } = await add(BIKE);
  const [tent, gift, bike] = items;
  expect(gift).toMatchObject({ isFreeGiftItem: true, quantity: 2, price: 0 });
  const service = { serviceSku: '7700001', parentLineItemId: bike.itemId };
  await send('POST', `cart/${cartId}/service-items`, service);
  expect(await send('POST', `cart/${cartId}/service-items`, service)).toEqual({ status: 304 });

  const bikeLine = `cart/${cartId}/items/${bike.itemId}`;
  const more = await send('POST', bikeLine, { quantity: 3 });
  // The service follows its parent from one piece to three: 3 × 49.99 = 149.97.
  expect(more.items.at(-1)).toMatchObject({ quantity: 3, price: 149.97 });
  expect(await send('POST', bikeLine, { quantity: 3 })).toEqual({ status: 304 });
  // Removing the bike takes its service along, which leaves the tent and its gift. The gift can't
  // be removed by itself, but goes with the tent.
  expect((await send('DELETE', bikeLine)).items).toHaveLength(2);
  expect((await send('DELETE', `cart/${cartId}/items/${gift.itemId}`)).status).toBe(400);
  expect((await send('DELETE', `cart/${cartId}/items/${tent.itemId}`)).items).toEqual([]);
});

test('each piece of a product makes one piece of its companion cheaper', async () => {
  await add('Emberkettle Trail Bottle 32 oz', { quantity: 3 });
  const { items, orderSubTotal } = await add('Emberkettle Tundra Box 45 Cooler', { quantity: 2 });
  const [bottles, coolers] = items;
  // Two coolers make two of the three bottles cheaper. The third keeps its full unit price, and
  // the other two cost 10 together, so 5 each.
  expect(bottles.price).toBeCloseTo(bottles.unitPrice + 10, 5);
  expect(orderSubTotal).toBeCloseTo(bottles.price + coolers.price, 5);
});

test('a line has the stock of its store, and the quantity limit of its product', async () => {
  const { stock } = catalogue(sandbox().world).named(CHAIR).variants[0] ?? { stock: {} };
  // Writes to the catalogue's own stock object, so the routes see the number at once. Stock is
  // kept under '098', while the request names the store '098-ridgeport'.
  stock['098'] = 3;
  const chair = { pickUpFromStoreId: '098-ridgeport' };
  const { items } = await add(CHAIR, { ...chair, quantity: 2 });
  expect(items[0].availability).toMatchObject({ isInStock: true, availableQuantity: 3 });
  // The line already holds 2 of the 3 chairs, so 2 more would make 4 and are refused.
  expect((await add(CHAIR, { ...chair, quantity: 2 })).message).toMatch(/\(3 left\)/);
  // Stock that runs out after the chair was added must still show, so availability is worked out
  // when the cart is read and not stored with the line.
  stock['098'] = 0;
  const later = await send('GET', 'cart');
  expect(later.items[0].availability).toMatchObject({ isInStock: false, availableQuantity: 0 });
  // No store is given here, so the number expected is the product's own limit of 4.
  const coolers = await add('Emberkettle Tundra Box 24 Cooler');
  expect(coolers.items.at(-1).availability.availableQuantity).toBe(4);
});

// An undefined id stands for an ordinary product, added through the items route. The other ids go
// through the registry route.
test.each([
  ['noRegistryItems', [undefined]],
  ['fullRegistrySingle', ['registry-hart', 'registry-hart']],
  ['fullRegistryMultiple', ['registry-hart', 'wishlist-snow']],
  ['mixedCart', ['registry-hart', undefined]],
])('a cart is %s with lines from %j', async (status, registryIds) => {
  expect((await send('GET', 'cart')).registryStatus).toBe('empty');
  for (const [at, registryId] of registryIds.entries()) {
    // The first line is a chair and the second a bike, so that two entries with the same registry
    // don't merge into one line.
    const title = [CHAIR, BIKE][at] ?? CHAIR;
    if (!registryId) await add(title);
    else {
      const item = { sku: skuOf(title), quantity: 1, registryId };
      await send('POST', `cart/${cartId}/registry-item`, item);
    }
  }
  expect((await send('GET', 'cart')).registryStatus).toBe(status);
});

// The guest's cart holds the gift, but another session deletes the registry. The line must stay in
// the cart and lose its registry id, and the cart must no longer be shipped to the registry's
// owner.
test('gifts in a cart become ordinary products when their registry is deleted', async () => {
  const gift = { sku: skuOf(CHAIR), quantity: 1, registryId: 'rowan-wedding' };
  await send('POST', `cart/${cartId}/registry-item`, gift);
  const shipped = await send('PUT', `cart/${cartId}/registry-shipping`);
  expect(shipped).toMatchObject({
    registryShippedTo: gift.registryId,
    registrantName: 'Riley Rowan',
  });

  const customerId = 'riley.rowan';
  // Uses the key stored in the account, where `openAs` makes do with a fixed one.
  const owner = openSession(sandbox().world, {
    userType: 'Customer',
    customerId,
    customerKey: accounts(sandbox().world).get(customerId)?.customerKey ?? '',
  });
  await send('DELETE', `registry/${gift.registryId}`, undefined, owner);
  expect(await send('GET', 'cart')).toMatchObject({
    registryStatus: 'noRegistryItems',
    registryShippedTo: '',
    items: [{ name: CHAIR, registryId: '' }],
  });
});

// The other cart has one tent and one chair, the guest's has two tents. Together that is 1 + 2 = 3
// tents, a gift line that also grows to 3, and the chair.
test('a takeover merges equal lines and their gifts, and refuses a cart of another customer', async () => {
  const other = openAs('other');
  const { cartId: otherId } = await send('GET', 'cart', undefined, other);
  await add(TENT, {}, other, otherId);
  await add(CHAIR, {}, other, otherId);
  await add(TENT, { quantity: 2 });

  // The cart exists but belongs to another customer than the one named, which must give 404.
  const wrong = { customerId: 'guest', cartId: otherId };
  expect((await send('POST', 'cart/takeover', wrong)).status).toBe(404);
  const takeover = { customerId: 'other', cartId: otherId };
  // Repeating the request must not add the lines twice. The first takeover empties the other cart
  // but leaves its id valid, so the second is accepted and finds nothing to move.
  for (const _ of ['once', 'again']) {
    const { items } = await send('POST', 'cart/takeover', takeover);
    expect(
      items.map(({ name, quantity }: { name: string; quantity: number }) => [name, quantity]),
    ).toEqual([
      [TENT, 3],
      ['Tarnfell Summit Headlamp', 3],
      [CHAIR, 1],
    ]);
  }
  expect((await send('GET', 'cart', undefined, other)).items).toEqual([]);
});

test('a deleted cart is replaced by a new one', async () => {
  await add(CHAIR);
  expect((await send('DELETE', 'cart')).status).toBe(204);
  const next = await send('GET', 'cart');
  expect(next.cartId).not.toBe(cartId);
  expect(next.items).toEqual([]);
  // `add` still uses the id from before the deletion, which no longer names the guest's cart.
  expect((await add(CHAIR)).status).toBe(404);
});

const ADDRESS = {
  address1: '418 Larkspur Lane',
  city: 'Boone',
  firstName: 'Kim',
  fullName: 'Kim Kestrel',
  lastName: 'Kestrel',
  phone: '8285550143',
  stateCode: 'NC',
  zip: '28607',
};

test('an address can be new or saved, and can be used for billing too', async () => {
  await add(CHAIR);
  const path = `cart/${cartId}/shipping-address`;
  const email = 'kim@quorvel.example';
  const inFull = await send('PUT', `${path}?useForBilling=true`, { ...ADDRESS, email });
  expect(inFull).toMatchObject({
    shippingAddress: { address1: '418 Larkspur Lane' },
    billingAddress: { city: 'Boone' },
    shippingMethod: { key: 'standard' },
    customerInformation: { email },
  });
  // Leaving out `useForBilling` doesn't clear the billing address, so nothing differs and the
  // answer is 304.
  expect(await send('PUT', path, { ...ADDRESS, email })).toEqual({ status: 304 });
  expect((await send('PUT', path, { ...ADDRESS, stateCode: 'ON' })).status).toBe(400);

  const { addressId } = await send('POST', 'account/addresses', { ...ADDRESS, city: 'Asheville' });
  // The body can be empty, because the route doesn't read it when the query names a saved address.
  const saved = await send('PUT', `${path}?customerAddressId=${addressId}`, {});
  expect(saved.shippingAddress).toMatchObject({ addressId, city: 'Asheville' });
  expect((await send('PUT', `${path}?customerAddressId=none`, {})).status).toBe(404);
});

test('a changed email address only shows in the next response', async () => {
  // The first address shows at once because there was none before. The second answer still has the
  // first address, and the third catches up.
  const shown = [];
  for (const email of ['kim@quorvel.example', 'lee@quorvel.example', 'lee@quorvel.example']) {
    const { customerInformation } = await send('PUT', `cart/${cartId}/customer`, { email });
    shown.push(customerInformation.email);
  }
  expect(shown).toEqual(['kim@quorvel.example', 'kim@quorvel.example', 'lee@quorvel.example']);
});

test('only customers can use offers, and can remove them by the key in the cart', async () => {
  const customer = openAs('casey.cardwell');
  const own = await send('GET', 'cart', undefined, customer);
  const path = `cart/${own.cartId}/offer`;
  const offer = { offerKey: 'camp-week_12' };
  expect((await send('POST', `cart/${cartId}/offer`, offer)).status).toBe(403);
  // Plain objects inherit a member called 'constructor', so a careless lookup by key would find an
  // offer there.
  for (const offerKey of ['constructor', 'team-season-10']) {
    expect((await send('POST', path, { offerKey }, customer)).status).toBe(400);
  }
  // This offer is accepted but doesn't change the cart, hence 304 and not a refusal.
  expect((await send('POST', path, { offerKey: 'bike-tune' }, customer)).status).toBe(304);
  await add(CHAIR, {}, customer, own.cartId);
  expect(await send('POST', path, offer, customer)).toMatchObject({
    cartOffers: ['camp-week'],
    orderPriceAdjustments: [{ itemText: 'camp-week_12' }],
  });
  expect((await send('POST', path, offer, customer)).status).toBe(304);
  // The offer was sent as 'camp-week_12' but the cart lists it as 'camp-week', and that shorter
  // key must be enough to remove it.
  const without = await send('PUT', path, { offerKey: 'camp-week' }, customer);
  expect(without).toMatchObject({ cartOffers: [], orderPriceAdjustments: [] });
});

test.each([
  ['a wrong PIN', 'gift-cards', { giftCardNumber: '6006490000000000017', giftCardPin: '0000' }],
  ['a guest without a PIN', 'gift-cards', { giftCardNumber: '6006490000000000017' }],
  ['an empty card', 'gift-cards', { giftCardNumber: '6006490000000000033', giftCardPin: '1033' }],
  ['an unknown discount code', 'coupons', { couponCode: 'toString' }],
])('refuses %s', async (_, path, body) => {
  await add(CHAIR);
  const refusal = await send('POST', `cart/${cartId}/${path}`, body);
  // The exact status differs: the route gives 400 for a PIN or an empty card, and 404 for an
  // unknown code.
  expect(refusal.status).toBeGreaterThanOrEqual(400);
  expect(refusal.message).toBeTruthy();
  expect(await send('GET', 'cart')).toMatchObject({ giftCards: [], appliedCoupons: [] });
});
