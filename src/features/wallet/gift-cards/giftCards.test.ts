/*
 * Runs the gift card operations, reducer and selectors together. The first tests send real
 * requests to a sandbox server, and make it fail, answer late or lose a response. The later ones
 * put cards and a cart straight into the store and check only what the selectors make of them. The
 * store and the reports are fresh for each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { untilSettled } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { dispatch } from '@/core/store/store';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { makeLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { giftCards } from '../../../../sandbox/wallet/giftCards';
import { selectGiftCardHistoryDetails } from './activity';
import { GiftCardHistoryModel, GiftCardModel } from './models';
import {
  addGiftCard,
  deleteGiftCard,
  getGiftCardHistory,
  getGiftCards,
  mergeGiftCards,
  updatePrimaryGiftCard,
} from './operations';
import { selectGiftCardsData, selectIsGiftCardAppliedToCart } from './paying';
import {
  createSelectGiftCardIds,
  selectCurrentRewardsBalance,
  selectDigitalRewardAndGiftCardIds,
  selectGiftCardDetails,
  selectGiftCardErrorMessage,
  selectHasGiftCardError,
  selectHasSavedGiftCards,
  selectPrimaryGiftCardId,
  selectRecentlyUploadedGiftCardNumbers,
  selectRecentlyUploadedGiftCardsTotal,
  selectSavedGiftCardIds,
  selectSavedGiftCardNumbers,
  selectSavedGiftCardNumbersWithNonZeroBalance,
  selectShouldFetchGiftCards,
  selectTotalGiftCardAmountAvailable,
  selectUpdatePrimaryGiftCardIsPending,
} from './selectors';
import { addRecentlyUploadedGiftCardNumber } from './slice';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
/**
 * Reads the state at the time of the call, so a result kept from before a change can be compared
 * with a later one.
 */
const select = <T>(selector: (state: RootState) => T) => selector(app.store.getState());

// The saved session goes first, so that the new app can't start with the previous test's customer.
// The reports are global and would otherwise add up across tests.
beforeEach(async () => {
  await AuthService.deleteAuth();
  globalThis.__reports = [];
  app = testApp();
});

/**
 * Signs in and loads the wallet. Each wait lets the requests of one step finish before the next
 * one starts.
 */
async function shopAs(email: string) {
  await authenticateUser();
  await signIn(email);
  await app.rest();
  dispatch(getGiftCards());
  await app.rest();
}

/**
 * In the order of the list, so the expectations check the sorting as well.
 */
const balances = () =>
  select(({ giftCards }) => giftCards.ids.map((id) => giftCards.entities[id]?.balance));
/**
 * How each reported card was entered, in the order of the reports.
 */
const entryTypes = () =>
  (globalThis.__reports ?? [])
    .filter(({ details }) => details[0] === 'add_gift_card')
    .map(({ details }) => (details[1] as { entry_type?: string }).entry_type);

test('updates the list after cards were added, merged and removed', async () => {
  await shopAs(CUSTOMERS.new);
  expect(balances()).toEqual([]);
  // An empty wallet that has loaded isn't the same as one that hasn't, so nothing more needs to be
  // fetched.
  expect(select(selectShouldFetchGiftCards)).toBe(false);

  await dispatch(addGiftCard({ number: '6006490000000000017', pin: '0000' }));
  expect(select(selectGiftCardErrorMessage)).toBe('The PIN doesn’t match this gift card.');
  // A refused card has a message but doesn't count as a failure of the wallet itself.
  expect(select(selectHasGiftCardError)).toBe(false);
  await dispatch(addGiftCard({ number: '6006490000000000017', pin: '1017' }));
  await dispatch(addGiftCard({ number: '6006490000000000041', pin: '1041', isCamera: true }));
  // Adding a card starts a new read of the list and doesn't wait for it.
  expect(select((state) => selectReadStatus(state, getGiftCards, undefined).isPending)).toBe(true);
  dispatch(addRecentlyUploadedGiftCardNumber('6006490000000000041'));
  // The number is known, but its balance only comes with the list, so there is no total yet.
  expect(select(selectRecentlyUploadedGiftCardsTotal)).toBe('');
  await app.rest();
  expect(select(selectRecentlyUploadedGiftCardsTotal)).toBe('$5,000.00');
  expect(balances()).toEqual([25, 5000]);
  // Two reports for three attempts, because the refused one isn't reported.
  expect(entryTypes()).toEqual(['keyboard', 'camera']);

  sandbox().trouble({ path: '/v5/wallet/giftCards', status: 503 });
  // The first number is the card that receives the money. The 503 doesn't prevent the merge: 25
  // moves over, which leaves 0 and 5025.
  await dispatch(mergeGiftCards(['6006490000000000041', '6006490000000000017']));
  await app.rest();
  expect(balances()).toEqual([0, 5025]);
  await dispatch(getGiftCardHistory('6006490000000000017'));
  const [last] = select((state) => selectGiftCardHistoryDetails(state, '6006490000000000017'));
  expect(last).toMatchObject({ type: 'REDEEM', amount: '$25.00', balance: '$0.00', store: '007' });
  await dispatch(deleteGiftCard('6006490000000000017'));
  await app.rest();
  expect(balances()).toEqual([5025]);
  // The complete list of toasts, so adding and merging must not have shown any.
  expect(select(({ toasts }) => toasts.toasts.map(({ message }) => message))).toEqual([
    'Gift Card removed',
  ]);
});

test('still says why a card was refused when the list loads late', async () => {
  await shopAs(CUSTOMERS.new);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'GET', overtaken: true });
  // Not awaited, so that this read is still under way while the card is refused. It ends last, and
  // its success must not clear the message.
  const loading = dispatch(getGiftCards());
  await dispatch(addGiftCard({ number: '6006490000000000017', pin: '0000' }));
  sandbox().clearTrouble();
  await loading;
  expect(select(selectGiftCardErrorMessage)).toBe('The PIN doesn’t match this gift card.');
});

const [OUTDOORS, GENERIC, NEW] = [
  '6006490000000000025',
  '6006490000000000017',
  '6006490000000000041',
];
/**
 * The order matters: the merge empties the card that is deleted at the end. Each key holds the
 * method and path of the request to disturb, and each change is a function so that it can be sent
 * twice.
 */
const CHANGES: Record<string, () => Promise<{ type: string }>> = {
  'POST /v5/wallet/giftCards/merge': () => dispatch(mergeGiftCards([GENERIC, OUTDOORS])),
  'POST /v5/wallet/giftCards': () => dispatch(addGiftCard({ number: NEW, pin: '1041' })),
  'DELETE /v5/wallet/giftCards/*': () => dispatch(deleteGiftCard(OUTDOORS)),
};

test('finds out whether a change was made when its response is lost, and counts no balance twice', async () => {
  await shopAs(CUSTOMERS.cardHolder);
  const [outdoors = 0, generic = 0, rewards] = balances();
  for (const [request, change] of Object.entries(CHANGES)) {
    const [method = '', path = ''] = request.split(' ');
    // The request never arrives, so nothing has changed on the server. The operation must be
    // rejected and the balances must stay.
    sandbox().trouble({ method, path, drop: 'request' });
    const held = balances();
    expect((await change()).type).toMatch(/rejected$/);
    await app.rest();
    expect(balances()).toEqual(held);
    // This time the change is made and only the answer is lost. The operation must find that out
    // and succeed.
    sandbox().trouble({ method, path, drop: 'answer' });
    expect((await change()).type).toMatch(/fulfilled$/);
    await app.rest();
  }
  const added = giftCards(sandbox().world).get(NEW)?.balance;
  // The merged balance appears once. If the merge were applied twice or the old card kept, the sum
  // or the number of cards would differ.
  expect(balances()).toEqual([(outdoors ?? 0) + (generic ?? 0), rewards, added]);
});

test('finds a merge in doubt even if more cards were merged meanwhile', async () => {
  await shopAs('gwen.gifford@quorvel.example');
  // The third card is only for the second merge.
  const [target = '', source = '', other = ''] = select(
    selectSavedGiftCardNumbersWithNonZeroBalance,
  );
  makeLate(sandbox(), '/v5/wallet/giftCards/merge');
  const first = dispatch(mergeGiftCards([target, source]));
  await untilSettled(first);
  // This merge includes the same source and a further card, so it changes the wallet while the
  // first is still open. A rejection would throw here.
  await dispatch(mergeGiftCards([target, source, other])).unwrap();
  // The first merge must still be recognized as done, although the wallet no longer looks as it
  // would after that merge alone.
  expect((await first).type).toMatch(/fulfilled$/);
});

// The list isn't loaded here, unlike in the other tests with this customer. Finding the card in
// the wallet must not be taken as proof that this attempt succeeded.
test('refuses a wrong PIN even for a saved card, before the wallet has loaded', async () => {
  await authenticateUser();
  await signIn(CUSTOMERS.cardHolder);
  expect((await dispatch(addGiftCard({ number: GENERIC, pin: '0000' }))).type).toMatch(/rejected$/);
});

test('keeps the cards when reloading them fails', async () => {
  await shopAs(CUSTOMERS.cardHolder);
  const held = balances();
  expect(held).toHaveLength(3);
  // The status reports success, but the body has no cards. This must count as a failed read and
  // not as an empty wallet.
  sandbox().trouble({ path: '/v5/wallet/giftCards', status: 200, body: { message: 'Later' } });
  await dispatch(getGiftCards());
  expect(balances()).toEqual(held);
  // The cards stay, but the rewards balance is shown as unknown.
  expect(select(selectCurrentRewardsBalance)).toBe('--');
});

test('removes the previous customer’s cards when another one signs in', async () => {
  await shopAs(CUSTOMERS.cardHolder);
  const [number = ''] = select(({ giftCards }) => Object.values(giftCards.entities)).map(
    (card) => card.number,
  );
  // Puts the number into the history and the recent uploads as well, so that more than the list
  // has to be cleared.
  await dispatch(getGiftCardHistory(number));
  dispatch(addRecentlyUploadedGiftCardNumber(number));
  await dispatch(authLogoutCustomer());
  await app.rest();
  // Signing out alone keeps the recent uploads. They go when a different customer signs in.
  expect(select(selectRecentlyUploadedGiftCardNumbers)).toEqual([number]);
  await signIn(CUSTOMERS.employee);
  await app.rest();
  expect(select(selectShouldFetchGiftCards)).toBe(true);
  // Searching the whole slice as text also finds a number that is left in a key or in a nested
  // value.
  expect(JSON.stringify(select(({ giftCards }) => giftCards))).not.toContain(number);
});

/**
 * The numbers all end in 1234, which matters where only the last digits are compared.
 */
const card = (id: string, rest: Partial<GiftCardModel>) =>
  GiftCardModel({ id, number: `${id}-1234`, balance: 50, ...rest });

/**
 * Fills the store through fulfilled actions, without any requests. The cart has an empty item, so
 * that it isn't an empty cart.
 */
function holding(cards: GiftCardModel[], giftCards: object[], userType = 'Customer') {
  app.store.dispatch(updateAuth({ accessToken: 'token', userType }));
  app.store.dispatch(getGiftCards.fulfilled(cards, '', undefined, {}));
  const cart = CartModel({ items: [{}], giftCards });
  app.store.dispatch(getCart.fulfilled(cart, '', undefined, {}));
}

test('sorts rewards cards first and keeps all cards, even if two are marked as primary', () => {
  holding(
    [
      card('G1', {}),
      card('G2', { isPrimary: true }),
      card('R1', { isDigitalRewardsCard: true }),
      card('G3', { isPrimary: true }),
    ],
    [],
  );
  // Both primary cards come first in the order they were given, followed by the others.
  expect(select(({ giftCards }) => giftCards.ids)).toEqual(['G2', 'G3', 'G1', 'R1']);
  expect(select(selectSavedGiftCardIds)).toEqual(['R1', 'G2', 'G3', 'G1']);
  // Of two primary cards, the last one counts.
  expect(select(selectPrimaryGiftCardId)).toBe('G3');
  // Plain objects inherit "constructor", so a careless lookup would return a function instead of
  // no card.
  expect(select((state) => selectGiftCardDetails(state, 'constructor'))).toBeNull();
});

/**
 * Makes a new selector for each call, so no result is remembered between the cases.
 */
const idsOfKind = (kind: string) => (state: RootState) => createSelectGiftCardIds()(state, kind);

// Each row has a description, a selector, the result with three cards, and the result with none.
// The total of 100 is 50 for G and 50 for R, as E is empty.
test.each<[string, (state: RootState) => unknown, unknown, unknown]>([
  ['whether there are any cards', selectHasSavedGiftCards, true, false],
  ['the total balance', selectTotalGiftCardAmountAvailable, 100, 0],
  [
    'the rewards cards, followed by the gift cards',
    selectDigitalRewardAndGiftCardIds,
    ['R', 'G', 'E'],
    [],
  ],
  ['all cards', idsOfKind('all'), ['G', 'R', 'E'], []],
  ['the rewards cards', idsOfKind('reward'), ['R'], []],
  ['the gift cards', idsOfKind('gift'), ['G', 'E'], []],
  ['no cards of an unknown kind', idsOfKind('constructor'), [], []],
  ['the numbers of the gift cards', selectSavedGiftCardNumbers, ['G-1234', 'E-1234'], []],
  [
    'the numbers of the gift cards that aren’t empty',
    selectSavedGiftCardNumbersWithNonZeroBalance,
    ['G-1234'],
    [],
  ],
])('selects %s', (_, selector, expected, ofNone) => {
  // Checked before the cards are added, while the store is still untouched.
  expect(select(selector)).toEqual(ofNone);
  holding(
    [card('G', {}), card('R', { isDigitalRewardsCard: true }), card('E', { balance: 0 })],
    [],
  );
  expect(select(selector)).toEqual(expected);
});

test('tells whether the primary card is being changed', () => {
  app.store.dispatch(updatePrimaryGiftCard.pending('', 'G'));
  expect(select(selectUpdatePrimaryGiftCardIsPending)).toBe(true);
  // A refused change must end the pending state too, or it would last forever.
  app.store.dispatch(updatePrimaryGiftCard.rejected(null, '', 'G'));
  expect(select(selectUpdatePrimaryGiftCardIsPending)).toBe(false);
});

test('offers the cards in the wallet, and others that pay for the cart', () => {
  const cards = [
    card('G1', {}),
    card('G2', { balance: 0 }),
    card('R1', { isDigitalRewardsCard: true }),
  ];
  // The first payment uses a card from the wallet, the second a card that isn't in it, and the
  // third pays nothing.
  const onCart = [
    { id: 'p1', number: 'G1-1234', amount: 20.1 },
    { id: 'p2', number: 'other', amount: 5 },
    { id: 'p3', number: 'unused', amount: 0 },
  ];
  holding(cards, onCart);
  // G2 has no balance and "unused" pays nothing, so both are missing. G1 has 50 and pays 20.10,
  // which leaves 29.90. R1 isn't used, so it has no payment id.
  expect(select(selectGiftCardsData)).toMatchObject([
    { number: 'R1-1234', id: '', isSelected: false, remainingBalance: 50 },
    { number: 'G1-1234', id: 'p1', isSelected: true, balance: 50, remainingBalance: 29.9 },
    { number: 'other', id: 'p2', isSelected: true, balance: 5 },
  ]);
  // Only the last four digits are compared.
  expect(select((state) => selectIsGiftCardAppliedToCart(state, 'R1'))).toBe(true);

  // A guest without saved cards only sees the payments. The amount paid then serves as the
  // balance, 20.10 for G1.
  holding([], onCart, 'Guest');
  expect(select(selectGiftCardsData)).toMatchObject([
    { number: 'G1-1234', id: 'p1', isSelected: true, balance: 20.1 },
    { number: 'other', id: 'p2', isSelected: true, balance: 5 },
  ]);
});

test('shows a card’s transactions with the store’s date, and without plus or minus signs', () => {
  // The first entry has the signs after its numbers and a store number without zeros. The second
  // lacks most fields, and its amount isn't a number.
  const details = [
    {
      store: '7',
      type: 'REDEEM',
      date: '20240131',
      time: '233000',
      amount: '3.25-',
      balance: '16.75+',
    },
    { date: '', amount: 'soon', balance: '' },
  ];
  const history = GiftCardHistoryModel({ details });
  // The history is kept under the card number that was the operation's argument, so the selector
  // must ask for the same one.
  app.store.dispatch(getGiftCardHistory.fulfilled(history, '', 'G1', {}));
  // "3.25-" becomes $3.25 and store 7 becomes 007. An unreadable amount gives an empty text, while
  // an empty balance gives $0.00.
  expect(select((state) => selectGiftCardHistoryDetails(state, 'G1'))).toMatchObject([
    { store: '007', date: 'January 31', amount: '$3.25', balance: '$16.75', transactionId: null },
    { store: '', date: '', amount: '', balance: '$0.00' },
  ]);
});
