import { useRef, useState } from 'react';
import { Animated, Easing, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

const USUAL_HEIGHT = 44;

/** How far the header has gone up, from 0 to its height, and the same as a place to draw it at. */
function makeWay() {
  const way = new Animated.Value(0);
  return { way, translateY: Animated.multiply(way, -1) };
}

/**
 * A header over a list. Near the top it moves with what the shopper scrolls; further down it slides
 * out of the way, and back as soon as the shopper scrolls up.
 */
export function useScrollAwayHeader() {
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEIGHT);
  const [{ way, translateY }] = useState(makeWay);
  const scroll = useRef({ lastY: 0, goal: 0, hasComeBack: false });

  function follow(y: number) {
    way.setValue(y);
    scroll.current.goal = y;
  }

  function slide(goal: number) {
    if (goal === scroll.current.goal) return;
    Object.assign(scroll.current, { goal, hasComeBack: goal === 0 });
    Animated.timing(way, {
      toValue: goal,
      duration: 200,
      easing: goal === 0 ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      // A list draws further rows only while no interaction is going on.
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const { lastY, hasComeBack } = scroll.current;
    if (y <= 0) {
      scroll.current.hasComeBack = false;
      follow(0);
    } else if (layoutMeasurement.height + y >= contentSize.height) {
      // At its end a list bounces.
      return;
    } else if (y > headerHeight) {
      if (y !== lastY) slide(y > lastY ? headerHeight : 0);
    } else if (!hasComeBack) {
      follow(y);
    }
    scroll.current.lastY = y;
  }

  return { translateY, onScroll, headerHeight, setHeaderHeight };
}
