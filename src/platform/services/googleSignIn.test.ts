import { renderHook, waitFor } from '@testing-library/react';
import { openAuthSessionAsync } from 'expo-web-browser';
import { beforeEach, expect, test, vi } from 'vitest';
import { linkAtGoogle } from '@/testing/google';
import { testSandbox } from '@/testing/sandbox';
import { GOOGLE_ACCOUNTS, identityToken } from '../../../sandbox/google';

vi.mock('expo-web-browser', () => ({ openAuthSessionAsync: vi.fn() }));

const sandbox = testSandbox();

/** Tests get the browser's version by default. This is the phone's. */
const onPhone = () => vi.importActual<typeof import('./googleSignIn')>('./googleSignIn.ts');

let signIn: () => Promise<string | null>;

beforeEach(async () => {
  const { useGoogleSignIn } = await onPhone();
  const { origin } = sandbox();
  const settings = {
    clientId: 'app',
    authorizationEndpoint: `${origin}/google/sign-in`,
    tokenEndpoint: `${origin}/google/token`,
  };
  const { result } = renderHook(() => useGoogleSignIn(settings));
  await waitFor(() => expect(result.current.isReady).toBe(true));
  signIn = () => result.current.signIn();
});

/** Makes the phone's browser follow this link on Google's page. */
const following = (link: string) =>
  vi.mocked(openAuthSessionAsync).mockImplementation(async (page) => ({
    type: 'success',
    url: await linkAtGoogle(page, link),
  }));

test('exchanges the code from Google’s page for the identity token', async () => {
  following('Zoë Núñez');
  expect(await signIn()).toBe(identityToken(GOOGLE_ACCOUNTS.zoe));
});

test('returns null if the shopper cancels', async () => {
  following('Cancel');
  expect(await signIn()).toBeNull();
  vi.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'cancel' } as never);
  expect(await signIn()).toBeNull();
});
