import { NavigationContext } from '@react-navigation/native';
import {
  type Ref,
  use,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';
import { EventBus } from '../eventBus';
import { laidOut, offsetOf, type Place, placesAround } from './places';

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
  /** For a list. Its rows can't be followed, because phones reuse their views for other rows. */
  isList?: boolean;
  ref?: Ref<ScrollView>;
}

/** Browsers would also scroll by the height of what appears, so the page would move twice as far. */
const NO_SCROLL_ANCHORING = { overflowAnchor: 'none' } as ViewStyle;

/**
 * Keeps in place what the shopper touched or focused last. If something appears above it, such as an
 * error, the page scrolls by the same distance.
 *
 * While another page is in front, the page only scrolls up, when something above is removed. It doesn't
 * scroll down for new content. Otherwise, the cart would hide a product that was added elsewhere.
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
  const navigation = use(NavigationContext);
  const offset = useRef(0);
  /**
   * True until the page has arrived at `offset`. Phones scroll before they draw what was rendered at
   * the same time, so a jump may first end where the page used to end.
   */
  const isJumping = useRef(false);
  /** The view that was touched or focused last, followed by the views around it. */
  const touched = useRef<Place[]>([]);
  /** Extends a page that is too short to be scrolled to `offset`. */
  const [stretch, setStretch] = useState<{ minHeight: number; offset?: number }>();

  const boxOfPage = () => page.current?.getNativeScrollRef() as unknown as HTMLElement | null;
  const presentOffset = (box: HTMLElement) =>
    isJumping.current ? offset.current : offsetOf(box, offset.current);

  function remember({ target }: { target: unknown }) {
    isJumping.current = false;
    const box = boxOfPage();
    const view = isList ? box : laidOut(target as HTMLElement);
    touched.current = box && view ? placesAround(view, box) : [];
  }

  /** Measures the touched view again. Returns how far it has moved. `present` is the scroll offset. */
  function measureAgain(box: HTMLElement, present: number): number {
    const topOfPage = touched.current.find(([view]) => view === box)?.[1];
    if (topOfPage === undefined) return 0;
    const end = topOfPage + present + box.clientHeight;
    // A view that was replaced or hidden has no height. A view below the visible part, which the
    // shopper has scrolled away from, needn't stay in place.
    const anchor = touched.current.find(([view, top]) => view.offsetHeight > 0 && top < end);
    if (!anchor) return 0;
    const [view, top] = anchor;
    const places = placesAround(view, box);
    const distance = (places[0]?.[1] ?? top) - top;
    if (Math.abs(distance) <= 1) return 0;
    touched.current = places;
    return distance;
  }

  function keepInPlace(hasJustReturned = false) {
    const box = boxOfPage();
    // Measuring takes time, and lists report a new size again and again.
    const hasNothingToKeep = touched.current.length === 0 && !isJumping.current;
    if (!box || hasNothingToKeep) return;
    const isCovered = hasJustReturned || navigation?.isFocused() === false;
    const present = presentOffset(box);
    const distance = measureAgain(box, present);
    const y = Math.max(0, present + (isCovered ? Math.min(0, distance) : distance));
    if (y === present && !isJumping.current) return;
    offset.current = y;
    isJumping.current = true;
    const { clientHeight, scrollHeight } = box;
    if (y + clientHeight > scrollHeight) setStretch({ minHeight: y + clientHeight, offset: y });
    else page.current?.scrollTo({ y, animated: false });
  }

  const handleNotice = useEffectEvent(keepInPlace);
  useLayoutEffect(() => EventBus.on('notice:changed', handleNotice), []);
  // Browsers don't lay out a covered page, so what has changed meanwhile is only measured now.
  const handleReturn = useEffectEvent(() => keepInPlace(true));
  useLayoutEffect(() => navigation?.addListener('focus', handleReturn), [navigation]);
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
    onScroll?.(event);
    const { y } = event.nativeEvent.contentOffset;
    const hasArrived = Math.abs(y - offset.current) <= 1;
    if (isJumping.current && !hasArrived) return;
    isJumping.current = false;
    offset.current = y;
    if (!hasArrived) EventBus.emit('page:scrolled');
    // Remove the added height once it has been scrolled out of sight.
    const minHeight = y + event.nativeEvent.layoutMeasurement.height;
    if (stretch && minHeight < stretch.minHeight - 1) setStretch({ minHeight });
  };

  return (
    <ScrollView
      // Otherwise, the first tap only closes the keyboard.
      keyboardShouldPersistTaps="handled"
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
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scroll}
      onScroll={whileShown(scroll.onScroll)}
    />
  ) : (
    <SteadyScroll {...scroll} isList />
  );
