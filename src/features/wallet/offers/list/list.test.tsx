/*
 * Tests the offers screen as the customer sees it, against a sandbox in place of the real
 * services. `open` creates the app and signs in, and the `draw` it returns renders the screen, so
 * a test can cause trouble before either step. Checks read the text of the whole page.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { AccountStackScreens, CartStackScreens, RootStackScreens } from '@/core/routes';
import { OfferAnswer } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { AccountOffersModel } from '../models';
import { activateAccountOffer, getAccountOffers, getOffersData } from '../operations';
import { AccountOffersScreen } from './AccountOffersScreen';
import { OfferListCard } from './OfferListCard';

const sandbox = testSandbox();
const Other = () => null;
const SCREENS = {
  [AccountStackScreens.OFFERS]: AccountOffersScreen,
  [RootStackScreens.AUTHORIZE]: Other,
};
const TITLE = '$10 off your next trip';
const FAILURE = 'There was an issue getting your offers';
const shown = () => document.body.textContent;

// Removes the stored session, so no test starts signed in as the customer of the one before.
beforeEach(() => AuthService.deleteAuth());

/**
 * Without an email the visitor stays a guest. Waiting for `rest` lets loading finish first, so
 * tests can check the page right after `draw`.
 */
async function open(email?: string) {
  const app = testApp();
  await authenticateUser();
  if (email) await signIn(email);
  await app.rest();
  return { ...app, draw: () => drawScreens(app.store, SCREENS) };
}

const KEYS = Array.from({ length: 100 }, (_, at) => `offer-${at}`);

test('renders only the offer that has changed in a list of a hundred', async () => {
  const drawn: string[] = [];
  // A profiler around each card records its key whenever that card renders.
  const rows = KEYS.map((key) => (
    <Profiler id={key} key={key} onRender={(id) => drawn.push(id)}>
      <OfferListCard offerKey={key} />
    </Profiler>
  ));
  // Builds new objects on each call, so a second load has equal values but different identities.
  const load = () => {
    const offers = KEYS.map((key) => AccountOffersModel({ key }));
    const responses = KEYS.map((deliveryKey) =>
      OfferAnswer({ content: { _meta: { deliveryKey } } }),
    );
    return [
      getAccountOffers.fulfilled(offers, '', undefined, {}),
      getOffersContent.fulfilled({ responses }, '', { payload: KEYS }, {}),
    ];
  };
  const { store } = await drawFor({}, rows, async ({ dispatch }) => load().forEach(dispatch));
  expect(new Set(drawn).size).toBe(KEYS.length);

  // Emptied in place, because the profilers keep pushing to this same array.
  drawn.length = 0;
  act(() => load().forEach(store.dispatch));
  // A reload with equal data must not redraw a single card, even though its objects are new.
  expect(drawn).toEqual([]);

  const active = AccountOffersModel({ key: 'offer-50', status: 'Active' });
  act(() => {
    store.dispatch(activateAccountOffer.fulfilled(active, '', 'offer-50', {}));
  });
  // Compared as sets, since a card may render more than once for one change.
  expect(new Set(drawn)).toEqual(new Set(['offer-50']));
});

test('asks a guest to sign in once, and then offers it in place of the list', async () => {
  const { draw } = await open();
  draw();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: RootStackScreens.AUTHORIZE,
    params: { params: { screenHeader: 'Please sign in to view your offers.' } },
  });
  // Going back must not trigger a second redirect to the sign-in page.
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(AccountStackScreens.OFFERS);
  expect(shown()).toContain('Please sign in to your MyQUORVEL account');
  fireEvent.click(screen.getByRole('button', { name: 'Sign In' }));
  expect(navigation.getCurrentRoute()?.name).toBe(RootStackScreens.AUTHORIZE);
});

test('"Back" leads from the offers to the page in the cart that opened them', async () => {
  const { store } = await open(CUSTOMERS.new);
  const { CAMPAIGN, OFFERS } = CartStackScreens;
  // The campaign page comes first and is where navigation starts, so "Back" has a page to return
  // to.
  drawScreens(store, { [CAMPAIGN]: Other, [OFFERS]: AccountOffersScreen });
  act(() => navigation.navigate(OFFERS));
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.getCurrentRoute()?.name).toBe(CAMPAIGN);
});

test('tells employees that they have no offers', async () => {
  const { draw } = await open(CUSTOMERS.employee);
  draw();
  expect(shown()).toContain('Employees are not\neligible for offers.');
});

test('can reload offers that failed to load, including their content', async () => {
  // Fails the first request only, so the retry succeeds without clearing the trouble.
  sandbox().trouble({ path: '/v5/offers', status: 500 });
  const { draw, rest } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).toContain(FAILURE);
  fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
  await act(rest);
  expect(shown()).toContain(TITLE);
});

test('shows an error when only the content of the offers fails to load', async () => {
  // Repeated nine times, so that further attempts fail too until the trouble is cleared.
  sandbox().trouble({ path: '/*/content/fetch', status: 500, times: 9 });
  const { draw, rest } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).toContain(FAILURE);
  sandbox().clearTrouble();
  fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
  await act(rest);
  expect(shown()).not.toContain(FAILURE);
  expect(shown()).toContain(TITLE);
});

test('shows no error when an offer has no content', async () => {
  // The first request for content returns nothing.
  sandbox().trouble({ path: '/*/content/fetch', status: 200, body: { responses: [{}] } });
  const { draw } = await open(CUSTOMERS.new);
  draw();
  // The status proves that the card is there although its title and text are missing.
  expect(shown()).toContain('Available');
  expect(shown()).not.toContain(FAILURE);
});

test('never shows offers without their content after the customer has signed in again', async () => {
  const { draw, rest, store } = await open(CUSTOMERS.new);
  // Signing out keeps the account's offers in the store but drops their content, which is the
  // state that could show bare cards.
  await store.dispatch(authLogoutCustomer());
  await rest();
  // Holds back both responses, so the page can be checked while they are pending.
  for (const path of ['/v5/offers', '/*/content/fetch']) sandbox().trouble({ path, late: 60_000 });
  await signIn(CUSTOMERS.new);
  draw();
  // Only the header's title is there: no bare cards and no notice about missing offers.
  expect(shown()).toBe('Offers');
  const seen: unknown[] = [];
  // Records the text after each batch of changes, to catch a state that is visible only briefly
  // between the two responses.
  const watcher = new MutationObserver(() => seen.push(shown()));
  watcher.observe(document.body, { childList: true, subtree: true });
  sandbox().clearTrouble();
  await act(rest);
  watcher.disconnect();
  expect(shown()).toContain(TITLE);
  // Each recorded text must be the bare header or include the offer's title.
  expect(seen.filter((text) => text !== 'Offers' && !String(text).includes(TITLE))).toEqual([]);
});

test.each(['/v5/offers', '/*/content/fetch'])(
  'keeps showing stored offers when %s fails',
  async (path) => {
    const { draw, rest, store } = await open(CUSTOMERS.new);
    draw();
    // Set after the first load, so there are stored offers for the failed reload to keep.
    sandbox().trouble({ path, status: 500, times: 9 });
    store.dispatch(getOffersData());
    await act(rest);
    expect(shown()).toContain(FAILURE);
    expect(shown()).toContain(TITLE);
  },
);

// The number in the heading counts the expired offers, so the button can be found before any of
// them is drawn.
test('hides expired offers below the others until they are opened', async () => {
  const { draw } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).not.toContain('Summer on the Water');
  fireEvent.click(screen.getByRole('button', { name: 'Expired Offers (1)' }));
  expect(shown()).toContain('15% off Summer on the Water');
});
