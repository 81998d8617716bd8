/*
 * Drives the provider buttons through whole sign-ins against a sandbox, from the click to the
 * callback, toast, alert or merge page that results. Each test calls draw() first, presses the
 * Google button and then answers the sandbox's Google page with followAtGoogle. The merge page is
 * replaced by a component that only records its route params in the shared `opened`, so tests sign
 * in and go back on the shopper's behalf. Analytics events are read from the global report list.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { RootStackScreens } from '@/core/routes';
import { KeyValueStore } from '@/platform/keyValueStore';
import { followAtGoogle } from '@/testing/google';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { accounts } from '../../../../sandbox/accounts';
import { AuthButtons } from './AuthButtons';

const sandbox = testSandbox();
const onPressEmail = vi.fn();
const onSignInSuccess = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  opened = undefined;
});

/**
 * The route's params become props of the buttons, so hideSignUpOption takes the same way as in a
 * real navigation.
 */
const Home = () => (
  <AuthButtons
    {...useRoute().params}
    onPressEmail={onPressEmail}
    onSignInSuccess={onSignInSuccess}
  />
);

const Elsewhere = () => null;
/**
 * The params that Authorize last received. It is reset before each test, so a value left by an
 * earlier merge can't satisfy a later test.
 */
let opened: unknown;
function Authorize() {
  opened = useRoute().params;
  return null;
}

/** Renders the buttons for a guest. `settings` override the remote config. */
async function draw(settings: object = {}, hideSignUpOption = false) {
  const app = await newGuest(sandbox().world);
  app.store.dispatch(setConfig({ ...RemoteConfigDefaults, ...settings }));
  const screens = { Home, [RootStackScreens.AUTHORIZE]: Authorize, Elsewhere };
  drawScreens(app.store, screens, { hideSignUpOption });
  // Drop what was reported while the app was set up, so that events() holds only what a test
  // causes.
  globalThis.__reports = [];
  return app;
}

const google = () => screen.getByRole('button', { name: 'Continue with Google' });
const canSignIn = () => google().getAttribute('aria-disabled') !== 'true';
const alert = () => screen.findByRole('alertdialog');
const toast = ({ store }: Awaited<ReturnType<typeof draw>>) =>
  store.getState().toasts.toasts[0]?.message;
/**
 * The names of the logged analytics events, in the order of their calls.
 */
const events = () =>
  (globalThis.__reports ?? [])
    .filter(({ service, call }) => service === 'analytics' && call === 'logEvent')
    .map(({ details }) => details[0]);

test.each([
  [{}, false, ['Continue with Google', 'Sign up with Email']],
  [{}, true, ['Continue with Google']],
  [{ googleSignInEnabled: false }, false, ['Sign up with Email']],
])(
  'with the settings %j and sign-up hidden: %s, shows the buttons %j',
  async (settings, isHidden, labels) => {
    await draw(settings, isHidden);
    const buttons = screen.getAllByRole('button').map((one) => one.getAttribute('aria-label'));
    expect(buttons).toEqual(labels);
  },
);

test('creates an account with the name from Google', async () => {
  const { rest } = await draw();
  fireEvent.click(google());
  await followAtGoogle('Zoë Núñez');
  await waitFor(() => expect(onSignInSuccess).toHaveBeenCalledOnce());
  // The last entry is the account that this sign-in has just added.
  const [record] = [...accounts(sandbox().world).values()].map((one) => one.record).slice(-1);
  expect(record).toMatchObject({ firstName: 'Zoë', lastName: 'Núñez' });
  expect(events()).toEqual(
    expect.arrayContaining(['auth_button_press', 'sign_in_success_third_party']),
  );
  await act(rest);
});

test('stays on the page when the shopper cancels at Google', async () => {
  const app = await draw();
  fireEvent.click(google());
  await followAtGoogle('Cancel');
  // Wait until the Google page is gone, or the checks below could pass before the cancellation is
  // handled.
  await waitFor(() => expect(screen.queryByTitle('Google')).toBeNull());
  expect(events()).toEqual(['auth_button_press']);
  expect(toast(app)).toBeUndefined();
  expect(canSignIn()).toBe(true);
});

test('shows a notice instead of the sign-in if one is set in remote config', async () => {
  await draw({ googleSignInMessage: 'Back at noon.' });
  fireEvent.click(google());
  const notice = within(await alert());
  expect(notice.getByText('Google Authentication')).toBeTruthy();
  expect(notice.getByText('Back at noon.')).toBeTruthy();
  fireEvent.click(notice.getByText('Cancel'));
  // The notice comes before the sign-in starts, so not even the button press is logged.
  expect(events()).toEqual([]);
});

const GENERIC = 'Something went wrong, Please try again later';

// The refusal is shown word for word only if it contains "email". "Out of order." and an empty
// message both become the generic text.
test.each([
  ['This email is blocked.', 'This email is blocked.'],
  ['Out of order.', GENERIC],
  ['', GENERIC],
])('shows the refusal "%s" as "%s"', async (message, told) => {
  const app = await draw();
  sandbox().trouble({ path: '/v5/auth/third-party', status: 400, body: { message } });
  fireEvent.click(google());
  await followAtGoogle('Gale Harrow');
  await waitFor(() => expect(toast(app)).toBe(told));
  expect(onSignInSuccess).not.toHaveBeenCalled();
});

describe('an existing account with the same email address', () => {
  // This Google user has the email address of an existing account, so the response leads to the
  // merge page rather than to onSignInSuccess.
  async function meetOlderAccount() {
    await draw();
    fireEvent.click(google());
    await followAtGoogle('Casey Cardwell');
    const authPayload = { provider: 'Google', email: 'casey.cardwell@quorvel.example' };
    await waitFor(() =>
      expect(opened).toMatchObject({ screen: 'Merge Accounts', params: { authPayload } }),
    );
  }

  test('is merged first, and then the shopper is signed in', async () => {
    await meetOlderAccount();
    // This moves the session's sign-in time past the one noted when the page was opened. Nothing
    // happens yet, because the two are compared only when Home gets the focus back.
    await act(() => signIn());
    expect(onSignInSuccess).not.toHaveBeenCalled();
    act(() => navigation.goBack());
    await waitFor(() => expect(onSignInSuccess).toHaveBeenCalledOnce());
  });

  test('signs the shopper in when they close the merge page while the request is in flight', async () => {
    await meetOlderAccount();
    // The long delay keeps the login in flight while the page closes. On focus the sign-in time is
    // still the old one, so comparing it without waiting for the request would miss this sign-in.
    sandbox().trouble({ path: '/v5/auth/login', late: 60_000 });
    const signingIn = signIn();
    act(() => navigation.goBack());
    expect(onSignInSuccess).not.toHaveBeenCalled();
    sandbox().clearTrouble();
    await act(() => signingIn);
    await waitFor(() => expect(onSignInSuccess).toHaveBeenCalledOnce());
  });

  test('stays separate when the shopper closes the merge page, and they aren’t signed in', async () => {
    await meetOlderAccount();
    // Without a sign-in the time hasn't advanced, so coming back calls nothing, and the button can
    // be used again.
    act(() => navigation.goBack());
    expect(canSignIn()).toBe(true);
    expect(onSignInSuccess).not.toHaveBeenCalled();
  });
});

test('doesn’t open the merge page if the shopper is on another page by then', async () => {
  const { rest } = await draw();
  sandbox().trouble({ path: '/v5/auth/third-party', late: 60_000 });
  fireEvent.click(google());
  await followAtGoogle('Casey Cardwell');
  // The disabled button shows that the request is under way. Leaving earlier would test a
  // different case.
  await waitFor(() => expect(canSignIn()).toBe(false));
  act(() => navigation.navigate('Elsewhere'));
  sandbox().clearTrouble();
  await act(rest);
  expect(navigation.getCurrentRoute()?.name).toBe('Elsewhere');
});

test('pauses the sign-in for developers who have enabled that', async () => {
  // Store this before drawing, because the hook reads the value when the screen gets the focus.
  await KeyValueStore.setItem('showSocialSignInPrompt', 'true');
  const { rest } = await draw();
  // The prompt is off until the stored value has been read, so a press before that wouldn't pause.
  await act(rest);
  const signInOnce = async () => {
    fireEvent.click(google());
    await followAtGoogle('Gale Harrow');
  };
  await signInOnce();
  const question = within(await alert());
  expect(onSignInSuccess).not.toHaveBeenCalled();
  // This both turns the prompt off in storage and completes the sign-in that is waiting.
  fireEvent.click(question.getByText('Continue always'));
  await waitFor(() => expect(onSignInSuccess).toHaveBeenCalledOnce());
  await waitFor(() => expect(canSignIn()).toBe(true));

  await signInOnce();
  // Nobody answers an alert this time, so a second success proves that the sign-in no longer
  // pauses.
  await waitFor(() => expect(onSignInSuccess).toHaveBeenCalledTimes(2));
  expect(await KeyValueStore.getItem('showSocialSignInPrompt')).toBe('false');
});
