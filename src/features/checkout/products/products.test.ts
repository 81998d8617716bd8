/*
 * Checks the selectors behind the products of the checkout: the summary, the order of the rows and
 * the data of one row. The last test covers the selectors that hide the shipping and sign-in
 * blocks, as these depend on the same kinds of cart lines. Each case builds a new state from small
 * carts through the real store and models, then compares what the selectors return.
 */
import { expect, test } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { StoreModel } from '@/features/stores/models';
import { getStores } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { selectHideCheckoutGuestSignInBlock } from '../customer/selectors';
import { selectHideCheckoutShippingBlock } from '../ship-to/selectors';
import {
  createSelectCheckoutProductRowData,
  selectCheckoutProductItemIds,
  selectCheckoutProductsBlockData,
} from './selectors';

/**
 * Part of all the lines below, because a row counts as out of stock unless its availability says
 * otherwise.
 */
const IN_STOCK = { availability: { isInStock: true } };
/**
 * Has no mark of a delivery method: a line is shipped if nothing in it asks for another way.
 */
const SHIPPED = { itemId: 'ship', quantity: 1, ...IN_STOCK };
const PICKED_UP = { itemId: 'pick up', quantity: 1, pickUpFromStoreId: '098', ...IN_STOCK };
const SAME_DAY = { itemId: 'same day', quantity: 1, isSameDayDelivery: true, ...IN_STOCK };
const EMAILED = {
  itemId: 'email',
  quantity: 1,
  isGiftCard: true,
  variationValues: { "Recipient's Email": 'a@b.example' },
  ...IN_STOCK,
};

/**
 * Signs in, fills the cart and loads a single store, all with finished actions, so no request is
 * sent. That store has the id "023", so the "098" of `PICKED_UP` stays unknown unless a case
 * replaces it.
 */
function stateWith(cart: object, userType = 'Guest') {
  const { store } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType }));
  store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));
  const millbrook = StoreModel({ id: '023', key: '023-millbrook', name: 'Millbrook' });
  store.dispatch(getStores.fulfilled([millbrook], '', undefined, {}));
  return store.getState();
}

// The first case counts quantities instead of lines: 1 + 2 = 3. In the second, the custom item has
// no quantity and counts as one. The last has no words after the count, because delivery methods
// are named only if something is shipped.
test.each([
  [[SHIPPED, { ...SHIPPED, itemId: 'more', quantity: 2 }], [], '3 items • Shipping'],
  [[SHIPPED], [{ name: 'Protection' }], '2 items • Shipping'],
  [[SHIPPED, PICKED_UP], [], '2 items • Ship & Store Pick-Up'],
  [[SHIPPED, PICKED_UP, SAME_DAY, EMAILED], [], '4 items • Ship, Same Day, Store Pick-Up & Email'],
  [[PICKED_UP], [], '1 item'],
])('summarizes the order in one line', (items, customItems, subtitle) => {
  // These carts have neither pictures nor a subtotal, so the list is empty and dashes stand for
  // the amount.
  const data = selectCheckoutProductsBlockData(stateWith({ items, customItems }));
  expect(data).toEqual({ images: [], total: '---- Total', subtitle });
});

test('shows the first two pictures, in the order of the rows', () => {
  // One picture lies on the image server and one elsewhere, because they are resized differently:
  // the first gets `wid` and `hei` added to its query, the other `w` and `h`.
  const onServer = `${IMAGE_SERVER_BASEURL}/tent`;
  const state = stateWith({
    items: [
      { ...SHIPPED, imageUrl: 'https://pictures.example/lamp' },
      { ...PICKED_UP, imageUrl: `${onServer}?fmt=webp` },
    ],
    customItems: [{ imageUrl: 'https://pictures.example/logo.svg' }],
    orderSubTotal: 84.97,
  });
  // The pickup comes first although the cart lists the shipped product before it, and the pictures
  // follow the rows.
  expect(selectCheckoutProductItemIds(state)).toEqual(['pick up', 'ship']);
  expect(selectCheckoutProductsBlockData(state)).toMatchObject({
    images: [`${onServer}?fmt=webp&wid=80&hei=80`, 'https://pictures.example/lamp?w=80&h=80'],
    total: '$84.97 Total',
  });
});

// The store is found by "023" as well as by "023-millbrook", while the unknown "098" leaves the
// general word "Store". A same-day line keeps its method even if it names a store, and a shipped
// one can bring its own wording, such as "Mail". An availability of null counts as out of stock.
test.each([
  [EMAILED, 'Email', false],
  [PICKED_UP, 'Pick Up at Store', false],
  [{ ...PICKED_UP, pickUpFromStoreId: '023' }, 'Pick Up at Millbrook', false],
  [{ ...PICKED_UP, pickUpFromStoreId: '023-millbrook' }, 'Pick Up at Millbrook', false],
  [{ ...SAME_DAY, pickUpFromStoreId: '023' }, 'Same Day Delivery', false],
  [{ ...SHIPPED, variationValues: { 'Delivery Method': 'Mail' } }, 'Mail', false],
  [{ ...SHIPPED, availability: null }, 'Ship to Me', true],
])('shows how each product is delivered', (line, deliveryMethod, isOutOfStock) => {
  // The first call makes the selector, the second one runs it with the state and the id of the
  // line.
  const row = createSelectCheckoutProductRowData()(stateWith({ items: [line] }), line.itemId);
  expect(row).toMatchObject({ deliveryMethod, isOutOfStock });
});

/**
 * A city is enough here to hide the sign-in block from a guest.
 */
const ADDRESS = { shippingAddress: { city: 'Millbrook' } };
/**
 * Brings back the shipping block for a cart that holds nothing but a pickup.
 */
const ASKED_FOR = { cartRequirements: [{ type: 'ShippingAddressRequired' }] };

// The last two columns say whether the shipping block and the sign-in block are hidden. A guest
// with a shipped product sees both. None of the customers here sees the sign-in block, and a
// pickup hides the shipping block unless the cart asks for an address.
test.each([
  ['a guest', 'a shipped product', { items: [SHIPPED] }, 'Guest', false, false],
  ['a guest', 'a known address', { items: [SHIPPED], ...ADDRESS }, 'Guest', false, true],
  ['a customer', 'same-day delivery', { items: [SAME_DAY] }, 'Customer', false, true],
  ['a customer', 'a pickup', { items: [PICKED_UP] }, 'Customer', true, true],
  [
    'a customer',
    'a missing address',
    { items: [PICKED_UP], ...ASKED_FOR },
    'Customer',
    false,
    true,
  ],
])('%s with %s sees only relevant blocks', (_, __, cart, userType, hidesShipTo, hidesSignIn) => {
  const state = stateWith(cart, userType);
  expect(selectHideCheckoutShippingBlock(state)).toBe(hidesShipTo);
  expect(selectHideCheckoutGuestSignInBlock(state)).toBe(hidesSignIn);
});
