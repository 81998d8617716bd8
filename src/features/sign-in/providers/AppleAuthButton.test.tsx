import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import * as Apple from 'expo-apple-authentication';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/format/sleep';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { AppleAuthButton } from './AppleAuthButton';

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
  vi.clearAllMocks();
});

async function draw(isAvailable: boolean) {
  vi.mocked(Apple.isAvailableAsync).mockResolvedValue(isAvailable);
  drawScreens(testStore().store, { Home });
  // By then the phone has answered.
  await act(() => sleep(0));
}

const answer = (account: object) =>
  vi.mocked(Apple.signInAsync).mockResolvedValue(account as never);

test('what Apple tells only once is known at the next sign-in too', async () => {
  await draw(true);
  expect(isDisabled()).toBe(false);
  const fullName = { givenName: 'José', familyName: "O'Neil" };
  const owner = { firstName: 'José', lastName: "O'Neil", email: 'jose@quorvel.example' };

  answer({ identityToken: 'first', fullName, email: owner.email });
  fireEvent.click(button());
  await waitFor(() =>
    expect(onSuccess).toHaveBeenLastCalledWith({ ...owner, idToken: 'first', provider: 'Apple' }),
  );

  answer({ identityToken: 'second', fullName: null, email: null });
  fireEvent.click(button());
  await waitFor(() =>
    expect(onSuccess).toHaveBeenLastCalledWith({ ...owner, idToken: 'second', provider: 'Apple' }),
  );
});

test('there is nothing to press where Apple is not', async () => {
  await draw(false);
  expect(isDisabled()).toBe(true);
});
