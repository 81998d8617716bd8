import { render, waitFor } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { expect, test, vi } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { GuardedWebView } from './GuardedWebView';

let phonesView: WebViewProps;
vi.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    phonesView = props;
    return null;
  },
}));

const sandbox = testSandbox();

test('removes a redirect from a page inside the app', async () => {
  const { origin, trouble } = sandbox();
  const body =
    '<meta HTTP-EQUIV=Refresh content="0;url=https://evil.test/"><p>How can we help?<script>ask()</script>';
  trouble({ path: '/site/chat', status: 200, body });
  const view = render(<GuardedWebView origins={[origin]} uri={`${origin}/site/chat`} />);
  const frame = await waitFor(() => view.getByTitle('Web page'));
  const page = frame.getAttribute('srcdoc');
  expect(page).toContain('How can we help?<script>ask()</script>');
  expect(page).not.toContain('evil.test');
});

test.each([
  ['loads our own page on Android, which names no frame', '/help', undefined, true, 0],
  [
    'hands over a link to another site on Android, which names no frame',
    'https://evil.test/',
    undefined,
    false,
    1,
  ],
  ['hands over a link to another site on iOS', 'https://evil.test/', true, false, 1],
  ['lets a frame inside the page load another site', 'https://partner.test/', false, true, 0],
])('on a phone, %s', async (_, address, isTopFrame, isAllowed, linksFollowed) => {
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const page = 'https://quorvel.test';
  const onLink = vi.fn();
  render(<phone.GuardedWebView onLink={onLink} origins={[page]} uri={page} />);
  const question = { url: new URL(address, page).href, isTopFrame };
  expect(phonesView.onShouldStartLoadWithRequest?.(question as never)).toBe(isAllowed);
  expect(onLink).toHaveBeenCalledTimes(linksFollowed);
});
