import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

export interface SnapRowProps {
  /** The distance from one place where the row comes to rest to the next, in points. */
  interval: number;
  snapToAlignment?: 'start' | 'center';
  /** Hears where a swipe has ended: at the first place, 0, or at a later one. */
  onRest?: (place: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Things side by side that the shopper swipes through; each swipe ends at a fixed place. */
export function SnapRow({ interval, onRest, children, ...row }: SnapRowProps) {
  const list = useRef<ScrollView>(null);
  const place = useRef(0);

  // The places have moved when the phone was turned or unfolded.
  useEffect(() => {
    list.current?.scrollTo({ x: place.current * interval, animated: false });
  }, [interval]);

  return (
    <ScrollView
      {...row}
      decelerationRate="fast"
      horizontal
      onMomentumScrollEnd={({ nativeEvent }) => {
        place.current = Math.round(nativeEvent.contentOffset.x / interval);
        onRest?.(place.current);
      }}
      ref={list}
      showsHorizontalScrollIndicator={false}
      snapToInterval={interval}
    >
      {children}
    </ScrollView>
  );
}
