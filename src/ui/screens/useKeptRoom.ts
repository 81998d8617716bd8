import { useEffect, useLayoutEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { EventBus } from '@/platform/eventBus';
import { useIsShown } from './useIsShown';

/**
 * Keeps the space of a notice that has disappeared, so that the content below doesn't move under the
 * shopper's finger. The space is removed when the shopper scrolls or leaves the page.
 */
export function useKeptRoom(hasNotice: boolean) {
  const isShown = useIsShown();
  const [room, setRoom] = useState(0);
  const isVacated = !hasNotice && room > 0;
  if (isVacated && !isShown) setRoom(0);

  useEffect(() => {
    if (isVacated) return EventBus.on('page:scrolled', () => setRoom(0));
  }, [isVacated]);
  // Lets `SteadyScrollView` adjust to the new height before it is painted.
  useLayoutEffect(() => {
    EventBus.emit('notice:changed');
  });

  return {
    /** The height of the notice, even after it has disappeared. */
    room,
    measure: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.height),
    removeRoom: () => setRoom(0),
  };
}
