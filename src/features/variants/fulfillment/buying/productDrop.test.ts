/*
 * Checks who sees the early access message and when, by setting the clock and filling a store with
 * one product and one customer. Both ends of the period are exclusive: one second after the start
 * the text appears, while exactly at the start or the end it doesn't. Either of the two cards
 * hides it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { selectProductDropMessage } from './productDrop';

afterEach(() => void vi.useRealTimers());

const START = '2027-03-01T15:00:00Z';
const END = '2027-03-08T15:00:00Z';
const TEXT = 'Card holders first';

test.each([
  ['at its start', START, {}, ''],
  ['during it', '2027-03-01T15:00:01Z', {}, TEXT],
  ['at its end', END, {}, ''],
  ['during it', '2027-03-02T00:00:00Z', { hasQuorvelVisa: true }, ''],
  ['during it', '2027-03-02T00:00:00Z', { hasQuorvelPremiereVisa: true }, ''],
])(
  'early access for card holders, %s (%s): the customer %j sees "%s"',
  (_, now, customer, text) => {
    // Only the date is faked, so timers in the app keep running normally.
    vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
    const { store } = testApp();
    const attributes = { productDropStart: START, productDropEnd: END, productDropAppText: TEXT };
    const shoe = product({}, [variant('a', attributes)]);
    // Dispatching the fulfilled actions fills the store directly, without any request.
    store.dispatch(getProduct.fulfilled(shoe, '', { payload: { id: 'P1' } }, {}));
    store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
    expect(selectProductDropMessage(store.getState(), 'P1')).toBe(text);
  },
);
