import {
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';
import { EventBus } from '../eventBus';

type OnScroll = NonNullable<ScrollViewProps['onScroll']>;

/**
 * Browsers report the end of a scroll a moment late. If the shopper has left the page by then, it has
 * no size and an offset of 0. When they returned, lists would be blank, and pages would jump.
 */
export const whileShown =
  (onScroll?: OnScroll): OnScroll =>
  (event) => {
    if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
  };

interface SteadyScrollProps extends ScrollViewProps {
  /**
   * For a list. Lists keep their visible rows in place themselves. A single row can't be followed,
   * because phones reuse its view for other rows.
   */
  isList?: boolean;
  ref?: Ref<ScrollView>;
}

/** A view and its distance from the top of the app, without any scrolling or sliding. */
type Place = [view: HTMLElement, top: number];

/**
 * The places of a view and of those around it, the inner ones first. React Native measures views as
 * browsers do, but the offset of a page's content changes as it scrolls, so it is left out.
 */
function placesAround(view: HTMLElement, page: HTMLElement): Place[] {
  const parent = view.offsetParent as HTMLElement | null;
  const around = parent ? placesAround(parent, page) : [];
  const top = (around[0]?.[1] ?? 0) + (parent === page ? 0 : view.offsetTop);
  return [[view, top], ...around];
}

/** Browsers don't lay out the parts of a drawing. For those, returns the view around them. */
const laidOut = (view: HTMLElement): HTMLElement =>
  view.offsetTop === undefined && view.parentElement ? laidOut(view.parentElement) : view;

/**
 * The scroll offset of a page. `reported` may be outdated while the page is being scrolled. But if the
 * page has just become too short, it is the offset from before.
 */
function offsetOf({ scrollTop, scrollHeight, clientHeight }: HTMLElement, reported: number) {
  const isAtEnd = scrollTop >= scrollHeight - clientHeight - 1;
  return isAtEnd ? Math.max(reported, scrollTop) : scrollTop;
}

/** Browsers would also scroll by the height of what appears, so the page would move twice as far. */
const NO_SCROLL_ANCHORING = { overflowAnchor: 'none' } as ViewStyle;

/**
 * Keeps in place what the shopper touched or focused last. If something appears above it, such as an
 * error, the page scrolls by the same distance.
 */
export function SteadyScroll({
  isList = false,
  ref,
  contentContainerStyle,
  onContentSizeChange,
  onFocus,
  onLayout,
  onScroll,
  style,
  ...props
}: SteadyScrollProps) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView, []);
  const offset = useRef(0);
  /** The view that was touched or focused last, followed by the views around it. */
  const touched = useRef<Place[]>([]);
  /** Extends a page that is too short to be scrolled to `offset`. */
  const [stretch, setStretch] = useState<{ minHeight: number; offset?: number }>();

  const boxOfPage = () => page.current?.getNativeScrollRef() as unknown as HTMLElement | null;

  function remember({ target }: { target: unknown }) {
    const box = boxOfPage();
    const view = isList ? box : laidOut(target as HTMLElement);
    touched.current = box && view ? placesAround(view, box) : [];
  }

  function keepInPlace() {
    const box = boxOfPage();
    const topOfPage = touched.current.find(([view]) => view === box)?.[1];
    if (!box || topOfPage === undefined) return;
    const present = offsetOf(box, offset.current);
    const end = topOfPage + present + box.clientHeight;
    // A view that was replaced or hidden has no height. A view below the visible part, which the
    // shopper has scrolled away from, needn't stay in place.
    const anchor = touched.current.find(([view, top]) => view.offsetHeight > 0 && top < end);
    if (!anchor) return;
    const [view, top] = anchor;
    const places = placesAround(view, box);
    const distance = (places[0]?.[1] ?? top) - top;
    if (Math.abs(distance) <= 1) return;
    touched.current = places;
    const y = Math.max(0, present + distance);
    offset.current = y;
    const { clientHeight, scrollHeight } = box;
    if (y + clientHeight > scrollHeight) setStretch({ minHeight: y + clientHeight, offset: y });
    else page.current?.scrollTo({ y, animated: false });
  }

  const handleNotice = useEffectEvent(keepInPlace);
  useLayoutEffect(() => EventBus.on('notice:changed', handleNotice), []);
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

  const handleScroll: OnScroll = (event) => {
    const { y } = event.nativeEvent.contentOffset;
    const isOwn = Math.abs(y - offset.current) <= 1;
    offset.current = y;
    if (!isOwn) EventBus.emit('page:scrolled');
    // Remove the added height once it has been scrolled out of sight.
    const minHeight = y + event.nativeEvent.layoutMeasurement.height;
    if (stretch && minHeight < stretch.minHeight - 1) setStretch({ minHeight });
    onScroll?.(event);
  };

  return (
    <ScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, stretch && { minHeight: stretch.minHeight }]}
      onContentSizeChange={(width, height) => {
        keepInPlace();
        onContentSizeChange?.(width, height);
      }}
      // If a form isn't valid, submitting it moves the focus to the first field with an error.
      onFocus={(event) => {
        remember(event);
        onFocus?.(event);
      }}
      onLayout={(event) => {
        keepInPlace();
        onLayout?.(event);
      }}
      onScroll={(event) => whileShown(handleScroll)(event)}
      // Browsers only. They send no touch events for a mouse or its wheel.
      onPointerDown={remember}
      {...({ onWheel: remember } as object)}
      onTouchStart={remember}
      ref={page}
      scrollEventThrottle={16}
      style={[style, !isList && NO_SCROLL_ANCHORING]}
    />
  );
}

/** The `renderScrollComponent` of a list. */
export const scrollList = (scroll: ScrollViewProps) =>
  scroll.horizontal ? (
    <ScrollView {...scroll} onScroll={whileShown(scroll.onScroll)} />
  ) : (
    <SteadyScroll {...scroll} isList />
  );
