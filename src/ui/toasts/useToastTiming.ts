import { type RefObject, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { leaveToast } from '@/core/toasts/slice';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

const FADE_IN = 200;
const FADE_OUT = 300;
const LONG_MESSAGE = 30;

/** The toast that is on the screen, and since when. It outlives the window that the toast is in. */
export type ShownToast = RefObject<{ id: string; since: number }>;

/**
 * Fades each toast in and out and removes it in the end. The opacity carries over, so that a toast
 * which follows one that was tapped away is seen at once. When the window of a toast closes, the toast
 * goes on over the page, for the rest of its time.
 */
export function useToastTiming(shown: ShownToast, id: string, message = '') {
  const dispatch = useAppDispatch();
  const [opacity] = useState(() => new Animated.Value(shown.current.id === id ? 1 : 0));
  const readingTime = message.length > LONG_MESSAGE ? 6000 : 3000;

  useEffect(() => {
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
    if (shown.current.id !== id) shown.current = { id, since: Date.now() };
    const passed = Date.now() - shown.current.since;
    const showing = Animated.sequence([
      fade(1, FADE_IN),
      Animated.delay(Math.max(0, readingTime - passed)),
      fade(0, FADE_OUT),
    ]);
    showing.start(({ finished }) => {
      if (finished) dispatch(leaveToast(id));
    });
    return () => showing.stop();
  }, [id, readingTime, opacity, dispatch, shown]);

  return opacity;
}
