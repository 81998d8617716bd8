import { render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { expect, test, vi } from 'vitest';

let phonesView: WebViewProps;
vi.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    phonesView = props;
    return null;
  },
}));

test.each([
  ['plays as soon as it has loaded', false, 'plays'],
  ['stays paused if the shopper has left the app meanwhile', true, '{"state":2}'],
])('a video from YouTube %s', async (_, hidden, expected) => {
  const phone = await vi.importActual<typeof import('./EmbeddedVideo')>('./EmbeddedVideo.tsx');
  render(<phone.EmbeddedVideo isPlaying videoId="tent" />);
  const { html } = phonesView.source as { html: string };
  const [, script] = /<script>(.*?)<\/script>/s.exec(html) ?? [];

  const happened: string[] = [];
  let finishLoading = () => {};
  /** YouTube's player. */
  function Player(_id: string, { events }: { events: { onReady: () => void } }) {
    finishLoading = events.onReady;
    return { playVideo: () => happened.push('plays') };
  }
  const surroundings = {
    document: { hidden, addEventListener() {} },
    YT: { Player },
    ReactNativeWebView: { postMessage: (message: string) => happened.push(message) },
  };
  const page = { play: (_isPlaying: boolean) => {} };
  const names = ['window', 'play', ...Object.keys(surroundings)];
  const run = new Function(...names, `${script}; onYouTubeIframeAPIReady();`);
  run(page, () => page.play(true), ...Object.values(surroundings));
  page.play(true);
  happened.length = 0;
  finishLoading();
  expect(happened).toEqual([expected]);
});
