import { useRef, useState } from 'react';
import { Animated, Easing, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { usesKeyboard } from '@/platform/interaction/keyboardUse';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

const DEFAULT_HEIGHT = 44;

/**
 * `offset` is how far the header has moved up, from 0 to its height. `translateY` is its negative,
 * for the header's style.
 */
function createOffset() {
  const offset = new Animated.Value(0);
  return { offset, translateY: Animated.multiply(offset, -1) };
}

/**
 * A header that moves with the list near the top. Further down, it slides away when the shopper
 * scrolls down, and returns when they scroll up. It stays while it has the focus of a keyboard.
 */
export function useScrollAwayHeader() {
  const [headerHeight, setHeaderHeight] = useState(DEFAULT_HEIGHT);
  const [{ offset, translateY }] = useState(createOffset);
  const scroll = useRef({ lastY: 0, goal: 0, hasComeBack: false, hasFocus: false });

  function follow(y: number) {
    offset.setValue(y);
    scroll.current.goal = y;
  }

  function slide(goal: number) {
    if (goal === scroll.current.goal) return;
    Object.assign(scroll.current, { goal, hasComeBack: goal === 0 });
    Animated.timing(offset, {
      toValue: goal,
      duration: 200,
      easing: goal === 0 ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      // Lists delay rendering further rows while an interaction is running.
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const { lastY, hasComeBack, hasFocus } = scroll.current;
    if (hasFocus && usesKeyboard()) {
      scroll.current.hasComeBack = true;
    } else if (y <= 0) {
      scroll.current.hasComeBack = false;
      follow(0);
    } else if (layoutMeasurement.height + y >= contentSize.height) {
      // Ignore the bounce at the end of the list.
      return;
    } else if (y > headerHeight) {
      if (y !== lastY) slide(y > lastY ? headerHeight : 0);
    } else if (!hasComeBack) {
      follow(y);
    }
    scroll.current.lastY = y;
  }

  function onFocus() {
    scroll.current.hasFocus = true;
    if (usesKeyboard()) slide(0);
  }
  function onBlur() {
    scroll.current.hasFocus = false;
  }

  return { translateY, onScroll, onFocus, onBlur, headerHeight, setHeaderHeight };
}
