/*
 * Checks that a change reaches the server exactly once when its request or response goes wrong,
 * and that the shopper is told the truth about it. The tests start real operations against a
 * sandbox server, disturb the traffic, and compare what the server holds before and after. A
 * change whose result isn't known yet is in doubt: untilSettled gives undefined for it, while its
 * promise stays open until the app finds out. KINDS lists the changes and CASES the troubles, and
 * the first test runs every pair of them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AddressesApi } from '@/api/addresses/api';
import { addAddress, deleteAddress, getAddresses } from '@/api/addresses/operations';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { untilSettled } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import { changeShopper } from '@/core/store/shopperChange';
import { dispatch, getState } from '@/core/store/store';
import { linkCustomerWithCardAccount } from '@/features/card/linking/operations';
import { makePayment } from '@/features/card-bill/operations';
import { addToCart } from '@/features/cart/adding/addToCart';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { getRegistryById } from '@/features/registry/loading';
import {
  addRegistryItem,
  editRegistryDetails,
  markRegistryItemAsPurchased,
} from '@/features/registry/operations';
import { RegistryPrivacy } from '@/features/registry/types';
import { getSavedLists, makeSavedList } from '@/features/saved-lists/operations';
import { HOME } from '@/testing/address';
import { testApp } from '@/testing/app';
import { PAYMENT } from '@/testing/cardPayment';
import { makeLate } from '@/testing/late';
import { HARPER } from '@/testing/linkForms';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../sandbox/bank/bank';
import { cartOf } from '../../sandbox/cart/cart';
import type { Trouble } from '../../sandbox/http/trouble';
import { registries } from '../../sandbox/registries/registries';
import { savedLists } from '../../sandbox/savedLists';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

const WEDDING = 'rowan-wedding';

// The addresses, lists and registry are loaded before each test, since the pages would have them
// by then. The DELETE kind also takes its id from the loaded addresses.
beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
  await Promise.all([getAddresses(), getSavedLists(), getRegistryById(WEDDING)].map(dispatch));
});

/**
 * What dispatching an async thunk returns: a promise of the final action that also carries its
 * requestId.
 */
type Call = Promise<{ type: string }> & { requestId: string };

/**
 * Fails if the call has already ended, either way. The call itself goes on and can still be
 * awaited later.
 */
async function untilInDoubt(call: Call): Promise<void> {
  expect(await untilSettled(call)).toBeUndefined();
}

/**
 * Looks the line up afresh at each call, so the counts follow the sandbox's present state.
 */
const tent = () => {
  const [line] = registries(sandbox().world).get(WEDDING)?.lines ?? [];
  if (!line) throw new Error('The registry is empty');
  return line;
};
/**
 * Asks the API and not the store, so it counts what the server has, whatever the page shows.
 */
const bookSize = async () => (await AddressesApi.getAddresses()).data?.length ?? 0;

/** A customer of the bank. */
const holder = (name: string) => {
  const found = bank(sandbox().world).find(({ firstName }) => firstName === name);
  if (!found) throw new Error('The bank doesn’t know the card');
  return found;
};

/**
 * A change that can be made twice by mistake, with a way to count its effect on the server.
 */
interface Kind {
  /** Returns the operation for what the shopper sees now. Each press starts it again. */
  choose: () => () => Call;
  /**
   * Read before the first press and after the last. It may be a promise, since the address book is
   * counted with a request.
   */
  count: () => number | Promise<number>;
  /**
   * How far one successful change moves the count: 1 if left out, -1 for a deletion.
   */
  more?: number;
}

const buy = () =>
  dispatch(
    markRegistryItemAsPurchased({
      payload: {
        registryId: WEDDING,
        updates: { lineItemId: tent().id, amountPurchased: 1, firstName: 'Ada', lastName: 'Aunt' },
      },
    }),
  );

/**
 * The keys hold the method and path of the request, parted by a space. The tests split them to aim
 * the trouble at that request.
 */
const KINDS: Record<string, Kind> = {
  'POST /v5/account/addresses': {
    choose: () => () => dispatch(addAddress(HOME)),
    count: bookSize,
  },
  'DELETE /v5/account/addresses/*': {
    choose() {
      // The id is picked once, outside the returned function. If each press picked it, a second
      // press could delete the next address.
      const id = getState().addresses.ids[0] ?? '';
      return () => dispatch(deleteAddress(id));
    },
    count: bookSize,
    more: -1,
  },
  'POST /v5/cart/*/items': {
    choose() {
      const payload = { itemId: tent().sku, addToCartType: AddToCartTypes.SHIP };
      return () => dispatch(addToCart({ payload }));
    },
    // Counts the quantity, not the lines, because adding the same product twice might only raise
    // the quantity of one line. An empty cart counts as 0.
    count: () => cartOf(sandbox().world, AuthService.customerId ?? '').items[0]?.quantity ?? 0,
  },
  'POST /v5/wishlist': {
    choose: () => () => dispatch(makeSavedList({ payload: { name: 'Trip', description: '' } })),
    count: () => savedLists(sandbox().world).get(AuthService.customerId ?? '')?.length ?? 0,
  },
  'POST /v5/registry/*/items': {
    choose: () => () => {
      const payload = { registryId: WEDDING, productId: tent().sku, quantity: 1 };
      return dispatch(addRegistryItem({ payload }));
    },
    count: () => tent().requestedQuantity,
  },
  'PUT /v5/registry/*/items/mark-as-purchased': {
    choose: () => buy,
    count: () => tent().purchasedQuantity,
  },
  'POST /v5/quorvel-cards/customer/link': {
    choose() {
      // Starts with no links at all, so the count goes from 0 to 1 when Harper's card is linked to
      // the shopper.
      for (const one of bank(sandbox().world)) one.linkedTo = undefined;
      return () => dispatch(linkCustomerWithCardAccount({ payload: HARPER }));
    },
    count: () => Number(holder('Harper').linkedTo === AuthService.customerId),
  },
  'POST /v5/quorvel-cards/*/payments': {
    choose() {
      // The shopper needs a linked card to pay its bill, and an earlier payment would make the
      // count start at 1.
      Object.assign(holder('Casey'), { linkedTo: AuthService.customerId });
      Object.assign(holder('Casey').cards[0] ?? {}, { payment: undefined });
      return () => dispatch(makePayment({ payload: PAYMENT }));
    },
    count: () => Number(Boolean(holder('Casey').cards[0]?.payment)),
  },
};

/**
 * What goes wrong in each case. An empty list stands for the late request, which the test sets up
 * with makeLate.
 */
const CASES: Record<string, Partial<Trouble>[]> = {
  'its response is lost': [{ drop: 'answer' }],
  'its response is lost, and reads fail for a while': [
    { drop: 'answer' },
    { method: 'GET', path: '*', status: 503, times: 6 },
  ],
  'its response is empty': [{ empty: true }],
  'it doesn’t arrive': [{ drop: 'request' }],
  'it is made after the timeout': [],
};

// Pairs each of the five cases with each of the eight kinds, which makes 40 tests.
test.each(
  Object.keys(CASES).flatMap((name) => Object.keys(KINDS).map((request) => [request, name])),
)('%s is made once, and the page is told the truth, if %s', async (request = '', name = '') => {
  const [method = '', path = ''] = request.split(' ');
  const { choose, count, more = 1 } = KINDS[request] as Kind;
  // Has to come before the count, because choosing can also change the sandbox, as it does for the
  // two card kinds.
  const press = choose();
  const before = await count();
  const troubles = CASES[name] ?? [];
  // The trouble is spread last, so a case can name its own target. The 503 for reads replaces the
  // method and path of the change with GET and any path.
  for (const trouble of troubles) sandbox().trouble({ method, path, ...trouble });
  if (troubles.length === 0) makeLate(sandbox(), path, method);

  // There are three outcomes: fulfilled, rejected, or undefined while in doubt. Only the first
  // needs no second press.
  const outcome = await untilSettled(press());
  if (!outcome?.type.endsWith('/fulfilled')) {
    // A reported failure has to be true: the server must not have made the change. While in doubt,
    // nothing can be said about the count yet.
    if (outcome) expect(await count()).toBe(before);
    // Pressed while the trouble still lasts, as an impatient shopper would. It has to succeed once
    // the trouble is cleared, without making the change again if the first press did.
    const second = press();
    sandbox().clearTrouble();
    expect((await second).type).toMatch(/fulfilled$/);
  }
  // For instance, a book of 2 addresses must have 3 after an addition, even after two presses, and
  // 1 after a deletion.
  expect(await count()).toBe(before + more);
  await app.rest();
  // Once all is settled, no message about a doubt or failure may be left, and the addresses must
  // be known again, even after failed reads.
  expect(selectToast(getState())).toBeNull();
  expect(selectReadStatus(getState(), getAddresses, undefined).isKnown).toBe(true);
});

test.each(Object.entries(KINDS))(
  '%s is looked up in the background, so that no timeout alert tells the shopper to try again',
  async (request, { choose }) => {
    const [method = '', path = ''] = request.split(' ');
    const press = choose();
    makeLate(sandbox(), path, method);
    let isSent = false;
    const looks: unknown[] = [];
    const interceptor = httpClient.interceptors.request.use((sent) => {
      // Only reads that follow the change count as looks. Reads that came before it have nothing
      // to do with the doubt.
      if (sent.method !== 'get') isSent = true;
      else if (isSent) looks.push(sent.inBackground);
      return sent;
    });
    const change = press();
    await untilInDoubt(change);
    httpClient.interceptors.request.eject(interceptor);
    sandbox().clearTrouble();
    await change;
    // This also proves that there was at least one look, without which the next check would pass
    // for nothing.
    expect(looks).toContain(true);
    expect(looks).not.toContain(undefined);
  },
);

test('a change in doubt ends by itself when it is found', async () => {
  makeLate(sandbox(), '/v5/account/addresses', 'POST');
  const change = dispatch(addAddress(HOME));
  await untilInDoubt(change);
  // The shopper is told about the doubt, but the page isn't blocked: nothing is pending any more,
  // although the promise is still open.
  expect(selectToast(getState())?.message).toContain('could not confirm');
  expect(getState().addresses.isPending).toEqual([]);
  sandbox().clearTrouble();
  expect((await change).type).toMatch(/fulfilled$/);
  expect(selectToast(getState())).toBeNull();
});

// The first purchase stays in doubt, then the test raises the quantity itself, as the late request
// would. The second purchase must notice this and succeed without buying another.
test('another attempt finds what the server has just done, before the page shows it', async () => {
  makeLate(sandbox(), '/v5/registry/*/items/mark-as-purchased', 'PUT');
  await untilInDoubt(buy());
  const line = tent();
  line.purchasedQuantity += 1;
  const bought = line.purchasedQuantity;
  expect((await buy()).type).toMatch(/fulfilled$/);
  expect(line.purchasedQuantity).toBe(bought);
});

// The first choice never gets an answer before the second is made. Its doubt must end quietly,
// with neither a message nor a call to onError.
test('a newer choice ends the doubt about the last one', async () => {
  makeLate(sandbox(), '/v5/registry/*', 'PUT');
  const onError = vi.fn();
  const choose = (privacy: RegistryPrivacy) =>
    dispatch(
      editRegistryDetails({ payload: { registryId: WEDDING, updates: { privacy } }, onError }),
    );
  await untilInDoubt(choose(RegistryPrivacy.PRIVATE));
  expect((await choose(RegistryPrivacy.PUBLIC)).type).toMatch(/fulfilled$/);
  expect(selectToast(getState())).toBeNull();
  await app.rest();
  expect(onError).not.toHaveBeenCalled();
});

// The choices are public, private, public, and the private one is late. Should the server apply it
// last, the registry would stay private against the shopper's wish.
test('the newest choice wins, even if the server makes the one before it later', async () => {
  const sent: unknown[] = [];
  const choose = (privacy: RegistryPrivacy) =>
    dispatch(editRegistryDetails({ payload: { registryId: WEDDING, updates: { privacy } } }));
  await choose(RegistryPrivacy.PUBLIC);
  makeLate(sandbox(), '/v5/registry/*', 'PUT');
  await untilInDoubt(choose(RegistryPrivacy.PRIVATE));
  // Added after the private choice went in doubt, so that request isn't recorded.
  const interceptor = httpClient.interceptors.request.use((request) => {
    if (request.method === 'put') sent.push(request.data);
    return request;
  });
  await choose(RegistryPrivacy.PUBLIC);
  sandbox().clearTrouble();
  // Only one choice is made after the interceptor is added, so a second PUT is one that the app
  // sends by itself.
  await vi.waitFor(() => expect(sent.length).toBeGreaterThan(1));
  httpClient.interceptors.request.eject(interceptor);
  const wedding = registries(sandbox().world).get(WEDDING);
  await vi.waitFor(() => expect(wedding?.privacy).toBe(RegistryPrivacy.PUBLIC));
});

test('another attempt isn’t made for the next shopper', async () => {
  makeLate(sandbox(), '/v5/account/addresses', 'POST');
  await untilInDoubt(dispatch(addAddress(HOME)));
  const before = await bookSize();
  // Not awaited, because the shopper has to change while this attempt is still under way.
  dispatch(addAddress(HOME));
  changeShopper();
  await app.rest();
  expect(await bookSize()).toBe(before);
});
