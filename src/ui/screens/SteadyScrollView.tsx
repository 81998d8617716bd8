import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { EventBus } from '@/platform/eventBus';

export interface SteadyScrollViewProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/**
 * How far a view of a page lies below the top of the app, however far the page is scrolled or slides.
 * React Native's views are measured as those of a browser, but scroll with the content of their page.
 */
function placeOf({ offsetTop, offsetParent }: HTMLElement, page: HTMLElement): number {
  if (!offsetParent) return offsetTop;
  return (offsetParent === page ? 0 : offsetTop) + placeOf(offsetParent as HTMLElement, page);
}

/**
 * A page that keeps in place what was touched or focused last. When an answer puts something above
 * it, as an error or one more line of text, the page scrolls on by as much.
 */
export function SteadyScrollView({
  ref,
  contentContainerStyle,
  onContentSizeChange,
  onFocus,
  onLayout,
  onScroll,
  ...props
}: SteadyScrollViewProps) {
  const ownRef = useRef<ScrollView>(null);
  const page = ref ?? ownRef;
  const offset = useRef(0);
  /** The touched view and those around it, the inner ones first, each with its place on the page. */
  const touched = useRef<[view: HTMLElement, place: number][]>([]);
  /** Makes a short page longer, to scroll it to `offset`. */
  const [stretch, setStretch] = useState<{ minHeight: number; offset?: number }>();

  const boxOfPage = () =>
    page.current?.getNativeScrollRef() as unknown as HTMLElement | null | undefined;

  function hold(target: HTMLElement | null) {
    const frame = boxOfPage();
    touched.current = [];
    for (let view = target; frame && view && view !== frame; view = view.parentElement) {
      // A browser doesn't lay out the parts of a drawing.
      if (view.offsetHeight) touched.current.push([view, placeOf(view, frame)]);
    }
  }
  const touch = ({ target }: { target: unknown }) => hold(target as HTMLElement);

  function keepInPlace() {
    const frame = boxOfPage();
    if (!frame) return;
    const end = placeOf(frame, frame) + offset.current + frame.clientHeight;
    // A view that was replaced, or is hidden, has no height. One that the shopper has scrolled away
    // from may move below the end of what is seen.
    const [view, place] =
      touched.current.find(([{ offsetHeight }, top]) => offsetHeight > 0 && top < end) ?? [];
    if (!view || place === undefined) return;
    const way = placeOf(view, frame) - place;
    if (Math.abs(way) <= 1) return;
    hold(view);
    const y = Math.max(0, offset.current + way);
    offset.current = y;
    const { clientHeight, scrollHeight } = frame;
    if (y + clientHeight > scrollHeight) setStretch({ minHeight: y + clientHeight, offset: y });
    else page.current?.scrollTo({ y, animated: false });
  }

  const makeRoom = useEffectEvent(keepInPlace);
  useLayoutEffect(() => EventBus.on('notice:changed', makeRoom), []);
  const letGo = useEffectEvent(() => hold(null));
  useLayoutEffect(() => EventBus.on('text:unfolded', letGo), []);
  useLayoutEffect(() => {
    const y = stretch?.offset;
    if (y !== undefined) page.current?.scrollTo({ y, animated: false });
  }, [stretch, page]);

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
        touch(event);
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
        // What has been scrolled out of sight at the end is no longer needed.
        const minHeight = y + event.nativeEvent.layoutMeasurement.height;
        if (stretch && minHeight < stretch.minHeight - 1) setStretch({ minHeight });
        onScroll?.(event);
      }}
      // Only a browser tells of pointers, and of a mouse nothing else.
      onPointerDown={touch}
      onTouchStart={touch}
      ref={page}
      scrollEventThrottle={16}
    />
  );
}
