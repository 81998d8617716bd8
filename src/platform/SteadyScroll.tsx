import {
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { EventBus } from './eventBus';

export interface SteadyScrollProps extends ScrollViewProps {
  /**
   * It scrolls a list, which keeps its rows in place by itself when others come above them. A phone
   * uses a row's view again for another row, so that the view can't be held.
   */
  isList?: boolean;
  ref?: Ref<ScrollView>;
}

/** A view, with how far it lies below the top of the app, however far its page is scrolled or slides. */
type Place = [view: HTMLElement, top: number];

/**
 * The places of a view and of those around it, the inner ones first. React Native's views are measured
 * as those of a browser, but the content of a page tells how far it is scrolled, which doesn't count.
 */
function placesAround(view: HTMLElement, page: HTMLElement): Place[] {
  const parent = view.offsetParent as HTMLElement | null;
  const around = parent ? placesAround(parent, page) : [];
  const top = (around[0]?.[1] ?? 0) + (parent === page ? 0 : view.offsetTop);
  return [[view, top], ...around];
}

/** The view around a touched part of a drawing, which a browser doesn't lay out. */
const laidOut = (view: HTMLElement): HTMLElement =>
  view.offsetTop === undefined && view.parentElement ? laidOut(view.parentElement) : view;

/**
 * Keeps in place what was touched or focused last. When an answer puts something above it, as an error
 * or one more line of text, the page scrolls on by as much.
 */
export function SteadyScroll({
  isList = false,
  ref,
  contentContainerStyle,
  onContentSizeChange,
  onFocus,
  onLayout,
  onScroll,
  ...props
}: SteadyScrollProps) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView, []);
  const offset = useRef(0);
  /** The view that was touched or focused last, followed by the views around it. */
  const touched = useRef<Place[]>([]);
  /** Makes a short page longer, to scroll it to `offset`. */
  const [stretch, setStretch] = useState<{ minHeight: number; offset?: number }>();

  const boxOfPage = () => page.current?.getNativeScrollRef() as unknown as HTMLElement | null;

  function hold({ target }: { target: unknown }) {
    const box = boxOfPage();
    const view = isList ? box : laidOut(target as HTMLElement);
    touched.current = box && view ? placesAround(view, box) : [];
  }

  function keepInPlace() {
    const box = boxOfPage();
    const topOfPage = touched.current.find(([view]) => view === box)?.[1];
    if (!box || topOfPage === undefined) return;
    const end = topOfPage + offset.current + box.clientHeight;
    // A view that was replaced, or is hidden, has no height. One that the shopper has scrolled away
    // from may move below the end of what is seen.
    const held = touched.current.find(([view, top]) => view.offsetHeight > 0 && top < end);
    if (!held) return;
    const [view, top] = held;
    const places = placesAround(view, box);
    const way = (places[0]?.[1] ?? top) - top;
    if (Math.abs(way) <= 1) return;
    touched.current = places;
    const y = Math.max(0, offset.current + way);
    offset.current = y;
    const { clientHeight, scrollHeight } = box;
    if (y + clientHeight > scrollHeight) setStretch({ minHeight: y + clientHeight, offset: y });
    else page.current?.scrollTo({ y, animated: false });
  }

  const makeRoom = useEffectEvent(keepInPlace);
  useLayoutEffect(() => EventBus.on('notice:changed', makeRoom), []);
  useLayoutEffect(
    () =>
      EventBus.on('text:unfolded', () => {
        touched.current = [];
      }),
    [],
  );
  useLayoutEffect(() => {
    const y = stretch?.offset;
    if (y !== undefined) page.current?.scrollTo({ y, animated: false });
  }, [stretch]);

  return (
    <ScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, stretch && { minHeight: stretch.minHeight }]}
      onContentSizeChange={(width, height) => {
        keepInPlace();
        onContentSizeChange?.(width, height);
      }}
      // A form that is sent too early moves on to its first wrong field.
      onFocus={(event) => {
        hold(event);
        onFocus?.(event);
      }}
      onLayout={(event) => {
        keepInPlace();
        onLayout?.(event);
      }}
      onScroll={(event) => {
        const { y } = event.nativeEvent.contentOffset;
        const isOwn = Math.abs(y - offset.current) <= 1;
        offset.current = y;
        if (!isOwn) EventBus.emit('page:scrolled');
        // Drop the added room at the end once it has been scrolled out of sight.
        const minHeight = y + event.nativeEvent.layoutMeasurement.height;
        if (stretch && minHeight < stretch.minHeight - 1) setStretch({ minHeight });
        onScroll?.(event);
      }}
      // Only a browser tells of pointers, and of a mouse nothing else.
      onPointerDown={hold}
      onTouchStart={hold}
      ref={page}
      scrollEventThrottle={16}
    />
  );
}

/** For the `renderScrollComponent` of a list. */
export const scrollList = (scroll: ScrollViewProps) =>
  scroll.horizontal ? <ScrollView {...scroll} /> : <SteadyScroll {...scroll} isList />;
