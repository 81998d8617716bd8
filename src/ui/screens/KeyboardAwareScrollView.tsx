import { type RefObject, useEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { Keyboard } from '@/platform/keyboard';
import { isPhone } from '@/platform/os';
import { SteadyScrollView, type SteadyScrollViewProps } from './SteadyScrollView';
import { useKeyboardTop } from './useKeyboardTop';

/** Browsers scroll to a focused field themselves, which "on-drag" would take for a drag. */
const DISMISS_MODE = isPhone() ? 'on-drag' : 'none';

interface KeyboardAwareScrollViewProps extends SteadyScrollViewProps {
  /** The distance between the focused field and the keyboard. */
  clearance?: number;
}

/**
 * A scrolling page with fields. It keeps the focused field above the keyboard. Dragging the page
 * closes the keyboard, but a tap on a control works without closing it first.
 */
export function KeyboardAwareScrollView({
  clearance = 64,
  onScroll,
  children,
  ref,
  ...props
}: KeyboardAwareScrollViewProps) {
  const window = useWindowDimensions();
  const ownRef = useRef<ScrollView>(null);
  const page = ref ?? ownRef;
  const offset = useRef(0);
  // The keyboard may be open for a sheet, or for another page on top of this one.
  const hasFocus = useRef(false);
  const keyboardTop = useKeyboardTop();
  const line = keyboardTop === undefined ? undefined : keyboardTop - clearance;

  useEffect(() => {
    if (line !== undefined && hasFocus.current) keepFieldAbove(line, page, offset.current);
  }, [line, page]);

  return (
    <SteadyScrollView
      keyboardDismissMode={DISMISS_MODE}
      {...props}
      onBlur={() => {
        hasFocus.current = false;
      }}
      onFocus={() => {
        hasFocus.current = true;
        if (line !== undefined) keepFieldAbove(line, page, offset.current);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      ref={page}
    >
      {children}
      {line !== undefined && <View style={{ height: window.height - line }} />}
    </SteadyScrollView>
  );
}

/**
 * Scrolls until the focused field ends above the line. If the field is too high for that, its top
 * stays visible, because that is where the shopper types.
 */
function keepFieldAbove(line: number, page: RefObject<ScrollView | null>, offset: number) {
  const field = Keyboard.field();
  page.current?.getNativeScrollRef()?.measureInWindow((_x, top) =>
    field?.measureInWindow((_left, y, _width, height) => {
      const hidden = Math.min(y + height - line, y - top);
      if (hidden > 0) page.current?.scrollTo({ y: offset + hidden });
    }),
  );
}
