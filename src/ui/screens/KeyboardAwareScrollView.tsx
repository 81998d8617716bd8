import { type RefObject, useEffect, useRef } from 'react';
import { type ScrollView, TextInput, useWindowDimensions, View } from 'react-native';
import { SteadyScrollView, type SteadyScrollViewProps } from './SteadyScrollView';
import { useKeyboardTop } from './useKeyboardTop';

/** A browser scrolls to the field by itself, which would count as dragging and leave the field. */
const DISMISS_MODE = process.env.EXPO_OS === 'web' ? 'none' : 'on-drag';

interface KeyboardAwareScrollViewProps extends SteadyScrollViewProps {
  /** How far the focused field stays clear of the keyboard. */
  clearance?: number;
}

/**
 * A page with fields: the focused one stays above the keyboard, dragging the page closes the
 * keyboard, and a tap on a control acts at once.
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
  // The keyboard may also be there for a sheet, or for a page over this one.
  const hasFocus = useRef(false);
  const keyboardTop = useKeyboardTop();
  const line = keyboardTop === undefined ? undefined : keyboardTop - clearance;

  useEffect(() => {
    if (line !== undefined && hasFocus.current) keepFieldAbove(line, page, offset.current);
  }, [line, page]);

  return (
    <SteadyScrollView
      keyboardDismissMode={DISMISS_MODE}
      keyboardShouldPersistTaps="handled"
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
 * Scrolls on by as much as the focused field reaches below the line. One that is higher than the
 * room above it keeps its beginning in sight, where the shopper types.
 */
function keepFieldAbove(line: number, page: RefObject<ScrollView | null>, offset: number) {
  const field = TextInput.State.currentlyFocusedInput();
  page.current?.getNativeScrollRef()?.measureInWindow((_x, top) =>
    field?.measureInWindow((_left, y, _width, height) => {
      const hidden = Math.min(y + height - line, y - top);
      if (hidden > 0) page.current?.scrollTo({ y: offset + hidden });
    }),
  );
}
