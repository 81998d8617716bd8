import { type RefObject, useEffect, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import { useKeyboardTop } from './useKeyboardTop';

/** How far the focused field stays clear of the keyboard. */
const CLEARANCE = 64;

/**
 * A page with fields: the focused one stays above the keyboard, dragging the page closes the
 * keyboard, and a tap on a control acts at once.
 */
export function KeyboardAwareScrollView({ onScroll, children, ...props }: ScrollViewProps) {
  const window = useWindowDimensions();
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardTop = useKeyboardTop();
  const line = keyboardTop === undefined ? undefined : keyboardTop - CLEARANCE;

  useEffect(() => {
    if (line !== undefined) keepFieldAbove(line, page, offset.current);
  }, [line]);

  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      {...props}
      onFocus={() => {
        if (line !== undefined) keepFieldAbove(line, page, offset.current);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      ref={page}
      scrollEventThrottle={16}
    >
      {children}
      {line !== undefined && <View style={{ height: window.height - line }} />}
    </ScrollView>
  );
}

/** Scrolls on by as much as the focused field reaches below the line. */
function keepFieldAbove(line: number, page: RefObject<ScrollView | null>, offset: number) {
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
    const hidden = y + height - line;
    if (hidden > 0) page.current?.scrollTo({ y: offset + hidden });
  });
}
