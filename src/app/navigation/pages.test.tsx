/*
 * Opens one page per owner in a `PageStack`, changes the session and checks which pages are still
 * there. Each row of the table gives a way to begin, the moments that follow while the stack is
 * drawn, and the pages that should stay. `app` and `navigation` are shared, and every draw reads
 * the store that `app` holds at that time, so a case must finish `begin` before it draws. Two more
 * tests cover reduced motion and a stack inside a page of the same owner.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { DetachedWindowAPI } from 'happy-dom';
import { Provider } from 'react-redux';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authDeleteCustomer, authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, simulateRestart } from '@/testing/session';
import { PageStack, type StackRoute } from './pages';

const sandbox = testSandbox();
const navigation = createNavigationContainerRef<ParamListBase>();
let app: ReturnType<typeof testApp>;

const Page = () => null;
const PAGES = {
  everyone: 'Sign In',
  shopper: 'Cart',
  author: 'Add Address Screen',
  customer: 'Past Orders',
} as const;
const pageOf = (belongsTo: keyof typeof PAGES) => ({
  name: PAGES[belongsTo],
  component: Page,
  belongsTo,
});
/**
 * "Home" comes first and belongs to everyone, so it stays at the bottom and a stack that lost all
 * other pages still has a route.
 */
const ROUTES: StackRoute[] = [
  { ...pageOf('everyone'), name: 'Home' },
  pageOf('everyone'),
  pageOf('shopper'),
  pageOf('author'),
  pageOf('customer'),
];

beforeEach(async () => {
  app = testApp();
  await AuthService.signOut();
  await authenticateUser();
});

/**
 * The last check makes sure that the session really fell back to a guest. Without it, a case could
 * pass although nothing was lost.
 */
async function loseSession() {
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await authenticateUser();
  expect(AuthService.isGuest).toBe(true);
}

const casey = () => signIn(CUSTOMERS.cardHolder);
const nora = () => signIn(CUSTOMERS.new);
const signOut = () => dispatch(authLogoutCustomer());
const deleteAccount = () => dispatch(authDeleteCustomer());

async function comeBackAsCasey() {
  await casey();
  await app.rest();
  await simulateRestart();
  // The restarted app gets a new store, so `draw` must run after this, or the pages would follow
  // the old one.
  app = testApp();
}

const draw = (routes: StackRoute[]) =>
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <PageStack routes={routes} />
      </NavigationContainer>
    </Provider>,
  );

const ALL = Object.values(PAGES);
const NOT_THE_CUSTOMERS = [PAGES.everyone, PAGES.shopper, PAGES.author];
const ONLY_EVERYONES = [PAGES.everyone];

// The rows follow from the keys of `usePageKeys`. If no customer was forgotten yet, a lost session
// turns "customer after 0" into "guest after 0", which closes "Past Orders", while the shopper's
// key stays the same. Signing in again doesn't bring the closed page back.
test.each([
  ['a guest signs in', authenticateUser, [nora], NOT_THE_CUSTOMERS],
  ['a customer signs in again', casey, [casey], ALL],
  ['a customer’s session is renewed after a restart', comeBackAsCasey, [authenticateUser], ALL],
  ['a customer’s session is lost', casey, [loseSession], NOT_THE_CUSTOMERS],
  [
    'the same customer signs in after a lost session',
    casey,
    [loseSession, casey],
    NOT_THE_CUSTOMERS,
  ],
  ['another customer signs in after a lost session', casey, [loseSession, nora], ONLY_EVERYONES],
  [
    'another customer signs in after a restart and a lost session',
    comeBackAsCasey,
    [loseSession, nora],
    ONLY_EVERYONES,
  ],
  ['another customer signs in without a sign-out', casey, [nora], ONLY_EVERYONES],
  ['the customer signs out', casey, [signOut], ONLY_EVERYONES],
  ['the account is deleted', casey, [deleteAccount], ONLY_EVERYONES],
])('when %s, the right pages stay open', async (_, begin, moments, staying) => {
  await begin();
  await app.rest();
  draw(ROUTES);
  for (const page of ALL) act(() => navigation.navigate(page));
  // Each moment has its own `act`, so that the stack is drawn in between. If `loseSession` and
  // `casey` were one step, the customer's key could return to its old value unnoticed.
  for (const moment of moments) {
    await act(async () => {
      await moment();
    });
  }
  await act(app.rest);
  const open = navigation.getRootState()?.routes.map(({ name }) => name);
  expect(open).toEqual(['Home', ...staying]);
});

function preferMotion(preference: 'reduce' | 'no-preference') {
  const { happyDOM } = window as unknown as { happyDOM: DetachedWindowAPI };
  happyDOM.settings.device.prefersReducedMotion = preference;
  window.dispatchEvent(new Event('resize'));
}

test('pages stop sliding in when the shopper reduces motion while the app is open', () => {
  // Registered before the first check, so that the preference is reset for later tests even if
  // this one fails.
  onTestFinished(() => preferMotion('no-preference'));
  draw(ROUTES);
  expect(navigation.getCurrentOptions()).not.toHaveProperty('animation');
  preferMotion('reduce');
  act(() => navigation.navigate(PAGES.shopper));
  expect(navigation.getCurrentOptions()).toHaveProperty('animation', 'none');
});

const first = vi.fn(() => null);
const INNER_ROUTES: StackRoute[] = [
  { ...pageOf('customer'), component: first },
  { ...pageOf('customer'), name: 'Order Details' },
];
const InnerStack = () => <PageStack routes={INNER_ROUTES} />;

test('a stack doesn’t show its first page again while it slides away', async () => {
  // Both stacks belong to the customer, so the inner `navigationKey` is "false," before and after
  // the loss. Only the outer page closes, and the inner stack keeps "Order Details" while it
  // slides away.
  const outer: StackRoute = {
    ...pageOf('customer'),
    name: 'Account',
    component: InnerStack,
    options: { animation: 'slide_from_bottom' },
  };
  await casey();
  draw([pageOf('everyone'), outer]);
  act(() => navigation.navigate('Account', { screen: 'Order Details' }));
  await act(loseSession);
  expect(navigation.getCurrentRoute()?.name).toBe(PAGES.everyone);
  expect(first).not.toHaveBeenCalled();
});
