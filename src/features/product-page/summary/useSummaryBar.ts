/*
 * Feeds scroll events through `scrolledTo` and exposes whether the bar is shown.
 */
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';
import { PAGE_AT_TOP, scrolledTo } from './summaryBar';

/** Decides from the scroll position whether to show the summary bar. */
export function useSummaryBar() {
  const { height } = useWindowDimensions();
  // The last position lives in a ref because it changes with each scroll event. Only a change of
  // the boolean needs a new render.
  const scroll = useRef(PAGE_AT_TOP);
  const [isSummaryShown, setIsSummaryShown] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scroll.current = scrolledTo(nativeEvent.contentOffset.y, scroll.current, height);
    setIsSummaryShown(scroll.current.isSummaryShown);
  }
  return { isSummaryShown, onScroll };
}
