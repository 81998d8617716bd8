/*
 * Checks that changing one entry of a list doesn't make the app treat the whole list as loaded.
 * Each case pairs an operation that changes an entry with the read whose status is checked. Reads
 * are made to fail while the change succeeds, so the store can know at most the changed entry. The
 * status is checked right after the change and again when the app has come to rest.
 */
import { expect, test } from 'vitest';
import { addAddress, getAddresses } from '@/api/addresses/operations';
import { addPaymentMethod, getPaymentMethods } from '@/api/payment-methods/operations';
import type { Operation } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import { dispatch, getState } from '@/core/store/store';
import { deleteAuthorizedUser, getCardAuthUsers } from '@/features/card/accounts/operations';
import { deleteFundingAccount, getFundingAccounts } from '@/features/card-bill/operations';
import {
  addSavedListItem,
  getSavedListItems,
  getSavedLists,
  makeSavedList,
} from '@/features/saved-lists/operations';
import { addGiftCard, getGiftCards } from '@/features/wallet/gift-cards/operations';
import { HOME } from '@/testing/address';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank, NO_AUTO_PAY } from '../../sandbox/bank/bank';
import { catalogue } from '../../sandbox/catalogue/catalogue';

shortenWaits();
const sandbox = testSandbox();

const VISA = { cardType: 'Visa', numberLastDigits: '1881' };
const GIFT_CARD = { number: '6006490000000000041', pin: '1041' };
const USER = { firstName: 'Robin', lastName: 'Cardwell', dateOfBirth: '1988-02-11' };
const [CARD, LIST] = ['card-3307', 'l2'];

/**
 * Returns a function and not the value, because `LISTS` is built before the tests run, while the
 * status must come from the store at the moment of the check.
 */
const isKnown =
  <Result, Arg>(read: Operation<Result, Arg>, arg: Arg) =>
  () =>
    selectReadStatus(getState(), read, arg).isKnown;

/** How to change one entry of each list, and whether the whole list is known. */
const LISTS: Record<string, [change: () => Promise<{ type: string }>, isKnown: () => boolean]> = {
  addresses: [() => dispatch(addAddress(HOME)), isKnown(getAddresses, undefined)],
  'payment methods': [
    () => dispatch(addPaymentMethod({ payload: VISA })),
    isKnown(getPaymentMethods, undefined),
  ],
  'gift cards': [() => dispatch(addGiftCard(GIFT_CARD)), isKnown(getGiftCards, undefined)],
  'saved lists': [
    () => dispatch(makeSavedList({ payload: { name: 'Trip', description: '' } })),
    isKnown(getSavedLists, undefined),
  ],
  'items of a saved list': [
    () => {
      const productId = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
      return dispatch(addSavedListItem({ payload: { savedListId: LIST, productId, quantity: 1 } }));
    },
    isKnown(getSavedListItems, LIST),
  ],
  'bank accounts': [
    () => {
      // The bank doesn't delete an account that AutoPay uses.
      for (const card of bank(sandbox().world)[0]?.cards ?? []) card.autoPay = NO_AUTO_PAY;
      return dispatch(deleteFundingAccount({ payload: 'fa-1' }));
    },
    isKnown(getFundingAccounts, undefined),
  ],
  'users of a card': [
    () => dispatch(deleteAuthorizedUser({ payload: { cardId: CARD, authorizedUser: USER } })),
    isKnown(getCardAuthUsers, { payload: CARD }),
  ],
};

test.each(Object.entries(LISTS))(
  'the %s don’t count as loaded when only one of them was changed',
  async (_, [change, isKnown]) => {
    const { rest } = testApp();
    // Set before signing in, so that lists requested during sign-in fail as well. It is limited to
    // GET because the change itself has to succeed.
    sandbox().trouble({ method: 'GET', path: '*', status: 500, times: 99 });
    await signIn();
    await rest();
    // A rejected change would leave the list unknown too, and the test would then pass without
    // proving anything.
    expect((await change()).type).toMatch(/fulfilled$/);
    expect(isKnown()).toBe(false);
    // Reads that the change has set off may end only now, and their failure must not mark the list
    // as known.
    await rest();
    expect(isKnown()).toBe(false);
  },
);
