import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SystemAlert } from '@/platform/alerts';
import { InAppBrowser } from '@/platform/browser';
import { Linking } from '@/platform/linking';
import { openLink } from './LinkOpener';
import { openOutside } from './openOutside';

const PAGE = 'https://quorvel.test/returns';

beforeEach(() => {
  vi.spyOn(Linking, 'canOpen').mockResolvedValue(true);
  vi.spyOn(Linking, 'open').mockResolvedValue();
  vi.spyOn(InAppBrowser, 'isAvailable').mockResolvedValue(true);
  vi.spyOn(InAppBrowser, 'open').mockResolvedValue();
  vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

test.each([
  PAGE,
  'HTTP://quorvel.test',
  'quorvel://login',
  'tel:8005550100',
  'mailto:a@b.test',
  'market://details?id=a',
])('opens %s outside the app', async (url) => {
  openLink(url);
  await vi.waitFor(() => expect(Linking.open).toHaveBeenCalledWith(url));
});

test.each([
  ['a link', openLink],
  ['a button', openOutside],
])(
  '%s to our own site opens in the in-app browser, as the phone might send it back to this app',
  async (_, open) => {
    const product = 'https://staging.quorvel.test/p/1/?utm_source=quorvelapp';
    open(product);
    await vi.waitFor(() => expect(vi.mocked(InAppBrowser.open).mock.lastCall?.[0]).toBe(product));
    expect(Linking.open).not.toHaveBeenCalled();
  },
);

test.each([
  'javascript:alert(1)',
  'intent://scan/#Intent;end',
  'file:///data',
  'content://x',
  'no address',
  '',
])('"%s" is never opened', async (url) => {
  openLink(url);
  openLink(url, 'in-app');
  await vi.waitFor(() => expect(SystemAlert.show).toHaveBeenCalledTimes(2));
  expect(SystemAlert.show).toHaveBeenCalledWith('Cannot open webpage');
  expect(console.error).toHaveBeenCalledTimes(2);
  expect(Linking.open).not.toHaveBeenCalled();
  expect(InAppBrowser.open).not.toHaveBeenCalled();
});

test('calls onDone when the shopper closes the in-app browser', async () => {
  let close = () => {};
  vi.mocked(InAppBrowser.open).mockReturnValue(
    new Promise((closed) => {
      close = closed;
    }),
  );
  const onDone = vi.fn();
  openLink(PAGE, 'in-app', onDone);
  await vi.waitFor(() => expect(InAppBrowser.open).toHaveBeenCalled());
  expect(onDone).not.toHaveBeenCalled();
  close();
  await vi.waitFor(() => expect(onDone).toHaveBeenCalledOnce());
});

test('opens the page outside the app, and never calls onDone, if there is no in-app browser', async () => {
  vi.mocked(InAppBrowser.isAvailable).mockResolvedValue(false);
  const onDone = vi.fn();
  openLink(PAGE, 'in-app', onDone);
  await vi.waitFor(() => expect(Linking.open).toHaveBeenCalledWith(PAGE));
  expect(onDone).not.toHaveBeenCalled();
});
