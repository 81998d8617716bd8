import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { AppState } from '@/platform/appState';

const ONE_MINUTE = 60_000;

/** Calls back at each full minute, and when the shopper returns to the app. */
function watchClock(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    timer = setTimeout(
      () => {
        onChange();
        wait();
      },
      ONE_MINUTE - (Date.now() % ONE_MINUTE),
    );
  }
  wait();
  // Phones stop timers while the app is in the background.
  const stopWatching = AppState.onChange(onChange);
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

const startOfToday = (): number => dayjs().startOf('day').valueOf();

/**
 * The first moment of the current day. Renders the component again at midnight, and when the phone's
 * time zone changes. `new Date()` doesn't work while rendering, because the React Compiler keeps its
 * first result.
 */
export const useToday = (): Date => new Date(useSyncExternalStore(watchClock, startOfToday));

const startOfMinute = (): number => Date.now() - (Date.now() % ONE_MINUTE);

/**
 * The first moment of the current minute, in milliseconds since 1970. Renders the component again
 * each minute.
 */
export const useMinute = (): number => useSyncExternalStore(watchClock, startOfMinute);
