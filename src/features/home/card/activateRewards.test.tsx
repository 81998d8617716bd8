/*
 * Checks when the offer of digital rewards appears and what an answer to it changes. Most of the
 * tests store a first-seen date, draw the component for a customer and look for the "Yes" button.
 * The date has to be stored before the drawing, because the hook reads it when the page gets the
 * focus. Storage outlives a drawing, so it is cleared before each test.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AccountModel, EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { ExploreStackScreens } from '@/core/routes';
import { recordSessionAuth } from '@/features/wallet/session/slice';
import { WalletContextProvider } from '@/features/wallet/session/WalletContextProvider';
import { KeyValueStore } from '@/platform/keyValueStore';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { type Account, accounts } from '../../../../sandbox/accounts';
import { ExploreActivateRewards } from './ExploreActivateRewards';

/**
 * Spelled out here, so a changed key in the app makes these tests fail: the hook would no longer
 * find the date they store.
 */
const FIRST_SEEN = 'hasPhysicalRewardsKnownDate';
const MAY_ASK = 'showExploreActivateRewardsPrompt';
/**
 * Meets both account conditions of the offer. Tests override one field to show that it alone hides
 * the offer.
 */
const BY_MAIL = { hasLinkedAccount: true, eGiftCardRewardsEnabled: false };

const sandbox = testSandbox();

beforeEach(async () => {
  await KeyValueStore.clear();
});

/** Development builds count minutes instead of days. */
const firstSeen = (days: number) =>
  KeyValueStore.setItem(FIRST_SEEN, new Date(Date.now() - days * 60_000).toISOString());
const isAsked = () => screen.queryByText('Yes, I want digital rewards') !== null;

test('the first visit stores the date, and never asks customers who already have digital rewards', async () => {
  const { store } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Customer' }));
  drawScreens(store, { Home: ExploreActivateRewards });
  // The page usually opens before the account has loaded.
  await act(() => KeyValueStore.getAllKeys());
  // Loading the account changes `lacksAccount`, which runs the focus effect again on the open
  // page. That run finds no date and stores one.
  act(() => {
    const account = AccountModel({ ...BY_MAIL, eGiftCardRewardsEnabled: true });
    store.dispatch(getAccountInfo.fulfilled(account, '', undefined, {}));
  });
  // The hook doesn't wait for its write, hence the polling. The pattern wants a UTC offset such as
  // +02:00 after the seconds, not a Z.
  await expect.poll(() => KeyValueStore.getItem(FIRST_SEEN)).toMatch(/T\d\d:\d\d:\d\d[+-]/);
  expect(await KeyValueStore.getItem(MAY_ASK)).toBe('false');
});

// The wait must be exceeded, not just reached: 31 > 30 asks, 30 > 30 doesn't. The last two rows
// are past the wait and fail on the account instead.
test.each([
  ['on the 31st day', true, 31, BY_MAIL],
  ['on the 30th day', false, 30, BY_MAIL],
  ['without a linked card', false, 31, { ...BY_MAIL, hasLinkedAccount: false }],
  ['with digital rewards', false, 31, { ...BY_MAIL, eGiftCardRewardsEnabled: true }],
])('%s, the shopper is asked: %s', async (_, asked, days, customer) => {
  await firstSeen(days);
  await drawFor(customer, <ExploreActivateRewards />);
  expect(isAsked()).toBe(asked);
});

test('offers digital rewards only while the wallet is unlocked', async () => {
  await firstSeen(31);
  const { store } = await drawFor(
    { ...BY_MAIL, enhancedSecurityStatus: EnhancedSecurity.ON },
    <WalletContextProvider>
      <ExploreActivateRewards />
    </WalletContextProvider>,
  );
  expect(isAsked()).toBe(false);
  // The current time unlocks the wallet and null locks it again, so the offer has to follow in
  // both directions without a new visit to the page.
  for (const time of [Date.now(), null]) {
    act(() => {
      store.dispatch(recordSessionAuth(time));
    });
    expect(isAsked()).toBe(time !== null);
  }
});

/**
 * Taken out of the component while it renders, so that the test can leave the page and come back.
 */
let navigation: NavigationProp<ParamListBase>;
const Home = () => {
  navigation = useNavigation<NavigationProp<ParamListBase>>();
  return <ExploreActivateRewards />;
};

test('starts the waiting time again for the next shopper', async () => {
  await firstSeen(31);
  // The wait is over for this customer, but digital rewards hide the offer. Leaving the page must
  // reset that result, or the next shopper, who gets rewards by mail, would see the offer at once.
  const { store } = await drawFor({ ...BY_MAIL, eGiftCardRewardsEnabled: true }, <Home />);
  act(() => navigation.navigate(ExploreStackScreens.PRODUCT));
  // Without a date, the return to the page counts as a first visit: it stores a new date and
  // doesn't ask.
  await KeyValueStore.removeItem(FIRST_SEEN);
  act(() => {
    store.dispatch(getAccountInfo.fulfilled(AccountModel(BY_MAIL), '', undefined, {}));
  });
  act(() => navigation.goBack());
  await expect.poll(() => KeyValueStore.getItem(FIRST_SEEN)).not.toBeNull();
  expect(isAsked()).toBe(false);
});

const PREFERENCES = '/v5/quorvel-cards/rewards/giftcards/preferences';

/**
 * What is left after the tap: the bank's record, whether the offer is still shown, the stored
 * answer (null if nothing was stored) and the message of the first toast, if there is one.
 */
interface Outcome {
  isDigital: boolean;
  isOpen: boolean;
  mayAsk: string | null;
  toast?: string;
}

test.each<[string, object | undefined, Outcome]>([
  ['agrees', undefined, { isDigital: true, isOpen: false, mayAsk: 'false' }],
  [
    'only confirms the request',
    { status: 'SUCCESS' },
    { isDigital: true, isOpen: false, mayAsk: 'false' },
  ],
  [
    'refuses',
    { status: 'FAILURE', reasonDescription: 'Your card is new.' },
    { isDigital: false, isOpen: false, mayAsk: null, toast: 'Your card is new.' },
  ],
  ['sends another status', { status: 'LATER' }, { isDigital: false, isOpen: true, mayAsk: null }],
])('when the shopper wants digital rewards and the bank %s', async (_, body, expected) => {
  // The bank's record must start without digital rewards. Otherwise `isDigital: true` would pass
  // even if the tap changed nothing.
  const { record } = accounts(sandbox().world).get('casey.cardwell') as Account;
  record.eGiftCardRewardsEnabled = false;
  if (body) sandbox().trouble({ path: PREFERENCES, status: 200, body });
  await firstSeen(31);
  const { store, rest } = await drawFor(BY_MAIL, <ExploreActivateRewards />, () => signIn());
  fireEvent.click(screen.getByRole('button', { name: 'Yes, I want digital rewards' }));
  await act(rest);
  await expect.poll(isAsked).toBe(expected.isOpen);
  expect(record.eGiftCardRewardsEnabled).toBe(expected.isDigital);
  expect(await KeyValueStore.getItem(MAY_ASK)).toBe(expected.mayAsk);
  expect(store.getState().toasts.toasts[0]?.message).toBe(expected.toast);
});

test('doesn’t ask again after the shopper has declined', async () => {
  await firstSeen(31);
  await drawFor(BY_MAIL, <ExploreActivateRewards />);
  fireEvent.click(screen.getByRole('button', { name: 'No, I prefer my mail' }));
  await expect.poll(isAsked).toBe(false);
  // Removes the first drawing but keeps the storage. The date is still old enough and the customer
  // still gets mail, so the stored answer is what keeps the offer away.
  cleanup();
  await drawFor(BY_MAIL, <ExploreActivateRewards />);
  expect(isAsked()).toBe(false);
});
