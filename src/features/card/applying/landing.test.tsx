/*
 * Draws the landing screen, presses "Apply Now" and checks what reaches the browser or the toasts.
 * The table covers the addresses that the server may send and a lost connection. The last test
 * changes the customer while the address is still on its way.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { InAppBrowser } from '@/platform/browser';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { CardApplicationApi } from './application';
import { VisaLandingScreen } from './VisaLandingScreen';

const sandbox = testSandbox();
const { origin } = new URL(process.env.EXPO_PUBLIC_SANDBOX_URL ?? '');

afterEach(() => vi.restoreAllMocks());

/**
 * Without an argument, `redirectUrl` is undefined and drops out of the JSON, which gives the empty
 * object.
 */
const answer = (redirectUrl?: string | null) => ({ status: 200, body: { redirectUrl } });

test.each([
  ['the bank’s address', undefined, `${origin}/bank/apply`],
  ['an https address', answer('https://bank.test/apply'), 'https://bank.test/apply'],
  ['an http address', answer('http://bank.test/apply'), UIMessages.GENERIC_ERROR],
  ['another app’s address', answer('quorvel://login'), UIMessages.GENERIC_ERROR],
  ['no address', answer(null), UIMessages.GENERIC_ERROR],
  ['an empty object', answer(), UIMessages.GENERIC_ERROR],
  ['no response', { drop: 'request' } as const, UIMessages.NO_CONNECTION],
])('"Apply Now" opens only secure web pages, or shows an error: %s', async (_, trouble, result) => {
  // The promise never settles, so the browser counts as still open and the shopper's return isn't
  // part of the test.
  const open = vi.spyOn(InAppBrowser, 'open').mockReturnValue(new Promise(() => {}));
  const { store, rest } = await drawFor({}, <VisaLandingScreen />);
  // The first row has no trouble, so the sandbox gives its own address.
  if (trouble) sandbox().trouble({ path: '/v5/wallet/quorvel-visa/*', ...trouble });
  fireEvent.click(screen.getByRole('button', { name: 'Apply Now' }));
  // The button is disabled during the request, so this waits for the request to end.
  await vi.waitFor(() =>
    expect(screen.getByRole('button', { name: 'Apply Now' })).toHaveProperty('disabled', false),
  );
  await act(rest);
  const shown = store.getState().toasts.toasts.map(({ message }) => message);
  // Addresses and messages share one list, so a row also fails if both appear or if something
  // appears twice.
  expect([...open.mock.calls.map(([address]) => address), ...shown]).toEqual([result]);
});

test('doesn’t open the last customer’s application for the next one', async () => {
  const open = vi.spyOn(InAppBrowser, 'open').mockReturnValue(new Promise(() => {}));
  // Without a mock implementation the spy still sends the real request, and keeps its promise for
  // the end of the test.
  const request = vi.spyOn(CardApplicationApi, 'getQuorvelVisaApplyUrl');
  await drawFor({}, <VisaLandingScreen />, () => signIn(CUSTOMERS.new));
  // Holds the answer back long enough for the next customer to sign in first.
  const arrival = sandbox().trouble({ path: '/v5/wallet/quorvel-visa/*', late: 60_000 });
  fireEvent.click(screen.getByRole('button', { name: 'Apply Now' }));
  await arrival;
  await act(() => signIn(CUSTOMERS.employee));
  sandbox().clearTrouble();
  // Waits for the first customer's request. Checking sooner would pass even if the address were
  // opened afterwards.
  await act(() => request.mock.results[0]?.value);
  expect(open).not.toHaveBeenCalled();
});
