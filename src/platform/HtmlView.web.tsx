import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { followLinks } from './followLinks.web';
import type { HtmlViewProps } from './HtmlView';
import { destinationOf, withoutScripts } from './webPages';

export type { HtmlViewProps } from './HtmlView';

export function HtmlView({ html, onLink, onLoad, style }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const sizes = useRef<ResizeObserver>(null);
  const [height, setHeight] = useState(1);

  useEffect(() => () => sizes.current?.disconnect(), []);

  const prepare = () => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    sizes.current?.disconnect();
    sizes.current = new ResizeObserver(() => setHeight(page.body.scrollHeight));
    sizes.current.observe(page.body);
    followLinks(page, (url) => {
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
        style={{ flex: 1, border: 0 }}
        title="Text"
      />
    </View>
  );
}
