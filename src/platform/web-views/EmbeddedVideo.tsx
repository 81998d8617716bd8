/*
 * Plays a YouTube video inside a web view and translates between the app's `isPlaying` flag and
 * the player's own events. Each render turns the flag into a line of JavaScript that calls
 * `window.play` in the page, and the page answers with JSON messages that hold either a state code
 * or an error code. The page remembers the last command, so one that arrives before the player is
 * ready takes effect once it is.
 */
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebView } from 'react-native-webview';
import { LastingWebView } from './LastingWebView';

export type EmbeddedVideoState = 'playing' | 'paused' | 'ended';

export type EmbeddedVideoProps = {
  /** The video's id on YouTube. */
  videoId: string;
  isPlaying: boolean;
  onChange?: (state: EmbeddedVideoState) => void;
  onError?: (error: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Other codes of the player, such as 3 while it buffers, find no entry here and so never reach
 * `onChange`.
 */
const STATES = new Map<unknown, EmbeddedVideoState>([
  [0, 'ended'],
  [1, 'playing'],
  [2, 'paused'],
]);

/** The player needs to know which site shows it. */
const SHOWN_ON = 'https://com.quorvel.shop';

/**
 * The id goes into a quoted string of a script, so all but word characters and hyphens are
 * dropped: `a'b` becomes `ab`.
 */
const page = (videoId: string) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width">
<style>html, body, #player { height: 100%; width: 100%; margin: 0; background: #000 }</style>
<div id="player"></div>
<script>
  const tell = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  let player, wanted = false;
  window.play = (isPlaying) => {
    wanted = isPlaying;
    if (isPlaying) player?.playVideo?.(); else player?.pauseVideo?.();
  };
  // Otherwise the sound continues when the shopper leaves the app.
  document.addEventListener('visibilitychange', () => document.hidden && player?.pauseVideo?.());
  function onYouTubeIframeAPIReady() {
    player = new YT.Player('player', {
      height: '100%', width: '100%', videoId: '${videoId.replace(/[^\w-]/g, '')}',
      playerVars: { playsinline: 1, rel: 0 },
      events: {
        // The shopper may have left the app while the player was loading.
        onReady: () => wanted && (document.hidden ? tell({ state: 2 }) : play(true)),
        onStateChange: ({ data }) => tell({ state: data }),
        onError: ({ data }) => tell({ error: data }),
      },
    });
  }
</script>
<script src="https://www.youtube.com/iframe_api"></script>`;

/** A YouTube video in YouTube's own player. */
export function EmbeddedVideo({
  videoId,
  isPlaying,
  onChange,
  onError,
  style,
}: EmbeddedVideoProps) {
  const view = useRef<WebView>(null);
  const tellPlayer = `window.play?.(${isPlaying}); true;`;

  // An injection is lost if the page hasn't loaded yet, so `onLoadEnd` sends the same line again.
  // That also covers a page that `LastingWebView` has loaded anew.
  useEffect(() => view.current?.injectJavaScript(tellPlayer), [tellPlayer]);

  return (
    <LastingWebView
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onLoadEnd={() => view.current?.injectJavaScript(tellPlayer)}
      onMessage={({ nativeEvent }) => {
        const { state, error } = JSON.parse(nativeEvent.data);
        const change = STATES.get(state);
        if (change) onChange?.(change);
        if (error !== undefined) onError?.(`YouTube error ${error}`);
      }}
      ref={view}
      source={{ html: page(videoId), baseUrl: SHOWN_ON }}
      style={style}
    />
  );
}
