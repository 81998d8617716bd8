import { contentHeight, heightOfPage, scrollsPage, WINDOW } from './layout';
import type { Tree, View } from './view';

/** Scrolls pages and vertical lists. */
export function makeScrolling(send: (view: View, event: string, details: object) => void) {
  const offsets = new WeakMap<View['identity'], number>();
  const offsetOf = ({ identity }: View) => offsets.get(identity) ?? 0;

  /** The views on the screen. */
  let mounted: Tree = new Map();

  /** A scroll view can't be scrolled past the end of the content on the screen. */
  function scrollTo(view: View, wanted: number) {
    const height = heightOfPage(view, mounted);
    const content = contentHeight(view);
    const y = Math.max(0, Math.min(wanted, content - height));
    if (y === offsetOf(view)) return;
    offsets.set(view.identity, y);
    send(view, 'topScroll', {
      contentOffset: { x: 0, y },
      contentSize: { width: WINDOW.width, height: content },
      layoutMeasurement: { width: WINDOW.width, height },
    });
  }

  /** A page that has become shorter ends higher up. */
  function mount(views: Tree) {
    mounted = views;
    for (const { view } of views.values()) {
      if (scrollsPage(view)) scrollTo(view, offsetOf(view));
    }
  }

  return { offsetOf, scrollTo, mount };
}
