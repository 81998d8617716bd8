import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

export type SnapRowHandle = {
  /** At once, without a ride. */
  goTo(place: number): void;
};

export interface SnapRowProps {
  /** The distance from one place where the row comes to rest to the next, in points. */
  interval: number;
  snapToAlignment?: 'start' | 'center';
  /** Hears which place is nearest while the row moves: the first, 0, or a later one. */
  onPlace?: (place: number) => void;
  scrollEnabled?: boolean;
  /** However strong a swipe is, it leads no further than the next place. */
  isPaged?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  ref?: Ref<SnapRowHandle>;
}

/** Things side by side that the shopper swipes through; each swipe ends at a fixed place. */
export function SnapRow({ interval, onPlace, isPaged, children, ref, ...row }: SnapRowProps) {
  const list = useRef<ScrollView>(null);
  const place = useRef(0);

  const show = () => list.current?.scrollTo({ x: place.current * interval, animated: false });

  useImperativeHandle(ref, () => ({
    goTo(wanted) {
      place.current = wanted;
      show();
    },
  }));

  // The places have moved when the phone was turned or unfolded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else moves them
  useEffect(() => {
    show();
  }, [interval]);

  return (
    <ScrollView
      {...row}
      decelerationRate="fast"
      disableIntervalMomentum={isPaged}
      horizontal
      onMomentumScrollEnd={({ nativeEvent }) => {
        place.current = Math.round(nativeEvent.contentOffset.x / interval);
      }}
      onScroll={({ nativeEvent }) => onPlace?.(Math.round(nativeEvent.contentOffset.x / interval))}
      ref={list}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      snapToInterval={interval}
    >
      {children}
    </ScrollView>
  );
}
