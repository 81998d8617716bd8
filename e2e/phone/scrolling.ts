import { contentHeight, scrollsPage, sizeOf, topInside, WINDOW } from './layout';
import type { Tree, View } from './view';

/** The child that Android keeps in place when a list with `maintainVisibleContentPosition` changes. */
function firstVisible({ children: [content] }: View, offset: number) {
  const isVisible = (child: View) =>
    content && topInside(content, child) + sizeOf(child).height > offset;
  const child = content?.children.find(isVisible);
  return child && { child, content, top: topInside(content, child) };
}

/** Scrolls pages and vertical lists. */
export function makeScrolling(send: (view: View, event: string, details: object) => void) {
  const offsets = new WeakMap<View['identity'], number>();
  const offsetOf = ({ identity }: View) => offsets.get(identity) ?? 0;

  /** A scroll view can't be scrolled past the end of the content on the screen. */
  function scrollTo(view: View, wanted: number) {
    const { height } = WINDOW;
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

  /** Adjusts the offsets when new views replace the former ones. */
  function mount(former: Tree, mounted: Tree) {
    for (const { view } of mounted.values()) {
      if (!scrollsPage(view)) continue;
      const before = former.get(view.identity)?.view;
      const isKept = before?.props.maintainVisibleContentPosition;
      const first = isKept ? firstVisible(before, offsetOf(view)) : undefined;
      const content = first && mounted.get(first.content.identity)?.view;
      const child = first && mounted.get(first.child.identity)?.view;
      const moved = content && child ? topInside(content, child) - first.top : 0;
      scrollTo(view, offsetOf(view) + moved);
    }
  }

  return { offsetOf, scrollTo, mount };
}
