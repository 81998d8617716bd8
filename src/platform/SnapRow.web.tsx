import { useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapRowProps } from './SnapRow';

export type { SnapRowProps } from './SnapRow';

/** A browser rests only at elements, and stays with its element when the window gets another size. */
export function SnapRow({ interval, onRest, contentContainerStyle, children }: SnapRowProps) {
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      contentContainerStyle={contentContainerStyle}
      horizontal
      onContentSizeChange={setWidth}
      onScroll={({ nativeEvent }) => onRest?.(Math.round(nativeEvent.contentOffset.x / interval))}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.snapping}
    >
      {children}
      {Array.from({ length: Math.ceil(width / interval) }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a place is its position
        <View key={place} style={[styles.restingPlace, { left: place * interval }]} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  restingPlace: {
    position: 'absolute',
    width: 1,
    height: 1,
    pointerEvents: 'none',
    scrollSnapAlign: 'start',
  } as ViewStyle,
});
