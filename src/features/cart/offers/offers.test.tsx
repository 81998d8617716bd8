/*
 * Tests the offers on the cart at two levels: the selectors and offerName by themselves, and the
 * rendered MyQuorvelOffers block, including a removal through the sandbox. holdCart and holdOffers
 * fill the store by dispatching the fulfilled actions of the real operations, so no request is
 * needed for that. The block is judged by the text of the page, in which neighbouring elements run
 * together without spaces. removeSpring relies on the calling test to set the sandbox's answer to
 * the removal beforehand.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { selectNotReadyForCheckoutCauses } from '@/features/checkout/page/notReadyCauses';
import { OfferAnswer } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import { AccountOffersModel } from '@/features/wallet/offers/models';
import { getAccountOffers } from '@/features/wallet/offers/operations';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { CartModel } from '../models';
import { getCart } from '../operations';
import { MyQuorvelOffers } from './MyQuorvelOffers';
import { offerName } from './offerName';
import {
  selectAppliedOffers,
  selectOfferIsValidAndActiveBannerText,
  selectPendingCartOffers,
} from './selectors';
import { selectCartOffersValidation, selectHasInvalidOffersInCart } from './validation';

const sandbox = testSandbox();

type Dispatch = ReturnType<typeof testApp>['store']['dispatch'];
type Adjustments = [itemText: string, price: number][];

const adjustments = (list: Adjustments) => list.map(([itemText, price]) => ({ itemText, price }));

/**
 * Takes the offers and the price adjustments separately, as matching them is what the selectors
 * do. An offer without an adjustment is pending, and an adjustment without an offer on the cart
 * isn't listed as applied.
 */
const cartWith = (cartOffers: string[], order: Adjustments = [], shipping: Adjustments = []) => ({
  cartId: 'c1',
  items: [{ itemId: 'i1', sku: 's1', quantity: 1 }],
  cartOffers,
  orderPriceAdjustments: adjustments(order),
  shippingPriceAdjustments: adjustments(shipping),
});

const holdCart = (dispatch: Dispatch, cart: object) =>
  dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));

/** The customer's offers, with their status and title. */
function holdOffers(dispatch: Dispatch, offers: Record<string, [status: string, title?: string]>) {
  // The same key becomes the record's id and key and the deliveryKey of its content, which ties
  // the title to the record.
  const entries = Object.entries(offers);
  const records = entries.map(([key, [status]]) => AccountOffersModel({ id: key, key, status }));
  const responses = entries.map(([key, [, title]]) =>
    OfferAnswer({ content: { title, offerType: 'cart-discount', _meta: { deliveryKey: key } } }),
  );
  dispatch(getAccountOffers.fulfilled(records, '', undefined, {}));
  dispatch(getOffersContent.fulfilled({ responses }, '', { payload: [] }, {}));
}

// The columns after the name are the offers on the cart, the order's adjustments, and the expected
// applied and pending keys. SPRING_2 belongs to SPRING only if the cart doesn't list SPRING_2
// itself, and an adjustment with an empty text belongs to no offer.
test.each<[string, string[], Adjustments, string[], string[]]>([
  ['by their base key', ['SPRING', 'FALL'], [['SPRING_2', 5]], ['SPRING'], ['FALL']],
  ['by their whole key', ['SPRING_2'], [['SPRING_2', 5]], ['SPRING_2'], []],
  ['by the whole key first', ['SPRING', 'SPRING_2'], [['SPRING_2', 5]], ['SPRING_2'], ['SPRING']],
  [
    'only if they are on it',
    ['FALL'],
    [
      ['SPRING_2', 5],
      ['', 3],
    ],
    [],
    ['FALL'],
  ],
])('matches price adjustments to offers on the cart %s', (_, offers, order, applied, pending) => {
  const { store } = testApp();
  holdCart(store.dispatch, cartWith(offers, order));
  expect(selectAppliedOffers(store.getState()).map(({ offerKey }) => offerKey)).toEqual(applied);
  expect(selectPendingCartOffers(store.getState())).toEqual(pending);
});

// A title wins, and the third argument of offerName is used only if title and key are both empty.
// Otherwise the key is split at dashes and underscores and empty parts are dropped: -BIG__haul-
// leaves BIG and haul, which become "Big Haul".
test.each([
  ['Ten off', 'x', 'Ten off'],
  ['', '', 'Offer'],
  ['', 'my-Tolv_25', 'TOLV Discount'],
  ['', 'spring-sale_20', 'Spring Sale 20'],
  ['', '-BIG__haul-', 'Big Haul'],
])('an offer with the title "%s" and the key "%s" is called "%s"', (title, key, name) => {
  expect(offerName(title, key, 'Offer')).toBe(name);
});

// The banner counts the order's adjustments even though this cart lists no offers. Only SPRING has
// a title, so two discounts are counted as 2 but just one is named, and FALL alone gets no name.
test.each<[Adjustments, string | undefined]>([
  [[], undefined],
  [[['FALL', 1]], 'You have 1 offer applied to your cart! 🎉'],
  [
    [
      ['FALL', 1],
      ['SPRING', 2],
    ],
    'You have 2 offers applied to your cart: Spring days! 🎉',
  ],
])('the banner for the discounts %j', (order, text) => {
  const { store } = testApp();
  holdOffers(store.dispatch, { SPRING: ['Active', 'Spring days'] });
  holdCart(store.dispatch, cartWith([], order));
  expect(selectOfferIsValidAndActiveBannerText(store.getState())).toBe(text);
});

test('finds discounts whose offers are redeemed, expired or not the customer’s', () => {
  const { store } = testApp();
  holdOffers(store.dispatch, { USED: ['Redeemed'], OLD_1: ['Expired'], GOOD: ['Active'] });
  // GOOD_3 has no record of its own, but counts as valid through its base key GOOD, which is
  // active.
  holdCart(store.dispatch, cartWith([], [['GOOD_3', 1]]));
  expect(selectHasInvalidOffersInCart(store.getState())).toBe(false);
  // USED_2 is redeemed through its base key USED, while OLD_1 has a record under its whole key.
  // OLD has none, because the number is removed from the adjustment's text and not from the
  // record's key. Plain objects inherit "constructor", so a lookup that accepts inherited
  // properties would take it for an offer.
  const names = ['USED_2', 'OLD_1', 'OLD', 'GOOD', 'constructor'];
  holdCart(
    store.dispatch,
    cartWith(
      [],
      names.map((name) => [name, 1]),
    ),
  );
  // The keys are reported as the adjustments word them: USED_2, not USED.
  expect(selectCartOffersValidation(store.getState())).toEqual({
    hasRedeemedOffers: true,
    redeemedOfferKeys: ['USED_2'],
    expiredOfferKeys: ['OLD_1'],
    invalidOfferKeys: ['OLD', 'constructor'],
  });
  expect(selectHasInvalidOffersInCart(store.getState())).toBe(true);
  const causes = selectNotReadyForCheckoutCauses(store.getState(), false);
  expect(causes).toContain('invalid.redeemedOffers');
});

/**
 * Gives three applied offers and a pending one: SPRING_2 finds its title under SPRING, USED is
 * redeemed, FREESHIP changes the shipping price, and LATER has no adjustment.
 */
const FULL = cartWith(
  ['SPRING_2', 'FREESHIP', 'USED', 'LATER'],
  [
    ['SPRING_2', 5],
    ['USED', 7],
  ],
  [['FREESHIP', 8]],
);

const draw = (cart: object, customer = {}) =>
  drawFor(customer, <MyQuorvelOffers />, async ({ dispatch }) => {
    holdOffers(dispatch, { SPRING: ['Active', 'Spring days'], USED: ['Redeemed', 'Old hat'] });
    holdCart(dispatch, cart);
  });

/** Leaves out the title of the test page. */
const pageText = () => document.body.textContent?.replace('Home', '') ?? '';

test('shows how many offers are on the cart, and lists them when opened', async () => {
  await draw(FULL);
  expect(pageText()).toContain('1 available offer - check if they apply');
  fireEvent.click(screen.getByText('3 applied, 1 pending'));
  expect(pageText()).toContain('Offers on Cart (4)');
  expect(pageText()).toContain('Spring daysRemove offer$5.00 off');
  expect(pageText()).toContain(
    'Old hatThis offer has already been redeemedRemove offerInvalidFreeshipRemove offerFree Shipping',
  );
  expect(pageText()).toContain('LaterRequirements not met yetRemove offerPending');
});

// The employee has a full cart and still gets no block, while the cart without offers leaves the
// title and the link but no list.
test.each([
  ['an employee', { employeeNumber: '1', employeeStore: '2' }, FULL, ''],
  [
    'a cart without offers',
    {},
    cartWith([]),
    'MyQUORVEL Offers1 available offer - check if they apply',
  ],
])('the offers block for %s', async (_, customer, cart, expected) => {
  await draw(cart, customer);
  expect(pageText()).toBe(expected);
});

const OFFER = { path: '/v5/cart/*/offer', method: 'PUT' };

/** Opens the list and presses "Remove offer" twice for "Spring days". */
async function removeSpring() {
  // Reads of the cart are answered with FULL, so a reload can't swap in the sandbox's own cart.
  sandbox().trouble({ path: '/v5/cart', status: 200, body: FULL, times: 9 });
  const { store, asked, rest } = await draw(FULL);
  fireEvent.click(screen.getByText('View details'));
  const button = screen.getByLabelText('Remove Spring days from cart');
  fireEvent.click(button);
  // The first press has already put the key into isPendingOfferIds, which disables the button, so
  // this one must not send another request.
  fireEvent.click(button);
  // The key as the cart lists it.
  expect(store.getState().cart.isPendingOfferIds).toEqual(['SPRING_2']);
  // The loading indicator has no text, so the next offer's name directly follows the button in
  // place of "$5.00 off".
  expect(pageText()).toContain('Spring daysRemove offerOld hat');
  await act(rest);
  expect(asked().filter((name) => name === 'removeOfferFromCart')).toHaveLength(1);
  return store.getState();
}

test('removes an offer once, and updates the block from the cart', async () => {
  const body = cartWith(['FREESHIP'], [], [['FREESHIP', 8]]);
  sandbox().trouble({ ...OFFER, status: 200, body });
  const offer = { key: 'SPRING', status: 'Available' };
  // The deactivation uses the key SPRING, without the number, although the cart lists the offer as
  // SPRING_2.
  sandbox().trouble({ path: '/v5/offers/deactivate/SPRING', status: 200, body: offer });
  const { offers } = await removeSpring();
  // The pattern is anchored at the end, so no other row may follow the free shipping.
  expect(pageText()).toMatch(/Offers on Cart \(1\)Hide detailsFreeshipRemove offerFree Shipping$/);
  expect(offers.accountOfferEntities.SPRING?.status).toBe('Available');
});

test('keeps an offer that couldn’t be removed, and shows an error', async () => {
  sandbox().trouble({ ...OFFER, status: 500 });
  const state = await removeSpring();
  expect(selectToast(state)?.message).toBe('Unable to remove offer. Please try again.');
  expect(pageText()).toContain('Spring daysRemove offer$5.00 off');
});
