import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { dismissToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { recommendedTime } from '@/platform/readingTime';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

/** In milliseconds. */
const FADE_IN = 200;
const FADE_OUT = 300;
/** In characters. */
const LONG_MESSAGE = 30;

interface ToastTiming {
  shownSince: number;
  id: string;
  message: string;
  hasAction: boolean;
}

/**
 * Fades each toast in and out, then removes it. The opacity isn't reset between toasts, so that the
 * next one shows at once when a toast is tapped away. When the window of a toast closes, the toast
 * stays on the page for the rest of its time.
 *
 * Android pauses the fade-in while another activity is in front. The time of a toast that appears
 * meanwhile therefore begins when the shopper returns.
 */
export function useToastTiming({ shownSince, id, message, hasAction }: ToastTiming) {
  const dispatch = useAppDispatch();
  const [opacity] = useState(() => new Animated.Value(Date.now() - shownSince < FADE_IN ? 0 : 1));
  const usualTime = message.length > LONG_MESSAGE ? 6000 : 3000;
  const [longerTime, setLongerTime] = useState(0);
  const readingTime = hasAction ? Math.max(usualTime, longerTime) : usualTime;

  useEffect(() => {
    if (hasAction) recommendedTime(usualTime).then(setLongerTime, () => {});
  }, [hasAction, usualTime]);

  useEffect(() => {
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
    const passed = Date.now() - shownSince;
    const showing = Animated.sequence([
      fade(1, FADE_IN),
      Animated.delay(Math.max(0, readingTime - passed)),
      fade(0, FADE_OUT),
    ]);
    showing.start(({ finished }) => {
      if (finished) dispatch(dismissToast(id));
    });
    return () => showing.stop();
  }, [id, readingTime, opacity, dispatch, shownSince]);

  return opacity;
}
