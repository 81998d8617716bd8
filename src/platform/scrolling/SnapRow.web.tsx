import { useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapRowProps } from './SnapRow';
import { whileShown } from './SteadyScroll';

export type { SnapRowHandle, SnapRowProps } from './SnapRow';

/** Browsers stop a row only at elements, so there is an invisible one at each position. */
export function SnapRow({
  interval,
  snapToAlignment = 'start',
  onPlace,
  scrollEnabled,
  isPaged = false,
  label,
  contentContainerStyle,
  children,
  ref,
}: SnapRowProps) {
  const list = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  useImperativeHandle(ref, () => ({
    goTo: (place) => list.current?.scrollTo({ x: place * interval, animated: false }),
  }));

  const middle = snapToAlignment === 'center' ? interval / 2 : 0;
  return (
    <ScrollView
      {...(label && { 'aria-label': label, role: 'group', tabIndex: 0 })}
      contentContainerStyle={contentContainerStyle}
      horizontal
      onContentSizeChange={setWidth}
      onScroll={whileShown(({ nativeEvent }) =>
        onPlace?.(Math.round(nativeEvent.contentOffset.x / interval)),
      )}
      ref={list}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.snapping}
    >
      {children}
      {Array.from({ length: Math.ceil((width - middle) / interval) }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: an element is identified by its position
          key={place}
          style={[
            styles.restingPlace,
            { left: place * interval + middle, scrollSnapAlign: snapToAlignment } as ViewStyle,
            isPaged && styles.stop,
          ]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  stop: { scrollSnapStop: 'always' } as ViewStyle,
  restingPlace: { position: 'absolute', width: 1, height: 1, pointerEvents: 'none' },
});
