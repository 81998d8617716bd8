/*
 * Runs the real button and `AppleAuthCache` against a mocked Apple module. `draw` sets whether
 * Apple sign-in is available and shows the button, and `signIn` presses it and returns the
 * identity that reaches `onSuccess`. Entries in the cache last from one `signIn` to the next, so
 * the order of the calls in the first test matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import * as Apple from 'expo-apple-authentication';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/sleep';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { AppleAuthButton } from './AppleAuthButton';
import { AppleAuthCache } from './AppleAuthCache';

vi.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  isAvailableAsync: vi.fn(),
  signInAsync: vi.fn(),
}));

const onSuccess = vi.fn();
const Home = () => <AppleAuthButton onSuccess={onSuccess} />;
const button = () => screen.getByRole('button', { name: 'Continue with Apple' });
const isDisabled = () => button().getAttribute('aria-disabled') === 'true';

beforeEach(() => {
  // Clears only the recorded calls. The availability is set again by each `draw`.
  vi.clearAllMocks();
});

async function draw(isAvailable: boolean) {
  vi.mocked(Apple.isAvailableAsync).mockResolvedValue(isAvailable);
  drawScreens(testStore().store, { Home });
  // The phone has responded by then.
  await act(() => sleep(0));
}

/** Signs in with a response from Apple. Returns the resulting identity. */
async function signIn(answer: object) {
  // Otherwise the call from the previous sign-in would satisfy the `waitFor` at once, and the old
  // identity would be returned.
  onSuccess.mockClear();
  vi.mocked(Apple.signInAsync).mockResolvedValue(answer as never);
  fireEvent.click(button());
  await waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  return onSuccess.mock.calls[0]?.[0];
}

test('keeps the name and email that Apple sends only the first time, for each person separately', async () => {
  await draw(true);
  const fullName = { givenName: 'José', familyName: "O'Neil" };
  const email = 'jose@quorvel.example';
  const owner = { provider: 'Apple', firstName: 'José', lastName: "O'Neil", email };
  // This is what later sign-ins look like: a token, but no name or email.
  const silent = { identityToken: 'token', fullName: null, email: null };

  expect(await signIn({ ...silent, user: 'jose', fullName, email })).toMatchObject(owner);
  expect(await signIn({ ...silent, user: 'jose' })).toMatchObject(owner);
  const unknown = { firstName: '', lastName: '', email: '' };
  // The entries are stored per person, so another user gets empty strings rather than José's
  // details.
  expect(await signIn({ ...silent, user: 'another' })).toMatchObject(unknown);

  await AppleAuthCache.removeAppleEmail('jose');
  // Only the email was removed, so the names still come from the cache.
  expect(await signIn({ ...silent, user: 'jose' })).toMatchObject({ ...owner, email: '' });
});

test('disables the button where Apple sign-in isn’t available', async () => {
  await draw(false);
  expect(isDisabled()).toBe(true);
});
