/*
 * Makes sure that text from outside stays readable but inactive, in the browser's version by its
 * cleaned HTML and in the phone's by the props that a mocked web view receives.
 */
import { act, render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { expect, test, vi } from 'vitest';
import { HtmlView } from './HtmlView';

let phonesView: WebViewProps;
vi.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    phonesView = props;
    return null;
  },
}));

test('keeps the text and its formatting, and removes redirects, scripts and frames', () => {
  const html = `<meta http-equiv="Refresh" content="0;url=https://evil.test/">
    <p onclick="act()">Read <b>this</b>.</p><script>act()</script>
    <iframe src="https://evil.test/"></iframe><img src="x" onerror="act()">`;
  const text = render(<HtmlView html={html} />)
    .getByTitle('Text')
    .getAttribute('srcdoc');
  expect(text).toContain('<p>Read <b>this</b>.</p>');
  // `evil` covers the redirect and the frame, `act` the script and both event attributes.
  expect(text).not.toMatch(/evil|act/);
});

test('on a phone, the text runs no scripts, loads no pages, and opens no apps by their own links', async () => {
  const phone = await vi.importActual<typeof import('./HtmlView')>('./HtmlView.tsx');
  const onLink = vi.fn();
  render(<phone.HtmlView html="<p>Read this.</p>" onLink={onLink} />);
  const { html } = phonesView.source as { html: string };
  // The policy has to precede the text, because it only applies to what follows it in the
  // document.
  expect(html).toMatch(/^<!DOCTYPE html><meta [^>]+-Policy" content="script-src 'none'.+<p>Read/s);

  const page = 'https://quorvel.test/returns';
  for (const link of ['intent://pay/#Intent;end', 'file:///data', page]) {
    // The view refuses even the web address; that one reaches `onLink` only through the message.
    expect(phonesView.onShouldStartLoadWithRequest?.({ url: link } as never)).toBe(false);
    const nativeEvent = { data: JSON.stringify({ link }) };
    act(() => phonesView.onMessage?.({ nativeEvent } as never));
  }
  expect(onLink).toHaveBeenCalledExactlyOnceWith(page);
});
