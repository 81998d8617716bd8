/*
 * Tests what a shopper must still choose before ordering, the design of a gift card and the
 * quantity limit. Each test loads P1 into a new store, dispatches choices and reads the selectors
 * again after each step. Choices of variants and gift card entries such as the recipient are set
 * by separate actions, and a gift card can need both.
 */
import { beforeEach, expect, test } from 'vitest';
import { product, variant } from '@/testing/products';
import { testStore } from '@/testing/store';
import type { ProductModel } from '../record/models';
import { getProduct } from '../record/operations';
import { productsReducer, setGiftCardSelections, setSelectedVariants } from '../state/slice';
import { selectGiftCardDesign } from './giftCardDesign';
import {
  selectGiftCardValueFromVariant,
  selectHasValidOrderOptions,
  selectMaxQuantityString,
  selectMissingOptionsMessage,
} from './orderOptions';

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({ products: productsReducer });
});

const load = (record: ProductModel) =>
  app.store.dispatch(getProduct.fulfilled(record, '', { payload: { id: 'P1' } }, {}));
const choose = (groupId: string, value: string) =>
  app.store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, 'P1'));
const missing = () => app.select((state) => selectMissingOptionsMessage(state, 'P1'));

test('tells the shopper which options are still missing', () => {
  load(
    product({ color: ['Red', 'Blue'], footwearSize: ['8', '9'] }, [variant('a', { color: 'Red' })]),
  );
  // footwearSize is called "Size" in the message.
  expect(missing()).toBe('Color and Size must be selected above');
  choose('color', 'Red');
  expect(missing()).toBe('Size must be selected above');
  // Choosing the same value again removes it, so the color is missing once more.
  choose('color', 'Red');
  choose('footwearSize', '9');
  expect(missing()).toBe('Color must be selected above');
  choose('color', 'Blue');
  // Every choice is made, but the only variant is red, so the message changes from what is missing
  // to the combination itself.
  expect(missing()).toBe('Current selection is unavailable');
});

test('requires an amount and a recipient for an emailed gift card', () => {
  const card = { isGiftCard: true, deliveryMethod: 'Email', denomination: '50' };
  const choices = { deliveryMethod: ['Email', 'Mail'], denomination: ['50', '75'] };
  load(product(choices, [variant('a', card, { listPrice: 50 })]));
  expect(missing()).toBe('Amount and gift card email recipient must be selected above');
  choose('denomination', '50');
  // The amount is chosen now, but the recipient is still missing.
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(false);
  const recipientEmail = 'ana@quorvel.example';
  // Entries belong to one product; a recipient entered for another card must not complete this
  // one.
  app.store.dispatch(setGiftCardSelections({ recipientEmail }, 'another card'));
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(false);
  app.store.dispatch(setGiftCardSelections({ recipientEmail }, 'P1'));
  expect(app.select((state) => selectHasValidOrderOptions(state, 'P1'))).toBe(true);
  expect(app.select((state) => selectGiftCardValueFromVariant(state, 'P1'))).toBe(50);
});

test('uses the design in the picture for a mailed gift card, and the chosen one for an emailed card', () => {
  // The design is the last part of the path, without the query.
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
  // Nothing has been chosen yet, so the product's first design applies.
  expect(design()).toBe('EGC_Lake');
  app.store.dispatch(setGiftCardSelections({ giftCardOptionId: 'EGC_Forest' }, 'P1'));
  expect(design()).toBe('EGC_Forest');
  choose('deliveryMethod', 'Mail');
  expect(design()).toBe('plastic');
  choose('deliveryMethod', 'Email');
  // Switching to mail and back keeps the emailed design that was chosen before.
  expect(design()).toBe('EGC_Forest');
});

// A limit of 10 is shown and one of 11 isn't, nor is it replaced by the product's 5. A limit of 0
// counts as none, so there the 5 applies.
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
