import { act, fireEvent, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { AccountStackScreens, RootStackScreens } from '@/core/routes';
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
const shown = () => document.body.textContent;

beforeEach(() => AuthService.deleteAuth());

async function open(email?: string) {
  const app = testApp();
  await authenticateUser();
  if (email) await signIn(email);
  await app.rest();
  return { ...app, draw: () => drawScreens(app.store, SCREENS) };
}

const KEYS = Array.from({ length: 100 }, (_, at) => `offer-${at}`);

test('of a hundred offers only one that has changed is drawn again', async () => {
  const drawn: string[] = [];
  const rows = KEYS.map((key) => (
    <Profiler id={key} key={key} onRender={(id) => drawn.push(id)}>
      <OfferListCard offerKey={key} />
    </Profiler>
  ));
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

  drawn.length = 0;
  act(() => load().forEach(store.dispatch));
  expect(drawn).toEqual([]);

  const active = AccountOffersModel({ key: 'offer-50', status: 'Active' });
  act(() => {
    store.dispatch(activateAccountOffer.fulfilled(active, '', 'offer-50', {}));
  });
  expect(new Set(drawn)).toEqual(new Set(['offer-50']));
});

test('a guest is asked to sign in once, and then reads why there is nothing', async () => {
  const { draw } = await open();
  draw();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: RootStackScreens.AUTHORIZE,
    params: { params: { screenHeader: 'Please sign in to view your offers.' } },
  });
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(AccountStackScreens.OFFERS);
  expect(shown()).toContain('Please sign in to your MyQUORVEL account');
});

test('an employee reads that there are no offers', async () => {
  const { draw } = await open(CUSTOMERS.employee);
  draw();
  expect(shown()).toContain('Employees are not\neligible for offers.');
});

test('who could not load the offers tries again, and gets their content too', async () => {
  sandbox().trouble({ path: '/v5/offers', status: 500 });
  const { draw, rest } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).toContain('There was an issue getting your offers');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
  await act(rest);
  expect(shown()).toContain('$10 off your next trip');
});

test('offers without their content are no more than half of the story', async () => {
  sandbox().trouble({ path: '/*/content/fetch', status: 500, times: 9 });
  const { draw, rest } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).toContain('There was an issue getting your offers');
  sandbox().clearTrouble();
  fireEvent.click(screen.getByRole('button', { name: 'Try Again?' }));
  await act(rest);
  expect(shown()).not.toContain('There was an issue getting your offers');
  expect(shown()).toContain('$10 off your next trip');
});

test('without a connection the offers that are known stay in sight', async () => {
  const { draw, rest, store } = await open(CUSTOMERS.new);
  draw();
  sandbox().trouble({ path: '/v5/offers', status: 500 });
  store.dispatch(getOffersData());
  await act(rest);
  expect(shown()).toContain('There was an issue getting your offers');
  expect(shown()).toContain('$10 off your next trip');
});

test('expired offers wait below the others until they are asked for', async () => {
  const { draw } = await open(CUSTOMERS.new);
  draw();
  expect(shown()).not.toContain('Summer on the Water');
  fireEvent.click(screen.getByRole('button', { name: 'Expired Offers (1)' }));
  expect(shown()).toContain('15% off Summer on the Water');
});
