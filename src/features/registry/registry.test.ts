/*
 * Runs the registry operations through an app's store against a sandbox server, then compares the
 * callbacks, the store's state and the sandbox's own registries. Each test starts with a new app
 * that is signed in as the same owner. Many tests first call `trouble`, which makes matching
 * requests go wrong in a chosen way. They then check that a change is made at most once and that
 * the shopper is told its true result, even if the response never arrived.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { AppAnalytics } from '@/core/reports/analytics';
import { getCart } from '@/features/cart/operations';
import { submitOrder } from '@/features/orders/placing/operations';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { daysAfter } from '../../../sandbox/days';
import { registries } from '../../../sandbox/registries/registries';
import { selectRegistryById, selectValidRegistryDetails } from './details/selectors';
import { selectGroupedRegistryItems } from './items/selectors';
import { getAccountRegistries, getRegistryById } from './loading';
import { RegistryItemModel } from './models';
import {
  addRegistryItem,
  createRegistry,
  deleteRegistry,
  deleteRegistryItem,
  editRegistryDetails,
  markRegistryItemAsPurchased,
  searchRegistries,
  updateRegistryItem,
} from './operations';
import {
  selectAccountRegistries,
  selectIsPendingMarkAsPurchased,
  selectIsRegistryOwner,
} from './selectors';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

const OWNER = 'riley.rowan@quorvel.example';
const WEDDING = 'rowan-wedding';
/**
 * This gives `rowan-wedding-1`, the id of a line in the wedding registry. The tests use it both on
 * the server and in the store.
 */
const TENT = `${WEDDING}-1`;

beforeEach(async () => {
  // Removes the session of the previous test before the new app is created.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn(OWNER);
  // From here on, the owner's registries are in the store. The test of a failed loading relies on
  // this, as it reads them without loading them first.
  await app.rest();
});

const state = () => app.store.getState();
/**
 * Reads the sandbox's data directly and not through the API, so it shows what really happened even
 * while requests fail. It is a function because the tests compare the data before and after a
 * change.
 */
const onServer = (id = WEDDING) => registries(sandbox().world).get(id);
/**
 * Includes the registries of every owner. The tests only compare the number before and after, so
 * the other owners' registries make no difference.
 */
const own = () => [...registries(sandbox().world).values()].filter(({ ownerId }) => ownerId);
/**
 * `find` returns the line itself and not a copy. One test below changes its quantities to play the
 * part of another person.
 */
const lineOnServer = (id: string) => onServer()?.lines.find((line) => line.id === id);
const tell = () => ({ onSuccess: vi.fn(), onError: vi.fn() });

/**
 * The link follows from the name, so two calls with the same name describe the same registry:
 * `cabin('Twice')` has the link `twice` both times.
 */
const cabin = (name: string) => ({
  registryType: 'Other' as const,
  name,
  email: OWNER,
  customLink: name.toLowerCase(),
  registryMessage: '',
  privacy: 'public' as const,
  eventDate: '2027-05-01T00:00:00.000Z',
  registrant: { firstName: 'Riley', lastName: 'Rowan', email: OWNER },
  textNotificationsEnabled: true,
});

test('creates a registry only once, after two taps or when the response is lost', async () => {
  const before = own().length;
  const first = tell();
  const second = tell();
  // Not awaited, so that the second tap comes while the first request is still running.
  const made = app.store.dispatch(createRegistry({ payload: cabin('Twice'), ...first }));
  app.store.dispatch(createRegistry({ payload: cabin('Twice'), ...second }));
  await made;
  await app.rest();
  expect(first.onSuccess).toHaveBeenCalledOnce();
  expect(second.onSuccess).not.toHaveBeenCalled();

  // The sandbox creates the registry, but the app never receives the response. The operation has
  // to find out by itself that it succeeded.
  sandbox().trouble({ path: '/v5/registry', method: 'POST', drop: 'answer' });
  const lost = tell();
  await app.store.dispatch(createRegistry({ payload: cabin('Lost'), ...lost }));
  await app.rest();
  expect(lost.onSuccess).toHaveBeenCalledOnce();
  // One registry for `Twice` and one for `Lost`, although four requests to create one are made in
  // this test up to its end or three up to here.
  expect(own()).toHaveLength(before + 2);
  expect(selectAccountRegistries(state()).map(({ name }) => name)).toEqual(
    expect.arrayContaining(['Twice', 'Lost']),
  );

  // After a failure, the shopper has seen the list and tries again. The registry is found.
  const again = tell();
  await app.store.dispatch(createRegistry({ payload: cabin('Lost'), ...again }));
  expect(again.onSuccess).toHaveBeenCalledOnce();
  expect(own()).toHaveLength(before + 2);
});

// Each row changes one field of a second request with the same name. In the first row, the link
// belongs to the wedding registry. In the second, it belongs to the cabin just created, which is
// public while the request asks for a private one. Neither existing registry may pass for the
// requested one.
test.each([
  ['with another link', { customLink: WEDDING }],
  ['that is public', { privacy: 'private' as const }],
])('doesn’t mistake a refused registry for one %s', async (_, words) => {
  await app.store.dispatch(createRegistry({ payload: cabin('Cabin') }));
  const refused = tell();
  const payload = { ...cabin('Cabin'), ...words };
  await app.store.dispatch(createRegistry({ payload, ...refused }));
  expect(refused.onSuccess).not.toHaveBeenCalled();
  expect(refused.onError).toHaveBeenCalledWith(expect.stringContaining('already taken'));
});

test('adds, changes and removes an item, and stores the registry from the response', async () => {
  const sku = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
  const payload = { registryId: WEDDING, productId: sku, quantity: 2 };
  await app.store.dispatch(getRegistryById(WEDDING));
  // The list of registries can't be loaded now. The new SKU in `accountRegistries` therefore has
  // to come from the response to the addition.
  sandbox().trouble({ path: '/v5/registry', method: 'GET', status: 500 });
  await app.store.dispatch(addRegistryItem({ payload }));
  await app.rest();
  const added = selectRegistryById(state(), WEDDING)?.items.at(-1);
  expect(added).toMatchObject({ sku, requestedQuantity: 2, remainingQuantity: 2 });
  expect(state().registry.accountRegistries[WEDDING]?.skus).toContain(sku);

  const line = { registryId: WEDDING, itemId: added?.id ?? '' };
  // The update is made, but its response is lost. The quantity of 2 is checked as well, because an
  // update of one field must leave the others alone.
  sandbox().trouble({ path: `/v5/registry/${WEDDING}/items`, method: 'PUT', drop: 'answer' });
  const changed = tell();
  await app.store.dispatch(
    updateRegistryItem({ payload: { ...line, updates: { isMostWanted: true } }, ...changed }),
  );
  expect(changed.onSuccess).toHaveBeenCalledOnce();
  expect(state().registry.registryItems[line.itemId]).toMatchObject({
    isMostWanted: true,
    requestedQuantity: 2,
  });

  const removed = tell();
  // Checks the list at the moment of the callback. `registryChange` awaits the reload before it
  // calls `onSuccess`, so a screen that reacts to the callback already sees the list without the
  // SKU.
  removed.onSuccess.mockImplementation(() =>
    expect(state().registry.accountRegistries[WEDDING]?.skus).not.toContain(sku),
  );
  await app.store.dispatch(deleteRegistryItem({ payload: line, ...removed }));
  expect(removed.onSuccess).toHaveBeenCalledOnce();
  expect(state().registry.registryItems).not.toHaveProperty(line.itemId);
});

test('adds more of an item only once when the response is lost', async () => {
  // The tent is already in the registry, so adding it raises the quantity of its line and creates
  // no new one.
  const { sku = '', requestedQuantity = 0 } = lineOnServer(TENT) ?? {};
  sandbox().trouble({ path: '/v5/registry/*/items', drop: 'answer' });
  const callbacks = tell();
  const payload = { registryId: WEDDING, productId: sku, quantity: 2 };
  await app.store.dispatch(addRegistryItem({ payload, ...callbacks }));
  expect(callbacks.onSuccess).toHaveBeenCalledOnce();
  // The first attempt added 2 before its response was lost. A reading then shows 2 more than
  // before, which leaves 2 - 2 = 0 to add. Sending the request again in full would give 4.
  expect(lineOnServer(TENT)?.requestedQuantity).toBe(requestedQuantity + 2);
});

// Each row has the trouble, the number of gifts that the server should have gained, and the
// callback to expect. An empty response proves nothing by itself: the gift was bought in the third
// row but not in the fourth. Only the registry's quantities can tell the two apart.
test.each([
  ['made but the response is lost', { drop: 'answer' }, 1, 'onSuccess'],
  ['not sent', { drop: 'request' }, 0, 'onError'],
  ['made but the response is empty', { empty: true }, 1, 'onSuccess'],
  ['not made and the response is empty', { status: 200, body: {} }, 0, 'onError'],
] as const)(
  'marks a gift as bought once, and reports the true result when the change is %s',
  async (_, trouble, more, told) => {
    await app.store.dispatch(getRegistryById(WEDDING));
    const before = lineOnServer(TENT)?.purchasedQuantity ?? 0;
    sandbox().trouble({ path: '/v5/registry/*/items/mark-as-purchased', ...trouble });
    const updates = { lineItemId: TENT, amountPurchased: 1, firstName: 'Ada', lastName: 'Aunt' };
    const callbacks = tell();
    await app.store.dispatch(
      markRegistryItemAsPurchased({ payload: { registryId: WEDDING, updates }, ...callbacks }),
    );
    expect(callbacks[told]).toHaveBeenCalledOnce();
    expect(lineOnServer(TENT)?.purchasedQuantity).toBe(before + more);
    // The store has to agree with the server after a failure too, when the quantity is unchanged.
    expect(state().registry.registryItems[TENT]?.purchasedQuantity).toBe(before + more);
  },
);

test('doesn’t mistake another person’s change for one that was lost', async () => {
  await app.store.dispatch(getRegistryById(WEDDING));
  const tent = lineOnServer(TENT);
  if (!tent) throw new Error('The tent is missing');
  // Someone else buys one tent and wishes for one more, and the store doesn't know it yet.
  // Measured against the stored registry, this gift would look like the shopper's own: 1 wanted, 1
  // added, 0 missing. That is why `registryChange` reads the registry before it sends an addition.
  tent.purchasedQuantity += 1;
  tent.requestedQuantity += 1;

  sandbox().trouble({ path: '/v5/registry/*/items/mark-as-purchased', drop: 'request' });
  const updates = { lineItemId: TENT, amountPurchased: 1, firstName: 'Ada', lastName: 'Aunt' };
  const marking = tell();
  await app.store.dispatch(
    markRegistryItemAsPurchased({ payload: { registryId: WEDDING, updates }, ...marking }),
  );
  expect(marking.onError).toHaveBeenCalledOnce();
  // A failed addition reloads the registry in the background. Only after that does the store show
  // the other person's gift.
  await app.rest();
  expect(state().registry.registryItems[TENT]?.purchasedQuantity).toBe(tent.purchasedQuantity);

  // The reload has brought the store up to date, so the server has to move ahead of it again
  // before the same check for wishes.
  tent.requestedQuantity += 1;
  sandbox().trouble({ path: '/v5/registry/*/items', method: 'POST', drop: 'request' });
  const adding = tell();
  const payload = { registryId: WEDDING, productId: tent.sku, quantity: 1 };
  await app.store.dispatch(addRegistryItem({ payload, ...adding }));
  expect(adding.onError).toHaveBeenCalledOnce();
});

test('marks several gifts as bought at the same time, each one once', async () => {
  await app.store.dispatch(getRegistryById(WEDDING));
  const lines = [TENT, `${WEDDING}-3`];
  const bought = () => lines.map((id) => lineOnServer(id)?.purchasedQuantity);
  const before = bought();
  const mark = (lineItemId: string) => {
    const updates = { lineItemId, amountPurchased: 1, firstName: 'Ada', lastName: 'Aunt' };
    return app.store.dispatch(
      markRegistryItemAsPurchased({ payload: { registryId: WEDDING, updates } }),
    );
  };
  // Both start without waiting for each other. They are for different lines of one registry.
  const [first, second] = lines.map(mark);
  // Repeats the gift that is already being marked. It must be skipped, or the tent would be
  // counted twice.
  await mark(TENT);
  await first;
  // The pending state is kept for each line: the tent is done while the other gift is still
  // running.
  expect(lines.map((id) => selectIsPendingMarkAsPurchased(state(), id))).toEqual([false, true]);
  await second;
  expect(bought()).toEqual(before.map((count = 0) => count + 1));
});

// Each row names the lost part, the callback to expect and the privacy that the server and the
// store should both end up with. If the answer is lost, the edit was made. If the request is lost,
// it wasn't.
test.each([
  ['answer', 'onSuccess', 'private'],
  ['request', 'onError', 'public'],
] as const)(
  'reports the true result when the %s of an edit is lost',
  async (drop, told, privacy) => {
    await app.store.dispatch(getRegistryById(WEDDING));
    const now = { registryId: WEDDING, updates: { privacy: 'public' as const } };
    // Makes the registry public first, so that the edit to private is a real change and the two
    // rows have different results.
    await app.store.dispatch(editRegistryDetails({ payload: now }));
    sandbox().trouble({ path: `/v5/registry/${WEDDING}`, method: 'PUT', drop });
    const callbacks = tell();
    // Besides the privacy, this has a destination with only a state, an empty message and a date
    // without a time. The edit must still be recognized in the registry that is read after the
    // lost answer.
    const updates = {
      privacy: 'private' as const,
      customLink: WEDDING,
      destination: { state: 'WI' },
      registryMessage: '',
      eventDate: '2027-06-14',
    };
    await app.store.dispatch(
      editRegistryDetails({ payload: { registryId: WEDDING, updates }, ...callbacks }),
    );
    expect(callbacks[told]).toHaveBeenCalledOnce();
    expect(onServer()?.privacy).toBe(privacy);
    expect(selectRegistryById(state(), WEDDING)?.privacy).toBe(privacy);
  },
);

test('treats an edit that changes nothing as successful, but sends no event', async () => {
  await app.store.dispatch(getRegistryById(WEDDING));
  // Starts after the registry has loaded, so that only events of the edit can count.
  const events = vi.spyOn(AppAnalytics, 'logEvent');
  // Status 304 means that nothing was modified. As the store already holds the registry,
  // `registryChange` skips the event and the reload but still calls `onSuccess`.
  sandbox().trouble({ path: `/v5/registry/${WEDDING}`, method: 'PUT', status: 304 });
  const callbacks = tell();
  const payload = { registryId: WEDDING, updates: { privacy: 'public' as const } };
  await app.store.dispatch(editRegistryDetails({ payload, ...callbacks }));
  expect(callbacks.onSuccess).toHaveBeenCalledOnce();
  expect(events).not.toHaveBeenCalled();
  // The stored registry must survive a response that brings no new one.
  expect(selectRegistryById(state(), WEDDING)?.name).toBe('Riley and Jules');
  events.mockRestore();
});

test('treats deleting a registry that no longer exists as successful', async () => {
  // Deletes the registry behind the app's back, as another phone could. The store still lists it
  // when the shopper deletes it.
  registries(sandbox().world).delete('rowan-cabin');
  const callbacks = tell();
  await app.store.dispatch(deleteRegistry({ payload: 'rowan-cabin', ...callbacks }));
  await app.rest();
  expect(callbacks.onSuccess).toHaveBeenCalledOnce();
  expect(selectIsRegistryOwner(state(), 'rowan-cabin')).toBe(false);

  // The same for an addition. It can't succeed, but the reload that follows it removes the
  // registry from the shopper's own.
  registries(sandbox().world).delete('rowan-baby');
  const payload = { registryId: 'rowan-baby', productId: 'any', quantity: 1 };
  await app.store.dispatch(addRegistryItem({ payload }));
  await app.rest();
  expect(selectIsRegistryOwner(state(), 'rowan-baby')).toBe(false);
});

test('keeps the stored registries when loading fails, and stores the reason', async () => {
  const held = selectAccountRegistries(state());
  sandbox().trouble({ path: '/v5/registry', method: 'GET', status: 500 });
  await app.store.dispatch(getAccountRegistries());
  // Without this, the next check would prove little, as an empty list could pass it too.
  expect(held.length).toBeGreaterThan(0);
  // `toBe` asks for the same array and not just an equal one, so a failed loading must leave the
  // selected list untouched.
  expect(selectAccountRegistries(state())).toBe(held);
  expect(state().registry.error.getAccountRegistries).toBeTruthy();
});

test('updates a registry’s page after an order for it', async () => {
  const customerId = AuthService.customerId ?? '';
  const { cartId } = fillReadyCart(sandbox().world, customerId);
  const sku = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent').id;
  // The `registryId` on the cart line makes it a gift. It is what `reloadRegistriesOf` later
  // compares with the open registries.
  addProduct(sandbox().world, customerId, { sku, quantity: 1, registryId: 'registry-hart' });
  // The registry has to be in the store before the order, because only open registries are
  // reloaded.
  await app.store.dispatch(getRegistryById('registry-hart'));
  await app.store.dispatch(getCart());
  const needed = () => state().registry.registryItems['registry-hart-1']?.remainingQuantity;
  // One is needed and one is in the cart, so the order has to bring this to 0.
  expect(needed()).toBe(1);
  const payload = {
    cartId,
    paymentData: { paymentMethod: { type: 'googlepay' } },
    paymentType: 'googlepay',
    emailOptIn: false,
    employeePurchaseAgreement: false,
    showedProp65Warning: false,
    sessionId: btoa(`app${cartId}`),
  };
  await app.store.dispatch(submitOrder({ payload }));
  await app.rest();
  expect(needed()).toBe(0);
});

test('lets a guest search registries by name, page by page, and hides the last shopper’s registries', async () => {
  await app.store.dispatch(authLogoutCustomer());
  await app.rest();
  expect(selectAccountRegistries(state())).toEqual([]);
  // The unusual capitals show that the search ignores case.
  const names = { firstName: 'sam', lastName: 'SMITH', limit: 20 };
  await app.store.dispatch(searchRegistries({ payload: { ...names, offset: 0 } }));
  // There are 21 matches and a page holds 20, so one is left for the second page.
  expect(state().registry.searchMetadata).toMatchObject({ total: 21, hasMore: true });
  await app.store.dispatch(searchRegistries({ payload: { ...names, offset: 20 } }));
  // The second page is added to the first: 20 + 1 = 21. Replacing the first page would leave 1.
  expect(state().registry.searchResultIds).toHaveLength(21);
  expect(state().registry.searchMetadata?.hasMore).toBe(false);

  // A guest may open the registry but gets neither the registrant's email nor the shipping
  // address.
  await app.store.dispatch(getRegistryById(WEDDING));
  const { registrant, shippingAddress } = selectRegistryById(state(), WEDDING) ?? {};
  expect(registrant).toMatchObject({ firstName: 'Riley', email: '' });
  expect(shippingAddress).toBeNull();
});

test('updates the number of days until an event on the next day', async () => {
  await app.store.dispatch(getRegistryById('registry-hart'));
  const days = () => selectValidRegistryDetails(state(), 'registry-hart').daysUntilEvent?.days;
  const today = days();
  // Only `Date` is replaced. Real timers keep running, so requests and waits can still finish.
  vi.useFakeTimers({ toFake: ['Date'], now: daysAfter(new Date(), 1) });
  await app.store.dispatch(getAccountRegistries());
  // If the number of days were missing, `Number(undefined)` would be `NaN` and the check would
  // fail.
  expect(days()).toBe(Number(today) - 1);
  vi.useRealTimers();
});

test('shows a heading for each category, with uncategorized items first', async () => {
  await app.store.dispatch(getRegistryById(WEDDING));
  const groups = selectGroupedRegistryItems(state(), {
    registryId: WEDDING,
    sortValue: 'category',
  });
  // Headings and items share one flat list. An item gives an empty array here, which `flatMap`
  // drops, so only the headings remain.
  const headings = groups.flatMap((one) => (one.type === 'category' ? one.category : []));
  expect(headings[0]).toBe('Uncategorized');
  expect(new Set(headings).size).toBe(headings.length);
  // Each line appears exactly once beside the headings. With 3 headings and 5 lines, for example,
  // the list has 8 entries.
  expect(groups).toHaveLength(headings.length + (onServer()?.lines.length ?? 0));
});

// The first answer says nothing about availability, and the second leaves out the stock.
test.each([{}, { availability: { isComingSoon: false } }])(
  'an item counts as available unless the service says that it is out of stock: %j',
  (answer) => expect(RegistryItemModel(answer).availability.isInStock).toBe(true),
);
