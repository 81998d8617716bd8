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

test('a page within the app can’t send itself elsewhere', async () => {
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
  ['Android, which names no frame, asks for a page of ours', '/help', undefined, true, 0],
  [
    'Android, which names no frame, asks for another site',
    'https://evil.test/',
    undefined,
    false,
    1,
  ],
  ['iOS asks for another site', 'https://evil.test/', true, false, 1],
  ['a frame inside the page asks for another site', 'https://partner.test/', false, true, 0],
])('on a phone: %s', async (_, address, isTopFrame, isAllowed, linksFollowed) => {
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const page = 'https://quorvel.test';
  const onLink = vi.fn();
  render(<phone.GuardedWebView onLink={onLink} origins={[page]} uri={page} />);
  const question = { url: new URL(address, page).href, isTopFrame };
  expect(phonesView.onShouldStartLoadWithRequest?.(question as never)).toBe(isAllowed);
  expect(onLink).toHaveBeenCalledTimes(linksFollowed);
});
