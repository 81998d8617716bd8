/*
 * Shows a complete HTML document in a frame that grows with its content. The HTML is cleaned
 * first, and once the frame has loaded, `prepare` adds the fonts, follows the height of the
 * document and catches pressed links. The sandbox blocks scripts but keeps the app's origin, so
 * the app can work on the document from outside.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { addFonts } from '../fonts.web';
import { followLinks } from './followLinks.web';
import type { HtmlViewProps } from './HtmlView';
import { destinationOf } from './webPages';
import { withoutRefresh } from './withoutRefresh.web';

export type { HtmlViewProps } from './HtmlView';

/** Elements that run code or load another page. */
const ACTIVE_ELEMENTS = 'script, iframe, frame, object, embed';

/** The frame runs no scripts anyway, but each one would log an error in the console. */
function withoutScripts(html: string): string {
  const page = withoutRefresh(new DOMParser().parseFromString(html, 'text/html'));
  for (const element of page.querySelectorAll(ACTIVE_ELEMENTS)) element.remove();
  for (const element of page.querySelectorAll('*')) {
    // Copied first, because `attributes` is live and a removal during the loop would skip the next
    // one.
    for (const { name } of [...element.attributes]) {
      if (name.startsWith('on')) element.removeAttribute(name);
    }
  }
  return `<!DOCTYPE html>${page.documentElement.outerHTML}`;
}

export function HtmlView({ html, onLink, onLoad, style }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const sizes = useRef<ResizeObserver>(null);
  const [height, setHeight] = useState(1);

  useEffect(() => () => sizes.current?.disconnect(), []);

  const prepare = () => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    addFonts(page);
    // New HTML loads a new document, so the observer of the old one has to go.
    sizes.current?.disconnect();
    sizes.current = new ResizeObserver(() => setHeight(page.documentElement.offsetHeight));
    sizes.current.observe(page.documentElement);
    followLinks(page, (url) => {
      // With no origins given, nothing counts as inside.
      if (destinationOf(url, []) === 'elsewhere') onLink?.(url);
    });
    onLoad?.();
  };

  return (
    <View style={[style, { height }]}>
      <iframe
        onLoad={prepare}
        ref={frame}
        sandbox="allow-same-origin"
        srcDoc={withoutScripts(html)}
        style={{ width: '100%', height: '100%', border: 0 }}
        title="Text"
      />
    </View>
  );
}
