/*
 * Tests both versions of `GuardedWebView`: the browser's, which puts a fetched page into a frame,
 * and the phone's, which hands its rules to a native web view. For the phone, the native view is
 * replaced by a function that draws nothing and keeps its latest props in `phonesView`. The tests
 * then call those props as the native view would and compare what comes back or gets reported.
 */
import { act, render, waitFor } from '@testing-library/react';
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
  // The odd capitals and the missing quotes are valid HTML, so the redirect must be found in the
  // parsed page rather than in the text.
  const body =
    '<meta HTTP-EQUIV=Refresh content="0;url=https://evil.test/"><p>How can we help?<script>ask()</script>';
  trouble({ path: '/site/chat', status: 200, body });
  const view = render(<GuardedWebView origins={[origin]} uri={`${origin}/site/chat`} />);
  // The frame appears only after the page has been fetched.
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
  // The full file name picks the phone's version, whereas the import at the top gives the
  // browser's.
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const page = 'https://quorvel.test';
  const onLink = vi.fn();
  render(<phone.GuardedWebView onLink={onLink} origins={[page]} uri={page} />);
  // `/help` is resolved against `page`, while a complete address stays on its own site.
  const question = { url: new URL(address, page).href, isTopFrame };
  expect(phonesView.onShouldStartLoadWithRequest?.(question as never)).toBe(isAllowed);
  expect(onLink).toHaveBeenCalledTimes(linksFollowed);
});

test.each([
  ['https://quorvel.test', true],
  ['https://evil.test', false],
])('on a phone, runs the script and accepts messages on %s: %s', async (origin, isOurs) => {
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const ours = 'https://quorvel.test';
  const onMessage = vi.fn();
  const script = 'self.hasRun = true;';
  render(
    <phone.GuardedWebView onMessage={onMessage} origins={[ours]} script={script} uri={ours} />,
  );
  // This object takes the place of the page's `self`, so the script's origin check reads `origin`
  // and a permitted script sets `hasRun` here.
  const page = { origin, hasRun: false };
  new Function('self', phonesView.injectedJavaScript ?? '')(page);
  phonesView.onMessage?.({ nativeEvent: { url: origin, data: 'done' } } as never);
  expect(page.hasRun).toBe(isOurs);
  expect(onMessage).toHaveBeenCalledTimes(isOurs ? 1 : 0);
});

test('on a phone, never sends the session to another site', async () => {
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const origins = ['https://quorvel.test'];
  const headers = { Authorization: 'Bearer a1' };
  // Drops the props of earlier tests. If the web view were drawn at all, the mock would replace
  // this empty object.
  phonesView = {};
  render(<phone.GuardedWebView headers={headers} origins={origins} uri="https://evil.test" />);
  expect(phonesView).toEqual({});
});

const FINISH = ['onLoad', {}] as const;
const httpError = (statusCode: number) => ['onHttpError', { statusCode }] as const;

test.each([
  ['a page that loads', [['onLoadStart', { loading: true }], FINISH], ['start', 'loaded']],
  [
    'a page that changes its own address',
    [FINISH, ['onLoadStart', { loading: false }]],
    ['loaded'],
  ],
  ['a lost connection', [FINISH, ['onError', { description: 'offline' }]], ['loaded', 'offline']],
  ['a page that the server refuses', [httpError(503), FINISH], ['HTTP 503']],
  ['a form that was sent incomplete', [FINISH, httpError(422), FINISH], ['loaded', 'loaded']],
] as const)('on Android, reports %s', async (_, events, expected) => {
  const phone = await vi.importActual<typeof import('./GuardedWebView')>('./GuardedWebView.tsx');
  const page = 'https://quorvel.test';
  const reports: string[] = [];
  render(
    <phone.GuardedWebView
      onError={(description) => reports.push(description)}
      onLoad={() => reports.push('loaded')}
      onLoadStart={() => reports.push('start')}
      origins={[page]}
      uri={page}
    />,
  );
  // All events go to the handlers of the first render, even after a failure has been reported.
  // That is how `onLoad` after a 503 gets tested: only `progress` keeps it from being reported.
  act(() => {
    for (const [name, nativeEvent] of events) phonesView[name]?.({ nativeEvent } as never);
  });
  expect(reports).toEqual(expected);
});
