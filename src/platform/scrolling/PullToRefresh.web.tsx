import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { pressNothing } from '../interaction/mouseSwipe.web';
import type { PullToRefreshProps } from './PullToRefresh';
import { refreshWith } from './refreshWith';

export type { PullToRefreshProps } from './PullToRefresh';

const REFRESH_DISTANCE = 64;
const MAX_DISTANCE = 88;
const SIZE = 40;

const pointOf = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? event.touches[0] : event.buttons === 1 ? event : undefined;

/** Reports how far a list is pulled down at its top, and when it is released. */
function watchPull(list: HTMLElement, onPull: (distance: number) => void, onRelease: () => void) {
  const watching = new AbortController();
  let from: { clientX: number; clientY: number } | undefined;
  let distance = 0;

  const begin = (event: MouseEvent | TouchEvent) => {
    from = list.scrollTop <= 0 ? pointOf(event) : undefined;
    distance = 0;
  };
  const move = (event: MouseEvent | TouchEvent) => {
    const to = pointOf(event);
    if (!from || !to) return;
    const down = to.clientY - from.clientY;
    // Swiping a row or scrolling the list is not a pull.
    if (distance === 0 && Math.abs(to.clientX - from.clientX) >= down) from = undefined;
    distance = from ? Math.min(Math.max(down / 2, 0), MAX_DISTANCE) : 0;
    onPull(distance);
  };
  const end = () => {
    if (distance > 0) pressNothing();
    if (distance >= REFRESH_DISTANCE) onRelease();
    from = undefined;
    // The next press may be outside the list.
    distance = 0;
    onPull(0);
  };

  const { signal } = watching;
  for (const start of ['mousedown', 'touchstart'] as const) {
    list.addEventListener(start, begin, { passive: true, signal });
  }
  for (const go of ['mousemove', 'touchmove'] as const) {
    window.addEventListener(go, move, { passive: true, signal });
  }
  for (const stop of ['mouseup', 'touchend', 'touchcancel'] as const) {
    window.addEventListener(stop, end, { signal });
  }
  return () => watching.abort();
}

/** Works as on the phone, with a finger or a mouse. */
export function PullToRefresh(control: PullToRefreshProps) {
  const { refreshing, color, top = 0, style, children } = control;
  const frame = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const refresh = useEffectEvent(refreshWith(control.onRefresh));

  useEffect(() => {
    const list = (frame.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    // Otherwise the browser reloads the whole app.
    list.style.overscrollBehaviorY = 'contain';
    return watchPull(list, setDistance, refresh);
  }, []);

  const offset = refreshing ? REFRESH_DISTANCE : distance;
  return (
    <View ref={frame} style={[style, styles.frame]}>
      {offset > 0 && (
        <View style={[styles.sign, { top, transform: [{ translateY: offset - SIZE }] }]}>
          <ActivityIndicator animating={refreshing} color={color} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', userSelect: 'none' },
  sign: {
    position: 'absolute',
    pointerEvents: 'none',
    alignSelf: 'center',
    zIndex: 1,
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
