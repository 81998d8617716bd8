/*
 * Drives the navigation as a shopper would, by pressing tabs, buttons and the back key and by
 * opening links, while sessions, accounts and carts are put straight into the store. `start` draws
 * the whole `RootStack`, and those tests read the current page from the store through `shown`.
 * Tests of a single stack draw it with `drawScreens` or in a container of their own, and ask
 * `navigation` instead. `app` is new for each test, and the helpers use whichever one is current.
 * The lazy screens are fetched once before all tests, so that pages can be drawn without waiting
 * for them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { AccountModel, EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { authDeleteCustomer } from '@/api/auth/operations';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import {
  AccountStackScreens,
  AuthStackScreens,
  BottomTabs,
  DeveloperScreens,
  ProductQuestionsStackScreens,
  RegistryStackScreens,
  VisaPaymentStackScreens,
  VisaSupportStackScreens,
  WalletEditAutoPayScreens,
  WalletEditPaymentScreens,
  WalletModalStackScreens,
  WalletStackScreens,
} from '@/core/routes';
import { shopperForgotten } from '@/core/store/shopper';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import {
  getCardAccountDetails,
  getCardAccountsForCustomer,
} from '@/features/card/accounts/operations';
import { CartModel } from '@/features/cart/models';
import { setSelectedStoreId } from '@/features/stores/operations';
import { recordSessionAuth } from '@/features/wallet/session/slice';
import { WalletContextProvider } from '@/features/wallet/session/WalletContextProvider';
import { KeyValueStore } from '@/platform/keyValueStore';
import { Linking } from '@/platform/linking';
import { testApp } from '@/testing/app';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import type { OnboardingStatus } from '../startup/useOnboardingComplete';
import { AccountStack } from './AccountStack';
import { fetchScreens } from './lazyScreen';
import { ProductQuestionsStack } from './ProductQuestionsStack';
import { RegistryStack } from './RegistryStack';
import { RootStack } from './RootStack';
import { TabsStack } from './TabsStack';
import { VisaPaymentStack } from './VisaPaymentStack';
import { VisaSupportStack } from './VisaSupportStack';
import { WalletEditAutoPayStack, WalletEditPaymentStack } from './WalletEditStacks';
import { WalletModalStack } from './WalletModalStack';
import { WalletStack } from './WalletStack';

/**
 * `SafeAreaProvider` draws its children only once it knows the insets. The test DOM has no layout
 * to measure, so they are given here.
 */
const PHONE = {
  frame: { x: 0, y: 0, width: 412, height: 892 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
let app: ReturnType<typeof testApp>;

// Not in a hook, because this can take longer than a hook may on a busy machine.
await fetchScreens();

beforeEach(() => {
  // The reports are global, so those of an earlier test would otherwise be counted too.
  globalThis.__reports = [];
  app = testApp();
});

const start = (onboardingStatus: OnboardingStatus = 'complete') =>
  render(
    <SafeAreaProvider initialMetrics={PHONE}>
      <Provider store={app.store}>
        <RootStack onboardingStatus={onboardingStatus} />
      </Provider>
    </SafeAreaProvider>,
  );

const tabs = () => screen.getAllByRole('tab').map((tab) => tab.getAttribute('aria-label'));
/**
 * Matches the beginning of the name only, because the cart's tab can have a number after its
 * label.
 */
const openTab = (name: string) =>
  fireEvent.click(screen.getByRole('tab', { name: new RegExp(`^${name}`) }));
/**
 * `start` doesn't hand `navigation` to the root stack, so the page's name comes from the store,
 * where the app records it.
 */
const shown = () => app.store.getState().screen.screen;

/**
 * Changes the session in the store without a request. Going from "Customer" to "Guest" is what the
 * app sees when a session ends.
 */
const become = (userType: string) =>
  act(() => app.store.dispatch(updateAuth({ accessToken: 'token', userType })));

test('shows the tabs that remote settings allow, and reports each press', () => {
  start();
  expect(tabs()).toEqual(['Discover', 'Saved', 'Cart', 'Wallet', 'Account']);
  openTab('Account');
  openTab('Discover');
  // `screen_name` is the page on which the tab was pressed, not the one that it opens. So the
  // press on "Account" is reported with "Explore Landing".
  const pressed = globalThis.__reports?.filter(({ details }) => details[0] === 'tab_press');
  expect(pressed?.map(({ details }) => details[1])).toEqual([
    { event: 'tab_press', tab_name: 'Account', screen_name: 'Explore Landing' },
    { event: 'tab_press', tab_name: 'Discover', screen_name: 'Account' },
  ]);
  // The setting changes while the tabs are on screen, so the tab has to disappear without a
  // restart.
  act(() => {
    app.store.dispatch(setConfig({ ...RemoteConfigDefaults, savedTabEnabled: false }));
  });
  expect(tabs()).toEqual(['Discover', 'Cart', 'Wallet', 'Account']);
});

test.each([
  ['development', 6],
  ['production', 0],
])('a %s build has %i screens for developers', (build, count) => {
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', build);
  drawScreens(app.store, { Tab: AccountStack });
  // All developer screens share one button, so 6 screens give 1 button and 0 screens give none.
  expect(screen.queryAllByLabelText('Open developer screen')).toHaveLength(Math.min(count, 1));
  const { routeNames = [] } = navigation.getRootState()?.routes[0]?.state ?? {};
  // Proves that the names were found at all. With the empty default, the production case would
  // count 0 and pass for the wrong reason.
  expect(routeNames).toContain(AccountStackScreens.ACCOUNT);
  const forDevelopers: string[] = Object.values(DeveloperScreens);
  expect(routeNames.filter((name) => forDevelopers.includes(name))).toHaveLength(count);
  vi.unstubAllEnvs();
});

test('the cart tab shows the number of lines, not of pieces', () => {
  start();
  // Each line has 5 pieces, so 120 lines are 600 pieces and a badge that counted pieces would
  // show. Everything but the digits is removed from the tab's text, which leaves an empty string
  // for an empty cart.
  const cartWith = (count: number) => {
    const items = Array.from({ length: count }, (_, line) => ({ itemId: `${line}`, quantity: 5 }));
    const payload = CartModel({ cartId: 'c1', items });
    act(() => {
      app.store.dispatch({ type: 'getCart/fulfilled', payload, meta: {} });
    });
    return screen.getByRole('tab', { name: /^Cart/ }).textContent?.replace(/\D/g, '');
  };
  expect(cartWith(0)).toBe('');
  // The icon is drawn twice, to fade between its colors.
  expect(cartWith(120)).toBe('120120');
});

test('opens a link above the current page, so that the back key returns to that page', async () => {
  start();
  openTab('Wallet');
  await act(() => Linking.open('quorvel://login'));
  expect(shown()).toBe('Sign In');
  fireEvent.keyUp(window, { key: 'Escape' });
  expect(shown()).toBe('Wallet Landing Screen');
  // No page matches this link, so the shopper stays where they are.
  await act(() => Linking.open('quorvel://nowhere/../else'));
  expect(shown()).toBe('Wallet Landing Screen');
});

// Two links to different things open two pages of the same name, while the same link twice opens
// only one. That is why "p/1" and "p/2" need one more press to get back than "p/1" and "p/1". The
// last name of each row is the page below the links, which is "Account" for orders.
test.each([
  [
    ['p/1', 'p/2'],
    ['Product', 'Product', 'Explore Landing'],
  ],
  [
    ['p/1', 'p/1'],
    ['Product', 'Explore Landing'],
  ],
  [
    ['screen/lake', 'screen/hills'],
    ['Explore Campaign', 'Explore Campaign', 'Explore Landing'],
  ],
  [
    ['plp/brand=A', 'plp/brand=A'],
    ['Product List', 'Product List', 'Explore Landing'],
  ],
  [
    ['orderStatus/1', 'orderStatus/2'],
    ['Order Status', 'Order Status', 'Account'],
  ],
])('after the links %j, the back key leads through %j', async (links, wayBack) => {
  start();
  for (const link of links) await act(() => Linking.open(`quorvel://${link}`));
  // The name is read before each press, so the list begins with the page of the last link. For
  // "p/1" and "p/2" it reads "Product", goes back, reads "Product", goes back and reads "Explore
  // Landing".
  const seen = wayBack.map(() => {
    const name = shown();
    fireEvent.keyUp(window, { key: 'Escape' });
    return name;
  });
  expect(seen).toEqual(wayBack);
});

test('opens links as soon as onboarding is complete', async () => {
  app.store.dispatch(setSelectedStoreId('101'));
  start('incomplete');
  // During onboarding the link changes nothing on screen. The same link opens the cart after
  // "Skip".
  await act(() => Linking.open('quorvel://cart'));
  expect(shown()).toBe('Onboarding Landing');
  fireEvent.click(screen.getByText('Skip'));
  await act(() => Linking.open('quorvel://cart'));
  expect(shown()).toBe('Cart');
});

const chooseStore = () => act(() => app.store.dispatch(setSelectedStoreId('101')));
const pressBack = () => fireEvent.keyUp(window, { key: 'Escape' });

test.each([true, false])(
  'the back key doesn’t return to onboarding (completion was stored: %s)',
  async (canStore) => {
    if (!canStore) {
      // Only the next write fails, and later ones work again. It has to be set up before anything
      // is stored.
      vi.spyOn(KeyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
    }
    chooseStore();
    start('incomplete');
    fireEvent.click(screen.getByText('Skip'));
    expect(shown()).toBe('Explore Landing');
    // Lets the write finish or fail first, so that a late failure would also be noticed when the
    // back key is pressed.
    await act(app.rest);
    pressBack();
    expect(shown()).toBe('Explore Landing');
  },
);

test('ends onboarding automatically once the shopper is signed in', async () => {
  chooseStore();
  start('incomplete');
  // Nobody presses "Skip" here: the change of the session alone has to end onboarding.
  await become('Customer');
  expect(shown()).toBe('Explore Landing');
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Opens a page from the account page, and then signs the customer in. */
async function openAsCustomer(page: string) {
  start();
  openTab('Account');
  // The page can be opened before the stored session is renewed.
  press(page);
  await become('Customer');
  act(() => {
    app.store.dispatch(getAccountInfo.fulfilled(AccountModel({}), '', undefined, {}));
  });
}

// Each row has the name of the route and then the label of the button that opens it, which differ.
test.each([
  ['Past Orders', 'Purchase History'],
  ['My Addresses', 'Shipping Addresses'],
])('closes a customer’s page when the session ends: %s', async (page, label) => {
  await openAsCustomer(label);
  expect(shown()).toBe(page);
  await become('Guest');
  expect(shown()).toBe('Account');
});

test('hides a customer’s form until they sign in again', async () => {
  await openAsCustomer('Shipping Addresses');
  press('Add address');
  // Looks the field up again on each call, because the element goes away while the form is hidden.
  const street = () => screen.queryByRole('textbox', { name: 'Street address' });
  fireEvent.change(street() as Node, { target: { value: '5 Elm Way' } });
  await become('Guest');
  expect(street()).toBeNull();
  expect(screen.getByRole('heading', { name: 'You’ve been signed out' })).toBeTruthy();
  await become('Customer');
  // A form that was built anew would have an empty field, so the typed street shows that what the
  // customer entered was kept.
  expect((street() as HTMLInputElement).value).toBe('5 Elm Way');
});

// In the second case the user type stays "Customer", so the page has to close although nobody was
// signed out.
test.each([
  ['ends', () => become('Guest')],
  [
    'is taken over by another customer',
    () => act(() => void app.store.dispatch(shopperForgotten('customer'))),
  ],
])('closes a registry when the customer’s session %s', async (_, change) => {
  await become('Customer');
  drawScreens(app.store, { Registry: RegistryStack });
  // `initial: false` puts the landing page below the details. Without it, the details would be the
  // only page of the stack.
  const page = { screen: RegistryStackScreens.REGISTRY_DETAILS, initial: false };
  act(() => navigation.navigate('Registry', page));
  expect(navigation.getCurrentRoute()?.name).toBe(RegistryStackScreens.REGISTRY_DETAILS);
  await change();
  expect(navigation.getCurrentRoute()?.name).toBe(RegistryStackScreens.REGISTRY_LANDING);
});

test('hides the last step of a question when the session ends', async () => {
  await become('Customer');
  drawScreens(app.store, { Product: ParamsPage, Questions: ProductQuestionsStack });
  const page = { screen: ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO };
  act(() => navigation.navigate('Questions', { ...page, params: { productId: 'P1' } }));
  // The button has to be there first, or its absence after the session ends would prove nothing.
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeTruthy();
  await become('Guest');
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
});

// The session doesn't change in this test. Only the account does, from a linked card to none, so
// that has to be what closes the page.
test('closes a card’s pages in the wallet when the card is unlinked', () => {
  const load = (hasLinkedAccount: boolean) =>
    act(() => {
      const customer = AccountModel({ hasLinkedAccount });
      app.store.dispatch(getAccountInfo.fulfilled(customer, '', undefined, {}));
    });
  load(true);
  drawScreens(app.store, { Wallet: WalletStack });
  const page = { screen: WalletStackScreens.WALLET_TRANSACTIONS, params: { cardId: 'card-3307' } };
  // The transactions are the only page of the stack here. When they close, the stack starts again
  // with its landing page.
  act(() => navigation.navigate('Wallet', page));
  expect(navigation.getCurrentRoute()?.name).toBe(WalletStackScreens.WALLET_TRANSACTIONS);
  load(false);
  expect(navigation.getCurrentRoute()?.name).toBe(WalletStackScreens.WALLET_LANDING);
});

test('starting a registry of another type keeps the form that was already started', () => {
  become('Customer');
  const customer = AccountModel({ customerID: 'casey.cardwell' });
  act(() => void app.store.dispatch(getAccountInfo.fulfilled(customer, '', undefined, {})));
  drawScreens(app.store, { Registry: RegistryStack });
  const begin = (registryType: string) => {
    const page = { screen: RegistryStackScreens.CREATE_REGISTRY, params: { registryType } };
    act(() => navigation.navigate('Registry', page));
  };
  // The second type has to open a page of its own above the first. If it reused the open page with
  // new parameters, going back wouldn't lead to the form with "Kim".
  begin('Wedding');
  fireEvent.change(screen.getAllByLabelText('First Name')[0] as Node, { target: { value: 'Kim' } });
  begin('Baby');
  expect(screen.getByRole('button', { name: /Baby$/ })).toBeTruthy();
  act(navigation.goBack);
  expect(screen.getByDisplayValue('Kim')).toBeTruthy();
});

test('resets all tabs when a customer has left', async () => {
  start();
  fireEvent.click(screen.getByRole('button', { name: 'Search Products' }));
  // The text is typed in one tab, and the customer leaves from another. This shows that tabs in
  // the background are reset too, while the shopper stays on "Account".
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'a gift for Casey' } });
  openTab('Account');
  await act(() => app.store.dispatch(authDeleteCustomer()));
  expect(shown()).toBe('Account');
  openTab('Discover');
  expect(shown()).toBe('Explore Landing');
  expect(screen.queryByDisplayValue('a gift for Casey')).toBeNull();
});

test('an error on one page doesn’t affect the tabs and other pages', () => {
  start();
  openTab('Cart');
  const hold = (cart: object) =>
    act(() => {
      app.store.dispatch({ type: 'getCart/fulfilled', payload: cart, meta: {} });
    });
  const failure = () => screen.queryByRole('heading', { name: 'Something went wrong.' });
  const cart = CartModel({ cartId: 'c1', items: [{ itemId: 'i1', name: 'Tent', quantity: 1 }] });
  // The cart page can't be drawn without prices, so this makes it fail while the rest of the store
  // is intact.
  hold({ ...cart, prices: null });
  expect(failure()).toBeTruthy();
  expect(screen.queryByRole('heading', { name: 'Cart' })).toBeNull();

  openTab('Account');
  expect(screen.getByText('Purchase History')).toBeTruthy();
  openTab('Cart');
  fireEvent.click(screen.getByRole('button', { name: 'Go back' }));
  expect(shown()).toBe('Explore Landing');

  openTab('Cart');
  // The good cart must be in the store before "Try Again" is pressed, because the page is then
  // drawn from the same store and would fail again.
  hold(cart);
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  expect(failure()).toBeNull();
  expect(screen.getByText('Tent')).toBeTruthy();
});

/** Signs in a customer who has a linked card and whose wallet is locked. */
async function signInWithLockedWallet() {
  // No time of unlocking is recorded here, and with enhanced security on, that leaves the wallet
  // locked. Tests unlock it by dispatching `recordSessionAuth` with a time.
  await become('Customer');
  const customer = AccountModel({
    hasLinkedAccount: true,
    hasQuorvelVisa: true,
    enhancedSecurityStatus: EnhancedSecurity.ON,
  });
  act(() => {
    app.store.dispatch(getAccountInfo.fulfilled(customer, '', undefined, {}));
  });
}
const lockedPages = () => screen.queryAllByText('Your wallet is locked').length;

/**
 * Names the pages that stay visible and takes all others as the card's. A page added to the wallet
 * or to support is therefore tested without a change here, and fails unless it is covered or
 * listed as an exception.
 */
const { WALLET_LANDING, WALLET_REWARDS_PROMPT_MODAL, ...OF_CARD } = WalletStackScreens;
const { SUPPORT_LANDING, ...CARD_SUPPORT } = VisaSupportStackScreens;
/**
 * The account tab has many pages that aren't about the card, so here the card's pages are picked
 * one by one.
 */
const { VISA_SETTINGS, VISA_CARD_SELECTION, VISA_PAYMENT_METHODS, VISA_ADD_PAYMENT_METHOD } =
  AccountStackScreens;

test.each<[string, ComponentType, string[]]>([
  [
    'the account tab',
    AccountStack,
    [VISA_SETTINGS, VISA_CARD_SELECTION, VISA_PAYMENT_METHODS, VISA_ADD_PAYMENT_METHOD],
  ],
  ['the wallet tab', WalletStack, Object.values(OF_CARD)],
  ['support', VisaSupportStack, Object.values(CARD_SUPPORT)],
  ['the offer of digital rewards', WalletModalStack, Object.values(WalletModalStackScreens)],
  ['a payment', VisaPaymentStack, Object.values(VisaPaymentStackScreens)],
  ['AutoPay', WalletEditAutoPayStack, Object.values(WalletEditAutoPayScreens)],
  ['a scheduled payment', WalletEditPaymentStack, Object.values(WalletEditPaymentScreens)],
])('a locked wallet hides the card’s pages in %s', async (_, Stack, pages) => {
  await signInWithLockedWallet();
  render(
    <Provider store={app.store}>
      <WalletContextProvider>
        <NavigationContainer ref={navigation}>
          <Stack />
        </NavigationContainer>
      </WalletContextProvider>
    </Provider>,
  );
  // Pages below the current one stay mounted in the stack, so all of them can be counted at the
  // end. The four pages of the account tab must give four covers, and a single page without one
  // makes the numbers differ.
  for (const page of pages) act(() => navigation.navigate(page, { cardId: 'card-3307' }));
  expect(lockedPages()).toBe(pages.length);
});

test('"Back" leads from the choice of a card to the settings in the wallet', async () => {
  await become('Customer');
  const customer = AccountModel({ hasLinkedAccount: true });
  // With two cards, the customer has to choose which one to lock.
  const cardIds = ['card-3307', 'card-8852'];
  // The answers go in from the account to its cards to the details of each card, with a separate
  // `act` so that the store is updated step by step.
  for (const answer of [
    getAccountInfo.fulfilled(customer, '', undefined, {}),
    getCardAccountsForCustomer.fulfilled({ cardIds }, '', undefined, {}),
    ...cardIds.map((id) => getCardAccountDetails.fulfilled(CardAccountDetailsModel(), '', id, {})),
  ]) {
    act(() => void app.store.dispatch(answer));
  }
  drawScreens(app.store, { Home: TabsStack });
  const settings = WalletStackScreens.WALLET_VISA_SETTINGS;
  act(() => navigation.navigate(BottomTabs.WALLET, { screen: settings }));
  fireEvent.click(screen.getByText('Lock My Card'));
  // The choice of a card is a page of the account stack, but it was opened from the wallet. "Back"
  // must therefore lead to the wallet's settings and not to the account page.
  expect(navigation.getCurrentRoute()?.name).toBe(VISA_CARD_SELECTION);
  press('Back');
  expect(navigation.getCurrentRoute()?.name).toBe(settings);
});

test('the card’s settings ask the customer to unlock the wallet, even if it locks while they are open', async () => {
  start();
  await signInWithLockedWallet();
  openTab('Account');
  fireEvent.click(screen.getByRole('button', { name: 'QUORVEL® VISA®' }));
  await waitFor(() => expect(shown()).toBe(AuthStackScreens.WALLET_AUTH));
  // Leaves the sign-in without unlocking, which returns to the card's settings below it.
  pressBack();
  // The first round unlocks the wallet: the button appears, and pressing it opens the window to
  // unlink the card. The second round locks the wallet again with `null` while that window is
  // open, and both have to disappear.
  for (const time of [Date.now(), null]) {
    act(() => {
      app.store.dispatch(recordSessionAuth(time));
    });
    expect(screen.queryAllByRole('button', { name: 'unlink visa' })).toHaveLength(time ? 1 : 0);
    // The page's modal window closes too, because it would cover the sign-in.
    if (time) fireEvent.click(screen.getByRole('button', { name: 'unlink visa' }));
    expect(screen.queryAllByText('Unlink my card')).toHaveLength(time ? 1 : 0);
  }
  // Nothing was pressed since the wallet was locked, so the sign-in has to open by itself.
  await waitFor(() => expect(shown()).toBe(AuthStackScreens.WALLET_AUTH));
});

test('offers the usual sign-in if the session ends before the wallet is unlocked', async () => {
  start();
  await signInWithLockedWallet();
  openTab('Account');
  press('QUORVEL® VISA®');
  // The page to unlock the wallet opens with a delay, so this waits for its field before the
  // session ends. Otherwise the check that the field is gone could pass too early.
  await screen.findByRole('textbox', { name: 'Email input' });
  await become('Guest');
  expect(screen.queryByRole('textbox', { name: 'Email input' })).toBeNull();
  // A guest has no wallet to unlock, so the same page now offers a button that leads to the normal
  // sign-in.
  press('Sign In');
  expect(shown()).toBe(AuthStackScreens.SIGN_IN);
});

test('the page to unlock the wallet stays open if another customer signs in there, because it closes itself', async () => {
  start();
  await signInWithLockedWallet();
  openTab('Account');
  press('QUORVEL® VISA®');
  await waitFor(() => expect(shown()).toBe(AuthStackScreens.WALLET_AUTH));
  act(() => {
    // This closes pages of a shopper. The stack with the sign-in belongs to `everyone`, whose key
    // is `undefined` and doesn't change, so the page remains until its own code closes it.
    app.store.dispatch(shopperForgotten('drafts'));
  });
  expect(shown()).toBe(AuthStackScreens.WALLET_AUTH);
});
