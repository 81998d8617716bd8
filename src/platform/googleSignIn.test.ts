import { afterEach, expect, test, vi } from 'vitest';

const prompt = vi.fn();
const request = { redirectUri: 'com.quorvel.shop:/oauthredirect', codeVerifier: 'secret' };
vi.mock('expo-auth-session/providers/google', () => ({
  discovery: { tokenEndpoint: 'https://google.test/token' },
  useAuthRequest: () => [request, null, prompt],
}));

afterEach(() => vi.unstubAllGlobals());

/** The phone's own file: beside it stands the browser's, which tests take otherwise. */
const onPhone = () => vi.importActual<typeof import('./googleSignIn')>('./googleSignIn.ts');

test("on a phone, Google's code is exchanged for the identity token", async () => {
  const fetch = vi.fn(async () => Response.json({ access_token: 'a', id_token: 'identity' }));
  vi.stubGlobal('fetch', fetch);
  const { signIn } = (await onPhone()).useGoogleSignIn('client');

  prompt.mockResolvedValue({ type: 'success', params: { code: 'once' } });
  expect(await signIn()).toBe('identity');
  const [address, { body }] = fetch.mock.calls[0] as unknown as [string, { body: string }];
  expect(address).toBe('https://google.test/token');
  expect(Object.fromEntries(new URLSearchParams(body))).toMatchObject({
    client_id: 'client',
    code: 'once',
    code_verifier: 'secret',
    redirect_uri: request.redirectUri,
  });

  prompt.mockResolvedValue({ type: 'cancel' });
  expect(await signIn()).toBeNull();
  expect(fetch).toHaveBeenCalledTimes(1);
});
