import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

export type SnapRowHandle = {
  /** Jumps to a position without an animation. */
  goTo(place: number): void;
};

export interface SnapRowProps {
  /** The distance between two positions at which the row can stop, in points. */
  interval: number;
  snapToAlignment?: 'start' | 'center';
  /** Called while the row moves, with the number of the nearest position, counted from 0. */
  onPlace?: (place: number) => void;
  scrollEnabled?: boolean;
  /** A swipe moves the row by one position at most, however fast it is. */
  isPaged?: boolean;
  /**
   * Names a row without controls. In browsers, the tab key then stops at the row, and the arrow keys
   * move it.
   */
  label?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  ref?: Ref<SnapRowHandle>;
}

/** A row of items to swipe through. It only stops at fixed positions. */
export function SnapRow({
  interval,
  onPlace,
  isPaged,
  label: _,
  children,
  ref,
  ...row
}: SnapRowProps) {
  const list = useRef<ScrollView>(null);
  const place = useRef(0);
  /**
   * Phones scroll before they draw what was rendered at the same time, so a jump may end too early. It
   * is repeated when the new size of the content is reported.
   */
  const isJumping = useRef(false);

  function show() {
    isJumping.current = true;
    list.current?.scrollTo({ x: place.current * interval, animated: false });
  }

  useImperativeHandle(ref, () => ({
    goTo(wanted) {
      place.current = wanted;
      show();
    },
  }));

  // The positions change when the phone is turned or unfolded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else changes the positions
  useEffect(() => {
    show();
  }, [interval]);

  return (
    <ScrollView
      {...row}
      decelerationRate="fast"
      disableIntervalMomentum={isPaged}
      horizontal
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => {
        if (isJumping.current) show();
        isJumping.current = false;
      }}
      onMomentumScrollEnd={({ nativeEvent }) => {
        place.current = Math.round(nativeEvent.contentOffset.x / interval);
      }}
      onScrollBeginDrag={() => {
        isJumping.current = false;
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
