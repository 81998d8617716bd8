import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { InAppBrowser } from '@/platform/browser';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { VisaLandingScreen } from './VisaLandingScreen';

const sandbox = testSandbox();
const { origin } = new URL(process.env.EXPO_PUBLIC_SANDBOX_URL ?? '');

afterEach(() => vi.restoreAllMocks());

test.each([
  ['the bank’s address', undefined, `${origin}/bank/apply`],
  ['an https address', 'https://bank.test/apply', 'https://bank.test/apply'],
  ['an http address', 'http://bank.test/apply', undefined],
  ['another app’s address', 'quorvel://login', undefined],
  ['no address', null, undefined],
])('"Apply Now" opens only secure web pages: %s', async (_, redirectUrl, opened) => {
  const open = vi.spyOn(InAppBrowser, 'open').mockReturnValue(new Promise(() => {}));
  const { rest } = await drawFor({}, <VisaLandingScreen />);
  if (redirectUrl !== undefined) {
    sandbox().trouble({ path: '/v5/wallet/quorvel-visa/*', status: 200, body: { redirectUrl } });
  }
  fireEvent.click(screen.getByRole('button', { name: 'Apply Now' }));
  await vi.waitFor(() =>
    expect(screen.getByRole('button', { name: 'Apply Now' })).toHaveProperty('disabled', false),
  );
  await act(rest);
  expect(open.mock.lastCall?.[0]).toBe(opened);
});
