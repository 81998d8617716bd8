/*
 * Checks the messages and flags that the product selectors derive from a loaded product record and
 * the shopper's choices. Before each test the clock is frozen and a new store is built around the
 * real products reducer, so no choices carry over. Tests that need a product dispatch its record
 * as P1, may dispatch choices, and then read a selector through app.select. Nothing is rendered,
 * and the expected texts are the exact ones the selectors return.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { product, variant } from '@/testing/products';
import { testStore } from '@/testing/store';
import { productsReducer, setGiftCardSelections, setSelectedVariants } from '../loaded/slice';
import type { ProductModel } from '../record/models';
import { getProduct } from '../record/operations';
import {
  selectIsProductOutOfStock,
  selectProductInStockDate,
  selectProductIsComingSoon,
  selectShouldShowSignUpForm,
  selectShowFulfillmentBasedOnInStockDate,
} from './availability';
import { selectGiftCardDesign } from './giftCardDesign';
import { selectCreateVideoCaptions, selectProductVideoDetails } from './media';
import { selectFullNoticeArray, selectNoticeRow } from './noticeRows';
import {
  selectGiftCardValueFromVariant,
  selectHasValidOrderOptions,
  selectMaxQuantityString,
  selectMissingOptionsMessage,
} from './orderOptions';
import { selectStoreEventDetails } from './storeEvent';

let app: ReturnType<typeof testStore>;
// The time has no zone, so it means 8 PM on March 5 wherever the tests run. In zones four or more
// hours behind UTC, the UTC date is then already March 6, so the tests on release and in-stock
// dates depend on days being counted in local time.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-03-05T20:00:00') });
  app = testStore({ products: productsReducer });
});
// Without this, the frozen clock would stay in place after the test.
afterEach(() => vi.useRealTimers());

/**
 * Dispatches the fulfilled action directly, so the reducer receives the record without a request.
 * The argument carries P1, the id that the selectors are later asked about.
 */
const load = (record: ProductModel) =>
  app.store.dispatch(getProduct.fulfilled(record, '', { payload: { id: 'P1' } }, {}));
/**
 * The option's id is the group and the value joined, so color and Red give "colorRed".
 */
const choose = (groupId: string, value: string) =>
  app.store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, 'P1'));
const missing = () => app.select((state) => selectMissingOptionsMessage(state, 'P1'));
const chosen = { productId: 'P1', validSelectedVariantId: 'a' };
const soldOut = { availability: { isInStock: false } };

test('tells the shopper which options are still missing', () => {
  // The only variant is red, although the product also lists Blue. The last step relies on that
  // difference.
  load(
    product({ color: ['Red', 'Blue'], footwearSize: ['8', '9'] }, [variant('a', { color: 'Red' })]),
  );
  expect(missing()).toBe('Color and Size must be selected above');
  choose('color', 'Red');
  expect(missing()).toBe('Size must be selected above');
  // Choosing the same value a second time takes the choice back, which is why Color is missing
  // again below.
  choose('color', 'Red');
  choose('footwearSize', '9');
  expect(missing()).toBe('Color must be selected above');
  // Blue and 9 fill both groups, but no variant is blue, so the message changes from a missing
  // option to an unavailable selection.
  choose('color', 'Blue');
  expect(missing()).toBe('Current selection is unavailable');
});

test('requires an amount and a recipient for an emailed gift card', () => {
  const card = { isGiftCard: true, deliveryMethod: 'Email', denomination: '50' };
  const choices = { deliveryMethod: ['Email', 'Mail'], denomination: ['50', '75'] };
  load(product(choices, [variant('a', card, { listPrice: 50 })]));
  expect(missing()).toBe('Amount and gift card email recipient must be selected above');
  choose('denomination', '50');
  // The amount is now chosen, but the recipient is still missing.
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(false);
  const recipientEmail = 'ana@quorvel.example';
  // Gift card selections are kept per product, so a recipient entered for another card must not
  // complete this one.
  app.store.dispatch(setGiftCardSelections({ recipientEmail }, 'another card'));
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(false);
  app.store.dispatch(setGiftCardSelections({ recipientEmail }, 'P1'));
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(true);
  // The strict comparison also requires a number, not the option's string "50".
  expect(app.select((state) => selectGiftCardValueFromVariant(state, 'P1'))).toBe(50);
});

test('uses the design in the picture for a mailed gift card, and the chosen one for an emailed card', () => {
  // The design's name is the last part of the path without the query, here "plastic".
  const images = ['/is/image/Quorvel/plastic?wid=9'];
  load(
    product(
      { deliveryMethod: ['Email', 'Mail'] },
      ['Email', 'Mail'].map((deliveryMethod) =>
        variant(deliveryMethod, { isGiftCard: true, deliveryMethod }, { images }),
      ),
      { giftCardDesigns: ['EGC_Lake', 'EGC_Forest'] },
    ),
  );
  const design = () => app.select((state) => selectGiftCardDesign(state, 'P1'));
  // Nothing is chosen yet, so the first design in the record is used.
  expect(design()).toBe('EGC_Lake');
  app.store.dispatch(setGiftCardSelections({ giftCardOptionId: 'EGC_Forest' }, 'P1'));
  expect(design()).toBe('EGC_Forest');
  choose('deliveryMethod', 'Mail');
  expect(design()).toBe('plastic');
  // The chosen design survives the switch to Mail and back.
  choose('deliveryMethod', 'Email');
  expect(design()).toBe('EGC_Forest');
});

// A limit of 0 counts as missing and gives way to the second number. A limit of 11 doesn't: it is
// past the largest one shown, 10, and hides the text even though the fallback is 5.
test.each([
  [10, undefined, 'Quantity (limit 10)'],
  [11, 5, null],
  [0, 5, 'Quantity (limit 5)'],
  [undefined, undefined, null],
])('with a limit of %s, or else %s, shows %s', (effectiveMaxQuantity, maximum, text) => {
  load(product({}, [variant('a')], { attributes: { maxOrderQuantity: [maximum] } }));
  const query = { productId: 'P1', effectiveMaxQuantity };
  expect(app.select((state) => selectMaxQuantityString(state, query))).toBe(text);
});

// At 8 PM the start of March 5 has already passed, yet that date still counts as a pre-order, so
// whole days matter and not times. A date that can't be parsed behaves like one in the past.
test.each([
  ['2024-03-05', true],
  ['2024-03-04', false],
  ['soon', false],
])('offers a pre-order of a variant expected on %s: %s', (inStockDate, isPreOrder) => {
  load(product({}, [variant('a', { inStockDate })]));
  const text = app.select((state) => selectProductInStockDate(state, chosen));
  if (isPreOrder) expect(text).toContain('ship date of 3/5/2024.');
  else expect(text).toBeNull();
  // The fulfillment choices and the pre-order text exclude each other.
  expect(app.select((state) => selectShowFulfillmentBasedOnInStockDate(state, chosen))).toBe(
    !isPreOrder,
  );
});

// On the release day itself the text leaves out the date, while a later day is named. With the
// default stock there is no text at all, but the sign-up form is expected in all three rows.
test.each([
  ['2024-03-05', soldOut, 'This Product is Coming Soon!'],
  ['2024-03-06', soldOut, 'Coming Soon - Available Mar 6, 2024'],
  ['2024-03-06', undefined, null],
])('for a release on %s with the stock %j, shows %s', (releaseDate, stock, text) => {
  load(product({}, [variant('a', { comingSoon: true, releaseDate }, stock)]));
  expect(app.select((state) => selectProductIsComingSoon(state, chosen))).toBe(text);
  expect(app.select((state) => selectShouldShowSignUpForm(state, chosen))).toBe(true);
});

test('says that an event is sold out, and treats a variant without stock data as available', () => {
  const message = () => app.select((state) => selectIsProductOutOfStock(state, chosen));
  load(product({}, [variant('a', { isEvent: true }, soldOut)]));
  expect(message()).toBe('Event Sold Out');
  // Here isInStock is absent rather than false, and that must not count as sold out.
  load(product({}, [variant('a', {}, { availability: {} })]));
  expect(message()).toBeNull();
});

test('groups all notices about shipping in one row', () => {
  load(product({}, [variant('a', { shipLtl: true, isAmmo: true, assemblyRequired: true })]));
  // This flag comes with the query, while the other notices come from the variant.
  const query = { productId: 'P1', containsForeverChemicals: true };
  const ids = (notices: { id: string }[]) => notices.map(({ id }) => id);
  expect(ids(app.select((state) => selectNoticeRow(state, query)))).toEqual([
    'assemblyRequired',
    'shippingInformation',
  ]);
  // The full list keeps the three entries that the row above replaces with a single
  // shippingInformation.
  expect(ids(app.select((state) => selectFullNoticeArray(state, query)))).toEqual([
    'assemblyRequired',
    'shipLtl',
    'isAmmo',
    'containsForeverChemicals',
  ]);
});

// 15:00 UTC is 9 AM in Chicago in winter and 10 AM in summer. The second date has no zone but is
// read as UTC too. Against the frozen clock in March, January has passed and July hasn't.
test.each([
  ['2024-01-10T15:00:00Z', 'Wednesday January 10, 2024 9:00 AM', true],
  ['2024-07-10T15:00:00', 'Wednesday July 10, 2024 10:00 AM', false],
  ['some day', null, false],
])('shows when tickets go on sale, in the stores’ time zone: %s', (date, shown, isAvailable) => {
  load(product({}, [variant('a', { isEvent: true, eventTicketAvailabilityDate: date })]));
  expect(app.select((state) => selectStoreEventDetails(state, 'P1'))).toMatchObject({
    eventTicketAvailabilityDate: shown,
    eventTicketIsAvailable: isAvailable,
  });
});

test('recognizes the type of a video by its URL', () => {
  const video = (uri: string) => app.select((state) => selectProductVideoDetails(state, uri));
  // The id ends before the query, so "?t=5" is dropped.
  expect(video('https://youtu.be/abc_1?t=5')).toEqual({ videoUrl: 'abc_1', videoType: 'youtube' });
  expect(video('https://media/a.mp4')).toMatchObject({ videoType: 'other' });
  expect(video('')).toEqual({ videoType: null });
  // For the captions, "ecomm/videos/horizontal" becomes "ecom/vtt", with a single m, and ".mp4"
  // becomes "-VC.vtt".
  const uri = 'https://media/ecomm/videos/horizontal/a.mp4';
  expect(app.select((state) => selectCreateVideoCaptions(state, { uri }))).toBe(
    'https://media/ecom/vtt/a-VC.vtt',
  );
});
