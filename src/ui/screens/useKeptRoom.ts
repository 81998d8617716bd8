import { useEffect, useLayoutEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { EventBus } from '@/platform/eventBus';
import { useIsShown } from './useIsShown';

/**
 * Keeps the room of a notice that has gone, so that what lies below doesn't move under the shopper's
 * finger. It is given back when the shopper scrolls or leaves the page.
 */
export function useKeptRoom(hasNotice: boolean) {
  const isShown = useIsShown();
  const [room, setRoom] = useState(0);
  const isVacated = !hasNotice && room > 0;
  if (isVacated && !isShown) setRoom(0);

  useEffect(() => {
    if (isVacated) return EventBus.on('page:scrolled', () => setRoom(0));
  }, [isVacated]);
  // A `SteadyScrollView` makes up for its height before the change is seen.
  useLayoutEffect(() => {
    EventBus.emit('notice:changed');
  });

  return {
    /** The height of the notice, also when it has gone. */
    room,
    measure: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
    giveBack: () => setRoom(0),
  };
}
